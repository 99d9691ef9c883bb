/*
 * Checks the two halves of a drag: what a finger's way counts as, and how far the dragged thing
 * may then go.
 */
import { expect, test } from 'vitest';
import { judgeWay, keepInRoom, roomWithin } from './drag';

test('a finger presses, drags, or leaves the move to the list that scrolls', () => {
  const sideways = ({ x, y }: { x: number; y: number }) => Math.abs(x) > Math.abs(y);
  const cases: [x: number, y: number, isHeld: boolean, verdict: string][] = [
    [3, 3, true, 'press'],
    [-8, 2, true, 'drag'],
    [2, -8, true, 'other'],
    // It has yet to rest on what it wants to lift.
    [3, 3, false, 'press'],
    [8, 2, false, 'other'],
  ];
  for (const [x, y, isHeld, verdict] of cases) {
    // The way (3, 3) is about 4.2 long, below 5, so it is a press, held or not. Only (-8, 2) is
    // long enough, held and sideways at once.
    expect(judgeWay({ x, y }, { threshold: 5, isHeld, isMeant: sideways }), `${x} ${y} ${isHeld}`).toBe(verdict);
  }
});

test('what is dragged stays in its frame', () => {
  const frame = { left: 0, right: 200, top: 0, bottom: 100 };
  const room = roomWithin({ left: 50, right: 100, top: 10, bottom: 60 }, frame);
  expect(room).toEqual({ left: -50, right: 100, top: -10, bottom: 40 });
  expect(keepInRoom({ x: 999, y: -999 }, room)).toEqual({ x: 100, y: -10 });
  // 50 too wide on both sides, it gets a room of 0 each way, so a pull of 30 moves nothing.
  const tooWide = roomWithin({ left: -50, right: 250, top: 0, bottom: 100 }, frame);
  expect(keepInRoom({ x: 30, y: 30 }, tooWide)).toEqual({ x: 0, y: 0 });
});
