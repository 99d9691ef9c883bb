import { defineSlice } from '@/core';
import { ApiPaths, type CourseApp, makeCourseApp, shop, testCatalogue, watchTestCatalogue } from '@/hosted/course';
import { wordnookWords } from '@/hosted/dictionary';
import { courseManners, dictionaryManners, makeHostedApp } from '@/hosted/kit';

const presses = defineSlice({ count: 0 }, (on) => ({
  press: on(
    'PRESS',
    () => ({}),
    ({ count }) => ({ count: count + 1 }),
  ),
}));

const texts = { words: wordnookWords, fallback: 'vi' } as const;

/** One app for each kind of manners, and one with all that games have: a player, his shop, rewards and results. */
export const apps = {
  Course: makeHostedApp({ name: 'galleryCourse', manners: courseManners, slices: { presses }, texts }),
  Dictionary: makeHostedApp({
    name: 'galleryDictionary',
    manners: dictionaryManners,
    slices: { presses },
    texts,
  }),
  Game: makeCourseApp({
    name: 'galleryGame',
    paths: ApiPaths.vok,
    slices: { shopReducer: shop, practiceTest: testCatalogue },
    game: { dailyReward: true, longResults: true },
  }),
};
watchTestCatalogue(apps.Game as unknown as CourseApp);

export type GalleryApp = (typeof apps)['Course' | 'Dictionary'];

/** A file in `parts` shows one subject: its name, and what can be used, in the app that is handed over. */
export interface Part {
  title: string;
  /** For the game, which it finds in `apps`. */
  only?: 'Game';
  Part(props: { app: GalleryApp }): React.ReactNode;
}
