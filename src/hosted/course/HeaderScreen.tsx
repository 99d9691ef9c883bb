import type { ReactNode } from 'react';
import { GradientHeader } from '@/hosted/kit';
import { Page } from './Page';
import styles from './Page.module.css';

interface HeaderScreenProps {
  title: string;
  onBack(): void;
  /** Look of what stands below the head. */
  className?: string;
  children: ReactNode;
}

/** A page with a plain head. */
export const HeaderScreen = ({ title, onBack, className = '', children }: HeaderScreenProps) => (
  <Page>
    <GradientHeader title={title} onBack={onBack} />
    <div className={`${styles.content} ${className}`}>{children}</div>
  </Page>
);
