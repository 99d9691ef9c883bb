import { kept, ownFirst } from './kept.ts';

export interface Rating {
  Name: string;
  Title: string;
  Description: string;
  StarScore: number;
  Created_Date: string;
}

type Uses = Record<string, { times: number; mayAsk: boolean }>;

const sampleUses = (): Uses => ({ 108: { times: 1, mayAsk: true } });

export const usage = {
  /** Uses of each app, and whether its user may still be asked for a rating. */
  uses: kept<Uses>(sampleUses, (own, gathered) => {
    const joined = { ...gathered, ...own };
    for (const [app, use] of Object.entries(gathered)) {
      const before = own[app];
      // Both sides begin with the same sample use of one app, which must not count twice.
      const sample = sampleUses()[app]?.times ?? 0;
      if (before) joined[app] = { times: before.times + use.times - sample, mayAsk: before.mayAsk && use.mayAsk };
    }
    return joined;
  }),
  ratings: kept<Record<string, Rating>>(() => ({}), ownFirst),
};
