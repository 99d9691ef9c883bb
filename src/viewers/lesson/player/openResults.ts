import { AppGlobals } from '@/core';
import { logger } from '@/platform';
import { UpdateReduxProcessApp } from '@/viewers/scores';

const mostAtOnce = 20;

/** The results of a player that are still being stored. It may only be left when they are through. */
export class OpenResults {
  private running: Promise<unknown> = Promise.resolve();
  private count = 0;
  private hasFailed = false;
  /** Whether the page has ever sent more at once than anybody can play: it is broken, and must not be heard any more. */
  isFlooded = false;

  get isProcessing(): boolean {
    return this.count > 0;
  }

  add(result: Promise<void>): void {
    this.count += 1;
    this.isFlooded ||= this.count > mostAtOnce;
    const end = result.then(
      () => {
        this.count -= 1;
        this.hasFailed = false;
      },
      (error) => {
        this.count -= 1;
        this.hasFailed = true;
        logger.error('Error in function onGetScoreFromC2: ', error);
      },
    );
    this.running = Promise.all([this.running, end]);
  }

  /** Waits for the last one; lists and library that a failure left behind are brought up to date. */
  async finish(): Promise<void> {
    await this.running;
    const { IdBook } = AppGlobals.config.AppInfo ?? {};
    if (this.hasFailed && IdBook) await UpdateReduxProcessApp(IdBook, 'activity');
  }
}
