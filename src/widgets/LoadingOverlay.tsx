import type { ReactNode } from 'react';
import { UIStrings, useHost, useLanguage } from '@/core';
import { BusyPicture } from '@/img';
import { BackArrow } from './BackArrow';
import styles from './LoadingOverlay.module.css';

/** The cards keep the arrows of their screens covered. */
const wayOut = <BackArrow isLate />;

interface Card {
  isShow?: boolean;
  message?: string;
}

/** The global busy card. A screen with a busy state of its own hands it in; the store's comes first. */
export function LoadingOverlay({ isShow = false, message }: Card) {
  const loading = useHost((state) => state.loading);
  if (loading.isShow) return <BusyCard message={loading.message}>{wayOut}</BusyCard>;
  return isShow && <BusyCard message={message} />;
}

/** The download-progress card, above the busy card. */
export function DownloadLoadingOverlay() {
  const { isShow, message } = useHost((state) => state.loadingDownload);
  if (!isShow) return null;
  return (
    <BusyCard message={message} isDownload>
      {wayOut}
    </BusyCard>
  );
}

/** The same card over a page that is on its way, which says itself when it has come. Most come before it shows. */
export function PageIsComing() {
  const language = useLanguage();
  return (
    <div className={styles.late}>
      <BusyCard message={UIStrings.Please_wait[language]} role="presentation" />
    </div>
  );
}

interface BusyCardProps {
  message?: string;
  isDownload?: boolean;
  role?: string;
  children?: ReactNode;
}

function BusyCard({ message, isDownload, role = 'status', children }: BusyCardProps) {
  return (
    <div className={styles.layer} data-download={isDownload || undefined}>
      <div className={styles.place}>
        <div className={styles.card} role={role}>
          <BusyPicture className={styles.picture} />
          <p>{message}</p>
        </div>
        {children}
      </div>
    </div>
  );
}
