import { X } from 'lucide-react';
import { Component } from 'react';
import type { BookLesson, BookTheme, PlayedSlide, SlideRecord } from '@/core';
import { device, lockLandscape, lockPortrait, Popup, stage, WebView } from '@/platform';
import { Runs } from '@/services';
import { ActivityTools, type ContentsMenuRef, PenToolButtons, type PenToolControlRef } from '@/viewers/pentool';
import { PageIsComing } from '@/widgets';
import { LinkComponent, ViewBtnLink } from '../links';
import type { Layout } from '../pages';
import { ContentMenu } from '../tools';
import type { LinkDialogRef, LinkLayerRef, LinkPlace, SlidePlayerProps, SlidePlayerRef } from '../types';
import { neighbourOf, pageAfter } from './lesson';
import styles from './MEVSlide.module.css';

interface State {
  isVisible: boolean;
  CurrentActivity: PlayedSlide | null;
  /** The strip that names the slide: shown at first, and with the contents menu. */
  isTitleShown: boolean;
  isMenuShown: boolean;
  menu: ContentsMenuRef | null;
  link: LinkDialogRef | null;
}

const titleTime = 1000;
const buttonSize = device.isTablet ? 50 : 40;
const { idThumbnail, idPageStyle, idContent, idHome, idRepeat } = PenToolButtons;
const withoutBook = [idThumbnail, idPageStyle, idContent, idHome, idRepeat];

/** Plays the slides of a lesson above their book, to draw on and to pin links to. */
export class MEVSlide extends Component<SlidePlayerProps, State> implements SlidePlayerRef {
  state: State = {
    isVisible: false,
    CurrentActivity: null,
    isTitleShown: true,
    isMenuShown: false,
    menu: null,
    link: null,
  };
  private layout: Layout = 'spread';
  private links: LinkLayerRef | null = null;
  private tools: PenToolControlRef | null = null;
  private readonly moves = new Runs();
  private titleTimer?: ReturnType<typeof setTimeout>;

  componentDidMount(): void {
    this.props.childRef(this);
  }

  componentWillUnmount(): void {
    this.moves.drop();
    clearTimeout(this.titleTimer);
    this.props.childRef(null);
  }

  Show(slide: PlayedSlide, layout: Layout): void {
    this.layout = layout;
    lockLandscape();
    this.setState({ isVisible: true, CurrentActivity: slide });
    clearTimeout(this.titleTimer);
    this.titleTimer = setTimeout(() => this.setState(({ isMenuShown }) => ({ isTitleShown: isMenuShown })), titleTime);
  }

  readonly Hide = (): void => {
    this.moves.drop();
    if (this.layout === 'single') lockPortrait();
    this.setState({ isVisible: false, isMenuShown: false });
  };

  /** Closes the player at the page of the slide that was played last. */
  readonly handleBackButtonClickMEVSlide = (): void => {
    const { CurrentActivity, isVisible } = this.state;
    if (!isVisible || !CurrentActivity) return;
    const IdPage = pageAfter(this.props.listNameTheme, CurrentActivity);
    if (IdPage !== null) this.props.showPage(IdPage);
    this.Hide();
  };

  private readonly onPresNextPrev = async (by: 1 | -1): Promise<void> => {
    this.setState({ isTitleShown: false });
    if (!(await this.moves.beginOnline())) return;
    this.setState(({ CurrentActivity: shown }, { listNameTheme }) => {
      const next = shown && neighbourOf(listNameTheme, shown, by);
      return next ? { CurrentActivity: next } : null;
    });
  };

  /** The contents stay open: a lesson or theme only shows what it holds. */
  private readonly movePageFindIndex = (item: BookTheme | BookLesson | SlideRecord): void => {
    const { menu } = this.state;
    if ('PathGame' in item) {
      const slide = item as PlayedSlide;
      menu?.SetCurrentValue(slide.IdTheme, slide.IdLesson, slide.IdSlide);
      this.setState({ CurrentActivity: slide });
    } else if ('Lesson' in item) menu?.SetCurrentValue(item.IdTheme, item.Lesson[0]?.IdLesson ?? 0);
    else menu?.SetCurrentValue(item.IdTheme, item.IdLesson);
  };

  private readonly onMenu = (isMenuShown: boolean): void => {
    this.setState({ isMenuShown, isTitleShown: isMenuShown });
    if (!isMenuShown) this.tools?.resetButtonActive();
  };

  private readonly showDialogLink = (place: LinkPlace, Id?: number): void => void this.state.link?.Show(place, 'spread', Id);

  render() {
    const { isVisible, CurrentActivity: slide, menu, link } = this.state;
    if (!isVisible || !slide) return null;
    const { listNameTheme, onOpenLink } = this.props;
    const { IdBook, IdTheme, IdLesson, IdSlide, IdPage } = slide;
    const place = { IdBook, IdPage, IdSlide };
    return (
      <Popup className={styles.player} aria-label={slide.Name} onClose={this.handleBackButtonClickMEVSlide}>
        <WebView
          className={styles.page}
          title={slide.Name}
          source={{ uri: encodeURI(`${slide.PathGame}/index.html`) }}
          waiting={<PageIsComing />}
        />
        <ActivityTools
          childRef={(tools) => {
            this.tools = tools;
          }}
          drawingKey={{ IdBook, IdTheme, IdLesson, IdActivity: IdSlide }}
          buttonSize={buttonSize}
          without={withoutBook}
          isNext={!!neighbourOf(listNameTheme, slide, 1)}
          isPrev={!!neighbourOf(listNameTheme, slide, -1)}
          onMove={this.onPresNextPrev}
          goBack={this.handleBackButtonClickMEVSlide}
          refMenuPage={menu}
          refLink={link}
          showDialogLink={() => this.showDialogLink(place)}
        />
        <ViewBtnLink
          childRef={(links) => {
            this.links = links;
          }}
          places={[place]}
          width={stage.long}
          height={stage.short}
          iconSize={0.05 * stage.long}
          showDialogLink={this.showDialogLink}
        />
        <ContentMenu
          childRef={(shown) => this.setState({ menu: shown })}
          listNameTheme={listNameTheme.filter(({ Lesson }) => Lesson.length > 0)}
          hasSlides
          movePageFindIndex={this.movePageFindIndex}
          eventShowHide={this.onMenu}
        />
        <LinkComponent
          childRef={(shown) => this.setState({ link: shown })}
          onOpen={onOpenLink}
          onChange={() => this.links?.reload()}
        />
        {this.renderTitle(slide)}
      </Popup>
    );
  }

  private renderTitle({ NameTheme, Name, NamePage }: PlayedSlide) {
    const { isTitleShown, isMenuShown } = this.state;
    return (
      <header className={styles.title} data-shown={isTitleShown || undefined} aria-hidden={!isTitleShown}>
        <b>{NameTheme}</b>
        <span className={styles.name}>{Name}</span>
        <span className={styles.place}>{NamePage}</span>
        {/* A press on it falls through to the menu's ground, which closes the menu. */}
        {isMenuShown && <X className={styles.close} aria-hidden />}
      </header>
    );
  }
}
