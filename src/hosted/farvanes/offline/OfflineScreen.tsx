/*
 * Lays a sheet over the course while there is no connection and offers another try. It keeps no
 * network state itself: `isShown` comes from `useOffline`, and the button only calls `onRetry`, so
 * the sheet goes once a newer network state turns `isShown` to false.
 */
import { useRef } from 'react';
import { Backdrop, Mascot } from '@/img';
import { isReachable, Popup, useBackHandler } from '@/platform';
import { BackArrow } from '@/widgets';
import { farvanes, I18n } from '../farvanes';
import styles from './OfflineScreen.module.css';

interface OfflineScreenProps {
  isShown: boolean;
  onRetry(): void;
}

/** Covers the course until the connection is back. Back leaves the course: there is no other way to the library. */
export function OfflineScreen({ isShown, onRetry }: OfflineScreenProps) {
  const t = I18n.useTexts();
  const content = useRef<HTMLDivElement>(null);
  useBackHandler(
    () => {
      // A press isn't taken while the content is unmounted or out of reach, and the course then
      // stays open.
      if (!content.current || !isReachable(content.current)) return false;
      farvanes.OrvoRootNavigation.leave();
      return true;
    },
    { isOn: isShown, above: 'overScreens' },
  );
  return (
    <Popup kind="sheet" back="passes" isShown={isShown} ground={styles.ground} className={styles.page}>
      <Backdrop scene="night" className={styles.backdrop} />
      <BackArrow />
      <div ref={content} className={styles.content}>
        <Mascot pose="sleep" />
        <h1>{t('You_Are_Offline')}</h1>
        <p>{t('Offline_Mode')}</p>
        <button type="button" onClick={onRetry}>
          {t('Retry')}
        </button>
      </div>
    </Popup>
  );
}
