/*
 * Plays pointer events to a `DrawingTouch` and compares all that its listener hears, in order, as
 * one string.
 */
import type { PointerEvent } from 'react';
import { expect, test, vi } from 'vitest';
import { DrawingTouch } from './DrawingTouch';

// Stage and client coordinates are made equal, which keeps the expected numbers readable. Vitest
// lifts this above the imports.
vi.mock('@/platform', () => ({
  toStage: ({ clientX, clientY }: { clientX: number; clientY: number }) => ({ x: clientX, y: clientY }),
}));

type Kind = 'touch' | 'pen' | 'mouse';
type Step = [what: 'Down' | 'Move' | 'Up', id: number, kind: Kind, x: number, button?: number];

/**
 * The layer starts at 10, so a touch at 20 is heard as 10.
 */
const layer = { getBoundingClientRect: () => ({ left: 10, top: 0 }), setPointerCapture: () => {} };

// In the pen case the hand's stroke is lost before the pen's begins. Finger 3 then finds the pen
// holding the layer and is ignored, as is the late lift of finger 1.
test.each<{ name: string; steps: Step[]; heard: string }>([
  {
    name: 'a second finger draws nothing',
    steps: [
      ['Down', 1, 'touch', 20],
      ['Down', 2, 'touch', 70],
      ['Move', 2, 'touch', 80],
      ['Move', 1, 'touch', 30],
      ['Up', 2, 'touch', 80],
      ['Up', 1, 'touch', 40],
      ['Move', 1, 'touch', 50],
    ],
    heard: 'start 10, move 20, end 30',
  },
  {
    name: 'a pen takes over from the hand that rests beside it, and no hand from a pen',
    steps: [
      ['Down', 1, 'touch', 90],
      ['Down', 2, 'pen', 20],
      ['Move', 1, 'touch', 91],
      ['Down', 3, 'touch', 95],
      ['Up', 1, 'touch', 91],
      ['Up', 2, 'pen', 30],
    ],
    heard: 'start 80, lost, start 10, end 20',
  },
  { name: 'the right mouse button draws nothing', steps: [['Down', 1, 'mouse', 20, 2]], heard: '' },
])('$name', ({ steps, heard }) => {
  const told: string[] = [];
  const touch = new DrawingTouch({
    onStrokeStart: ({ x }) => told.push(`start ${x}`),
    onStrokeChanged: ({ x }) => told.push(`move ${x}`),
    onStrokeEnd: ({ x }) => told.push(`end ${x}`),
    onStrokeLost: () => told.push('lost'),
  });
  for (const [what, pointerId, pointerType, clientX, button = 0] of steps) {
    // The empty native event has no coalesced points, so a move falls back to the event itself and
    // is heard once.
    const event = { pointerId, pointerType, clientX, clientY: 0, button, currentTarget: layer, nativeEvent: {} };
    touch[`onPointer${what}`](event as unknown as PointerEvent<HTMLElement>);
  }
  expect(told.join(', ')).toBe(heard);
});
