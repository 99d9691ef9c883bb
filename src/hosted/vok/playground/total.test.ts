import { expect, test } from 'vitest';
import { ActivityType } from '@/hosted/questions';
import { LessonStage } from './stages';
import { totalOf } from './total';

test('a question with broken content takes no points of the others away', () => {
  const question = (activityType: number, answers: unknown) => ({ activityType, totalPoint: 10, listContent: [{ answers }] });
  const data = [
    question(ActivityType.MATCHING_ID, 'odd'),
    question(ActivityType.SINGLE_CHOICE_ID, [{ text: 'yes', isCorrect: true }]),
  ];
  expect(totalOf([undefined, undefined, { data }] as never, { [LessonStage.whileWatching]: [undefined, 0] })).toBe(10);
});
