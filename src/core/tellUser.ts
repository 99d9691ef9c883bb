import { network, showAlert } from '@/platform';
import { AppGlobals } from './AppGlobals';
import { type TextKey, UIStrings } from './UIStrings';

type Title = 'Alert' | 'Warning';

/** In the user's language, as it is at this moment. A component that stays on the screen uses `useLanguage`. */
export const textOf = (key: TextKey): string => UIStrings[key][AppGlobals.Language];

/** What is no longer true once the network is back. */
const ofBreaks: readonly TextKey[] = ['Check_Network', 'Warning_Offline'];

/** An alert in the user's language. What it says of a break of the network goes with the break. */
export function tellUser(text: TextKey, title: Title = 'Alert'): void {
  if (!ofBreaks.includes(text) || network.isConnected()) tellText(textOf(text), title);
  else showAlert(textOf(title), textOf(text), undefined, { until: network.whenConnected() });
}

/** An alert with words that come from a server, or stand in one language only. */
export const tellText = (text: string, title: Title = 'Alert'): void => showAlert(textOf(title), text);
