import { useEffect, useState } from 'react';
import { busy } from '@/core';
import { openScreens } from '@/platform';
import { requireNetwork, type Words } from './requireNetwork';

/** Work that may be started again before it has ended: only what its newest run brings counts. */
export class Runs {
  private newest = 0;
  private giveUp = () => {};

  /**
   * Begins a run. Asked later, the answer tells whether another has begun since, or whether all were dropped;
   * `giveUp` is called at that moment, such as to take the run's busy card away.
   */
  begin(giveUp = () => {}): () => boolean {
    this.drop();
    this.giveUp = giveUp;
    const run = this.newest;
    return () => run !== this.newest;
  }

  /**
   * Begins a step that needs the network, and answers whether it may go on. It ends where another screen comes up, and where
   * another step begins, whoever it belongs to: after a break only what was pressed last still comes.
   */
  beginOnline(...words: Words): Promise<boolean> {
    const isOld = this.begin();
    const isOvertaken = steps.begin();
    const screen = openScreens.list().at(-1);
    return requireNetwork(() => isOld() || isOvertaken() || openScreens.list().at(-1) !== screen, ...words);
  }

  /** Begins a run under a busy card: each goes with the other. Answers what `begin` does, and what takes the card away. */
  cover(
    options: { screen?: string; passesBack?: boolean } = {},
    giveUp = () => {},
  ): readonly [isOld: () => boolean, rest: () => void] {
    const rest = busy({ ...options, onGivenUp: () => isOld() || this.drop() });
    const isOld = this.begin(() => {
      rest();
      giveUp();
    });
    return [isOld, rest];
  }

  /** Makes what still runs old, such as when the screen is left. */
  drop(): void {
    this.newest++;
    this.giveUp();
    this.giveUp = () => {};
  }
}

/** The steps of the whole app. */
const steps = new Runs();

/** Those of a component go with it. */
export function useRuns(): Runs {
  const [runs] = useState(() => new Runs());
  useEffect(() => () => runs.drop(), [runs]);
  return runs;
}
