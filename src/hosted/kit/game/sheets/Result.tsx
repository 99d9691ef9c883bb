import type { SheetContent } from '../types';
import styles from './sheets.module.css';

/** What came of a decision: picture, title and message. */
export const Result = ({ icon, iconStyle, iconContainerStyle, title, message }: SheetContent) => (
  <div className={styles.row} role="status">
    {icon && (
      <span className={styles.picture} style={{ ...iconStyle, ...iconContainerStyle }}>
        {icon}
      </span>
    )}
    <div className={`${styles.column} ${title ? '' : styles.alone}`}>
      {title && <h2>{title}</h2>}
      {message && <p>{message}</p>}
    </div>
  </div>
);
