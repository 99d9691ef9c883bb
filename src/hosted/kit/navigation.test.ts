/*
 * Runs the navigation service against the real stack router, with a plain variable in place of a
 * mounted navigator: `dispatch` puts each action through the router, and `getState` hands back the
 * outcome.
 */
import type { ParamListBase } from '@react-navigation/core';
import { type StackNavigationState, StackRouter } from '@react-navigation/routers';
import { expect, test } from 'vitest';
import { makeEvents } from './events';
import { courseManners } from './manners';
import { makeNavigation } from './navigation';

test('a screen that is closed after a wait takes no other one with it', () => {
  const router = StackRouter({});
  const options = { routeNames: ['Topics', 'Topic', 'Lesson', 'Words'], routeParamList: {}, routeGetIdList: {} };
  let state = router.getInitialState(options);
  const { OrvoRootNavigation, setNavigator } = makeNavigation(makeEvents(), courseManners, () => {});
  setNavigator({
    getState: () => state,
    dispatch(action) {
      // The router answers null for an action it can't apply, and the stack then stays as it was.
      state = (router.getStateForAction(state, action as never, options) ?? state) as StackNavigationState<ParamListBase>;
    },
    getParent: () => undefined,
  });
  const open = () => state.routes.map(({ name }) => name);

  OrvoRootNavigation.push('Topic');
  OrvoRootNavigation.push('Lesson');
  const lesson = OrvoRootNavigation.getLastRoute()?.key;
  OrvoRootNavigation.push('Words');
  OrvoRootNavigation.close(lesson);
  expect(open()).toEqual(['Topics', 'Topic', 'Words']);
  // The key is no longer among the routes, so the router finds no source to remove. A pop without
  // a source would take Words.
  OrvoRootNavigation.close(lesson);
  expect(open()).toEqual(['Topics', 'Topic', 'Words']);
  OrvoRootNavigation.close(OrvoRootNavigation.getLastRoute()?.key);
  expect(open()).toEqual(['Topics', 'Topic']);
});
