/*
 * Makes three rows of what `benchmarkPen` answers in the engine page: a time per tool with 10
 * strokes and with 500.
 */
import { once } from '../bench.mjs';

const tools = once(async (bench) => (await bench.engine()).evaluate(() => window.benchmarkPen()));

const row = (name, type) => ({
  name: `Pen: one more point of the ${name}, 500 strokes on the page`,
  unit: 'µs',
  limit: { times: 1.5 },
  measure: async (bench) => {
    // `type` has to equal a `tool` in the answer; without a match the destructuring throws.
    const { with10, with500 } = (await tools(bench)).find(({ tool }) => tool === type);
    return { value: with500 * 1000, beside: { name: '10 strokes', value: with10 * 1000 } };
  },
});

export const pen = row('pen', 'pen');
export const marker = row('marker', 'light');
export const eraser = row('eraser', 'erase');
