import { useState } from 'react';
import type { Slots } from '../questions/contract';
import { isAnswered, scoresOf } from '../questions/types';
import type { TestQuestionItem, TestSlots } from '../records';
import { sumUp } from './sums';

/** What the pupil has answered, and which questions he has seen. Both live as long as the test is open. */
export function useAnswers(test: TestSlots) {
  /** By part and slot. */
  const [testAnswer, setTestAnswer] = useState<readonly Slots[]>([]);
  const [seen, setSeen] = useState<ReadonlySet<TestQuestionItem>>(new Set());

  const answerOf = ({ leftIndex, totalQuestion }: TestQuestionItem, part: number): Slots =>
    Array.from({ length: totalQuestion }, (_, slot) => testAnswer[part]?.[leftIndex + slot] ?? null);

  return {
    answerOf,
    wasSeen: (item: TestQuestionItem) => seen.has(item),
    see: (item: TestQuestionItem) => setSeen((all) => (all.has(item) ? all : new Set([...all, item]))),
    answer({ leftIndex, rightIndex }: TestQuestionItem, part: number, answer: Slots): void {
      setTestAnswer((all) =>
        test.map((slots, each) =>
          slots.map((_, slot) => {
            const isOwn = each === part && slot >= leftIndex && slot <= rightIndex;
            return (isOwn ? answer[slot - leftIndex] : all[each]?.[slot]) ?? null;
          }),
        ),
      );
    },
    /** For the strip: whether each slot of a part looks answered. */
    marksOf: (part: number): boolean[] =>
      (test[part] ?? []).map((item, slot) => isAnswered(item, answerOf(item, part), slot - item.leftIndex, seen.has(item))),
    sumUp: () => sumUp(test, (item, part) => scoresOf(item, answerOf(item, part), seen.has(item))),
  };
}
