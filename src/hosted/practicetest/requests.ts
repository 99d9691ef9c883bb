import type { CourseApp, Delivery } from '@/hosted/course';
import { appStrings } from '@/hosted/kit';
import { academy, practiceTest, type Receive } from './actions';
import type { TestResult } from './results';
import { flatten } from './runner/flatten';

const base = 'external/academy';
const { actions: tests } = practiceTest;
const { actions: studies } = academy;

const messageOf = (error: unknown) => (error as Error).message;

/** Asks the server of the practice tests for what screens want, and tells it how a test went. */
export function watchPracticeTest(app: CourseApp, { deliver }: Delivery<TestResult>): void {
  const { HttpRequest, errorHandler, listen, store } = app;
  const get = (path: string, id?: number | string) =>
    HttpRequest.GET(`${base}/${path}${id === undefined ? '' : `?id=${encodeURIComponent(id)}`}`, false);

  /** The callback hears of a failure as `failed` says; without that it isn't called then. */
  async function answer(callback: Receive, asked: Promise<unknown>, failed?: (message: string) => unknown[]): Promise<void> {
    let reply: unknown;
    try {
      reply = await asked;
    } catch (error) {
      if (failed) callback(false, ...failed(messageOf(error)));
      return;
    }
    callback(true, reply);
  }

  listen(tests.getData, async ({ errorHandler: tell }, { wait }) => {
    try {
      store.dispatch(tests.getDataSuccess(await wait(get('practice-test'))));
    } catch (error) {
      tell?.(messageOf(error));
    }
  });
  listen(tests.getGradeList, ({ gradeId, callback }, { wait }) =>
    answer(callback, wait(get('grade', gradeId)), (message) => [message]),
  );
  listen(tests.getUnitTest, ({ gradeId, callback }, { wait }) =>
    answer(callback, wait(get('unittest', gradeId)), (message) => [message]),
  );
  listen(tests.getUnitTestDetail, ({ unitTestId, callback }, { wait }) =>
    answer(callback, wait(get('part', unitTestId)), (message) => [null, message]),
  );

  listen(tests.getQuestions, async ({ id, successCallback }, { wait }) => {
    const reply = await wait(get('questions', id).catch(() => null));
    if (flatten(reply)) successCallback(reply);
    else errorHandler(appStrings.unavailable_data);
  });
  listen(tests.sendResult, async ({ id, point, successCallback }, { wait }) => {
    const isSent = await wait(
      deliver({ id, point, key: crypto.randomUUID() }).then(
        () => true,
        () => false,
      ),
    );
    if (isSent) successCallback?.();
    else errorHandler(appStrings.unavailable_data);
  });

  listen(studies.getStudies, async (_, { wait }) => {
    store.dispatch(studies.getStudiesSuccess(await wait(get('study-category').catch(() => []))));
  });
  listen(studies.getDataItemList, ({ id, callback }, { wait }) =>
    answer(callback, wait(get('study-lesson', id)), (message) => [null, message]),
  );
  listen(studies.getDetailLesson, ({ id, callback }, { wait }) => answer(callback, wait(get('study-lesson-detail', id))));
}
