/*
 * Builds the app of the practice tests, then the delivery of its results, and hands both to the
 * watcher of its requests, once, when the module is first imported.
 */
import { ApiPaths, type CourseApp, makeCourseApp } from '@/hosted/course';
import { academy, practiceTest as tests } from './actions';
import { watchPracticeTest } from './requests';
import { makeResultDelivery } from './results';

export const practiceTest = makeCourseApp({
  name: 'practicetest',
  paths: ApiPaths.practicetest,
  slices: { practiceTest: tests, academy },
  game: { dailyReward: true, longResults: true },
});

const app = practiceTest as unknown as CourseApp;
export const results = makeResultDelivery(app);
// Comes last, since it needs the app and the delivery.
watchPracticeTest(app, results);
