import type { ComponentProps } from 'react';
import { usePopup } from '../../popups/shown';
import { LoadingIndicator } from '../../widgets/LoadingIndicator';
import type { SheetContent } from '../types';
import styles from './sheets.module.css';

interface RowProps extends Pick<ComponentProps<'div'>, 'role' | 'inert' | 'children'> {
  content: SheetContent;
}

/** A picture, if there is one, and what stands beside it. */
export const Row = ({ content: { icon, iconStyle, iconContainerStyle }, children, ...row }: RowProps) => (
  <div {...row} className={styles.row}>
    {icon && (
      <span className={styles.picture} style={{ ...iconStyle, ...iconContainerStyle }}>
        {icon}
      </span>
    )}
    {children}
  </div>
);

/** Lies over a sheet until its caller has answered. */
export const Busy = () => (
  <div className={styles.busy}>
    <LoadingIndicator color={usePopup().foundation.manners.spinnerColor} />
  </div>
);
