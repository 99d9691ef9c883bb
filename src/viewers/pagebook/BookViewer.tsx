/*
 * Shows a book and ties together what lies over its pages: pen, tool bar, menus, popups, slides
 * and, in template books, a board. The parts hand themselves to the functions in `keepers`, and
 * the viewer calls them through `parts`. The position changes in two ways: `jump` moves the pages
 * itself, while `onPageChange` hears that they were turned; both end in `arrive`, which brings the
 * other parts into line. A change of layout takes its own path through `ChangeDisplayPage`. Server
 * content opens through `online`, whose pending wishes are dropped by each arrival.
 */
import { Component, type ContextType, type CSSProperties, createRef } from 'react';
import {
  AppGlobals,
  type BookLesson,
  type BookTheme,
  type BookViewerRef,
  leaveRegistry,
  NavigationService,
  type PlayedSlide,
  tellUser,
  type ViewerParams,
  whileBusy,
} from '@/core';
import { addBackHandler, lockLandscape, lockPortrait, logger, ScreenContext, upright } from '@/platform';
import { ApiService, isOnline, Runs } from '@/services';
import { restoreTopBar } from '@/viewers/launcher';
import { VideoLessonFrame } from '@/viewers/lesson';
import {
  type ContentsMenuRef,
  PenTool,
  PenToolButtons,
  PenToolControl,
  type PenToolControlRef,
  type PenToolRef,
} from '@/viewers/pentool';
import { SaveScore, showRating, UpdateReduxProcessApp } from '@/viewers/scores';
import type { Zoom } from '@/widgets';
import { AnswerKeyPopup, AudioPopup, ReviewGameComponent } from './above';
import styles from './BookViewer.module.css';
import { BoardTab } from './board';
import { pathOf } from './content';
import { LinkComponent } from './links';
import {
  type Chapter,
  chapterAt,
  type Layout,
  lengthOf,
  openBook,
  pageForLink,
  pagesAt,
  positionOf,
  positionOfChapter,
  startPosition,
  switchPosition,
} from './pages';
import { type PageBox, pageBox } from './sizes';
import { MEVSlide } from './slides';
import { ContentMenu, ThumbnailContentComponent } from './tools';
import type {
  AnswerKeyPopupRef,
  AudioPopupRef,
  LinkDialogRef,
  LinkPlace,
  PageEvents,
  PageViewRef,
  ReviewGameRef,
  SlidePlayerRef,
  ThumbnailsRef,
} from './types';
import { PageFlip } from './view';

interface Props {
  /**
   * Book, path and list of themes are taken from here once, as the viewer is created. Other params
   * for a mounted viewer would not rebuild them.
   */
  params: ViewerParams<'eWBSc' | 'BookTemplateSC'>;
  /** Lying pages, always one by one, with a board of chapters and slides over them. */
  isTemplate?: boolean;
}

interface State {
  /**
   * Positions count in the layout in use, spreads or single pages, so none of them means anything
   * without it.
   */
  layout: Layout;
}

/** What the viewer has drawn and calls by name. */
interface Parts {
  pages: PageViewRef;
  pen: PenToolRef;
  tools: PenToolControlRef;
  menu: ContentsMenuRef;
  thumbnails: ThumbnailsRef;
  link: LinkDialogRef;
  answerKey: AnswerKeyPopupRef;
  audio: AudioPopupRef;
  reviewGame: ReviewGameRef;
  slides: SlidePlayerRef;
  board: BoardTab;
}

/**
 * A book of pages that are turned, touched and drawn on. It owns the position in the book; whatever moves it, drawings, tool
 * bar, menu and the record of visited pages follow at once, and the server hears of it behind the pupil.
 */
export class BookViewer extends Component<Props, State> implements BookViewerRef {
  static override contextType = ScreenContext;
  declare context: ContextType<typeof ScreenContext>;
  /**
   * Field initialisers run in the order written: `pageCurrent` reads `book` and must stay below
   * it.
   */
  private readonly book = openBook(this.props.params.dataPage);
  private readonly listNameTheme = this.props.params.listTheme ?? [];
  private readonly Path = pathOf(this.props.params);
  state: State = { layout: this.props.isTemplate ? 'single' : 'spread' };
  /**
   * Lies outside the state, so a change draws nothing by itself; whoever sets it must also tell
   * the parts that depend on it.
   */
  private pageCurrent = this.props.isTemplate ? 0 : startPosition(this.book, this.props.params.dataApp.dataFromURL);

