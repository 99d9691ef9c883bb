import type { ReactNode } from 'react';
import styles from './QuestionPage.module.css';

interface QuestionPageProps {
  /** Stays where it is while the rest is scrolled. */
  head?: ReactNode;
  /** The bar of the question's sound, which floats over its end. */
  sound?: ReactNode;
  className?: string;
  children: ReactNode;
}

/** A question that is scrolled clear of whatever lies over its lower edge. */
export const QuestionPage = ({ head, sound, className = '', children }: QuestionPageProps) => (
  <>
    {head}
    <div className={`${styles.page} ${className}`} data-sound={Boolean(sound) || undefined}>
      {children}
    </div>
    {sound}
  </>
);
