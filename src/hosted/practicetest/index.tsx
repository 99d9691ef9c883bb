/*
 * Practice tests. A type of question is one record of widget and `judge` in `questions/`, and its row in `types.ts` there. An
 * item has a slot for each numbered question in it. "Test questions" in the gallery shows one after another, also as a review does.
 */
import type { ScreenProps } from '@/core';
import { CourseRoot, type HandOff, LoadingScreen } from '@/hosted/course';
import { HostedApp } from '@/hosted/kit';
import { GradeList, PracticeTest } from './lists/catalogue';
import { UnitTest } from './lists/UnitTest';
import { UnitTestDetail } from './lists/UnitTestDetail';
import { practiceTest, results } from './practiceTest';
import { TestPlayGround } from './runner/TestPlayGround';

/** The grade that each app of the catalogue serves. */
const GRADE_ID: Record<number, number> = { 620: 1, 621: 2, 622: 3, 623: 4 };

/** Results that found no connection go out now. */
function enter({ AppId = 0 }: Partial<HandOff>): void {
  practiceTest.OrvoRootNavigation.reset('UnitTest', { data: { id: GRADE_ID[AppId] } });
  void results.sendWaiting();
}

export const routes = {
  LoadingScreen: () => <LoadingScreen app={practiceTest} onSignedIn={enter} />,
  UnitTest,
  UnitTestDetail,
  TestPlayGround,
  PracticeTest,
  GradeList,
};

/** Practice tests of one grade. */
export const PracticeTestScreen = ({ route }: ScreenProps<'PrTScreen'>) => (
  <CourseRoot app={practiceTest} dataApp={route.params.dataApp}>
    <HostedApp app={practiceTest} routes={routes} />
  </CourseRoot>
);

export { practiceTest } from './practiceTest';
export type { Slots } from './questions/contract';
export { QuestionView } from './questions/QuestionView';
export { isAnswered } from './questions/types';
export type { TestSlots } from './records';
export { ArrowButtons } from './runner/ArrowButtons';
export { flatten } from './runner/flatten';
export { type Place, placeOf } from './runner/moves';
