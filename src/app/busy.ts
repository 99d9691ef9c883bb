import { type TextKey, UIStrings } from '@/services/UIStrings';
import { AppGlobals } from './AppGlobals';
import { hostActions } from './store';

/** Shows the busy card. Whoever calls it calls `rest` on every way out. */
export function busy(text: TextKey = 'Please_wait'): void {
  hostActions.messageLoading(UIStrings[text][AppGlobals.Language]);
  hostActions.showLoading(true);
}

export const rest = (): void => {
  hostActions.showLoading(false);
};
