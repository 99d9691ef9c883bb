/*
 * Shows a full page with a title, a fixed notice and a way back. Leaving closes the popup without
 * an answer to the caller.
 */
import { ArrowLeft } from 'lucide-react';
import { ScaleButton } from '@/widgets';
import { EmptyImage } from '../../widgets/EmptyImage';
import { Academy } from '../pictures';
import styles from './CommingSoon.module.css';
import { type NamedPopupProps, readRecord } from './types';

/** Fills the screen in place of a feature that isn't there yet. */
export function CommingSoon({ popupData, onRequestClose }: NamedPopupProps) {
  // The text may not hold a record; the empty one keeps the page standing, with a blank heading.
  const { title } = readRecord<{ title: string }>(popupData) ?? {};
  return (
    <div className={styles.page}>
      <Academy className={styles.ground} preserveAspectRatio="xMidYMax slice" />
      <ScaleButton className={styles.back} aria-label="Back" onPress={onRequestClose}>
        <ArrowLeft />
      </ScaleButton>
      <h2>{title}</h2>
      <p>This feature is currently being developed and will be available 3 months later</p>
      <div className={styles.box}>
        <EmptyImage />
      </div>
    </div>
  );
}
