/*
 * Runs lists of actions through the root reducer of the host store and compares one part of the
 * state that comes out. No store is dispatched to, so the cases share no state and may stand in
 * any order.
 */
import { describe, expect, it } from 'vitest';
import type { ThemeRecord } from '../types';
import { Actions, type HostState, hostRootReducer } from './hostStore';

/**
 * The undefined state makes every slice start from its initial one; the actions are then folded
 * over it from left to right. Without arguments it gives the initial state.
 */
const run = (...actions: { type: string }[]) => actions.reduce(hostRootReducer, hostRootReducer(undefined, { type: 'start' }));
/**
 * The cast lets a record with two fields stand for a whole theme.
 */
const theme = (Id: number, Name = 'old') => ({ Id, Name }) as ThemeRecord;

describe('host store', () => {
  // Each row holds a title, the actions, the part to read and its expected value. In the chat row
  // `{ 7: 9 }` is dropped because room 7 has a counter already, room 8 goes from 1 to 2, and
  // reading '7' sets the number key 7 to 0.
  const cases: [string, { type: string }[], (state: HostState) => unknown, unknown][] = [
    ['the busy card starts hidden, in Vietnamese', [], (s) => s.loading, { isShow: false, message: 'Vui lòng chờ...' }],
    [
      'its text and its visibility are apart',
      [Actions.messageLoading('A'), Actions.showLoading(true)],
      (s) => s.loading,
      { isShow: true, message: 'A' },
    ],
    [
      'a new notice counts one, whatever it says',
      [Actions.updateNotificationNum(3), Actions.addNotificationNum(5)],
      (s) => s.notification.num,
      4,
    ],
    [
      'stars are added to both counters',
      [Actions.initStarPoint(3, 5), Actions.updateStarPoint(2)],
      (s) => s.starInfo,
      { current: 5, total: 7 },
    ],
    [
      'a theme is changed wherever its id stands',
      [Actions.updateListThemes([theme(1), theme(2), theme(1)]), Actions.updateTheme(1, { Name: 'new' })],
      (s) => s.themes.map(({ Name }) => Name),
      ['new', 'old', 'new'],
    ],
    [
      'resetting the series colours leaves the colour of category names',
      [Actions.updateSeriesColorBg('#123456'), Actions.ResetSeriesColor()],
      (s) => s.seriesColors,
      { ColorBg: '#00aaec', ColorText: '#1F899C', ColorCategoryName: '#5a6166' },
    ],
    [
      'a chat room has one counter',
      [
        Actions.addIdMessage({ 7: 1 }),
        Actions.addIdMessage({ 7: 9 }),
        Actions.addIdMessage({ 8: 1 }),
        Actions.updateListMessages(8),
        Actions.readMessage('7'),
      ],
      (s) => s.chat.listNewMessages,
      [{ 7: 0 }, { 8: 2 }],
    ],
    [
      'a message without values changes no flag',
      [Actions.updateStatusMessage(true, false), Actions.updateStatusMessage()],
      (s) => [s.chat.isNewMessage, s.chat.isFirstTime],
      [true, false],
    ],
    [
      'the whole course is set by type',
      [{ type: 'INIT_lmsAppInfo', data: { classInfo: { Id: 1 } } } as { type: string }],
      (s) => s.lmsApp.classInfo,
      { Id: 1 },
    ],
  ];
  it.each(cases)('%s', (_, actions, read, expected) => expect(read(run(...actions))).toEqual(expected));

  // `toBe` asks for the very same object, not an equal one: a reducer that copied its slice for a
  // foreign action would fail here.
  it('stays the same for an action that no slice answers', () => {
    const state = run();
    expect(hostRootReducer(state, Actions.setSeries(true))).toBe(state);
  });
});
