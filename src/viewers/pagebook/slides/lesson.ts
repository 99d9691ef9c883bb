import type { BookTheme, PlayedSlide, SlideRecord } from '@/core';

type Place = Pick<PlayedSlide, 'IdSlide' | 'IdTheme' | 'IdLesson'>;

const canBePlayed = (slide: SlideRecord): slide is SlideRecord & PlayedSlide => !!slide.PathGame && slide.IdSlide !== undefined;

/** The slides that are played with this one; none when its theme or lesson isn't in the book's contents. */
const slidesOf = (themes: readonly BookTheme[], { IdTheme, IdLesson }: Place): PlayedSlide[] =>
  themes
    .find((theme) => theme.IdTheme === IdTheme)
    ?.Lesson.find((lesson) => lesson.IdLesson === IdLesson)
    ?.Activities?.filter(canBePlayed) ?? [];

/** The slide before or after; the ends of a lesson are ends. */
export function neighbourOf(themes: readonly BookTheme[], slide: Place, by: 1 | -1): PlayedSlide | undefined {
  const slides = slidesOf(themes, slide);
  const index = slides.findIndex(({ IdSlide }) => IdSlide === slide.IdSlide);
  return index < 0 ? undefined : slides[index + by];
}

/** Where the book is to be seen after a slide: a lesson's own slide leads to the page of the lesson's first one. */
export const pageAfter = (themes: readonly BookTheme[], slide: PlayedSlide): number | null =>
  slide.IdPage ?? slidesOf(themes, slide)[0]?.IdPage ?? null;
