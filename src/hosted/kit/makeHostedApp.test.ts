/*
 * Exercises a hosted app through small made-up slices and texts: its store, its effects, its
 * translations and the rule for repeated navigation. The first three tests build fresh apps with
 * `make`, so no state passes between them. The navigation tests call `isRepeat` directly with a
 * given time and need no app.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { defineSlice, unchanged } from '@/core';
import { makeHostedApp } from './makeHostedApp';
import { courseManners } from './manners';
import { isRepeat } from './navigation';

const words = defineSlice({ list: [] as string[], isOpen: false }, (on) => ({
  fetchWords: on(
    'FETCH',
    (answer: string, callback: (word: string) => void, asker?: string) => ({ answer, callback, asker }),
    unchanged,
  ),
  setWords: on('SET', (list: string[]) => ({ list })),
  leave: on('LEAVE', () => ({}), unchanged),
}));

/**
 * `leave` has two roles here: `signOut` dispatches it, and `startsAnewAfter` matches it, so the
 * store hands its reducer no state and every slice begins anew. Without the second, signing out
 * would not reset the list.
 */
const make = () =>
  makeHostedApp({
    name: 'test',
    manners: courseManners,
    slices: { words },
    texts: { words: { yes: ['Yes', 'Có'], no: ['No'] }, fallback: 'en' },
    signOut: words.actions.leave,
    startsAnewAfter: words.actions.leave,
  });

afterEach(() => vi.useRealTimers());

test('Store: an app has a state of its own, which signing out takes back to the beginning', () => {
  const [one, other] = [make(), make()];
  one.actions.words.setWords(['sky']);
  expect(other.store.getState().words.list).toEqual([]);
  expect(one.store.getState().words.list).toEqual(['sky']);
  one.signOut();
  expect(one.store.getState()).toEqual(other.store.getState());
});

test('Effects: the newest action of a type wins for each asker; an older one calls nobody back, and catches nothing', async () => {
  const { actions, listen } = make();
  const answers: string[] = [];
  listen(words.actions.fetchWords, async ({ answer, callback }, { wait }) => {
    callback(`${answer} begins`);
    try {
      await wait(answer.startsWith('bad') ? Promise.reject(new Error('no')) : Promise.resolve());
      callback(`${answer} ends`);
    } catch {
      callback(`${answer} fails`);
    }
  });
  // Whatever a handler says through its callback is collected in one list, so a missing line shows
  // that the handler was silenced.
  const ask = (answer: string, asker?: string) => actions.words.fetchWords(answer, (said) => answers.push(said), asker);
  // These three name no asker and so compete with each other: only 'second' may finish. 'bad
  // first' must not even report its failure, although its promise rejects. The two below have
  // askers of their own and both come to an end.
  for (const answer of ['first', 'bad first', 'second']) ask(answer);
  ask('map', 'topic page');
  ask('bad map', 'playground');
  // A timer runs after the promise callbacks already waiting, so the handlers are through before
  // the list is read.
  await new Promise((resolve) => setTimeout(resolve));
  expect(answers.filter((answer) => answer.endsWith('begins'))).toHaveLength(5);
  // Sorted because the order in which they finish isn't part of the rule.
  expect(answers.filter((answer) => !answer.endsWith('begins')).sort()).toEqual(['bad map fails', 'map ends', 'second ends']);
});

test('Texts: a key that the chosen language lacks is said in the other one', () => {
  const { I18n } = make();
  I18n.changeLanguage('vi');
  expect([I18n.t('yes'), I18n.t('no')]).toEqual(['Có', 'No']);
});

const params = { id: 1 };
// The last two columns are the results for 'sameParams' and 'withoutParams'. The last move began
// at 0, so 1999 is still a repeat and 2000 no longer is.
test.each([
  ['the same route without parameters', 'Home', undefined, 1999, [true, true]],
  ['later', 'Home', undefined, 2000, [false, false]],
  ['another route', 'Words', undefined, 10, [false, false]],
  ['parameters that the last move had not', 'Home', params, 10, [false, false]],
])('Navigation: %s', (_, route, given, now, [course, dictionary]) => {
  const last = { routeName: 'Home', params: undefined, startTime: 0 };
  expect(isRepeat(last, route, given, 'sameParams', now)).toBe(course);
  expect(isRepeat(last, route, given, 'withoutParams', now)).toBe(dictionary);
});

test('Navigation: the very same parameters are a repeat for courses, equal ones never', () => {
  const last = { routeName: 'Home', params, startTime: 0 };
  expect(isRepeat(last, 'Home', params, 'sameParams', 5)).toBe(true);
  // The copy has equal fields but is another object: parameters are compared by identity, not by
  // content.
  expect(isRepeat(last, 'Home', { ...params }, 'sameParams', 5)).toBe(false);
  expect(isRepeat(last, 'Home', params, 'withoutParams', 5)).toBe(false);
});
