/*
 * Loads practice tests and hands them to the screens. The actions carry an id and a callback to
 * the listeners of `watchTestCatalogue`, which must be registered once for the app before an
 * action has any effect. The list goes through the store, while grades, unit tests and their
 * details go through `answer` straight to the callback.
 */
import { defineSlice, unchanged } from '@/core';
import { withId } from './ApiPaths';
import type { CourseApp } from './authentication';
import { messageOf } from './messageOf';

/**
 * After `true` comes the reply; after `false` comes what the request's `failed` makes of the
 * message.
 */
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
  // Declared outside the `try` so that the callback is called after it. An error thrown by the
  // callback is then not taken for a failed request, and the callback isn't called a second time
  // with `false`.
  let reply: unknown;
  try {
    reply = await asked;
  } catch (error) {
    if (failed) callback?.(false, ...failed(messageOf(error)));
    return;
  }
  callback?.(true, reply);
}

export function watchTestCatalogue({ HttpRequest, listen, paths, store }: CourseApp): void {
  const get = (path: string) => HttpRequest.GET(path, false);
  const { actions } = testCatalogue;

  // The action itself has already set the list to null, so an old list isn't shown while the new
  // one loads, nor after a failure.
  listen(actions.getData, async ({ errorHandler: tell }, { wait }) => {
    try {
      store.dispatch(actions.getDataSuccess(await wait(get(paths.practice_test_get_list))));
    } catch (error) {
      tell?.(messageOf(error));
    }
  });
  listen(actions.getGradeList, ({ gradeId, callback }, { wait }) =>
    answer(callback, wait(get(withId(paths.practice_test_get_grade_list, gradeId))), (message) => [message]),
  );
  listen(actions.getUnitTest, ({ gradeId, callback }, { wait }) =>
    answer(callback, wait(get(withId(paths.academy_get_unit_test, gradeId))), (message) => [message]),
  );
  // The `null` fills the place of the reply, so the callback gets `(false, null, message)`.
  listen(actions.getUnitTestDetail, ({ unitTestId, callback }, { wait }) =>
    answer(callback, wait(get(withId(paths.academy_get_detail_unit_test, unitTestId))), (message) => [null, message]),
  );
}
