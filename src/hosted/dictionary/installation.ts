import { AppGlobals, config, UIStrings } from '@/core';
import { allowedSpace, files, freeSpace, logger } from '@/platform';
import { ApiService, isOnline } from '@/services';
import type { DictionaryDatabase } from './data/database';
import type { Edition } from './editions';

/**
 * How a start ends: the dictionary is open, there is no network, no room for it, the browser never has enough, or it could not be
 * fetched or opened.
 */
export type Outcome = 'open' | 'offline' | 'full' | 'limited' | 'failed';

/** The time that a download still takes, if it goes on as before; nothing before that can be told. */
function remainingTime(received: number, total: number | null, elapsed: number): string | null {
  if (received <= 0 || total === null) return null;
  const all = Math.round(((total - received) * elapsed) / received / 1000);
  const hours = Math.floor(all / 3600);
  const minutes = Math.floor(all / 60) % 60;
  return `${hours > 0 ? `${hours} h ` : ''}${hours > 0 || minutes > 0 ? `${minutes} m ` : ''}${all % 60} s`;
}

/** Gigabytes of a thousand million bytes. A device that doesn't tell gets a chance: writing will show. */
async function checkFullDisk(gigabytes: number): Promise<boolean> {
  const free = await freeSpace();
  return free === null || free >= gigabytes * 1e9;
}

/** Whether there would be room for it if the app kept nothing else. */
async function isAllowed(gigabytes: number): Promise<boolean> {
  const allowed = await allowedSpace();
  return allowed === null || allowed >= gigabytes * 1e9;
}

/** Makes a dictionary ready on the device, and opens it. */
export function makeInstallation(edition: Edition, database: DictionaryDatabase) {
  const { appKey, packagePath } = edition;
  let running: Promise<Outcome> | null = null;
  let isWanted = false;
  let message = '';
  let listener: ((message: string) => void) | null = null;
  const say = (text: string) => {
    message = text;
    listener?.(text);
  };

  async function fetchAndInstall(): Promise<Outcome> {
    if (!(await checkFullDisk(edition.freeSpace))) return (await isAllowed(edition.freeSpace)) ? 'full' : 'limited';
    const start = Date.now();
    const { status, pathDirMReal } = await ApiService.GetFileDUZ(
      appKey,
      `${config.BaseUrlVerizizAzirivApi}${packagePath}`,
      (received, total) => say(remainingTime(received, total, Date.now() - start) ?? message),
      (fraction) => say(`${UIStrings.Extracted[AppGlobals.Language]} ${Math.floor(fraction * 100)} %`),
      () => isWanted,
    );
    if (status !== 1) return 'failed';
    say('Đang xử lý dữ liệu...');
    try {
      const file = await files.read(pathDirMReal);
      return file && (await database.install(file)) ? 'open' : 'failed';
    } finally {
      // The dictionary has its own copy, and one that was no good is no use either.
      await files.remove(pathDirMReal);
    }
  }

  async function start(): Promise<Outcome> {
    try {
      if (!(await isOnline())) return 'offline';
      return (await database.open()) ? 'open' : await fetchAndInstall();
    } catch (error) {
      logger.error(`${edition.name}:`, error);
      return (error as { trouble?: string }).trouble === 'full' ? 'full' : 'failed';
    }
  }

  return {
    /** Joins a start that is still under way. */
    async open(onMessage: (message: string) => void): Promise<Outcome> {
      isWanted = true;
      listener = onMessage;
      if (running) onMessage(message);
      else say('Vui lòng chờ');
      running ??= start().finally(() => {
        running = null;
        if (!isWanted) database.close();
      });
      return running;
    },

    /** What is being installed goes on for the next time. */
    close(): void {
      isWanted = false;
      listener = null;
      if (!running) database.close();
    },
  };
}
