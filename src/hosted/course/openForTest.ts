import { afterAll, beforeAll, beforeEach, vi } from 'vitest';
import { settingsOf } from '@/hosted/kit';
import { sleep } from '@/platform';
import { openSandbox } from '@/services/api/testSandbox';
import type { CourseApp } from './authentication';
import { makeToken } from './handOff';

/** The services for a test file. Before each test they are as new, and account 7 has opened the app. */
export function openForTest({ name, OrvoHelper }: Pick<CourseApp, 'name' | 'OrvoHelper'>) {
  const sandbox = {} as Awaited<ReturnType<typeof openSandbox>>;
  beforeAll(async () => void Object.assign(sandbox, await openSandbox()));
  afterAll(async () => {
    // What tells of a lost connection comes a little later: then nobody would hear it any more.
    await sleep(500);
    await sandbox.stop();
  });
  beforeEach(async () => {
    vi.clearAllMocks();
    await sandbox.reset();
    OrvoHelper.setToken(makeToken(settingsOf(name).SECRET_KEY ?? '', { IdAccount: '7' }));
  });
  return sandbox;
}

/** Nobody sees a popup in a test: these note what was told, and that the connection was lost. */
export function hearPopups({ PopupManager }: Pick<CourseApp, 'PopupManager'>) {
  vi.spyOn(PopupManager, 'clearPopup').mockImplementation((after) => after?.());
  return {
    told: vi.spyOn(PopupManager, 'showPopupError').mockReturnValue(),
    lost: vi.spyOn(PopupManager, 'showConnectionErrorPopup').mockReturnValue(),
  };
}
