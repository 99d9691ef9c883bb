import type { Scene } from '../../media/scenes.ts';
import type { Thing } from '../../media/things.ts';

/** Something on a page that opens when it is touched: its file lies in the lesson's folder. */
interface PageItem {
  id: number;
  page: number | null;
  name: string;
  folder: string;
  /** Place on the page: in percent, or in units of a 483.5 × 690.5 page for the slides of slide books. */
  left: number;
  top: number;
  theme: number;
  lesson: number;
  icon?: number;
  things?: Thing[];
}

interface BookPage {
  id: number;
  name: string;
  title: string;
  text: string;
  scene: Scene;
  theme: number;
  lesson: number;
}

interface BookLesson {
  id: number;
  theme: number;
  name: string;
  folder: string;
}

export interface LeveledBook {
  pages: BookPage[];
  themes: { id: number; name: string; title: string; folder: string }[];
  lessons: BookLesson[];
  /** Slides of slide books, answer keys of workbooks and student books. */
  slides: PageItem[];
  audio: PageItem[];
  games: PageItem[];
  videos: PageItem[];
  /** Lessons with a review game and a teacher's note. */
  reviews: { theme: number; lesson: number; folder: string; things: Thing[] }[];
  notes: { theme: number; lesson: number; folder: string }[];
}

type PagePlan = [title: string, text: string, ground: Scene['ground'], things: Thing[]];

const inTheSky: Thing[] = ['sun', 'moon', 'star', 'cloud', 'rain', 'kite'];
const sizes = [0.7, 0.7, 0.46, 0.34, 0.28, 0.23, 0.2];

/** Sets the things of a page beside each other, what flies above what stands. */
const sceneOf = (ground: Scene['ground'], things: Thing[]): Scene => ({
  ground,
  cast: things.map((thing, index) => {
    const x = (index + 0.5) / things.length;
    const size = sizes[things.length] ?? 0.2;
    if (ground === 'paper') return { thing, x, y: 0.5, size, turn: 0 };
    if (inTheSky.includes(thing) && things.length < 3) return { thing, x, y: 0.34, size, turn: 0 };
    return { thing, x, y: index % 2 ? 0.54 : 0.64, size };
  }),
});

export const pages = (
  app: number,
  plan: PagePlan[],
  place: (index: number) => { theme: number; lesson: number } = () => ({ theme: 0, lesson: 0 }),
): BookPage[] =>
  plan.map(([title, text, ground, things], index) => ({
    id: app * 100 + index + 1,
    name: index === 0 ? 'Cover' : `Page ${index}`,
    title,
    text,
    scene: sceneOf(ground, things),
    ...place(index),
  }));

export const empty = { slides: [], audio: [], games: [], videos: [], reviews: [], notes: [] };