  /**
   * An entry is missing until its part has reported itself and may be null afterwards, hence the
   * optional calls everywhere.
   */
  private readonly parts: Partial<{ [Name in keyof Parts]: Parts[Name] | null }> = {};
  /** The tool bar finds these among its properties. */
  private readonly keepers = {
    pages: this.keep('pages'),
    pen: this.keep('pen', true),
    tools: this.keep('tools'),
    menu: this.keep('menu', true),
    thumbnails: this.keep('thumbnails', true),
    link: this.keep('link', true),
    answerKey: this.keep('answerKey'),
    audio: this.keep('audio'),
    reviewGame: this.keep('reviewGame'),
    slides: this.keep('slides'),
    board: this.keep('board'),
  };
  private removeBackHandler?: () => void;
  private readonly wishes = new Runs();
  private unfollowDevice?: () => void;
  /**
   * `zoomDrawing` writes to the style of this element directly, without a render.
   */
  private readonly drawing = createRef<HTMLDivElement>();

  /**
   * Makes the function through which a part reports itself. The results are stored in `keepers`
   * because a new ref function at each render would make React call the old one with null and the
   * new one with the part every time.
   */
  private keep<Name extends keyof Parts>(name: Name, isForTools = false): (part: Parts[Name] | null) => void {
    return (part) => {
      // Without this comparison a part that reports itself again after an update would set off one
      // render after another.
      const isNew = part !== null && this.parts[name] !== part;
      Object.assign(this.parts, { [name]: part });
      // The tool bar receives pen, menu, thumbnails and link as plain values during a render, when
      // they may not be there yet. One more render hands them over.
      if (isForTools && isNew) this.forceUpdate();
    };
  }

  get refMEVSlide(): SlidePlayerRef | null {
    return this.parts.slides ?? null;
  }

  get refReviewGame(): ReviewGameRef | null {
    return this.parts.reviewGame ?? null;
  }

  /** Upright, with one page at a time. */
  get isUpright(): boolean {
    // Template books have the layout `single` too, yet they lie, so the layout alone does not
    // tell.
    return !this.props.isTemplate && this.state.layout === 'single';
  }

  /**
   * Entering and leaving the registry must use the same key, so `isTemplate` may not change while
   * the viewer is mounted.
   */
  private get registryKey(): 'BelinaSC' | 'EWBSC' {
    return this.props.isTemplate ? 'BelinaSC' : 'EWBSC';
  }

  componentDidMount(): void {
    AppGlobals.Ref[this.registryKey] = this;
    this.removeBackHandler = addBackHandler(this.handleBackButtonClickEWBSC, this.context);
    // A device that is turned upright only now has more room for a single page.
    this.unfollowDevice = upright.subscribe(() => this.forceUpdate());
    // An empty book closes before a page or a use is recorded. `render` draws nothing for it
    // either.
    if (this.book.spreads.length === 0) {
      tellUser('ErrorInProcessing');
      this.goBack();
      return;
    }
    const { IdBook, dataApp } = this.props.params;
    // The cover was seen, wherever the book opens.
    this.SaveScore(this.state.layout, 0);
    // At position 0 this would record the cover a second time. React mounts children before their
    // parent, so parts that report on mounting can already be reached.
    if (this.pageCurrent > 0) this.arrive(this.pageCurrent);
    // A use that can't be counted keeps no book shut.
    showRating(IdBook, dataApp).catch((error) => logger.error('The use of a book could not be counted:', error));
  }

  componentWillUnmount(): void {
    // A wish that still waits for the network must not open anything once the viewer is gone.
    this.wishes.drop();
    this.removeBackHandler?.();
    this.unfollowDevice?.();
    leaveRegistry(this.registryKey, this);
    restoreTopBar();
    // React waits for no promise here. Both counts therefore wait for `visits` themselves.
    void this.countPages();
    if (this.props.params.dataApp.dataFromURL) void this.countHomework();
  }

  /** A homework counts the pages that the server knows of. */
  private async countHomework(): Promise<void> {
    // Pages shown just before closing are still being recorded; the scores are sent after them.
    await this.visits;
    if (!(await isOnline())) return;
    await ApiService.SendScoreApp();
  }

  private async countPages(): Promise<void> {
    const { IdBook, listPage } = this.props.params;
    await this.visits;
    await UpdateReduxProcessApp(IdBook, 'pageBook', { pages: listPage.length });
  }

