import type { SheetContent } from '../types';
import { Row } from './Row';
import styles from './sheets.module.css';

/** What came of a decision: picture, title and message. */
export const Result = (content: SheetContent) => (
  <Row role="status" content={content}>
    <div className={`${styles.column} ${content.title ? '' : styles.alone}`}>
      {content.title && <h2>{content.title}</h2>}
      {content.message && <p>{content.message}</p>}
    </div>
  </Row>
);
