import { useEffect, useSyncExternalStore } from 'react';
import { keyboard } from '@/platform';

/** At the end of a page: what is typed into can be seen above the keyboard. */
export function KeyboardRoom() {
  const height = useSyncExternalStore(keyboard.subscribe, keyboard.height);
  useEffect(() => {
    if (height > 0) document.activeElement?.scrollIntoView({ block: 'start', behavior: 'smooth' });
  }, [height]);
  return <div style={{ height }} />;
}
