import { removeWhiteSpace } from '@/hosted/kit';
import { keyText } from '@/hosted/questions';
import type { TestQuestionItem } from '../records';
import type { Slots } from './contract';

/** What a slot of a drop-down question offers. */
export interface DropDown {
  /** The statement that it belongs to, outside a running text. */
  text?: string;
  /** The options, with "/" between them. */
  answerList?: string;
  answer?: string;
}

export const dropDownsOf = ({ answers }: TestQuestionItem) => (answers as DropDown[] | undefined) ?? [];

export function optionsOf(item: TestQuestionItem, slot: number): string[] {
  const options = dropDownsOf(item)[slot]?.answerList;
  return options ? String(options).split('/') : [];
}

/** Blanks don't count here, letter case does: the texts were chosen, not typed. */
export const judgeChoices = (item: TestQuestionItem, chosen: Slots<string>): number[] =>
  chosen.map((text, slot) => {
    const key = keyText(dropDownsOf(item)[slot]?.answer);
    return Number(text !== null && key !== undefined && removeWhiteSpace(text) === removeWhiteSpace(key));
  });
