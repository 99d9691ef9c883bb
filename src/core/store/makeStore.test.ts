/*
 * Checks a small store with a listener, and the refusal of creator names that clash. `search`
 * changes nothing itself; the listener answers it with `found`, which fills the list.
 */
import { expect, it } from 'vitest';
import { defineSlice, joinSlices, unchanged } from './defineSlice';
import { makeStore } from './makeStore';

const words = defineSlice({ list: [] as string[], isOpen: false }, (on) => ({
  open: on('OPEN', (isOpen: boolean) => ({ isOpen })),
  search: on('SEARCH', (text: string) => ({ text }), unchanged),
  found: on('FOUND', (list: string[]) => ({ list })),
}));

it('hands each action to what listens for it, after the slices', () => {
  // `next` runs first, so the listener reads the state that the slices have already changed.
  const { store, actions } = makeStore(joinSlices({ words }), ({ getState }) => (next) => (action) => {
    const answer = next(action);
    // `actions` is first read during a dispatch, when `makeStore` has long returned it.
    if (words.actions.search.match(action)) actions.found([`${action.text} ${getState().words.isOpen}`]);
    return answer;
  });
  actions.open(true);
  expect(actions.search('sun')).toEqual({ type: 'SEARCH', text: 'sun' });
  expect(store.getState().words).toEqual({ list: ['sun true'], isOpen: true });
});

it('refuses two slices with an action of one name, since one of them would never be called', () => {
  // `open` is the first name met twice, and the message has to contain it.
  expect(() => joinSlices({ words, more: words })).toThrow('open');
});
