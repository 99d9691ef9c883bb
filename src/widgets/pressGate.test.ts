import { expect, it } from 'vitest';
import { createPressGate } from './pressGate';

it('counts a hasty row of taps once', () => {
  const rows: [delay: number, times: number[], passed: boolean[]][] = [
    [700, [0, 500, 1100, 1800], [true, false, false, true]],
    [700, [0, 700, 1399], [true, true, false]],
    [0, [0, 0, 1], [true, true, true]],
  ];
  for (const [delay, times, passed] of rows) {
    const gate = createPressGate();
    expect(times.map((time) => gate(time, delay))).toEqual(passed);
  }
});
