/*
 * Shows the tool bar and turns each press into calls on the drawing layer, the contents menu or
 * the viewer. A press passes a time guard, then marks its button in the state, and then closes the
 * layer, chooses a drawing tool or runs the button's own action. Whether a tool group is open is
 * derived from the marked button, and decides if the layer must be shown first and if the bar
 * folds. The current page and the last lesson found are plain fields, read only when a press needs
 * them.
 */
import { Component, type CSSProperties } from 'react';
import { AppGlobals } from '@/core';
import { device, logger, stage } from '@/platform';
import { ScaleButton, TintedPicture } from '@/widgets';
import { ToolBtnImages } from './images';
import { PenStylePanel } from './PenStylePanel';
import styles from './PenToolControl.module.css';
import { SwapImage } from './SwapImage';
import { type ActiveButton, ColorStrip, fitsUnfolded, ToolButtons } from './ToolButtons';
import { buttonOf, funcButtons, funcButtons1, PenToolButtons, type SubTool, type ToolButton } from './tools';
import type { LayerOrientation, PenToolControlProps, PenToolControlRef } from './types';
import { words } from './words';

/** Between two accepted presses, and before a tool is chosen on the layer. */
const pressPause = 1000;
/**
 * Shorter than pressPause, so a tool is due on the layer before the next press can be accepted.
 */
const choosePause = 100;

const backSize = device.isTablet ? 47 : 36.6;

const idle: ActiveButton = { activeId: 0, subactiveId: 0, turnOffButton: false };

interface PenToolControlState {
  isShow: boolean;
  /**
   * With turnOffButton set, the button stays marked but the bar offers back instead of close.
   */
  funcButtonsActiveId: ActiveButton;
  /**
   * colorId goes to the colour strip, colorCode to the tool buttons.
   */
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
  /**
   * The props can be read here because the base constructor sets them before these fields are
   * initialised.
   */
  state: PenToolControlState = {
    isShow: !this.props.isMEVSlide,
    funcButtonsActiveId: idle,
    paintMemory: { colorId: 2, colorCode: '#000000' },
    isShowColorTool: false,
    right: [],
    left: [],
  };

  /**
   * Changing it draws nothing anew; the next press picks it up.
   */
  private pageCurrent = 0;
  private isGuarded = false;
  private guardTimer?: ReturnType<typeof setTimeout>;
  private chooseTimer?: ReturnType<typeof setTimeout>;
  /**
   * Stays 0, 0 until a page with a theme has been found.
   */
  private lesson = { IdTheme: 0, IdLesson: 0 };

  /**
   * The defaults come first, since resetData replaces both lists and would undo ShowBtn. The owner
   * gets the bar last, after both have been asked for.
   */
  componentDidMount(): void {
    this.resetData();
    for (const { id, isOff } of this.props.ShowHideBtns ?? []) this.ShowBtn(id, isOff);
    this.props.childRef?.(this);
  }

  componentWillUnmount(): void {
    clearTimeout(this.guardTimer);
    clearTimeout(this.chooseTimer);
    // The cleared timer can no longer lift the guard. If React mounts the same instance again, as
    // StrictMode does in development, the bar would otherwise refuse every press.
    this.isGuarded = false;
  }

  Show(): void {
    this.setState({ isShow: true });
  }

  /**
   * Hides the bar only, not the layer, and calls onClose even if the bar was hidden already.
   */
  Hide(): void {
    this.setState({ isShow: false });
    this.props.onClose?.();
  }

  /**
   * Removes only the mark; the layer is not told. The next tool pressed then counts as the first
   * and calls Show on the layer again.
   */
  resetButtonActive(): void {
    this.setState({ funcButtonsActiveId: idle });
  }

  resetData(): void {
    const isBook = !this.props.isMEVSlide;
    // Copies the buttons, so the shared definitions stay unchanged for other bars. Earlier ShowBtn
    // changes are lost.
    const right = funcButtons.map((button) => ({ ...button, isOff: isBook && !!button.isOffInBooks }));
    this.setState({ right, left: funcButtons1 });
  }

  ShowBtn(id: number, isOff: boolean): void {
    const change = (list: readonly ToolButton[]) => list.map((button) => (button.id === id ? { ...button, isOff } : button));
    // The function form builds on changes still waiting, such as the lists just set by resetData
    // or an earlier ShowBtn. An id found in neither list changes nothing.
    this.setState(({ right, left }) => ({ right: change(right), left: change(left) }));
  }

  SetPageCurrent(index: number): void {
    this.pageCurrent = index;
  }

