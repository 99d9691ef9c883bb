import { showAlert } from '@/platform';
import { type TextKey, UIStrings } from '@/services/UIStrings';
import { AppGlobals } from './AppGlobals';

/** An alert in the user's language. */
export const tellUser = (text: TextKey, title: 'Alert' | 'Warning' = 'Alert'): void =>
  showAlert(UIStrings[title][AppGlobals.Language], UIStrings[text][AppGlobals.Language]);
