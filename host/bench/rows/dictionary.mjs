import { once } from '../bench.mjs';

const searches = once(async (bench) => (await bench.engine()).evaluate(() => window.benchmarkSearch()));

/** Of 100 keys 95 are answered this quickly; a frame lasts 16 ms. */
const row = (language, key) => ({
  name: `Dictionary: a key typed in ${language}, 200,000 entries`,
  unit: 'ms',
  limit: { most: 16 },
  measure: async (bench) => {
    const times = await searches(bench);
    return { value: times[key], beside: { name: 'in memory', value: times[`${key}InMemory`] } };
  },
});

export const english = row('English', 'english');
export const vietnamese = row('Vietnamese', 'vietnamese');
