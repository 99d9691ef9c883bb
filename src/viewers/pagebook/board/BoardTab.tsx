/*
 * Draws the board over a book's pages, where one panel at a time can be open: the chapters, the
 * activities or neither. The parent holds the instance through childRef and reports turns, jumps
 * and new slides to it, while presses here go back up through the props. The rules for which panel
 * stays open and which button stands are in panels; this class keeps their result in its state
 * together with the slides of the page.
 */
import { Component, type CSSProperties } from 'react';
import { AppGlobals, type BookPage, type BookTheme, type SlideHotspot, UIStrings } from '@/core';
import { stage } from '@/platform';
import { Runs } from '@/services';
import { FastImageComponent } from '@/widgets';
import type { Book } from '../pages';
import { words } from '../words';
import activityButton from './activity-btn.svg';
import styles from './BoardTab.module.css';
import contentButton from './content-btn.svg';
import { hasButton, type Panel, panelAfterJump, panelAfterTurn, togglePanel } from './panels';

interface Props {
  childRef(board: BoardTab | null): void;
  book: Book;
  Path: string;
  /**
   * Its order is the order of the chapters on the board, and also decides their colours.
   */
  listTheme: readonly BookTheme[];
  /** Of the page below. */
  width: number;
  height: number;
  /** The position that the screen shows at this moment. */
  getPage(): number;
  movePage(position: number): void;
  onPressSlide(slide: SlideHotspot): void;
  /** A chapter was chosen: the drawing tools close. */
  onChapter(): void;
}

interface State {
  /**
   * Null when neither panel is open.
   */
  panel: Panel;
  ListSlide: readonly SlideHotspot[];
}

/** Colours of the chapters' titles, which can all be read on the cover; those after the twelfth stay as the text is. */
const colors = ['#498F00', '#9765AD', '#007FD9', '#C85A00', '#006FC9', '#EE1D81'];

/** Lies over the pages of a template book, with its chapters and the slides of the page shown. */
export class BoardTab extends Component<Props, State> {
  /**
   * Read from the props once, when the board is created; a different book passed in later does not
   * reset it.
   */
  state: State = { panel: 'contents', ListSlide: this.props.book.pages[0]?.ListSlide ?? [] };
  /**
   * The openings of chapters that wait in openChapter go through this. A turn, a jump and the
   * unmounting each drop them.
   */
  private readonly wishes = new Runs();

  componentDidMount(): void {
    this.props.childRef(this);
  }

  componentWillUnmount(): void {
    this.wishes.drop();
    this.props.childRef(null);
  }

  /**
   * Panel and slides change in one update, so that the new page is not drawn with the slides of
   * the last. A page without a list counts as having none.
   */
  onTurned(page: BookPage, isCover: boolean): void {
    this.wishes.drop();
    this.setState(({ panel }) => ({ panel: panelAfterTurn(panel, page, isCover), ListSlide: page.ListSlide ?? [] }));
  }

  /** A jump was asked for, even if it leads nowhere. */
  closeContents(): void {
    this.wishes.drop();
    this.setState(({ panel }) => ({ panel: panelAfterJump(panel) }));
  }

  /**
   * Changes the slides and leaves the panel alone; called without a list, it empties them.
   */
  ChangeList(ListSlide: readonly SlideHotspot[] = []): void {
    this.setState({ ListSlide });
  }

  /** On the cover, the button leads into the book as well. What it opens or closes is what lay open when it was pressed. */
  private ContentBtnClick = (): void => {
    // Worked out before movePage, because a turn reported through onTurned may change the panel.
    // The setState comes last so that this result wins over a change made during the call.
    const panel = togglePanel(this.state.panel, 'contents');
    if (this.props.getPage() === 0) this.props.movePage(1);
    this.setState({ panel });
  };

  /**
   * Also closes the panel when the backdrop behind the icons is pressed.
   */
  private ActivityBtnClick = (): void => this.setState(({ panel }) => ({ panel: togglePanel(panel, 'activities') }));

