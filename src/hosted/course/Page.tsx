import type { CSSProperties, ReactNode } from 'react';
import { device, stage } from '@/platform';
import styles from './Page.module.css';

/** The layouts were drawn for a phone that is 414 wide. On a tablet things are larger, though not as much as the screen is. */
const unit = device.isTablet ? stage.long / 850 : stage.short / 414;

interface PageProps {
  className?: string;
  children: ReactNode;
}

/** A screen of a course or of practice tests: sizes in it are multiples of `--u`. */
export const Page = ({ className = '', children }: PageProps) => (
  <div
    className={`${styles.page} ${className}`}
    data-tablet={device.isTablet || undefined}
    style={{ '--u': `${unit}px` } as CSSProperties}
  >
    {children}
  </div>
);
