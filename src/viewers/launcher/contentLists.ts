import type { BookPage, PageSpread } from '@/core';
import { logger } from '@/platform';

/** A sorted copy. Entries with equal keys keep their order. */
export const sortBy = <Key extends string, Item extends Record<Key, number>>(key: Key, list: readonly Item[] = []): Item[] =>
  [...list].sort((a, b) => a[key] - b[key]);

/** Lays pages side by side: the first one alone on the right, page k in spread ⌊(k + 1) / 2⌋. */
export function spreadsOf<Page>(pages: readonly Page[], empty: Page): PageSpread<Page>[] {
  const places = [empty, ...pages];
  return Array.from({ length: Math.floor(pages.length / 2) + 1 }, (_, spread) => ({
    p1: places[2 * spread] ?? empty,
    p2: places[2 * spread + 1] ?? empty,
  }));
}

type Parts = { [Field in keyof BookPage]?: () => BookPage[Field] };

/** Adds fields one after another. A page with a broken one keeps those before it, so that the rest of the book can be read. */
export function addParts(page: BookPage, parts: Parts): BookPage {
  try {
    for (const [field, build] of Object.entries(parts)) Object.assign(page, { [field]: build() });
  } catch (error) {
    // Without its first page a book can not be opened.
    if (page.PageIndex === 0) throw error;
    logger.error('A page of the book is incomplete: ', error);
  }
  return page;
}
