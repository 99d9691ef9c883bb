import { type ReactNode, useSyncExternalStore } from 'react';
import { keyboard } from '@/platform';
import { Parts } from '@/widgets';
import { useDictionary } from '../DictionaryProvider';
import styles from './EntryBody.module.css';

/** The parts of an entry, which scroll below its header, with more room at their end while the keyboard is up. */
export function EntryBody({ children }: { children: ReactNode }) {
  const { DeviceUtils } = useDictionary();
  const isTyping = useSyncExternalStore(keyboard.subscribe, keyboard.height) > 0;
  const room =
    (DeviceUtils.isIphoneX() && !DeviceUtils.isIphonePlus() ? 25 : 10) + (isTyping ? (DeviceUtils.isTablet() ? 80 : 50) : 0);
  return (
    <div className={styles.body} style={{ paddingBottom: DeviceUtils.normalize(room) }}>
      <Parts>{children}</Parts>
    </div>
  );
}