  /** Presses in quick succession count once, whatever their buttons. */
  onPressFuncBtn(button: number, subTool: number): void {
    if (this.isGuarded) return;
    this.isGuarded = true;
    // Started before the press is handled, so the guard is lifted even when the press throws.
    this.guardTimer = setTimeout(() => {
      this.isGuarded = false;
    }, pressPause);
    try {
      this.press(button, subTool);
    } catch (error) {
      logger.error('Error in function  eWBSc.onPressFuncBtn: ', button, error);
    }
  }

  private press(id: number, subTool: number): void {
    // Back leaves the marked button and the layer as they are; only the viewer is told.
    if (id === PenToolButtons.idBack) {
      this.props.goBack?.();
      return;
    }
    const button = buttonOf(id);
    // Read before setState, which may replace the marked button at once. Read later, the group
    // just pressed would count as open and the layer would never be shown.
    const wasOpen = this.isGroupOpen;
    // Clear all is an action, not a tool: after 13 and then 14, 13 stays marked.
    if (subTool !== PenToolButtons.idClearall) {
      // Only buttons with tools of their own, or those that stay active, keep a mark. Any other
      // press, close included, ends at idle.
      const isActive = button?.childfuncs || button?.staysActive;
      const active = isActive ? { activeId: id, subactiveId: subTool, turnOffButton: false } : idle;
      this.setState({ funcButtonsActiveId: active, isShowColorTool: false });
    }
    if (id === PenToolButtons.idClose) this.props.refPenContent?.Hide();
    else if (button?.childfuncs) this.choose(button.childfuncs, subTool, wasOpen);
    else
      button?.press?.({
        viewer: this.props,
        page: this.pageCurrent,
        orientation: this.orientation,
        toggleContents: () => this.toggleContents(id, subTool),
      });
  }

  private choose(tools: readonly SubTool[], id: number, wasOpen: boolean): void {
    // Going from one group to another leaves the layer open, so it is shown only for the first.
    if (!wasOpen) this.props.refPenContent?.Show(this.orientation);
    clearTimeout(this.chooseTimer);
    this.chooseTimer = setTimeout(() => {
      // Taken when the timer fires, so the tool goes to the layer the props hold by then.
      const { refPenContent: layer } = this.props;
      if (layer) tools.find((tool) => tool.id === id)?.choose(layer);
    }, choosePause);
  }

  private toggleContents(activeId: number, subactiveId: number): void {
    const { refMenuPage: menu, refPenContent: layer, isMEVSlide, dataMEV, IsSinglePage } = this.props;
    if (!menu) return;
    // A second press only closes the menu; the drawing layer is left alone.
    if (menu.state.isShow) {
      menu.Hide();
      return;
    }
    if (isMEVSlide && dataMEV) {
      // Before the menu opens: its viewer may free the bar again as it does.
      this.setState({ funcButtonsActiveId: { activeId, subactiveId, turnOffButton: true } });
      menu.Show(dataMEV.IdTheme ?? 0, dataMEV.IdLesson ?? 0, dataMEV.IdActivity ?? 0, this.orientation);
    } else {
      // Must come before Show, which reads the lesson found here. With an empty left page and 5, 6
      // on the right, the menu gets SetCurrentValue 5, 6 and then Show 5, 6, 0.
      this.findLesson();
      menu.Show(this.lesson.IdTheme, this.lesson.IdLesson, IsSinglePage ? 0 : this.orientation);
    }
    layer?.Hide();
  }

  /** The theme and lesson of the page shown; a page without them keeps the last ones. Of a spread, the left page counts first. */
  private findLesson(): void {
    const { IsSinglePage, ListSinglePage, dataPage, refMenuPage } = this.props;
    // Portrait shows one page at a time, so it reads the list of single pages too, with the same
    // index.
    const isSingle = this.isPortrait || IsSinglePage;
    const { p1, p2 } = dataPage?.[this.pageCurrent] ?? {};
    // A theme of 0 counts as none, just like a missing one.
    const page = (isSingle ? [ListSinglePage?.[this.pageCurrent]] : [p1, p2]).find((one) => one?.IdTheme);
    if (!page?.IdTheme) return;
    this.lesson = { IdTheme: page.IdTheme, IdLesson: page.IdLesson ?? 0 };
    if (!isSingle) refMenuPage?.SetCurrentValue(this.lesson.IdTheme, this.lesson.IdLesson);
  }

  private get isGroupOpen(): boolean {
    return !!buttonOf(this.state.funcButtonsActiveId.activeId)?.childfuncs;
  }

