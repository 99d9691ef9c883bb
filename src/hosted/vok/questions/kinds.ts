import type { LessonQuestion } from './contract';

/** By the number of their kind. What a stage doesn't list is shown with its instruction alone. */
export type Kinds = Partial<Record<number, LessonQuestion>>;

export const vocabularyKinds: Kinds = {};

export const grammarKinds: Kinds = {};

export const beforeWatchingKinds: Kinds = {};

export const whileWatchingKinds: Kinds = {};

export const afterWatchingKinds: Kinds = {};
