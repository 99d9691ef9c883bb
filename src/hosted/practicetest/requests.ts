import { answer, askTests, type CourseApp, type Delivery, watchTestCatalogue } from '@/hosted/course';
import { appStrings } from '@/hosted/kit';
import { academy, practiceTest } from './actions';
import type { TestResult } from './results';
import { flatten } from './runner/flatten';

const base = 'external/academy';
const { actions: tests } = practiceTest;
const { actions: studies } = academy;

/** Asks the server of the practice tests for what screens want, and tells it how a test went. */
export function watchPracticeTest(app: CourseApp, { deliver }: Delivery<TestResult>): void {
  const { errorHandler, listen, store } = app;
  const get = askTests(app, base);
  watchTestCatalogue(app, base);

  listen(tests.getQuestions, async ({ id, successCallback, errorHandler: tell }, { wait }) => {
    const reply = await wait(get('questions', id).catch(() => null));
    if (flatten(reply)) return successCallback(reply);
    errorHandler(appStrings.unavailable_data);
    tell?.(appStrings.unavailable_data);
  });
  listen(tests.sendResult, async ({ id, point, successCallback }, { wait }) => {
    const { kind } = await wait(deliver({ id, point }));
    if (kind === 'taken') successCallback?.();
  });

  listen(studies.getStudies, async (_, { wait }) => {
    store.dispatch(studies.getStudiesSuccess(await wait(get('study-category').catch(() => []))));
  });
  listen(studies.getDataItemList, ({ id, callback }, { wait }) =>
    answer(callback, wait(get('study-lesson', id)), (message) => [null, message]),
  );
  listen(studies.getDetailLesson, ({ id, callback }, { wait }) => answer(callback, wait(get('study-lesson-detail', id))));
}
