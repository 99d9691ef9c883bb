/*
 * Connects the actions of the practice tests to the server: each listener makes its request and
 * hands the outcome to a callback or to the store. Results take another way, through `deliver`,
 * which can keep them waiting. `watchPracticeTest` has to be called with the app before these
 * actions are dispatched.
 */
import { ApiPaths, answer, type CourseApp, type Delivery, watchTestCatalogue, withId } from '@/hosted/course';
import { appStrings } from '@/hosted/kit';
import { academy, practiceTest } from './actions';
import type { TestResult } from './results';
import { flatten } from './runner/flatten';

const paths = ApiPaths.practicetest;
const { actions: tests } = practiceTest;
const { actions: studies } = academy;

/** Asks the server of the practice tests for what screens want, and tells it how a test went. */
export function watchPracticeTest(app: CourseApp, { deliver }: Delivery<TestResult>): void {
  const { HttpRequest, errorHandler, listen, store } = app;
  const get = (path: string) => HttpRequest.GET(path, false);
  watchTestCatalogue(app);

  listen(tests.getQuestions, async ({ id, successCallback, errorHandler: tell }, { wait }) => {
    // A failed request becomes null, and so ends like a reply without questions.
    const reply = await wait(get(withId(paths.academy_get_questions, id)).catch(() => null));
    // The flattened form serves only as a check; the callback gets the reply as it came.
    if (flatten(reply)) return successCallback(reply);
    errorHandler(appStrings.unavailable_data);
    tell?.(appStrings.unavailable_data);
  });
  listen(tests.sendResult, async ({ id, point, successCallback }, { wait }) => {
    const { kind } = await wait(deliver({ id, point }));
    // Any other outcome leaves the callback uncalled.
    if (kind === 'taken') successCallback?.();
  });

  listen(studies.getStudies, async (_, { wait }) => {
    // A failure is stored as an empty list, so the screen can't tell it from having no studies.
    store.dispatch(studies.getStudiesSuccess(await wait(get(paths.academy_get_study_list).catch(() => []))));
  });
  listen(studies.getDataItemList, ({ id, callback }, { wait }) =>
    answer(callback, wait(get(withId(paths.academy_get_item_list, id))), (message) => [null, message]),
  );
  listen(studies.getDetailLesson, ({ id, callback }, { wait }) =>
    answer(callback, wait(get(withId(paths.academy_get_detail_lesson, id)))),
  );
}
