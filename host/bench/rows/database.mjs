/*
 * Turns one run of the database benchmark in the engine page into two rows.
 */
import { once } from '../bench.mjs';

/**
 * Both rows share this run, whichever is measured first.
 */
const database = once(async (bench) => (await bench.engine()).evaluate(() => window.benchmarkDatabase()));

const row = (name, key) => ({
  name: `Database: ${name}`,
  unit: 'ms',
  measure: async (bench) => {
    const times = await database(bench);
    return { value: times[key], beside: { name: 'in memory', value: times[`${key}InMemory`] } };
  },
});

export const inserts = row('1,000 single inserts', 'inserts');
export const reads = row('1,000 single reads', 'reads');
