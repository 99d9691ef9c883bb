import { showAlert } from '@/platform';
import { AppGlobals } from './AppGlobals';
import { type TextKey, UIStrings } from './UIStrings';

type Title = 'Alert' | 'Warning';

/** In the user's language, as it is at this moment. A component that stays on the screen uses `useLanguage`. */
export const textOf = (key: TextKey): string => UIStrings[key][AppGlobals.Language];

/** An alert in the user's language. */
export const tellUser = (text: TextKey, title?: Title): void => tellText(textOf(text), title);

/** An alert with words that come from a server, or stand in one language only. */
export const tellText = (text: string, title: Title = 'Alert'): void => showAlert(textOf(title), text);
