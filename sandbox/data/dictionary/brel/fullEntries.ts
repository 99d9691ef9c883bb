import type { Entry } from '../write.ts';

/** Entries in which every part of Brel's format can be seen. */
export const brelEntries: Entry[] = [];
