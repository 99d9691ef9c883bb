import { useEffect, useSyncExternalStore } from 'react';
import { KeyboardHelper } from '@/hosted/kit';
import { keyboard, smooth } from '@/platform';

/** What is typed into stays in sight above the keyboard. */
export function useSight(): void {
  const height = useSyncExternalStore(keyboard.subscribe, keyboard.height);
  useEffect(() => {
    if (height > 0) document.activeElement?.scrollIntoView({ block: 'center', behavior: smooth() });
  }, [height]);
}

/** Besides, nothing is typed into any more once the keyboard has gone, also when Back has closed it. */
export function useTyping(): void {
  useSight();
  useEffect(() => KeyboardHelper.addListenerKeyboardDismiss(KeyboardHelper.dismiss).remove, []);
}
