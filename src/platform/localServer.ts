import { getContentOrigin, openContent } from './contentBridge';
import { logger } from './logger';

let running = false;

/** The web server over the documents folder. It answers the frames of this app only. */
export const localServer = {
  /** The base address, without a slash at its end. */
  address: getContentOrigin,
  /** Files and web views wait by themselves until it is ready. */
  start(): void {
    running = true;
    openContent().catch((error) => {
      running = false;
      logger.error('LocalServer is not running: ', error);
    });
  },
  /** Costs nothing while nobody asks, so there is nothing to free: the next start is quick. */
  stop(): void {
    running = false;
  },
  isRunning: (): boolean => running,
};
