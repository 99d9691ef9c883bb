import type { PictureMap } from '../../media/pictureMap.ts';
import type { Scene } from '../../media/scenes.ts';
import type { Thing } from '../../media/things.ts';

/** A sentence of a read-along book; its words and their times come with its sound. */
interface StorySentence {
  id: number;
  sound: string;
  /** 1 above, 2 below, 3 in the middle. */
  position: 1 | 2 | 3;
}

interface StoryPage {
  id: number;
  /** A picture over the whole page, or a map. */
  scene?: Scene;
  map?: PictureMap;
  title?: string;
  video?: string;
  sentences: StorySentence[];
}

interface StoryQuestion {
  id: number;
  text: string;
  picture?: Thing;
  /** Folder of the page that asks it, for a question game. */
  game?: string;
  answers: string[];
  right: number;
}

export const boat = (size: number, x: number, y: number) => ({ thing: 'boat' as const, x, y, size });

export interface Story {
  pages: StoryPage[];
  questions: StoryQuestion[];
}
