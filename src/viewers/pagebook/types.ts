import type { AnswerKeyHotspot, AudioHotspot, BookTheme, PlayedSlide, ReviewGameHotspot, SlideVideoHotspot } from '@/core';
import type { Point } from '@/widgets';
import type { Book, Layout } from './pages';

/**
 * The seams of the page books. A screen owns the book and the position in it. Its page view reports presses and finished
 * turns upwards; the screen tells it where to go, and opens what lies above the pages.
 */

/** What a page view reports to its screen. */
export interface PageEvents {
  /** A turn has ended at this position. */
  onPageChange(position: number): void;
  showAnswerKey(hotspot: AnswerKeyHotspot): void;
  showAudio(hotspot: AudioHotspot): void;
  showScorm(hotspot: ReviewGameHotspot): void;
  onPressSlide(slide: PlayedSlide): void;
  onPressSlideVideo(hotspot: SlideVideoHotspot): void;
  /** A lesson's review game or notes, by their address. */
  showReview(address: string): void;
  /** A link of the user was tapped. */
  showDialogLink(place: LinkPlace, Id: number): void;
}

/** What a screen asks of its page view. */
export interface PageViewRef {
  /** Shows a position at once. */
  movePage(position: number): void;
  /** Ends when the pages shown have their pictures, or after a second. */
  drawn(): Promise<void>;
  /** The user's links have changed. */
  reloadBtnLink(): void;
}

/** What opens above a page. `layout` is that of the pages below, where closing leads back to. */
interface Opened {
  readonly state: { readonly isShow: boolean };
  Hide(): void;
}

export interface AnswerKeyPopupRef extends Opened {
  Show(hotspot: AnswerKeyHotspot, layout: Layout): Promise<void>;
}

export interface AudioPopupRef extends Opened {
  Show(hotspot: AudioHotspot, layout: Layout): void;
}

export interface ReviewGameRef extends Opened {
  /** Under a link of the user's own a button offers to open it outside: many sites refuse to be shown here. */
  Show(address: string, layout: Layout, isUserLink?: boolean): void;
}

/** What a link of the user is pinned to: a page, or a slide, which may have no page. */
export interface LinkPlace {
  IdBook: number;
  IdPage: number | null;
  IdSlide?: number | null;
}

export interface LinkDialogRef extends Opened {
  /** Opens the link `Id`, or without it an empty form for a new one. */
  Show(place: LinkPlace, layout: Layout, Id?: number): Promise<void>;
}

export interface LinkDialogProps {
  childRef(dialog: LinkDialogRef | null): void;
  /** Opens the address in the screen's own view. */
  onOpen(address: string): void;
  /** After every save and delete. */
  onChange(): void;
  /** New links start in the middle, not at the left edge. */
  startsInMiddle?: boolean;
  /** This page takes no links. */
  closedPage?: number | null;
}

/** The user's links as icons over what they are pinned to. Draws itself over its whole parent. */
export interface LinkLayerProps {
  childRef?(layer: LinkLayerRef | null): void;
  /** Side by side, each as wide as the others; null is the empty side of a spread. Other places load their links. */
  places: readonly (LinkPlace | null)[];
  /** Of the whole layer, in stage units. */
  width: number;
  height: number;
  iconSize: number;
  /** The middles of what can be pressed below: the links leave it its share of the room. */
  around?: readonly Point[];
  showDialogLink(place: LinkPlace, Id: number): void;
}

export interface LinkLayerRef {
  reload(): void;
}

export interface ThumbnailsProps {
  childRef(panel: ThumbnailsRef | null): void;
  book: Book;
  /** Before the address of each page's picture. */
  Path: string;
  /** The pages are wider than high. */
  isLying?: boolean;
  movePage(position: number): void;
}

export interface ThumbnailsRef extends Opened {
  /** As the tool bar calls it: orientation 1 is upright; `isSinglePage` shows single pages in landscape too. */
  Show(position: number, orientation: number, isSinglePage?: boolean): void;
}

/** What the slide player asks of its host, which draws it above everything but the review game. */
export interface SlidePlayerProps {
  childRef(player: SlidePlayerRef | null): void;
  listNameTheme: readonly BookTheme[];
  /** The page of the slide that was played last is to be seen when the player closes. */
  showPage(IdPage: number): void;
  /** Opens a link of the user. */
  onOpenLink(address: string): void;
}

export interface SlidePlayerRef {
  readonly state: { readonly isVisible: boolean };
  Show(slide: PlayedSlide, layout: Layout): void;
  Hide(): void;
}
