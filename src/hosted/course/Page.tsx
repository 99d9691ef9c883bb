import type { CSSProperties, ReactNode } from 'react';
import { device, stage } from '@/platform';
import styles from './Page.module.css';

/**
 * The layouts were drawn for a phone that is 414 wide. On a tablet things are larger, though not as much as the screen is.
 * What is as large on every phone, such as an icon, is written `calc(24 * var(--px))`.
 * What has a size of its own there says both: `calc(359 * var(--phone) + 769 * var(--tablet))`. One of the two is always 0.
 */
const units = device.isTablet
  ? { '--u': `${stage.long / 850}px`, '--px': `${stage.long / 850}px`, '--phone': '0px', '--tablet': `${stage.long / 1368}px` }
  : { '--u': `${stage.short / 414}px`, '--px': '1px', '--phone': `${stage.short / 414}px`, '--tablet': '0px' };

interface PageProps {
  className?: string;
  children: ReactNode;
}

/** A screen of a course or of practice tests: sizes in it are multiples of its units. */
export const Page = ({ className = '', children }: PageProps) => (
  <div className={`${styles.page} ${className}`} data-tablet={device.isTablet || undefined} style={units as CSSProperties}>
    {children}
  </div>
);