  /**
   * Each page shown replaces this with a promise that covers all earlier saves and the new ones,
   * so waiting for the latest is enough.
   */
  private visits: Promise<unknown> = Promise.resolve();

  /** Pages count as visited as soon as they are shown. */
  private SaveScore(layout: Layout, position: number): void {
    const { IdBook } = this.props.params;
    // Each page of the position is recorded on its own, so a spread can count for more than one.
    const pages = pagesAt(this.book, layout, position);
    this.visits = Promise.all([this.visits, ...pages.map(({ IdPage }) => SaveScore({ IdBook, IdPage }, 'page'))]);
  }

  /** Everything that goes with the page shown. `chosen` is what the menu was asked for. */
  private arrive(position: number, chosen?: Chapter): void {
    const { layout } = this.state;
    const { pen, tools, menu } = this.parts;
    // What still waits to open belongs to the page that is being left.
    this.wishes.drop();
    this.pageCurrent = position;
    // True means one page at a time. `GetIsDoublePage` and `IsDoublePage` in `render` have the
    // same sense, whatever their names say.
    pen?.onChangePageIndex(position, layout === 'single');
    tools?.SetPageCurrent(position);
    // `chapterAt` gives one chapter for a position. Where several share a page, it could be
    // another than the one pressed in the menu.
    const chapter = chosen ?? chapterAt(this.book, layout, position);
    if (chapter) menu?.SetCurrentValue(chapter.IdTheme, chapter.IdLesson ?? 0);
    this.SaveScore(layout, position);
  }

  /**
   * For moves that start in the viewer: the pages are told to move first, then `arrive` takes the
   * other parts along.
   */
  private jump(position: number, chosen?: Chapter): void {
    const { pages, pen, board } = this.parts;
    pen?.Hide();
    pages?.movePage(position);
    this.arrive(position, chosen);
    // The position can serve as an index of single pages because a board exists only in template
    // books, which start in the layout `single`. Without such a page the board is given undefined.
    board?.ChangeList(this.book.pages[position]?.ListSlide);
  }

  /** Shows a position of the layout in use. */
  readonly movePage = (position: number): void => {
    // Happens before the check, so that pressing the page already shown still closes the contents.
    this.parts.board?.closeContents();
    // Valid positions run from 0 to one below the length. With 12 spreads, 11 is the last and 12
    // is ignored.
    const isThere = position >= 0 && position < lengthOf(this.book, this.state.layout);
    if (isThere && position !== this.pageCurrent) this.jump(position);
  };

  /**
   * Unlike `movePage` this also jumps to the position already shown: the page stays, but the menu
   * marks the chapter that was pressed.
   */
  private readonly movePageFindIndex = (item: BookTheme | BookLesson, isLesson = false): void => {
    this.parts.board?.closeContents();
    const position = positionOfChapter(this.book, this.state.layout, item, isLesson);
    // A negative position means that the chapter was not found, and the book stays where it is.
    if (position < 0) return;
    // A theme is marked by its first lesson. If it has none, the id is undefined, and `arrive`
    // passes 0 to the menu.
    const IdLesson = 'Lesson' in item ? item.Lesson[0]?.IdLesson : item.IdLesson;
    this.jump(position, { IdTheme: item.IdTheme, IdLesson });
  };

  /**
   * The pages have moved already, so this must only bring the others along and not move them
   * again.
   */
  private readonly onPageChange = (position: number): void => {
    // From the cover the keys turn the pages below the chapters.
    if (this.pageCurrent === 0) this.parts.board?.closeContents();
    // Has to come after the check for the cover, since it overwrites `pageCurrent`.
    this.arrive(position);
    const page = this.book.pages[position];
    if (page) this.parts.board?.onTurned(page, position === 0);
  };

  /** Turns between two pages side by side and one upright, at the same place of the book. */
  private readonly ChangeDisplayPage = (): void => {
    const { layout: before } = this.state;
    const layout = before === 'single' ? 'spread' : 'single';
    const { pen } = this.parts;
    pen?.Hide();
    pen?.PaintDisplayHide();
    // Converted before the layout changes, because the pages drawn for the new layout take this
    // value as their starting index.
    this.pageCurrent = switchPosition(this.book, before, this.pageCurrent);
    void whileBusy(async () => {
      if (layout === 'single') lockPortrait();
      else lockLandscape();
      // Resolves once React has applied the layout. `PageFlip` has the layout as its key and is
      // mounted anew by then, so `parts.pages` below is the new one, not the one that was left.
      await new Promise<void>((resolve) => this.setState({ layout }, resolve));
      // 1 is upright and 0 lying. It is set before the drawings are shown again.
      if (pen) pen.Orientation = layout === 'single' ? 1 : 0;
      pen?.PaintDisplayShow();
      pen?.onChangePageIndex(this.pageCurrent, layout === 'single');
      this.parts.tools?.SetPageCurrent(this.pageCurrent);
      // Keeps the busy state until the new pages report that they are drawn.
      await this.parts.pages?.drawn();
    });
  };

