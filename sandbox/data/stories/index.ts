import { atlas } from './atlas.ts';
import { earlyOwl } from './earlyOwl.ts';
import type { Story } from './kit.ts';
import { littleBoat } from './littleBoat.ts';
import { readingCat } from './readingCat.ts';
import { redKite } from './redKite.ts';
import { tinyFarm } from './tinyFarm.ts';

/** Read-along books and page books: the mobile API knows them by their app. */
export const stories: Record<number, Story> = {
  107: littleBoat,
  108: atlas,
  802: tinyFarm,
  807: redKite,
  808: readingCat,
  809: earlyOwl,
};
