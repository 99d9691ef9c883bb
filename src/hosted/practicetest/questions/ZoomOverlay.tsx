import type { ReactNode } from 'react';
import { Popup } from '@/platform';
import styles from './ZoomOverlay.module.css';

interface ZoomOverlayProps {
  ZoomedQuestionComponent: ReactNode;
  onClose(): void;
}

/** An element of a question, large and on a dark ground, until it is tapped. */
export const ZoomOverlay = ({ ZoomedQuestionComponent, onClose }: ZoomOverlayProps) =>
  ZoomedQuestionComponent && (
    <Popup
      back="stays"
      closable="anywhere"
      aria-label="Enlarged"
      onClose={onClose}
      ground={styles.ground}
      className={styles.element}
    >
      {ZoomedQuestionComponent}
    </Popup>
  );
