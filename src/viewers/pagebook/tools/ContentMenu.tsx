/*
 * Draws the popup in which a reader picks a theme, a lesson or, over slides, a single slide. The
 * host gets the instance through `childRef` and drives it with `Show`, `Hide` and
 * `SetCurrentValue`; the ids it passes decide which rows are marked and unfolded. A press doesn't
 * move the marks itself: it goes through `wishes` to the host's `movePageFindIndex`, and the marks
 * follow when the host calls back with new ids. Scrolling to the current theme happens after
 * rendering, since its row must exist first.
 */
import { ChevronDown, ChevronUp, X } from 'lucide-react';
import { Component, type CSSProperties, createRef, type ReactNode } from 'react';
import { AppGlobals, type BookLesson, type BookTheme, type SlideRecord, UIStrings } from '@/core';
import { Popup, smooth } from '@/platform';
import { Runs } from '@/services';
import { type ContentsMenuRef, ToolBtnImages } from '@/viewers/pentool';
import { ScaleButton, TintedPicture } from '@/widgets';
import { words } from '../words';
import styles from './ContentMenu.module.css';
import { menuSizes } from './menuSizes';

interface Props {
  /**
   * Gets the menu once it is mounted and null when it unmounts, so the host must not keep the
   * reference beyond that.
   */
  childRef(menu: ContentsMenuRef | null): void;
  listNameTheme: readonly BookTheme[];
  /** Over slides the menu has a third level, the slides of a lesson. */
  hasSlides?: boolean;
  /** A theme, a lesson or a slide was chosen. */
  movePageFindIndex(item: BookTheme | BookLesson | SlideRecord, isLesson?: boolean): void;
  /**
   * Called from `Show` and `Hide`; unmounting an open menu doesn't report false.
   */
  eventShowHide?(isShow: boolean): void;
}

interface State {
  isShow: boolean;
  isUpright: boolean;
  idThemeCurrent: number;
  idLessonCurrent: number;
  /**
   * Compared with a slide's `IdSlide`, or with its `Id` where it has none.
   */
  idActivityCurrent: number;
  /** The slides of the current lesson are listed. */
  isLessonOpen: boolean;
}

/** The themes and lessons of a book. It marks where the reader is, and stays open while he looks around. */
export class ContentMenu extends Component<Props, State> implements ContentsMenuRef {
  state: State = {
    isShow: false,
    isUpright: false,
    idThemeCurrent: 0,
    idLessonCurrent: 0,
    idActivityCurrent: 0,
    isLessonOpen: true,
  };
  /**
   * The list item of the current theme; null while the menu is hidden or no theme has the current
   * id.
   */
  private readonly current = createRef<HTMLLIElement>();
  /**
   * Choices wait here for `beginOnline`; hiding and unmounting drop them.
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
   * Opening jumps to the row at once, because a hidden menu has no list and so no scroll position
   * to start from. While open, only a change of theme scrolls; a new lesson or slide leaves the
   * list where the reader put it.
   */
  componentDidUpdate(_: Props, { isShow, idThemeCurrent }: State): void {
    if (!this.state.isShow) return;
    if (!isShow) this.MoveToThemeRow('instant');
    else if (idThemeCurrent !== this.state.idThemeCurrent) this.MoveToThemeRow();
  }

  /** The last two: the slide and the orientation over slides, the orientation alone over pages. */
  Show(idThemeCurrent: number, idLessonCurrent: number, third = 0, fourth = 0): void {
    const { hasSlides, eventShowHide } = this.props;
    // The third argument changes its meaning with `hasSlides`. Over slides, `Show(1, 10, 3, 1)`
    // marks slide 3 in an upright menu; over pages, `Show(1, 10, 1)` is upright and marks no
    // slide, as the 1 must not be taken for a slide's id.
    this.setState({
      isShow: true,
      isUpright: (hasSlides ? fourth : third) !== 0,
      idThemeCurrent,
      idLessonCurrent,
      idActivityCurrent: hasSlides ? third : 0,
      isLessonOpen: true,
    });
    eventShowHide?.(true);
  }

  readonly Hide = (): void => {
    // Dropped before the menu goes, as a choice still waiting belongs to the menu being closed.
    this.wishes.drop();
    this.setState({ isShow: false });
    this.props.eventShowHide?.(false);
  };

  SetCurrentValue(idThemeCurrent: number, idLessonCurrent: number, idActivityCurrent?: number): void {
    // Without a slide id the earlier one stays, read from the state before this update so that
    // updates queued together don't lose it. `isLessonOpen` is left alone: a list the reader
    // folded stays folded.
    this.setState((before) => ({
      idThemeCurrent,
      idLessonCurrent,
      idActivityCurrent: idActivityCurrent ?? before.idActivityCurrent,
    }));
  }

  /** Brings the current theme to the top of the list. */
  MoveToThemeRow(behavior = smooth()): void {
    // `offsetTop` counts from the nearest positioned ancestor, so the list itself has to be that
    // ancestor, or start at the same height. Without a current row nothing happens.
    const row = this.current.current;
    row?.parentElement?.scrollTo({ top: row.offsetTop, behavior });
  }

