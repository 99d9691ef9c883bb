import { busy, tellUser } from '@/core';
import { isOnline } from './NetworkStatus';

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
   * Begins a step that needs the network. False without it, which is said, and where something else was done before that was
   * known: after a break it can take 15 s.
   */
  async beginOnline(): Promise<boolean> {
    const isOld = this.begin();
    const hasNetwork = await isOnline();
    if (isOld()) return false;
    if (!hasNetwork) tellUser('Check_Network');
    return hasNetwork;
  }

  /** Begins a run under a busy card: each goes with the other. Answers what `begin` does, and what takes the card away. */
  cover(options: { screen?: string; passesBack?: boolean } = {}): readonly [isOld: () => boolean, rest: () => void] {
    const rest = busy({ ...options, onGivenUp: () => isOld() || this.drop() });
    const isOld = this.begin(rest);
    return [isOld, rest];
  }

  /** Makes what still runs old, such as when the screen is left. */
  drop(): void {
    this.newest++;
    this.giveUp();
    this.giveUp = () => {};
  }
}
