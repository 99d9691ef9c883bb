import { getContentOrigin, openContent } from './contentBridge';

let running = false;

/** The web server over the documents folder. It answers the frames of this app only. */
export const localServer = {
  /** Answers the base address, without a slash at its end. */
  async start(): Promise<string> {
    await openContent();
    running = true;
    return getContentOrigin();
  },
  /** Costs nothing while nobody asks, so there is nothing to free: the next start is quick. */
  stop(): void {
    running = false;
  },
  isRunning: (): boolean => running,
};
