import { showAlert } from '@/platform';
import { AppGlobals } from './AppGlobals';
import { type TextKey, UIStrings } from './UIStrings';

type Title = 'Alert' | 'Warning';

/** An alert in the user's language. */
export const tellUser = (text: TextKey, title?: Title): void => tellText(UIStrings[text][AppGlobals.Language], title);

/** An alert with words that come from a server, or stand in one language only. */
export const tellText = (text: string, title: Title = 'Alert'): void => showAlert(UIStrings[title][AppGlobals.Language], text);
