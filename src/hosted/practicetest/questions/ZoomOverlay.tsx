import type { ReactNode } from 'react';
import { Popup } from '@/platform';
import styles from './ZoomOverlay.module.css';

/** An element of a question, large and on a dark ground. It brings the way back itself. */
export const ZoomOverlay = ({ ZoomedQuestionComponent }: { ZoomedQuestionComponent: ReactNode }) => (
  <Popup back="stays" aria-label="Enlarged" isShown={ZoomedQuestionComponent !== null} ground={styles.ground}>
    {ZoomedQuestionComponent}
  </Popup>
);
