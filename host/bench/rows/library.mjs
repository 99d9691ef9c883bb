/**
 * Reports the slower of two synchronisations, `first` and `again`, beside a plain insert in one
 * transaction from the same call.
 */
export const library = {
  name: 'Library of 2,000 apps, synchronised',
  unit: 'ms',
  limit: { times: 1.8 },
  measure: async (bench) => {
    const { benchLibrary } = await bench.load('/src/services/api/library.bench.ts');
    const { first, again, plainInsert } = await benchLibrary();
    return { value: Math.max(first, again), beside: { name: 'inserted in one transaction', value: plainInsert } };
  },
};