  /** What lies on a page comes from the server. After a break only the last thing that was pressed opens, and on its page alone. */
  private async online(open: () => unknown): Promise<void> {
    // `open` looks its part up only now, after the wait, and so finds the one mounted at this
    // moment.
    if (await this.wishes.beginOnline()) open();
  }

  /** Above the slides the screen lies already, and stays so. */
  private get layoutBelow(): Layout {
    // `spread` stands for a lying screen here, not for two pages: template books get it as well.
    return this.isUpright && !this.refMEVSlide?.state.isVisible ? 'single' : 'spread';
  }

  /**
   * Serves scorm hotspots and reviews alike. `layoutBelow` is read after the wait, so a layout
   * changed meanwhile is respected.
   */
  private readonly ShowReviewGame = (address: string): Promise<void> =>
    this.online(() => this.parts.reviewGame?.Show(address, this.layoutBelow));

  private readonly openLink = (address: string): Promise<void> =>
    this.online(() => this.parts.reviewGame?.Show(address, this.layoutBelow, true));

  private readonly onPressSlide = (slide: PlayedSlide): Promise<void> =>
    this.online(() => this.parts.slides?.Show(slide, this.layoutBelow));

  /**
   * Goes past `online`: the dialog opens without asking for the network, and turning a page does
   * not drop it.
   */
  private readonly showDialogLink = (place: LinkPlace, Id?: number): void =>
    void this.parts.link?.Show(place, this.layoutBelow, Id);

  private readonly newLink = (): void => {
    const { IdBook } = this.props.params;
    // A link belongs to a single page, even while two are shown.
    this.showDialogLink({ IdBook, IdPage: pageForLink(this.book, this.state.layout, this.pageCurrent) });
  };

  private readonly reloadBtnLink = (): void => this.parts.pages?.reloadBtnLink();

  /** What is drawn stays on its place of the page. */
  private readonly zoomDrawing = ({ scale, x, y }: Zoom): void => {
    // A scale of 1.5 moved by 20 gives `--zoom` 1.5, `--x` 20px and clipping. At 1 the drawing may
    // reach beyond its box.
    const look = { '--zoom': `${scale}`, '--x': `${x}px`, '--y': `${y}px`, overflow: scale > 1 ? 'clip' : 'visible' };
    // Names that begin with two dashes can't be assigned like other style fields; they need
    // `setProperty`.
    for (const [name, value] of Object.entries(look)) this.drawing.current?.style.setProperty(name, value);
  };

  /**
   * `onPageChange` and `showDialogLink` are read as this object is built, so they must be declared
   * above it. The other handlers are looked up when they are called.
   */
  private readonly events: PageEvents = {
    onPageChange: this.onPageChange,
    showAnswerKey: (hotspot) =>
      void this.online(() => {
        const { answerKey } = this.parts;
        // An answer key that is open stays as it is; another hotspot does not replace it.
        if (!answerKey?.state.isShow) answerKey?.Show(hotspot, this.layoutBelow);
      }),
    showAudio: (hotspot) => void this.online(() => this.parts.audio?.Show(hotspot, this.layoutBelow)),
    showScorm: ({ scormPath }) => void this.ShowReviewGame(scormPath),
    showReview: (address) => void this.ShowReviewGame(address),
    onPressSlide: (slide) => void this.onPressSlide(slide),
    // No `Id` is given, so `LoadVideo` finds no lesson record and the time watched is not kept.
    onPressSlideVideo: ({ LinkVideo }) =>
      void this.online(() => AppGlobals.Ref.VideoLessonFrame?.LoadVideo({ Videos: [{ URL: LinkVideo }] })),
    showDialogLink: this.showDialogLink,
  };

  /** Closes what lies open above the pages, one thing at a time, and then the book. */
  private readonly handleBackButtonClickEWBSC = (): boolean => {
    const { VideoLessonFrame: video } = AppGlobals.Ref;
    const { answerKey, audio } = this.parts;
    if (video?.state.isShow) video.Close();
    else if (answerKey?.state.isShow) answerKey.Hide();
    else if (audio?.state.isShow) audio.Hide();
    else this.goBack();
    return true;
  };

