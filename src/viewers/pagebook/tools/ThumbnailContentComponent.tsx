/*
 * Shows the pages of a book in a grid over the whole stage and passes the position of a tapped one
 * to the host. `Show` fixes the layout, and with it what a position counts: spreads or single
 * pages. The same layout then turns each page into a position, both to mark the current tiles and
 * to answer a tap. A tap waits for `wishes` before the host is told and the panel hides.
 */
import { ArrowLeft } from 'lucide-react';
import { Component, type CSSProperties } from 'react';
import { AppGlobals, type BookPage, UIStrings } from '@/core';
import { device, Popup, stage } from '@/platform';
import { Runs } from '@/services';
import { FastImageComponent, RenderWave, ScaleButton, TileGrid } from '@/widgets';
import { type Layout, positionOf } from '../pages';
import { bookBox, ratioBook, ratioBookBelina } from '../sizes';
import type { ThumbnailsProps, ThumbnailsRef } from '../types';
import styles from './ThumbnailContentComponent.module.css';

interface State {
  isShow: boolean;
  /** Position of what is shown below, in `layout`. */
  pageCurrent: number;
  /**
   * Has to match the layout of the view below, as the position handed to `movePage` is counted in
   * it.
   */
  layout: Layout;
  isUpright: boolean;
}

/**
 * Taken once when the module loads, so the tiles don't follow later changes of the stage.
 */
const { bookW } = bookBox();
/**
 * The measure for the margins, 4 % of the short side: 24 on a stage 600 high.
 */
const unit = 0.04 * stage.short;
/** What a notch takes of an upright screen. */
const notch = device.system === 'ios' && device.hasNotch ? 24 : 0;

/** Boxes of a page and its picture. Half a spread is as wide as a page. */
const boxesOf = (isLying = false) => {
  // Width divided by height. With a `bookW` of 1000 a cell is 250 high and its picture 200, which
  // leaves 50 for the number below; both keep the same ratio.
  const ratio = isLying ? 1 / ratioBookBelina : ratioBook / 2;
  const boxOf = (height: number) => ({ width: height * ratio, height });
  return { cell: boxOf(0.25 * bookW), picture: boxOf(0.2 * bookW) };
};

/** A page is numbered by its place in the whole book, where that is known. */
const numberOf = (page: BookPage | undefined, index: number): number => (page?.PageIndex || index) + 1;

/** Every page of a book as a small picture; a tap leads there. */
export class ThumbnailContentComponent extends Component<ThumbnailsProps, State> implements ThumbnailsRef {
  state: State = { isShow: false, pageCurrent: 0, layout: 'spread', isUpright: false };
  /**
   * Holds taps until `beginOnline` has answered.
   */
  private readonly wishes = new Runs();

  componentDidMount(): void {
    this.props.childRef(this);
  }

  componentWillUnmount(): void {
    this.wishes.drop();
    this.props.childRef(null);
  }

  Show(pageCurrent: number, orientation = 0, IsSinglePage = false): void {
    // Any orientation but 0 counts as upright, and upright books show single pages whatever
    // `IsSinglePage` says.
    const isUpright = orientation !== 0;
    this.setState({ isShow: true, pageCurrent, isUpright, layout: isUpright || IsSinglePage ? 'single' : 'spread' });
  }

  readonly Hide = (): void => {
    this.wishes.drop();
    this.setState({ isShow: false });
  };

  private async movePage(position: number): Promise<void> {
    // When the answer is no, the panel stays open and the position unchanged.
    if (!(await this.wishes.beginOnline())) return;
    this.props.movePage(position);
    this.Hide();
  }

  /**
   * Set once per instance from the first props; a later change of `isLying` has no effect.
   */
  private readonly boxes = boxesOf(this.props.isLying);

  /** Pages without a picture count too, though they aren't listed. */
  private get lastNumber(): number {
    const { pages } = this.props.book;
    // The last page may have a number beyond the count of pages: with 3 pages and a last
    // `PageIndex` of 11 this gives 12. An empty book gives 0.
    return Math.max(pages.length, numberOf(pages.at(-1), pages.length - 1));
  }

  private drawPage(page: BookPage, index: number) {
    const { pageCurrent, layout } = this.state;
    const { book, Path } = this.props;
    // A page that `positionOf` places below 0 leads to the first position. Pages that share a
    // position, as the two of a spread do, are marked together.
    const position = Math.max(0, positionOf(book, layout, page.IdPage));
    return (
      <ScaleButton
        className={styles.page}
        style={this.boxes.cell}
        aria-current={position === pageCurrent ? 'page' : undefined}
        onPress={() => this.movePage(position)}
      >
        <FastImageComponent NoReSize className={styles.picture} source={{ uri: Path + page.ImgUrl }} {...this.boxes.picture} />
        <span>
          {numberOf(page, index)} {UIStrings.ThumbnailView_of[AppGlobals.Language]} {this.lastNumber}
        </span>
      </ScaleButton>
    );
  }

  render() {
    const { isShow, pageCurrent, layout, isUpright } = this.state;
    if (!isShow) return null;
    const { book } = this.props;
    const { cell } = this.boxes;
    const language = AppGlobals.Language;
    // In landscape the columns follow from this width: 1000 with cells 100 wide gives 1 +
    // floor(6.67) = 7. Upright has three.
    const width = isUpright ? stage.short : stage.long;
    // The grid counts pages while `pageCurrent` may count spreads, so the first page at that
    // position is looked up; -1 when there is none.
    const current = book.pages.findIndex(({ IdPage }) => positionOf(book, layout, IdPage) === pageCurrent);
    return (
      // Back closes the book, as everywhere in it.
      <Popup
        back="passes"
        ground={styles.ground}
        className={styles.panel}
        style={
          {
            '--unit': `${unit}px`,
            '--header': `${0.2 * stage.short}px`,
            '--notch': `${isUpright ? notch : 0}px`,
          } as CSSProperties
        }
        aria-label={UIStrings.ThumbnailView[language]}
        onClose={this.Hide}
      >
        <header className={styles.header}>
          <ScaleButton className={styles.back} aria-label={UIStrings.Back[language]} onPress={this.Hide}>
            <ArrowLeft strokeWidth={3} />
          </ScaleButton>
          <h2>{UIStrings.ThumbnailView[language]}</h2>
          <RenderWave className={styles.wave} color="#05435f" />
        </header>
        <TileGrid
          className={styles.grid}
          items={book.pages}
          keyOf={({ IdPage }) => IdPage ?? 0}
          columns={isUpright ? 3 : 1 + Math.floor(width / (cell.width * 1.5))}
          cell={{ width: cell.width, height: cell.height + (2 * unit) / 3 }}
          width={width - unit}
          startsAt={current}
          top={unit / 2}
          bottom={unit}
          render={(page, index) => this.drawPage(page, index)}
        />
      </Popup>
    );
  }
}
