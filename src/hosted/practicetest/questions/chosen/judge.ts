import type { Option } from '@/hosted/questions';
import type { TestQuestionItem } from '../../records';
import { inMiddle, type Slots } from '../contract';

/** What the answers of tapped questions are worth. */

export const optionsOf = ({ answers }: TestQuestionItem) => (answers as Option[] | undefined) ?? [];

export interface SubQuestion {
  id: number | string;
  question?: string;
  answers?: Option[];
}

export const questionsOf = ({ questionsGroup }: TestQuestionItem) => (questionsGroup as SubQuestion[] | undefined) ?? [];

const scoreOf = (options: readonly Option[], pick: number | null | undefined): number =>
  Number(options[pick ?? -1]?.isCorrect === true);

export const judgePick = (item: TestQuestionItem, [pick]: Slots<number>): number[] => [scoreOf(optionsOf(item), pick)];

export const judgeGroup = (item: TestQuestionItem, picks: Slots<number>): number[] =>
  picks.map((pick, slot) => scoreOf(questionsOf(item)[slot]?.answers ?? [], pick));

/** Every switch begins at "False": who saw a false statement and left it alone was right. */
export const judgeStatements = (item: TestQuestionItem, marks: Slots<boolean>, wasShown: boolean): number[] =>
  marks.map((mark, slot) => {
    const isTrue = optionsOf(item)[slot]?.isCorrect;
    return Number(mark === null ? wasShown && isTrue === false : mark === isTrue);
  });

/** Several picks together: each right one counts, a wrong one only takes its place. */
const judgePicks = (item: TestQuestionItem, picks: readonly (number | null)[]): number[] =>
  inMiddle(
    item,
    picks.reduce<number>((sum, pick) => sum + scoreOf(optionsOf(item), pick), 0),
    0,
  );

/** All picks of a honeycomb lie in the middle slot. */
export const nodesOf = ({ groupIndex, leftIndex }: TestQuestionItem, answer: Slots<readonly number[]>) =>
  answer[groupIndex - leftIndex] ?? [];
export const judgeNodes = (item: TestQuestionItem, answer: Slots<readonly number[]>) => judgePicks(item, nodesOf(item, answer));

/** In a list each pick has a slot, the topmost option first. */
export const picksOf = (answer: Slots<number>): number[] => answer.filter((pick) => pick !== null);
export const judgeList = (item: TestQuestionItem, answer: Slots<number>) => judgePicks(item, answer);

/** Picks an option or takes it back. There are as many picks as questions. */
export function togglePick(picks: readonly number[], option: number, most: number): readonly number[] {
  if (picks.includes(option)) return picks.filter((pick) => pick !== option);
  return picks.length < most ? [...picks, option].sort((one, other) => one - other) : picks;
}
