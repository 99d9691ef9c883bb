import type { ScreenProps } from '@/core';
import { CourseRoot, LoadingScreen } from '@/hosted/course';
import { HostedApp } from '@/hosted/kit';
import { CommingSoon } from '@/screens/CommingSoon';
import { practiceTest } from './practiceTest';

/** The grade that each app of the catalogue serves. */
const GRADE_ID: Record<number, number> = { 620: 1, 621: 2, 622: 3, 623: 4 };

const routes = {
  LoadingScreen: () => (
    <LoadingScreen
      app={practiceTest}
      onSignedIn={({ AppId = 0 }) => practiceTest.OrvoRootNavigation.reset('UnitTest', { data: { id: GRADE_ID[AppId] } })}
    />
  ),
  UnitTest: CommingSoon,
};

/** Practice tests of one grade. */
export const PracticeTestScreen = ({ route }: ScreenProps<'PrTScreen'>) => (
  <CourseRoot app={practiceTest} dataApp={route.params.dataApp}>
    <HostedApp app={practiceTest} routes={routes} />
  </CourseRoot>
);

export type { Slots } from './questions/contract';
export { QuestionView } from './questions/QuestionView';
export { isAnswered } from './questions/types';
export type { TestSlots } from './records';
export { flatten } from './runner/flatten';
export { moveBy, type Place, placeOf } from './runner/moves';
