/*
 * Drives the tool bar through its methods, without rendering it. mountBar builds a bar whose
 * layer, menus and viewer callbacks write their calls into one list, and makes state changes take
 * effect at once. press feeds in button presses, moves the fake clock on after each, and returns
 * that list with the marked button, so a case checks both what was asked of others and in which
 * order. The last two tests check the size steps and the folding rule as plain functions.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { sizeStepOf } from './PenStylePanel';
import { PenToolControl } from './PenToolControl';
import { fitsUnfolded } from './ToolButtons';
import type { ContentsMenuRef, PenToolControlProps, PenToolRef } from './types';

// The bar blocks quick presses and delays the choice of a tool with timers, so the tests have to
// move the clock themselves.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A tool bar without a page, and the list of what it asked of its viewer and of the others. */
function mountBar(props: Partial<PenToolControlProps>) {
  const calls: string[] = [];
  // A known member is returned as it is; another name yields a function that notes its name and
  // arguments. The arguments are joined by commas, so an undefined or null one leaves only its
  // comma, as at the end of 'pages.Show 0,1,'.
  const recorder = <Target>(name: string, known: object = {}) =>
    new Proxy(known, {
      get: (target, key) =>
        Reflect.get(target, key) ?? ((...values: unknown[]) => void calls.push(`${name}.${String(key)} ${values}`.trim())),
    }) as Target;
  // The recorders hold this very object. A recorded Show or Hide doesn't change isShow, so a test
  // flips it by hand.
  const menu = { isShow: false };
  const bar = new PenToolControl({
    stateSC: {},
    refPenContent: recorder<PenToolRef>('pen'),
    refMenuPage: recorder<ContentsMenuRef>('menu', { state: menu }),
    refThumbnailContent: recorder('pages'),
    refLink: recorder('link', { state: menu }),
    ...Object.fromEntries(
      ['goBack', 'home', 'repeat', 'showDialogLink', 'onPresNextPrev'].map((name) => [
        name,
        (value = '') => void calls.push(`${name} ${value}`.trim()),
      ]),
    ),
    ...props,
  });
  // The bar is never mounted by React, so changes are merged here, at once. Code that reads the
  // state after setState therefore sees the new one.
  bar.setState = (change: unknown) => {
    bar.state = { ...bar.state, ...(typeof change === 'function' ? change(bar.state, bar.props) : change) };
  };
  bar.componentDidMount();
  /** Presses with this many milliseconds after each. */
  const press = (presses: Case['presses'], pause = 1000) => {
    for (const [button, subTool] of presses) {
      bar.onPressFuncBtn(button, subTool);
      // The default pause is as long as the bar's guard, so the next press is accepted and a
      // chosen tool has already reached the layer.
      vi.advanceTimersByTime(pause);
    }
    // The same array on each return: it also holds the calls of earlier presses on this bar.
    return { calls, active: [bar.state.funcButtonsActiveId.activeId, bar.state.funcButtonsActiveId.subactiveId] };
  };
  return { bar, menu, press };
}

const slide = { isMEVSlide: true, dataMEV: { IdBook: 1, IdTheme: 2, IdLesson: 3, IdActivity: 4 } };
/**
 * Page 0 has a lesson on its right side only, page 1 on both sides. Of the single pages, only the
 * second has one.
 */
const book = {
  dataPage: [
    { p1: {}, p2: { IdTheme: 5, IdLesson: 6 } },
    { p1: { IdTheme: 7, IdLesson: 8 }, p2: { IdTheme: 9, IdLesson: 1 } },
  ],
  ListSinglePage: [{}, { IdTheme: 11, IdLesson: 12 }],
};

interface Case {
  name: string;
  props?: Partial<PenToolControlProps>;
  presses: [button: number, subTool: number][];
  calls: string[];
  /**
   * 0, 0 means that no button is marked.
   */
  active: [button: number, subTool: number];
}

