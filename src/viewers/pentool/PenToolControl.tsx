import { Component, type CSSProperties } from 'react';
import { device, logger } from '@/platform';
import { ScaleButton } from '@/widgets';
import { ToolBtnImages } from './images';
import { labelOf } from './labels';
import { PenStylePanel } from './PenStylePanel';
import styles from './PenToolControl.module.css';
import { SwapImage } from './SwapImage';
import { TintedPicture } from './TintedPicture';
import { type ActiveButton, ColorStrip, ToolButtons } from './ToolButtons';
import { funcButtons, funcButtons1, PenToolButtons, type ToolButton } from './tools';
import type { PenToolControlProps, PenToolControlRef, PenToolRef } from './types';

const id = PenToolButtons;

/** Between two accepted presses, and before a tool is chosen on the layer. */
const pressPause = 1000;
const choosePause = 100;

const backSize = device.isTablet ? 47 : 36.6;

/** A book's tool bar has no use for these until its viewer switches them on. */
const offInBooks: readonly number[] = [id.idLinking, id.idContentRight, id.idRepeat, id.idHome, id.idPrev, id.idNext];

const layerTools: Record<number, (layer: PenToolRef) => void> = {
  [id.idPaint]: (layer) => layer.OnpressPaint(),
  [id.idPainthilight]: (layer) => layer.OnpressPainthilight(),
  [id.idClear]: (layer) => layer.OnpressClear(),
  [id.idClearall]: (layer) => layer.OnpressClearall(),
  [id.idElipFull]: (layer) => layer.OnpressElipFull(),
  [id.idReactFull]: (layer) => layer.OnpressReactFull(),
  [id.idElipcircle]: (layer) => layer.OnpressElipcircle(),
  [id.idRectcircle]: (layer) => layer.OnpressRectcircle(),
};

const idle: ActiveButton = { activeId: 0, subactiveId: 0, turnOffButton: false };
const isGroup = (button: number) => button === id.idDrawing || button === id.idGeometryDrawing;

interface PenToolControlState {
  isShow: boolean;
  funcButtonsActiveId: ActiveButton;
  paintMemory: { colorId: number; colorCode: string };
  isShowColorTool: boolean;
  right: readonly ToolButton[];
  left: readonly ToolButton[];
}

/**
 * The tool bar of a drawing layer. Over activities and slides it is opened by its viewer's own button;
 * over a book it is always there, and leaves the contents menu and the links to the book.
 */
export class PenToolControl extends Component<PenToolControlProps, PenToolControlState> implements PenToolControlRef {
  state: PenToolControlState = {
    isShow: !this.props.isMEVSlide,
    funcButtonsActiveId: idle,
    paintMemory: { colorId: 2, colorCode: '#000000' },
    isShowColorTool: false,
    right: [],
    left: [],
  };

  private pageCurrent = 0;
  private isGuarded = false;
  private guardTimer?: ReturnType<typeof setTimeout>;
  private chooseTimer?: ReturnType<typeof setTimeout>;
  private lesson = { IdTheme: 0, IdLesson: 0 };

  componentDidMount(): void {
    this.resetData();
    for (const { id, isOff } of this.props.ShowHideBtns ?? []) this.ShowBtn(id, isOff);
    this.props.childRef?.(this);
  }

  componentWillUnmount(): void {
    clearTimeout(this.guardTimer);
    clearTimeout(this.chooseTimer);
    this.isGuarded = false;
  }

  Show(): void {
    this.setState({ isShow: true });
  }

  Hide(): void {
    this.setState({ isShow: false });
    this.props.onClose?.();
  }

  resetButtonActive(): void {
    this.setState({ funcButtonsActiveId: idle });
  }

  resetData(): void {
    const isOff = (button: ToolButton) => !this.props.isMEVSlide && offInBooks.includes(button.id);
    this.setState({ right: funcButtons.map((button) => ({ ...button, isOff: isOff(button) })), left: funcButtons1 });
  }

