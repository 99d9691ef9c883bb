/*
 * Makes the course app from its reducers, then gives that one app to the lesson delivery, which
 * must exist before the content watcher can take it.
 */
import { ApiPaths, type CourseApp, makeCourseApp, shop, testCatalogue, watchTestCatalogue } from '@/hosted/course';
import { course } from './actions';
import { watchContent } from './content';
import { makeLessonDelivery } from './delivery';

export const vok = makeCourseApp({
  name: 'vok',
  paths: ApiPaths.vok,
  slices: { shopReducer: shop, practiceTest: testCatalogue, course },
});

const app = vok as unknown as CourseApp;
export const delivery = makeLessonDelivery(app);
watchContent(app, delivery);
watchTestCatalogue(app);
