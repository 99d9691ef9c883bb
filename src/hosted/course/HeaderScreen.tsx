import type { ReactNode } from 'react';
import { GradientHeader } from '@/hosted/kit';
import { Page } from './Page';
import styles from './Page.module.css';

interface HeaderScreenProps {
  title: string;
  onBack(): void;
  children: ReactNode;
}

/** A page with a plain head. */
export const HeaderScreen = ({ title, onBack, children }: HeaderScreenProps) => (
  <Page>
    <GradientHeader title={title} onBack={onBack} />
    <div className={styles.content}>{children}</div>
  </Page>
);