  ShowBtn(id: number, isOff: boolean): void {
    const change = (list: readonly ToolButton[]) => list.map((button) => (button.id === id ? { ...button, isOff } : button));
    this.setState(({ right, left }) => ({ right: change(right), left: change(left) }));
  }

  SetPageCurrent(index: number): void {
    this.pageCurrent = index;
  }

  /** Presses in quick succession count once, whatever their buttons. */
  onPressFuncBtn(button: number, subTool: number): void {
    if (this.isGuarded) return;
    this.isGuarded = true;
    this.guardTimer = setTimeout(() => {
      this.isGuarded = false;
    }, pressPause);
    try {
      this.press(button, subTool);
    } catch (error) {
      logger.error('Error in function  eWBSc.onPressFuncBtn: ', button, error);
    }
  }

  private press(button: number, subTool: number): void {
    const { refPenContent: layer, refLink, refThumbnailContent, IsSinglePage, isMEVSlide, ...host } = this.props;
    const orientation = this.isPortrait ? 1 : 0;
    const wasOpen = isGroup(this.state.funcButtonsActiveId.activeId);

    if (button === id.idBack) {
      if (!isMEVSlide) host.showLoading?.(true);
      host.goBack?.();
      return;
    }
    if (subTool !== id.idClearall) {
      this.setState({ funcButtonsActiveId: isGroup(button) ? this.activate(button, subTool) : idle, isShowColorTool: false });
    }

    switch (button) {
      case id.idClose:
        layer?.Hide();
        break;
      case id.idDrawing:
      case id.idGeometryDrawing:
        if (!wasOpen) layer?.Show(orientation);
        clearTimeout(this.chooseTimer);
        this.chooseTimer = setTimeout(() => {
          if (this.props.refPenContent) layerTools[subTool]?.(this.props.refPenContent);
        }, choosePause);
        break;
      case id.idPageStyle:
        host.ChangeDisplayPage?.();
        break;
      case id.idLinking:
        if (refLink?.state.isShow) refLink.Hide();
        else if (refLink) host.showDialogLink?.();
        if (!isMEVSlide) layer?.Hide();
        break;
      case id.idThumbnail:
        refThumbnailContent?.Show(this.pageCurrent, orientation, IsSinglePage);
        if (refThumbnailContent) layer?.Hide();
        break;
      case id.idContent:
      case id.idContentRight:
        this.toggleContents(button, subTool);
        break;
      case id.idPrev:
      case id.idNext:
        host.onPresNextPrev?.(button);
        break;
      case id.idRepeat:
      case id.idHome:
        this.setState({ funcButtonsActiveId: this.activate(button, subTool) });
        if (button === id.idHome) host.home?.();
        else host.repeat?.();
        break;
    }
  }

  private activate(activeId: number, subactiveId: number, turnOffButton = false): ActiveButton {
    return { activeId, subactiveId, turnOffButton };
  }

  private toggleContents(button: number, subTool: number): void {
    const { refMenuPage: menu, refPenContent: layer, isMEVSlide, dataMEV, IsSinglePage } = this.props;
    if (!menu) return;
    if (menu.state.isShow) {
      menu.Hide();
      return;
    }
    if (isMEVSlide && dataMEV) {
      // Before the menu opens: its viewer may free the bar again as it does.
      this.setState({ funcButtonsActiveId: this.activate(button, subTool, true) });
      menu.Show(dataMEV.IdTheme ?? 0, dataMEV.IdLesson ?? 0, dataMEV.IdActivity ?? 0, this.isPortrait ? 1 : 0);
    } else {
      this.findLesson();
      menu.Show(this.lesson.IdTheme, this.lesson.IdLesson, this.isPortrait && !IsSinglePage ? 1 : 0);
    }
    layer?.Hide();
  }

