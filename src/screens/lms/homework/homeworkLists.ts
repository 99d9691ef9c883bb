import type { LmsHomework } from '@/core';

const isDone = ({ State }: LmsHomework): boolean => State?.Id === 1;

/** The lists of the tab, by the names of their texts. */
export const HomeworkListKind = {
  NotYet: (homework: LmsHomework) => !isDone(homework),
  Done: isDone,
  All: () => true,
};

export type HomeworkList = keyof typeof HomeworkListKind;

/** Searched as it is written, but for the case of letters. */
export function matchesHomework({ App, Grade, Subject, Series, Theme, Lesson }: LmsHomework, text: string): boolean {
  const names = [App?.Name, Grade?.Name, Subject?.Name, Series?.Name, Theme?.Name, Theme?.Title, Lesson?.Name];
  return names.some((name) => name?.toLowerCase().includes(text.toLowerCase()));
}