  private async movePageFindIndex(...chosen: Parameters<Props['movePageFindIndex']>): Promise<void> {
    // The host hears of the choice only when `beginOnline` resolves to something truthy. The menu
    // stays open either way.
    if (await this.wishes.beginOnline()) this.props.movePageFindIndex(...chosen);
  }

  private drawLesson(lesson: BookLesson): ReactNode {
    const { hasSlides } = this.props;
    const { idLessonCurrent, idActivityCurrent, isLessonOpen } = this.state;
    const isCurrent = lesson.IdLesson === idLessonCurrent;
    const isOpen = isCurrent && isLessonOpen;
    // Pressing the current lesson folds or unfolds its slides; over pages that row is disabled, so
    // this branch serves slides alone. For another lesson the flag is set before the move, so that
    // its slides are listed as soon as the host makes it current.
    const choose = () => {
      if (isCurrent) this.setState({ isLessonOpen: !isLessonOpen });
      else {
        this.setState({ isLessonOpen: true });
        void this.movePageFindIndex(lesson, true);
      }
    };
    return (
      <li key={lesson.IdLesson}>
        <Row isCurrent={isCurrent} isFixed={isCurrent && !hasSlides} isOpen={hasSlides ? isOpen : undefined} onPress={choose}>
          {lesson.Name}
        </Row>
        {hasSlides && isOpen && (
          <ul className={styles.slides}>
            {lesson.Activities?.map((slide) => {
              // Must use the same fallback as the host's id, or a slide without `IdSlide` would
              // never be marked.
              const isShown = (slide.IdSlide ?? slide.Id) === idActivityCurrent;
              return (
                <li key={slide.Id}>
                  <Row isCurrent={isShown} isFixed={isShown} onPress={() => this.movePageFindIndex(slide)}>
                    {slide.Name}
                  </Row>
                </li>
              );
            })}
          </ul>
        )}
      </li>
    );
  }

  render() {
    const { isShow, isUpright, idThemeCurrent } = this.state;
    // Hiding removes the whole list from the document, not just from sight.
    if (!isShow) return null;
    const { listNameTheme, hasSlides = false } = this.props;
    const { row, height, marker, panelWidth, panelHeight } = menuSizes(isUpright, hasSlides);
    // The names with dashes are custom properties read by the stylesheet; the cast is needed
    // because `CSSProperties` doesn't know them.
    const sizes = {
      '--row': `${row}px`,
      '--high': `${height}px`,
      '--marker': `${marker}px`,
      width: panelWidth,
      height: panelHeight,
    } as CSSProperties;
    return (
      // Back is the viewer's: it closes the book, or the slides.
      <Popup
        back="passes"
        closable="beside"
        kind={isUpright ? 'card' : 'sheet'}
        ground={styles.ground}
        className={styles.panel}
        style={sizes}
        aria-label={words.contents[AppGlobals.Language]}
        onClose={this.Hide}
      >
        {!hasSlides && (
          <ScaleButton className={styles.close} aria-label={UIStrings.Close[AppGlobals.Language]} onPress={this.Hide}>
            <X strokeWidth={3} />
          </ScaleButton>
        )}
        <ul className={styles.themes} data-slides={hasSlides || undefined}>
          {listNameTheme.map((theme) => {
            // Only this theme lists its lessons and holds the ref. React moves the ref to the new
            // row before `componentDidUpdate` runs, so the scroll finds the right one.
            const isCurrent = theme.IdTheme === idThemeCurrent;
            return (
              <li key={theme.IdTheme} ref={isCurrent ? this.current : undefined} className={styles.theme}>
                <Row isCurrent={isCurrent} isFixed={isCurrent} isOpen={isCurrent} onPress={() => this.movePageFindIndex(theme)}>
                  <span className={styles.icon}>
                    <TintedPicture src={ToolBtnImages.icDocument.src} color="#fff" />
                  </span>
                  {theme.Title || theme.Name}
                </Row>
                {isCurrent && <ul className={styles.lessons}>{theme.Lesson.map((lesson) => this.drawLesson(lesson))}</ul>}
              </li>
            );
          })}
        </ul>
      </Popup>
    );
  }
}

interface RowProps {
  isCurrent: boolean;
  /** Where the reader is already. */
  isFixed: boolean;
  /** Whether what it holds is listed below it. */
  isOpen?: boolean;
  onPress(): void;
  children: ReactNode;
}

/**
 * An undefined `isOpen` differs from false: undefined means the row holds nothing, so it has
 * neither arrow nor `aria-expanded`, while false draws the arrow down and announces a folded list.
 */
function Row({ isCurrent, isFixed, isOpen, onPress, children }: RowProps) {
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <button
      type="button"
      className={styles.row}
      aria-current={isCurrent || undefined}
      aria-expanded={isOpen}
      disabled={isFixed}
      onClick={onPress}
    >
      <span className={styles.name}>{children}</span>
      {isOpen !== undefined && <Arrow className={styles.arrow} />}
    </button>
  );
}
