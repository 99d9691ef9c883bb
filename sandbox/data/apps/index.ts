import { bookApps } from './books.ts';
import { classApps } from './classes.ts';
import { gameApps } from './games.ts';
import { hostedApps } from './hosted.ts';
import type { CatalogueApp } from './kit.ts';
import { readerApps } from './readers.ts';

export type { CatalogueApp };

/** The apps of the store, whose rows show them by their ids. */
export const apps: CatalogueApp[] = [...gameApps, ...bookApps, ...readerApps, ...classApps, ...hostedApps].sort(
  (one, other) => one.id - other.id,
);

export const appById = (id: number): CatalogueApp | undefined => apps.find((each) => each.id === id);
