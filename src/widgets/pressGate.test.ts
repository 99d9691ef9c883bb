/*
 * Runs rows of times through a fresh gate each and compares what passes.
 */
import { expect, it } from 'vitest';
import { createPressGate } from './pressGate';

it('counts a hasty row of taps once, or in steady steps', () => {
  // In the first row 500 is stopped but still counts: 1100 comes 600 after it and is stopped too,
  // 1800 comes 700 later and passes.
  const rows: [isSteady: boolean, delay: number, times: number[], passed: boolean[]][] = [
    [false, 700, [0, 500, 1100, 1800], [true, false, false, true]],
    [false, 700, [0, 700, 1399], [true, true, false]],
    [false, 0, [0, 0, 1], [true, true, true]],
    [true, 250, [0, 200, 400, 600, 800], [true, false, true, false, true]],
  ];
  for (const [isSteady, delay, times, passed] of rows) {
    const gate = createPressGate(isSteady);
    expect(times.map((time) => gate(time, delay))).toEqual(passed);
  }
});
