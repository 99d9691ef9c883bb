import type { Figure } from '../../media/figures.ts';
import type { CountingGame } from '../../media/pages.ts';
import type { Ground } from '../../media/scenes.ts';
import type { Cover, SchoolPage } from '../../media/schoolPage.ts';
import type { Thing } from '../../media/things.ts';

/** What a slide shows: a task for the class, and pictures that answer a tap. */
export interface SlideTask {
  task: string;
  things: Figure[];
  ground: Ground;
  /** Tapped pictures are counted, not named. */
  isCounted?: boolean;
  /** So many of them are one group, to which the others are added. */
  first?: number;
  isInBasket?: boolean;
}

export type ExamSkill = 'listening' | 'reading' | 'speaking';

/** Something on a page that opens when it is touched: its file lies in the lesson's folder. */
export interface PageItem {
  id: number;
  /** Null for a lesson's own slide, which sits on no page. */
  page: number | null;
  name: string;
  folder: string;
  /** Place on the page: in percent, or in units of a 483.5 × 690.5 page for the slides of slide books. */
  left: number;
  top: number;
  theme: number;
  lesson: number;
  icon?: number;
  /** Behind a slide: a task, or a game that asks for these things. */
  slide?: SlideTask;
  things?: Thing[];
  /** Where such a game is played. */
  ground?: Ground;
  /** Behind a part of an exam: which of the pages for this skill. */
  exam?: { skill: ExamSkill; turn: number };
  /** Behind an answer key: a solved page. */
  answers?: { page: SchoolPage; width: number; height: number };
  /** Length of a sound. */
  seconds?: number;
  /** Name of a film or a recording that was made beforehand. */
  file?: string;
}

interface BookPage {
  id: number;
  name: string;
  theme: number;
  lesson: number;
  content: Cover | SchoolPage;
}

interface BookLesson {
  id: number;
  theme: number;
  name: string;
  folder: string;
}

export interface LeveledBook {
  pages: BookPage[];
  /** Pages that lie on their side. */
  isWide?: boolean;
  /** Contents show the title; without one, the name. */
  /** One that is still being written has no folder. */
  themes: { id: number; name: string; title?: string; folder: string | null }[];
  lessons: BookLesson[];
  /** Slides of slide books, answer keys of workbooks and student books. */
  slides: PageItem[];
  audio: PageItem[];
  games: PageItem[];
  videos: PageItem[];
  /** Lessons with a review game and a teacher's note. */
  reviews: { theme: number; lesson: number; folder: string; game: CountingGame | { things: Thing[]; ground: Ground } }[];
  notes: { theme: number; lesson: number; folder: string; texts: string[] }[];
}

/** The pages of a book from its cover on, each with the theme and lesson it belongs to. */
export const pages = (
  app: number,
  [cover, ...inner]: [Cover, ...SchoolPage[]],
  place: (index: number) => { theme: number; lesson: number } = () => ({ theme: 0, lesson: 0 }),
  names = { cover: 'Cover', page: 'Page' },
): BookPage[] =>
  [cover, ...inner].map((content, index) => ({
    id: app * 100 + index + 1,
    name: index === 0 ? names.cover : `${names.page} ${index}`,
    content,
    ...place(index),
  }));

/** The place of a slide, from one on a printed page of 700 × 1000. */
export const at = (x: number, y: number) => ({ left: (x / 700) * 483.5, top: (y / 1000) * 690.5 });

export const empty = { slides: [], audio: [], games: [], videos: [], reviews: [], notes: [] };
