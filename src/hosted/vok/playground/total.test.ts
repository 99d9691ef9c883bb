/*
 * Checks that totalOf counts a question without a usable kind as zero and still adds the points of
 * its neighbours.
 */
import { expect, test } from 'vitest';
import { ActivityType } from '@/hosted/questions';
import { kindOf, whileWatchingKinds } from '../questions';
import { LessonStage } from './stages';
import { totalOf } from './total';

test('a question with broken content is passed over, and takes no points of the others away', () => {
  const question = (activityType: number, answers: unknown) => ({ activityType, totalPoint: 10, listContent: [{ answers }] });
  const broken = question(ActivityType.MATCHING_ID, 'odd');
  expect(kindOf(whileWatchingKinds, broken)).toBeUndefined();
  const data = [broken, question(ActivityType.SINGLE_CHOICE_ID, [{ text: 'yes', isCorrect: true }])];
  // The answers line up by place: undefined for the broken question, pick 0 for the second, so 0 +
  // 10 = 10.
  expect(totalOf([undefined, undefined, { data }] as never, { [LessonStage.whileWatching]: [undefined, 0] })).toBe(10);
});
