import { defineSlice, unchanged } from '@/core';
import type { CourseApp } from './authentication';
import { messageOf } from './messageOf';

export type Receive = (isDone: boolean, ...more: unknown[]) => void;
type Id = number | string;

/** The practice tests that an app offers. Screens keep the answers themselves, all but the list. */
export const testCatalogue = defineSlice({ practiceTestList: null as unknown }, (on) => ({
  getData: on(
    'PRACTICE_TEST.GET_DATA',
    (errorHandler?: (message: string) => void) => ({ errorHandler }),
    () => ({ practiceTestList: null }),
  ),
  getDataSuccess: on(
    'PRACTICE_TEST.GET_DATA_SUCCESS',
    (data: unknown) => ({ data }),
    (_, { data }) => ({ practiceTestList: data }),
  ),
  getGradeList: on('PRACTICE_TEST.GET_GRADE_LIST', (gradeId: Id, callback: Receive) => ({ gradeId, callback }), unchanged),
  getUnitTest: on('PRACTICE_TEST.GET_UNIT_TEST', (gradeId: Id, callback: Receive) => ({ gradeId, callback }), unchanged),
  getUnitTestDetail: on(
    'PRACTICE_TEST.GET_UNIT_TEST_DETAIL',
    (unitTestId: Id, callback: Receive) => ({ unitTestId, callback }),
    unchanged,
  ),
}));

/** The callback hears of a failure as `failed` says; without that it isn't called then. */
export async function answer(
  callback: Receive | undefined,
  asked: Promise<unknown>,
  failed?: (message: string) => unknown[],
): Promise<void> {
  let reply: unknown;
  try {
    reply = await asked;
  } catch (error) {
    if (failed) callback?.(false, ...failed(messageOf(error)));
    return;
  }
  callback?.(true, reply);
}

/** `base` is where the app's services have their tests. */
export const askTests =
  ({ HttpRequest }: Pick<CourseApp, 'HttpRequest'>, base: string) =>
  (path: string, id?: Id) =>
    HttpRequest.GET(`${base}/${path}${id === undefined ? '' : `?id=${encodeURIComponent(id)}`}`, false);

export function watchTestCatalogue(app: CourseApp, base: string): void {
  const { listen, store } = app;
  const get = askTests(app, base);
  const { actions } = testCatalogue;

  listen(actions.getData, async ({ errorHandler: tell }, { wait }) => {
    try {
      store.dispatch(actions.getDataSuccess(await wait(get('practice-test'))));
    } catch (error) {
      tell?.(messageOf(error));
    }
  });
  listen(actions.getGradeList, ({ gradeId, callback }, { wait }) =>
    answer(callback, wait(get('grade', gradeId)), (message) => [message]),
  );
  listen(actions.getUnitTest, ({ gradeId, callback }, { wait }) =>
    answer(callback, wait(get('unittest', gradeId)), (message) => [message]),
  );
  listen(actions.getUnitTestDetail, ({ unitTestId, callback }, { wait }) =>
    answer(callback, wait(get('part', unitTestId)), (message) => [null, message]),
  );
}
