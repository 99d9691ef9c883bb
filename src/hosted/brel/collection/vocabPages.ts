import type { DiscoveryRecord, MergedGroups } from '@/hosted/dictionary';

export interface VocabPage {
  title: string;
  images: string[];
  words: DiscoveryRecord[];
}

/** A page for each group of keys: the pictures of each key once, and its words in their own order. */
export function vocabPages(
  { final, title }: MergedGroups,
  words: readonly DiscoveryRecord[],
  picturesOf: (key: string) => string[],
): VocabPage[] {
  return final.map((keys, index) => ({
    title: title[index] ?? '',
    images: keys.flatMap(picturesOf),
    words: keys.flatMap((key) =>
      words.filter(({ category }) => category === key).sort((one, other) => one.seq_no - other.seq_no),
    ),
  }));
}

export interface HeaderLook {
  /** Where the page was then. */
  offset: number;
  opacity: number;
  /** Upwards, in pixels. */
  lift: number;
  isFilled: boolean;
}

export const wholeHeader: HeaderLook = { offset: 0, opacity: 1, lift: 0, isFilled: false };

const within = (value: number, most: number) => Math.min(most, Math.max(0, value));

/**
 * The header fades and rises as the page is scrolled down over `way`, and comes back as soon as it is scrolled up, wherever that
 * is. It has a ground of its own once the page lies below it.
 */
export function fadeHeader(last: HeaderLook, offset: number, way: number): HeaderLook {
  const share = (last.offset - offset) / way;
  return {
    offset,
    opacity: within(last.opacity + share, 1),
    lift: within(last.lift - 60 * share, 60),
    isFilled: offset > way || (offset > 0 && last.isFilled),
  };
}
