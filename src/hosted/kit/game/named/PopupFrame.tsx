import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { ScaleButton } from '@/widgets';
import styles from './PopupFrame.module.css';

interface PopupFrameProps {
  title?: string;
  onBack(): void;
  children: ReactNode;
}

/** A title with a cross beside it, and what belongs to it below. */
export const PopupFrame = ({ title, onBack, children }: PopupFrameProps) => (
  <div className={styles.frame}>
    <header>
      <h2>{title}</h2>
      <ScaleButton aria-label="Close" onPress={onBack}>
        <X />
      </ScaleButton>
    </header>
    {children}
  </div>
);