describe('the tool bar', () => {
  test.each<Case>([
    {
      name: 'the first tool opens the layer, the next ones only choose',
      presses: [
        [1, 11],
        [1, 12],
        [2, 21],
      ],
      calls: ['pen.Show 0', 'pen.OnpressPaint', 'pen.OnpressPainthilight', 'pen.OnpressElipFull'],
      active: [2, 21],
    },
    {
      name: 'clear all keeps the tool',
      presses: [
        [1, 13],
        [1, 14],
      ],
      calls: ['pen.Show 0', 'pen.OnpressClear', 'pen.OnpressClearall'],
      active: [1, 13],
    },
    {
      name: 'close',
      presses: [
        [1, 11],
        [99, 0],
      ],
      calls: ['pen.Show 0', 'pen.OnpressPaint', 'pen.Hide'],
      active: [0, 0],
    },
    { name: 'back leaves a slide', presses: [[0, 0]], calls: ['goBack'], active: [0, 0] },
    { name: 'links of a slide', presses: [[6, 1]], calls: ['showDialogLink'], active: [0, 0] },
    {
      name: 'links of a book hide the pen',
      props: book,
      presses: [[6, 1]],
      calls: ['showDialogLink', 'pen.Hide'],
      active: [0, 0],
    },
    { name: 'contents of a slide hold the bar', presses: [[7, 1]], calls: ['menu.Show 2,3,4,0', 'pen.Hide'], active: [7, 1] },
    {
      name: 'contents of a spread: the page that has a lesson',
      props: book,
      presses: [[5, 1]],
      calls: ['menu.SetCurrentValue 5,6', 'menu.Show 5,6,0', 'pen.Hide'],
      active: [0, 0],
    },
    {
      name: 'next and home',
      presses: [
        [9, 1],
        [41, 1],
      ],
      calls: ['onPresNextPrev 9', 'home'],
      active: [41, 1],
    },
    {
      name: 'in portrait',
      props: { ...book, stateSC: { IsDoublePage: true } },
      presses: [
        [2, 22],
        [4, 1],
      ],
      calls: ['pen.Show 1', 'pen.OnpressReactFull', 'pages.Show 0,1,', 'pen.Hide'],
      active: [0, 0],
    },
  ])('$name', ({ props = slide, presses, calls, active }) => {
    expect(mountBar(props).press(presses)).toEqual({ calls, active });
  });

  // The presses fall at 0, 400 and 800 ms, and only the first is accepted. Refused presses don't
  // prolong the guard, so at 1200 ms the bar listens again.
  test('a second press within a second counts for nothing, back included', () => {
    const { press } = mountBar(slide);
    expect(
      press(
        [
          [1, 11],
          [1, 12],
          [0, 0],
        ],
        400,
      ),
    ).toEqual({ calls: ['pen.Show 0', 'pen.OnpressPaint'], active: [1, 11] });
    expect(press([[1, 12]]).active).toEqual([1, 12]);
  });

  test('contents follow the page: both sides of a spread, a single page, and one without a lesson', () => {
    const spread = mountBar(book);
    spread.bar.SetPageCurrent(1);
    expect(spread.press([[5, 1]]).calls).toContain('menu.Show 7,8,0');
    spread.menu.isShow = true;
    expect(spread.press([[5, 1]]).calls.at(-1)).toBe('menu.Hide');

    const single = mountBar({ ...book, IsSinglePage: true });
    single.bar.SetPageCurrent(1);
    single.press([[5, 1]]);
    // This page has no lesson, so the menu opens with 11, 12 from the page before.
    single.bar.SetPageCurrent(0);
    expect(single.press([[5, 1]]).calls.filter((call) => call.startsWith('menu'))).toEqual([
      'menu.Show 11,12,0',
      'menu.Show 11,12,0',
    ]);
  });

  test('each viewer has its buttons', () => {
    const shown = ({ bar }: ReturnType<typeof mountBar>) =>
      [...bar.state.right, ...bar.state.left].filter(({ isOff }) => !isOff).map(({ id }) => id);
    expect(shown(mountBar({ ...slide, ShowHideBtns: [4, 3, 5, 41, 40, 77].map((id) => ({ id, isOff: true })) }))).toEqual([
      1, 2, 6, 7, 8, 9,
    ]);
    // ShowHideBtns is applied after the defaults for books, so an entry with isOff false shows its
    // button whatever they say.
    expect(shown(mountBar({ ...book, ShowHideBtns: [{ id: 6, isOff: false }] }))).toEqual([1, 2, 3, 6, 4, 5]);
  });
});

test('the size slider has eight steps, the last from 70 on', () => {
  expect([0, 9.99, 10, 35, 69.99, 70, 85, 100].map(sizeStepOf)).toEqual([0, 0, 1, 3, 6, 7, 7, 7]);
});

test.each([
  { screen: '892 × 412', room: 364, fits: true },
  { screen: '640 × 360', room: 312, fits: false },
])('on $screen the bar of a lesson has room for four tools in a row: $fits', ({ room, fits }) => {
  // Five buttons of 40 each; the room is 48 less than the screen's height in both rows.
  expect(fitsUnfolded(5, 40, room)).toBe(fits);
});
