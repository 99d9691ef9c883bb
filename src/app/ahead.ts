import { applySettings, chooseLanguage } from '@/core';
import { setContentOrigin } from '@/platform';
import { askAhead } from '@/screens/store';
import { settingsAnswer } from './settings';

async function readSettings(): Promise<void> {
  const settings = await settingsAnswer
    .then((answer) => answer.json())
    .catch(({ message }) => {
      throw new Error(`settings.json: ${message}`);
    });
  applySettings(settings);
  setContentOrigin(settings.contentOrigin);
}

chooseLanguage();
/** What the first screen needs is asked for while React and the screens are still on their way. The start tells of a failure. */
export const isAsked = readSettings().then(askAhead);
