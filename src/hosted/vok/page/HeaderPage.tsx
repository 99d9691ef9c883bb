import type { ReactNode } from 'react';
import { GradientHeader } from '@/hosted/kit';
import { vok } from '../vok';
import { Page } from './Page';
import styles from './Page.module.css';

/** A screen with a plain head, from which one goes back to the screen below. */
export const HeaderPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <Page>
    <GradientHeader title={title} onBack={() => vok.OrvoRootNavigation.pop()} />
    <div className={styles.content}>{children}</div>
  </Page>
);
