/*
 * Turns a reply nested in parts, sections, activities and contents into one array of slots per
 * part, a slot standing for one question. itemsOf walks the nesting, slotsOf numbers the items and
 * repeats them over their slots, and flatten answers null if no slot came about.
 */
import { listOf } from '@/services';
import type { PracticeTestPart, TestActivity, TestQuestionItem, TestSlots } from '../records';

function* itemsOf(part: PracticeTestPart): Generator<[TestActivity, object, pointPerQuestion: number, slots: number]> {
  for (const section of listOf(part.list)) {
    for (const activity of listOf(section.list)) {
      const contents = listOf(activity.listContent);
      // A missing, negative or unreadable count becomes 0, and fractions are cut.
      const total = Math.max(0, Math.floor(Number(activity.totalQuestion) || 0));
      // As many elements as questions: each is one. Otherwise each holds all of them.
      const slots = contents.length === total ? 1 : total;
      for (const content of contents) yield [activity, content, Number(section.pointOnceQuestion) || 0, slots];
    }
  }
}

/** What an activity says for all its elements. Its other fields are its own. */
const sharedOf = ({ activityType, instruction, questionInstruction, skill, totalPoint, ...activity }: TestActivity) => {
  const { audioInstruction, audioScript, imageInstruction } = activity;
  return { activityType, instruction, questionInstruction, skill, totalPoint, audioInstruction, audioScript, imageInstruction };
};

function slotsOf(part: PracticeTestPart): TestQuestionItem[] {
  const slots: TestQuestionItem[] = [];
  for (const [activity, content, pointPerQuestion, totalQuestion] of itemsOf(part)) {
    const leftIndex = slots.length;
    const rightIndex = leftIndex + totalQuestion - 1;
    // Slots 1 to 3 have their middle at 2; of slots 3 and 4 it is 3.
    const groupIndex = Math.floor((leftIndex + rightIndex) / 2);
    const item = { ...content, ...sharedOf(activity), pointPerQuestion, totalQuestion, leftIndex, rightIndex, groupIndex };
    // All slots of an item hold the same object, which lets sumUp count it once through a Set.
    // With no questions rightIndex lies before leftIndex, and nothing is added.
    for (let slot = leftIndex; slot <= rightIndex; slot++) slots.push(item);
  }
  return slots;
}

export const partsOf = (reply: unknown) => listOf(reply as PracticeTestPart[]);

/** Null for an answer that holds no question. */
export function flatten(reply: unknown): TestSlots | null {
  const test = partsOf(reply).map(slotsOf);
  return test.some((slots) => slots.length > 0) ? test : null;
}
