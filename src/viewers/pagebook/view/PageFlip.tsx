/*
 * Joins the turning leaf with the lesson's buttons and the user's links, and keeps all three on
 * the same position. That position changes in two ways: the screen calls `movePage`, or a finished
 * turn arrives in `onTurned` and is reported upwards. `pageOn` translates a position and a side
 * into a page for both layouts, and pictures, icons, buttons and links are all drawn from its
 * result.
 */
import { type Ref, useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type BookPage, useLanguage } from '@/core';
import { stage } from '@/platform';
import { useRuns } from '@/services';
import { FastImageComponent, judgeSwipe, type Side, TurningLeaf, type TurningLeafRef, type Zoom } from '@/widgets';
import { ViewBtnLink } from '../links';
import { type Book, type Layout, lengthOf } from '../pages';
import type { PageBox } from '../sizes';
import type { LinkLayerRef, PageEvents, PageViewRef } from '../types';
import { words } from '../words';
import { Hotspots } from './Hotspots';
import { middleOf, placeHotspots } from './hotspots';
import bookBack from './img/bookBack.svg';
import { LessonButtons } from './LessonButtons';
import styles from './PageFlip.module.css';
import { judgeSpread } from './swipes';

interface Props {
  ref?: Ref<PageViewRef>;
  book: Book;
  IdBook: number;
  /**
   * Decides what a position means: an index into `book.spreads` or into `book.pages`.
   */
  layout: Layout;
  /** The first position shown. */
  indexPage: number;
  /** Before the address of each page's picture. */
  Path: string;
  /**
   * `width` and `height` are those of one page, `frame` the room around the pages.
   */
  box: PageBox;
  /** Pages of template books carry nothing but the lesson's buttons and the user's links. */
  isTemplate?: boolean;
  /** Both stay the same while the view is shown. */
  events: PageEvents;
  /** False while something covers the pages: arrow keys would turn them behind it. */
  mayTurn(): boolean;
  onZoom(zoom: Zoom): void;
}

