import type { ReactNode } from 'react';
import type { QuestionProps } from '@/hosted/questions';
import type { TestQuestionItem } from '../records';

/** What the pupil answered in each slot of an item; null where nothing is. */
export type Slots<Answer = unknown> = readonly (Answer | null)[];

/**
 * What every question of a test is handed. The bar of a review stands above it already. The question is made anew for each
 * item, and for each return to it: it shows what its answers say, and keeps nothing else.
 */
export interface TestQuestionProps<Answer = unknown> extends QuestionProps<Slots<Answer>, TestQuestionItem> {
  /** As many as the item has slots. */
  answer: Slots<Answer>;
  /** The first slot's place in its part, from 0. */
  questionIndex: number;
  /** False while a review shows the key. */
  isViewYourAnswer: boolean;
  /** What the pupil's answers are worth now, for the colours of a review. */
  scores: readonly number[];
  /** Lists the options of this slot. What is chosen there is stored. */
  openDropDown(slot: number): void;
  /** Shows what is said in the recording. */
  openScript(): void;
  /** Shows an element above everything, on a dark ground, until it is tapped. */
  setZoomedQuestion(element: ReactNode): void;
}

/** One type of question. What its answers are worth is asked whenever somebody wants to know, and stored nowhere. */
export interface TestQuestion<Answer = unknown> {
  Widget(props: TestQuestionProps<Answer>): ReactNode;
  /** A score for each slot: 1 is right. Types that only count how many were right put that into the middle slot. */
  judge(item: TestQuestionItem, answer: Slots<Answer>, wasShown: boolean): readonly number[];
  /** Whether a slot counts as answered though nothing is stored in it. `slot` counts from the item's first one. */
  seemsAnswered?(item: TestQuestionItem, slot: number, wasShown: boolean): boolean;
}

/** For types that put their whole score into the middle slot. */
export const inMiddle = <Value>(
  { totalQuestion, leftIndex, groupIndex }: TestQuestionItem,
  value: Value,
  others: Value,
): Value[] => Array.from({ length: totalQuestion }, (_, slot) => (slot === groupIndex - leftIndex ? value : others));

export const changeSlot = <Answer>(answer: Slots<Answer>, slot: number, value: Answer | null): Slots<Answer> =>
  answer.map((old, each) => (each === slot ? value : old));
