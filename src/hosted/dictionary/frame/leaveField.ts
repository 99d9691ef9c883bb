import { KeyboardHelper } from '@/hosted/kit';

/** For a screen with a search field: a press beside all that can be pressed takes the keyboard away. */
export function leaveField({ target }: { target: EventTarget }): void {
  if (!(target as Element).closest('label, input, button')) KeyboardHelper.dismiss();
}
