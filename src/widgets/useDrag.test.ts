/*
 * Plays rows of pointer events to `followFinger` and compares what it tells. Each step becomes one
 * event, and the callbacks write words such as `lift 20` into one list, whose order counts as much
 * as its numbers. The element and the window are plain event targets, and all steps of a case run
 * in one go, so no timer fires between them.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { type DragSettings, followFinger } from './useDrag';

// Stage and window units are the same here, so the numbers told are the `clientX` of the steps. No
// case sets `bounds`, so `boxOnStage` is never called.
vi.mock('@/platform', () => ({
  toStage: ({ clientX, clientY }: { clientX: number; clientY: number }) => ({ x: clientX, y: clientY }),
}));

type Kind = 'touch' | 'pen' | 'mouse';
type Step = [
  what: 'down' | 'move' | 'hover' | 'up' | 'cancel',
  id: number,
  kind: Kind,
  x: number,
  button?: number,
  time?: number,
];

afterEach(() => vi.unstubAllGlobals());

/**
 * With `isDrawing` the pen ends the touch at 90 as lost; after that finger 1 is no longer
 * followed, and finger 3 can't take over from a pen.
 */
const two: Step[] = [
  ['down', 1, 'touch', 90],
  ['down', 2, 'pen', 20],
  ['move', 1, 'touch', 91],
  ['down', 3, 'touch', 95],
  ['up', 1, 'touch', 91],
  ['up', 2, 'pen', 20],
];

test.each<{ name: string; settings: DragSettings; steps: Step[]; heard: string }>([
  {
    name: 'a second finger changes nothing',
    settings: { threshold: 0 },
    steps: [
      ['down', 1, 'touch', 20],
      ['down', 2, 'touch', 70],
      ['move', 2, 'touch', 80],
      ['move', 1, 'touch', 30],
      ['up', 2, 'touch', 80],
      ['up', 1, 'touch', 30],
      ['move', 1, 'touch', 50],
    ],
    heard: 'lift 20, move 30, drop 30',
  },
  {
    name: 'a pen takes over from the hand that rests beside it, and no hand from a pen',
    settings: { threshold: 0, isDrawing: true },
    steps: two,
    heard: 'lift 90, lost 90, lift 20, drop 20',
  },
  { name: 'only where it draws', settings: { threshold: 0 }, steps: two, heard: 'lift 90, move 91, drop 91' },
  { name: 'the right mouse button drags nothing', settings: { threshold: 0 }, steps: [['down', 1, 'mouse', 20, 2]], heard: '' },
  {
    name: 'a mouse whose release nobody heard of lets go',
    settings: { threshold: 0 },
    steps: [
      ['down', 1, 'mouse', 20],
      ['move', 1, 'mouse', 30],
      ['hover', 1, 'mouse', 70],
      ['hover', 1, 'mouse', 80],
    ],
    heard: 'lift 20, move 30, drop 30',
  },
  {
    name: 'a press moves nothing, and what the browser takes away is not dropped',
    settings: {},
    steps: [
      ['down', 1, 'touch', 20],
      ['move', 1, 'touch', 23],
      ['up', 1, 'touch', 23],
      ['down', 2, 'touch', 20],
      ['move', 2, 'touch', 40],
      ['cancel', 2, 'touch', 40],
    ],
    heard: 'lift 20, move 40, lost 40',
  },
  {
    name: 'a finger has rested by the clock of its events, however late a timer comes',
    settings: { hold: 10 },
    steps: [
      ['down', 1, 'touch', 20, 0, 100],
      ['move', 1, 'touch', 40, 0, 105],
      ['up', 1, 'touch', 40, 0, 130],
      ['down', 2, 'touch', 20, 0, 200],
      ['move', 2, 'touch', 40, 0, 210],
      ['up', 2, 'touch', 40, 0, 230],
    ],
    heard: 'lift 20, move 40, drop 40',
  },
])('$name', ({ settings, steps, heard }) => {
  const window = new EventTarget();
  vi.stubGlobal('window', window);
  const element = Object.assign(new EventTarget(), { setPointerCapture: () => {} });
  const told: string[] = [];
  const stop = followFinger(element as unknown as HTMLElement, () => ({
    ...settings,
    onLift: ({ x }) => told.push(`lift ${x}`),
    onMove: ({ at }) => told.push(`move ${at.x}`),
    onDrop: ({ at }, isLost) => told.push(`${isLost ? 'lost' : 'drop'} ${at.x}`),
  }));
  for (const [what, pointerId, pointerType, clientX, button = 0, time = 0] of steps) {
    // A hover is a move with no button down: for a mouse that ends the drag at its last point, 30,
    // and the second hover finds nothing held.
    const [type, buttons] = what === 'hover' ? ['move', 0] : [what, 1];
    const event = Object.assign(new Event(`pointer${type}`), { pointerId, pointerType, clientX, clientY: 0, button, buttons });
    // `timeStamp` has only a getter on the prototype, so `Object.assign` would throw. The hold
    // case needs it: 105 - 100 is under 10 ms and lifts nothing, 210 - 200 is enough.
    Object.defineProperty(event, 'timeStamp', { value: time });
    // `followFinger` listens for presses on the element and for the rest on the window.
    (what === 'down' ? element : window).dispatchEvent(event);
  }
  stop();
  expect(told.join(', ')).toBe(heard);
});