  private readonly goBack = (): void => NavigationService.close(this.context);

  /** Contents only where there are some; links of the user's own on slide books and content apps. */
  private get ShowHideBtns() {
    // A template book of type 4 without themes gets three entries: contents off, linking on, page
    // style off.
    const { Type } = this.props.params.dataApp;
    return [
      ...(this.listNameTheme.length === 0 ? [{ id: PenToolButtons.idContent, isOff: true }] : []),
      ...(Type === 4 || Type === 5 ? [{ id: PenToolButtons.idLinking, isOff: false }] : []),
      ...(this.props.isTemplate ? [{ id: PenToolButtons.idPageStyle, isOff: true }] : []),
    ];
  }

  /**
   * `mayTurn` lets the cover be left at any time, but other pages only while the board has no
   * panel open. What the tool bar gets from `parts` is as old as the last render.
   */
  render() {
    const { isTemplate = false, params } = this.props;
    const { IdBook } = params;
    const { layout } = this.state;
    const { book, Path, listNameTheme, keepers, parts, isUpright } = this;
    if (book.spreads.length === 0) return null;
    // Measured at each render; the subscription made on mounting forces one when the device is
    // turned. Template books have their own box although their layout is `single`.
    const page: PageBox = pageBox(isTemplate ? 'template' : layout, upright.height());
    return (
      <main className={styles.viewer} data-template={isTemplate || undefined}>
        <PageFlip
          key={layout}
          ref={keepers.pages}
          book={book}
          IdBook={IdBook}
          layout={layout}
          indexPage={this.pageCurrent}
          Path={Path}
          box={page}
          isTemplate={isTemplate}
          events={this.events}
          mayTurn={() => this.pageCurrent === 0 || !parts.board?.state.panel}
          onZoom={this.zoomDrawing}
        />
        <div ref={this.drawing} className={styles.drawing} style={{ ...page.frame, '--fit': page.fit } as CSSProperties}>
          <div style={page.pen}>
            <PenTool
              childRef={keepers.pen}
              {...page.pen}
              zIndex={10}
              IdBook={IdBook}
              dataPage={book.spreads}
              ListSinglePage={book.pages}
              GetIsDoublePage={() => this.state.layout === 'single'}
            />
          </div>
        </div>
        {isTemplate && (
          <BoardTab
            childRef={keepers.board}
            book={book}
            Path={Path}
            listTheme={listNameTheme}
            width={page.width}
            height={page.height}
            getPage={() => this.pageCurrent}
            movePage={this.movePage}
            onPressSlide={this.onPressSlide}
            onChapter={() => parts.tools?.onPressFuncBtn(PenToolButtons.idClose, 0)}
          />
        )}
        <PenToolControl
          childRef={keepers.tools}
          stateSC={{ IsDoublePage: isUpright }}
          IsSinglePage={isTemplate}
          dataPage={book.spreads}
          ListSinglePage={book.pages}
          ShowHideBtns={this.ShowHideBtns}
          refLink={parts.link}
          refPenContent={parts.pen}
          refThumbnailContent={parts.thumbnails}
          refMenuPage={parts.menu}
          ChangeDisplayPage={this.ChangeDisplayPage}
          showDialogLink={this.newLink}
          goBack={this.goBack}
        />
        <ContentMenu childRef={keepers.menu} listNameTheme={listNameTheme} movePageFindIndex={this.movePageFindIndex} />
        <ThumbnailContentComponent
          childRef={keepers.thumbnails}
          book={book}
          Path={Path}
          isLying={isTemplate}
          movePage={this.movePage}
        />
        <AnswerKeyPopup childRef={keepers.answerKey} />
        <AudioPopup childRef={keepers.audio} />
        <LinkComponent
          childRef={keepers.link}
          onOpen={this.openLink}
          onChange={this.reloadBtnLink}
          startsInMiddle={isTemplate}
          closedPage={isTemplate ? book.pages[0]?.IdPage : undefined}
        />
        <MEVSlide
          childRef={keepers.slides}
          listNameTheme={listNameTheme}
          showPage={(IdPage) => this.movePage(positionOf(book, layout, IdPage))}
          onOpenLink={this.openLink}
        />
        <VideoLessonFrame orientation={isUpright ? 1 : 0} />
        <ReviewGameComponent childRef={keepers.reviewGame} />
      </main>
    );
  }
}
