import { AppGlobals, hostActions } from '@/app';
import { type TextKey, UIStrings } from '@/services/UIStrings';

/** Shows the busy card. Whoever calls it calls `rest` on every way out. */
export function busy(text: TextKey = 'Please_wait'): void {
  hostActions.messageLoading(UIStrings[text][AppGlobals.Language]);
  hostActions.showLoading(true);
}

export const rest = (): void => {
  hostActions.showLoading(false);
};
