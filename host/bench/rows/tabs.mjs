/*
 * Switches seven times between the store and the library on a slowed phone, and sets the median
 * time of the library beside that of the store. Both are timed in the same rounds, so a slow
 * moment of the machine can touch both.
 */
import { median } from '../bench.mjs';
import { libraryTile, openLibrary, storeTile, timeUntil } from './apps.mjs';

export const openingLibrary = {
  name: 'The library opens, 4 times slower, answers after 150 ms',
  unit: 'ms',
  limit: { most: 1200 },
  measure: async (bench) => {
    const context = await bench.openProfile();
    const { page, press, rest } = await openLibrary(bench.app, context);
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    // Set after the library was opened, so the preparation doesn't wait for it.
    await bench.control('rules', [{ path: '', delay: 150 }]);
    const times = { store: [], library: [] };
    for (let run = 0; run < 7; run++) {
      times.store.push(await timeUntil(page, 'click', storeTile, () => press('Kho nội dung')));
      await rest();
      times.library.push(await timeUntil(page, 'click', libraryTile, () => press('Nội dung của tôi')));
      await rest();
    }
    // The rules are set through the bench, not the context, so they are emptied before another row
    // runs.
    await bench.control('rules', []);
    await context.close();
    return { value: median(times.library), beside: { name: 'the store', value: median(times.store) } };
  },
};