  /** The theme and lesson of the page shown; a page without them keeps the last ones. Of a spread, the left page counts first. */
  private findLesson(): void {
    const { IsSinglePage, ListSinglePage, dataPage, refMenuPage } = this.props;
    const isSingle = this.isPortrait || IsSinglePage;
    const spread = dataPage?.[this.pageCurrent];
    for (const page of isSingle ? [ListSinglePage?.[this.pageCurrent]] : [spread?.p2, spread?.p1]) {
      if (!page?.IdTheme) continue;
      this.lesson = { IdTheme: page.IdTheme, IdLesson: page.IdLesson ?? 0 };
      if (!isSingle) refMenuPage?.SetCurrentValue(this.lesson.IdTheme, this.lesson.IdLesson);
    }
  }

  private get isPortrait(): boolean {
    return this.props.stateSC.IsDoublePage === true;
  }

  private readonly pressSubTool = (group: number, subTool: number): void => {
    if (subTool !== this.state.funcButtonsActiveId.subactiveId) this.onPressFuncBtn(group, subTool);
    // The chosen tool opens and closes its colours and sizes; an eraser has none.
    else this.setState(({ isShowColorTool }) => ({ isShowColorTool: subTool !== id.idClear && !isShowColorTool }));
  };

  private readonly chooseColor = (colorId: number, colorCode: string): void => {
    this.props.refPenContent?.OnPressChangeColor(colorCode);
    this.setState({ paintMemory: { colorId, colorCode } });
  };

  render() {
    const { styleButton, topMenuButton, refPenContent, refThumbnailContent, isMEVSlide } = this.props;
    const { isShow, funcButtonsActiveId: active, paintMemory, isShowColorTool, right, left } = this.state;
    if (!isShow) return null;
    const canClose = active.activeId !== 0 && !active.turnOffButton;
    const isNotched = device.system === 'ios' && device.hasNotch;
    const buttons = {
      isPortrait: this.isPortrait,
      active,
      color: paintMemory.colorCode,
      opacityNext: styleButton?.opacityNext,
      opacityPrev: styleButton?.opacityPrev,
      onPress: (button: number, subTool: number) => this.onPressFuncBtn(button, subTool),
      onPressSubTool: this.pressSubTool,
    };
    const sizes = {
      '--button': `${styleButton?.width ?? (device.isTablet ? 56 : 45.9)}px`,
      '--back': `${backSize}px`,
      '--above': `${topMenuButton ?? 0}px`,
      '--notch-near': isNotched ? '24px' : '0px',
      '--notch-far': isNotched ? '30px' : '0px',
      '--idle': styleButton?.backgroundColor,
      '--active': styleButton?.backgroundColorActive,
    } as CSSProperties;

    return (
      <div className={`${styles.bar} ${this.isPortrait ? styles.portrait : styles.landscape}`} style={sizes}>
        <ScaleButton
          aria-label={labelOf(canClose ? 'close' : 'back')}
          className={styles.back}
          onPress={() => this.onPressFuncBtn(canClose ? id.idClose : id.idBack, 0)}
        >
          {canClose ? (
            <SwapImage source={ToolBtnImages.close.src} tintColor="#fff" width={backSize / 2} height={backSize / 2} />
          ) : (
            <TintedPicture src={ToolBtnImages.back.src} color="#fff" />
          )}
        </ScaleButton>
        <ToolButtons buttons={right} isLeft={false} {...buttons} />
        {(isMEVSlide || refThumbnailContent) && <ToolButtons buttons={left} isLeft {...buttons} />}
        {isGroup(active.activeId) && (
          <div className={styles.history}>
            <button
              type="button"
              aria-label={labelOf('redo')}
              className={styles.button}
              onClick={() => refPenContent?.onPressRedo()}
            >
              <TintedPicture src={ToolBtnImages.redo.src} color="#fff" />
            </button>
            <button
              type="button"
              aria-label={labelOf('undo')}
              className={styles.button}
              onPointerDown={() => refPenContent?.onPressUndo()}
            >
              <TintedPicture src={ToolBtnImages.undo.src} color="#fff" />
            </button>
          </div>
        )}
        <PenStylePanel isShowColorTool={isShowColorTool} IsDoublePage={this.isPortrait} propsRefPenContent={refPenContent} />
        {isShowColorTool && <ColorStrip colorId={paintMemory.colorId} onChoose={this.chooseColor} />}
      </div>
    );
  }
}
