import type { BookPage, Hotspot } from '@/core';
import type { Point } from '@/widgets';
import type { PageEvents } from '../types';
import keyPicture from './img/key.svg';
import slidePicture from './img/mouse.svg';
import gamePicture from './img/scorm.svg';
import videoPicture from './img/slideVideo.svg';
import audioPicture from './img/speaker.svg';

interface Box {
  width: number;
  height: number;
}

interface Kind {
  list: 'ListAnwserKey' | 'ListScorm' | 'ListAudioBook' | 'ListSlide' | 'ListSlideVideo';
  picture: string;
  /** Height to width of the picture. */
  ratio?: number;
  /** Where the icon stands on a page of this size; `unit` is its width. */
  place(spot: Hotspot, page: Box, unit: number): { left: number; top: number };
  /** Only on the page that is shown, not on one that is just turning up. */
  isLate?: true;
  press(events: PageEvents, page: BookPage, index: number): void;
}

const byPercent: Kind['place'] = ({ X, Y }, page) => ({ left: (X * page.width) / 100, top: (Y * page.height) / 100 });
const pin = 115 / 78;

/** What can lie on a page, from the lowest. */
const kinds: readonly Kind[] = [
  {
    list: 'ListAnwserKey',
    picture: keyPicture,
    place: byPercent,
    press: (events, page, index) => report(page.ListAnwserKey?.[index], events.showAnswerKey),
  },
  {
    list: 'ListScorm',
    picture: gamePicture,
    place: byPercent,
    press: (events, page, index) => report(page.ListScorm?.[index], events.showScorm),
  },
  {
    list: 'ListAudioBook',
    picture: audioPicture,
    place: byPercent,
    press: (events, page, index) => report(page.ListAudioBook?.[index], events.showAudio),
  },
  {
    list: 'ListSlide',
    picture: slidePicture,
    ratio: pin,
    // Slides are placed in fractions of the page.
    place: ({ X, Y }, page, unit) => ({ left: X * page.width, top: Y * (page.height + (37 * unit) / 78) }),
    press: (events, page, index) => report(page.ListSlide?.[index], events.onPressSlide),
  },
  {
    list: 'ListSlideVideo',
    picture: videoPicture,
    ratio: pin,
    place: ({ X, Y }, page, unit) => ({ left: (X * page.width) / 100, top: (Y * (page.height - 0.5 * unit)) / 100 }),
    isLate: true,
    press: (events, page, index) => report(page.ListSlideVideo?.[index], events.onPressSlideVideo),
  },
];

function report<Item>(item: Item | undefined, tell: (item: Item) => void): void {
  if (item) tell(item);
}

export interface PlacedHotspot extends Box {
  key: string;
  name: string;
  kind: Kind;
  index: number;
  left: number;
  top: number;
}

/** The icons of a page, in stage units from its top left corner. */
export function placeHotspots(page: BookPage, size: Box): PlacedHotspot[] {
  const unit = 0.04 * size.height;
  return kinds.flatMap((kind) =>
    (page[kind.list] ?? []).map((spot, index) => ({
      key: `${kind.list}${index}`,
      name: spot.Name,
      kind,
      index,
      width: unit,
      height: unit * (kind.ratio ?? 1),
      ...kind.place(spot, size, unit),
    })),
  );
}

export const middleOf = ({ left, top, width, height }: PlacedHotspot): Point => ({ x: left + width / 2, y: top + height / 2 });