  /**
   * IsDoublePage set to true means portrait here, despite its name; undefined counts as landscape.
   */
  private get isPortrait(): boolean {
    return this.props.stateSC.IsDoublePage === true;
  }

  private get orientation(): LayerOrientation {
    return this.isPortrait ? 1 : 0;
  }

  private readonly pressSubTool = (group: number, subTool: number): void => {
    // Only the tool ids are compared, so they must differ between groups. Clear all never becomes
    // the marked tool, so it always takes this way and can be pressed repeatedly.
    if (subTool !== this.state.funcButtonsActiveId.subactiveId) this.onPressFuncBtn(group, subTool);
    // The chosen tool opens and closes its colours and sizes; an eraser has none.
    else this.setState(({ isShowColorTool }) => ({ isShowColorTool: subTool !== PenToolButtons.idClear && !isShowColorTool }));
  };

  private readonly chooseColor = (colorId: number, colorCode: string): void => {
    // Reaches the layer at once, without the press guard, so colours can be tried quickly.
    this.props.refPenContent?.OnPressChangeColor(colorCode);
    this.setState({ paintMemory: { colorId, colorCode } });
  };

  render() {
    const { styleButton, topMenuButton, refPenContent, refThumbnailContent, isMEVSlide } = this.props;
    const { isShow, funcButtonsActiveId: active, paintMemory, isShowColorTool, right, left } = this.state;
    // A hidden bar keeps its state, and its methods still work.
    if (!isShow) return null;
    const language = AppGlobals.Language;
    // Contents opened over a slide mark their button with turnOffButton, so back stays on offer
    // there.
    const canClose = active.activeId !== 0 && !active.turnOffButton;
    const button = styleButton?.width ?? (device.isTablet ? 56 : 45.9);
    const above = this.isPortrait ? 0 : (topMenuButton ?? 0);
    const shown = right.filter(({ isOff }) => !isOff).length;
    // Only an open group can fold the bar. Five buttons of 40 fit into 364 but not into 312, where
    // the bar folds.
    const isFolded = this.isGroupOpen && !fitsUnfolded(shown, button, stage.short - above);
    const isNotched = device.system === 'ios' && device.hasNotch;
    const buttons = {
      isPortrait: this.isPortrait,
      isFolded,
      active,
      color: paintMemory.colorCode,
      opacityNext: styleButton?.opacityNext,
      opacityPrev: styleButton?.opacityPrev,
      onPress: (button: number, subTool: number) => this.onPressFuncBtn(button, subTool),
      onPressSubTool: this.pressSubTool,
    };
    // The stylesheet gets its measures and colours as custom properties; the cast is needed
    // because CSSProperties doesn't know their names.
    const sizes = {
      '--button': `${button}px`,
      '--back': `${backSize}px`,
      '--above': `${above}px`,
      '--notch-near': isNotched ? '24px' : '0px',
      '--notch-far': isNotched ? '30px' : '0px',
      '--idle': styleButton?.backgroundColor,
      '--active': styleButton?.backgroundColorActive,
    } as CSSProperties;

    // The left buttons need a slide or a thumbnail list to act on. Undo and redo appear only while
    // a tool group is open. The style panel stays mounted and is told whether to show, while the
    // colour strip is mounted only when open.
    return (
      <div
        className={`${styles.bar} ${this.isPortrait ? styles.portrait : styles.landscape} ${isFolded ? styles.folded : ''}`}
        style={sizes}
      >
        <ScaleButton
          aria-label={words[canClose ? 'close' : 'back'][language]}
          className={styles.back}
          onPress={() => this.onPressFuncBtn(canClose ? PenToolButtons.idClose : PenToolButtons.idBack, 0)}
        >
          {canClose ? (
            <SwapImage source={ToolBtnImages.close.src} tintColor="#fff" width={backSize / 2} height={backSize / 2} />
          ) : (
            <TintedPicture src={ToolBtnImages.back.src} color="#fff" />
          )}
        </ScaleButton>
        <ToolButtons buttons={right} isLeft={false} {...buttons} />
        {(isMEVSlide || refThumbnailContent) && <ToolButtons buttons={left} isLeft {...buttons} />}
        {this.isGroupOpen && (
          <div className={styles.history}>
            <button
              type="button"
              aria-label={words.redo[language]}
              className={styles.button}
              onClick={() => refPenContent?.onPressRedo()}
            >
              <TintedPicture src={ToolBtnImages.redo.src} color="#fff" />
            </button>
            <button
              type="button"
              aria-label={words.undo[language]}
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