/** The pages of a book, one by one or side by side, with all that lies on them. */
export function PageFlip({
  ref,
  book,
  IdBook,
  layout,
  indexPage,
  Path,
  box,
  isTemplate = false,
  events,
  mayTurn,
  onZoom,
}: Props) {
  const { width, height, frame } = box;
  const isSpread = layout === 'spread';
  // Starts at `indexPage` and doesn't follow that prop afterwards; the screen has to use
  // `movePage`.
  const [position, setPosition] = useState(indexPage);
  const leaf = useRef<TurningLeafRef>(null);
  // A turn needs both `mayTurn` and `beginOnline`. `mayTurn` is asked first, so covered pages
  // don't begin a run.
  const turns = useRuns();
  const links = useRef<LinkLayerRef | null>(null);
  // Keeps its identity between renders, so the link layer isn't handed a new callback each time.
  const keepLinks = useCallback((layer: LinkLayerRef | null) => {
    links.current = layer;
  }, []);
  const language = useLanguage();

  // `movePage` moves the leaf and the state together; without the second the buttons and links
  // would stay with the old page. It doesn't call `onPageChange` itself. `drawn` is async so that
  // it resolves even when there is no leaf.
  useImperativeHandle(ref, () => ({
    movePage(next) {
      leaf.current?.moveTo(next);
      setPosition(next);
    },
    drawn: async () => leaf.current?.drawn(),
    reloadBtnLink: () => links.current?.reload(),
  }));

  // The leaf always turns sheets of this width. With a page width of 600, a spread has two sheets
  // of 600, while a single page is cut into two halves of 300.
  const sheet = isSpread ? width : width / 2;
  // On a single page both sides give the same page. A position outside the book, or the empty side
  // of a spread, gives undefined.
  const pageOn = useCallback(
    (place: number, side: Side): BookPage | undefined =>
      isSpread ? book.spreads[place]?.[side === 'left' ? 'p1' : 'p2'] : book.pages[place],
    [book, isSpread],
  );

  // Each half of a single page draws the full picture, and the class `secondHalf` is there to tell
  // the right one apart. The right half has an empty `alt`, so that a screen reader doesn't name
  // the page twice.
  const renderSide = useCallback(
    (place: number, side: Side) => {
      const page = pageOn(place, side);
      if (!page?.ImgUrl) return null;
      const isSecondHalf = !isSpread && side === 'right';
      return (
        <FastImageComponent
          NoReSize
          isAwaited
          source={{ uri: Path + page.ImgUrl }}
          width={width}
          height={height}
          alt={isSecondHalf ? '' : `${words.page[language]} ${(page.PageIndex ?? book.pages.indexOf(page)) + 1}`}
          className={`${styles.page} ${isSecondHalf ? styles.secondHalf : ''}`}
        />
      );
    },
    [book, pageOn, isSpread, Path, width, height, language],
  );
  // Single pages pass the side as `half`, since otherwise each sheet would carry the icons of the
  // whole page.
  const renderOver = useCallback(
    (place: number, side: Side) => {
      const page = pageOn(place, side);
      return page && <Hotspots page={page} width={width} height={height} events={events} half={isSpread ? undefined : side} />;
    },
    [pageOn, isSpread, width, height, events],
  );

  // The width of all that is shown, two pages or one. For the line below, take a template page 400
  // wide on a stage of 1000 by 600: the margin beside it is 300, so the line lies at 600 - 300 =
  // 300 on the page, not at its middle, 200.
  const whole = isSpread ? 2 * width : width;
  /** The line that tells back from forward on a single page: the middle of an upright screen, the short side of a lying one. */
  const line = isTemplate ? stage.short - (stage.long - width) / 2 : width / 2;
  // Both are the same page when pages are shown singly, which is why only `first` gets links
  // there. The lesson's buttons follow `first` in both layouts.
  const [first, second] = [pageOn(position, 'left'), pageOn(position, 'right')];
  // A page without an id, or with 0, can't hold links and counts as an empty side.
  const placeOf = (page: BookPage | undefined) => (page?.IdPage ? { IdBook, IdPage: page.IdPage } : null);
  /** What lies on the pages, to be pressed beside the user's links. */
  const spots = useMemo(() => {
    // The link layer spans both pages, so spots on the right one are moved by a page's width: at
    // 50 with a width of 600 they lie at 650. Template pages draw no icons and thus have no spots.
    const spotsOn = (side: Side, shift: number) => {
      const page = isTemplate ? undefined : pageOn(position, side);
      return page ? placeHotspots(page, { width, height }).map((spot) => middleOf({ ...spot, left: spot.left + shift })) : [];
    };
    // A single page takes only the left call, which already yields the spots of the whole page.
    return [...spotsOn('left', 0), ...(isSpread ? spotsOn('right', width) : [])];
  }, [isTemplate, isSpread, pageOn, position, width, height]);

  return (
    <div className={styles.pages} style={{ width: whole, height }}>
      <TurningLeaf
        ref={leaf}
        length={lengthOf(book, layout)}
        start={indexPage}
        width={sheet}
        height={height}
        edge={(frame.width - whole) / 2}
        most={1.5}
        onZoom={onZoom}
        judge={(swipe) => (isSpread ? judgeSpread(swipe, { width, height }) : judgeSwipe(swipe, line))}
        mayTurn={async () => mayTurn() && turns.beginOnline()}
        isWhole={!isSpread}
        renderSide={renderSide}
        renderOver={isTemplate ? undefined : renderOver}
        onTurned={(next) => {
          // Brings buttons and links to the new page; the leaf has already turned by itself, so it
          // needs no `moveTo`.
          setPosition(next);
          events.onPageChange(next);
        }}
      >
        {isSpread && <img src={bookBack} alt="" className={styles.back} draggable={false} />}
      </TurningLeaf>
      <LessonButtons page={first} size={0.1 * height} bottom={(isSpread ? 0.02 : 0.01) * height} events={events} />
      <ViewBtnLink
        childRef={keepLinks}
        places={isSpread ? [placeOf(first), placeOf(second)] : [placeOf(first)]}
        width={whole}
        height={height}
        iconSize={(isTemplate ? 0.075 : 0.05) * height}
        around={spots}
        showDialogLink={events.showDialogLink}
      />
    </div>
  );
}
