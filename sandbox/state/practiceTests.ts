import { kept } from './kept.ts';

/** How many questions an owner had right, each time that a test was taken. */
export const practiceTests = {
  testResults: kept<{ id: number; point: number }[]>(
    () => [],
    (own, gathered) => [...own, ...gathered],
  ),
};
