import { wordnookWords } from '@/hosted/dictionary';
import { courseManners, dictionaryManners, makeHostedApp } from '@/hosted/kit';

/** One app for each kind of manners. */
export const apps = {
  Course: makeHostedApp({ name: 'galleryCourse', manners: courseManners, slices: {}, texts: { fallback: 'en' } }),
  Dictionary: makeHostedApp({
    name: 'galleryDictionary',
    manners: dictionaryManners,
    slices: {},
    texts: { words: wordnookWords, fallback: 'en' },
  }),
};

export type GalleryApp = (typeof apps)[keyof typeof apps];

/** A file in `parts` shows one subject: its name, and what can be used, in the app that is handed over. */
export interface Part {
  title: string;
  Part(props: { app: GalleryApp }): React.ReactNode;
}
