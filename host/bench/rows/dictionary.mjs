/*
 * Makes four rows from two searches that run in the engine page, each row picking its own key from
 * the times.
 */
import { once } from '../bench.mjs';

/**
 * Kept after the first call, so the English and Vietnamese rows read the same run.
 */
const wordnook = once(async (bench) => (await bench.engine()).evaluate(() => window.benchmarkSearch()));
const brel = once(async (bench) => (await bench.engine()).evaluate(() => window.benchmarkBrelSearch()));

/** Of 100 keys 95 are answered this quickly; a frame lasts 16 ms. */
const row = (searches, name, key) => ({
  name: `Dictionary: a key typed ${name}`,
  unit: 'ms',
  limit: { most: 16 },
  // For `english` the value is `times.english`, and `times.englishInMemory` stands beside it.
  measure: async (bench) => {
    const times = await searches(bench);
    return { value: times[key], beside: { name: 'in memory', value: times[`${key}InMemory`] } };
  },
});

export const english = row(wordnook, 'in English, 200,000 entries', 'english');
export const vietnamese = row(wordnook, 'in Vietnamese, 200,000 entries', 'vietnamese');
export const headWord = row(brel, 'in Brel, 200,000 entries', 'headWords');
export const example = row(brel, 'in Brel, 400,000 examples', 'examples');