  /**
   * Nothing happens unless beginOnline resolves to something truthy: the page stays and the
   * chapters remain open. Otherwise the book moves first, then the panel closes and the parent is
   * told.
   */
  private async openChapter(position: number): Promise<void> {
    if (!(await this.wishes.beginOnline())) return;
    this.props.movePage(position);
    this.setState({ panel: null });
    this.props.onChapter();
  }

  render() {
    const { width, height } = this.props;
    const { panel, ListSlide } = this.state;
    const language = AppGlobals.Language;
    // Grows with the long side of the screen: 20 pixels at 640, 40 at 1280.
    const button = (20 * stage.long) / 640;
    const sizes = { width, height, '--height': `${height}px`, '--button': `${button}px` } as CSSProperties;
    return (
      <div className={styles.board} style={sizes}>
        {panel === 'activities' && this.renderActivities()}
        {panel === 'contents' && this.renderContents()}
        {hasButton('contents', panel, ListSlide.length) && (
          <button
            type="button"
            className={styles.contentsButton}
            aria-label={words.contents[language]}
            aria-expanded={panel === 'contents'}
            onClick={this.ContentBtnClick}
          >
            <img src={contentButton} alt="" draggable={false} />
          </button>
        )}
        {hasButton('activities', panel, ListSlide.length) && (
          <button
            type="button"
            className={styles.activitiesButton}
            aria-label={words.activities[language]}
            aria-expanded={panel === 'activities'}
            onClick={this.ActivityBtnClick}
          >
            <img src={activityButton} alt="" draggable={false} />
          </button>
        )}
      </div>
    );
  }

  private renderActivities() {
    const { width, onPressSlide } = this.props;
    const { ListSlide } = this.state;
    // Up to 6 slides stand four in a row, 7 or 8 five, and more than 8 six.
    const inRow = ListSlide.length > 8 ? 6 : ListSlide.length > 6 ? 5 : 4;
    // The icons share 85% of the width and are a quarter higher than wide: at a width of 800 with
    // four in a row, each is 170 by 212.5.
    const icon = { width: (0.85 * width) / inRow, height: (0.85 * width * 5) / inRow / 4 };
    return (
      <section className={styles.activities} aria-label={words.activities[AppGlobals.Language]}>
        <button
          type="button"
          className={styles.backdrop}
          aria-label={UIStrings.Close[AppGlobals.Language]}
          onClick={this.ActivityBtnClick}
        />
        <div className={styles.icons} style={{ maxWidth: 0.85 * width }}>
          {ListSlide.map((slide) => (
            <button key={slide.IdSlide} type="button" aria-label={slide.Name} onClick={() => onPressSlide(slide)}>
              <FastImageComponent NoReSize source={slide.iconPath ? { uri: slide.iconPath } : null} {...icon} />
            </button>
          ))}
        </div>
      </section>
    );
  }

  /**
   * The first page's picture lies behind the list. The six colours go round twice: the seventh
   * chapter has the first colour again, and the thirteenth gets none.
   */
  private renderContents() {
    const { book, Path, listTheme, width, height } = this.props;
    const cover = book.pages[0]?.ImgUrl;
    return (
      <section className={styles.contents} aria-label={words.contents[AppGlobals.Language]}>
        <FastImageComponent NoReSize source={cover ? { uri: Path + cover } : null} width={width} height={height} />
        <ol className={styles.chapters}>
          {listTheme.map((theme, index) => {
            // The first page that carries the chapter's IdTheme. If no page does, this is -1 and
            // the page number stays empty.
            const position = book.pages.findIndex(({ IdTheme }) => IdTheme === theme.IdTheme);
            return (
              <li key={theme.IdTheme}>
                <button type="button" onClick={() => this.openChapter(position)}>
                  <b style={{ color: index < 12 ? colors[index % 6] : undefined }}>{theme.Title}</b>
                  <span>{theme.Name}</span>
                  <span className={styles.number}>{book.pages[position]?.PageIndex}</span>
                </button>
              </li>
            );
          })}
        </ol>
      </section>
    );
  }
}
