import type { Figure } from '../../media/figures.ts';
import type { PictureMap } from '../../media/pictureMap.ts';
import type { Ground, Scene } from '../../media/scenes.ts';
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
  /** A film of `media/files`. */
  video?: string;
  sentences: StorySentence[];
}

interface StoryQuestion {
  id: number;
  text: string;
  picture?: Figure;
  /** Folder of the page that asks it, for a question game. */
  game?: string;
  /** What such a game shows; the first thing answers the question. */
  things?: Thing[];
  /** Where it is played. */
  ground?: Ground;
  answers: string[];
  right: number;
}

export interface Story {
  pages: StoryPage[];
  questions: StoryQuestion[];
}
