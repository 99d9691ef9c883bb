import { defineSlice } from '@/core';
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

/** One app for each kind of manners. */
export const apps = {
  Course: makeHostedApp({ name: 'galleryCourse', manners: courseManners, slices: { presses }, texts }),
  Dictionary: makeHostedApp({
    name: 'galleryDictionary',
    manners: dictionaryManners,
    slices: { presses },
    texts,
  }),
};

export type GalleryApp = (typeof apps)[keyof typeof apps];

/** A file in `parts` shows one subject: its name, and what can be used, in the app that is handed over. */
export interface Part {
  title: string;
  Part(props: { app: GalleryApp }): React.ReactNode;
}
