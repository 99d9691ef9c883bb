/*
 * Draws the frame around a decision: the children beside the picture while the question is open,
 * and Result in their place once isSuccess is a boolean, so false is a result too and undefined is
 * not. While busy, the question is inert under Busy. The given style is spread last and wins over
 * the sizes.
 */
import type { CSSProperties, ReactNode } from 'react';
import { usePopup } from '../../popups/shown';
import { sizeStyle } from '../../sizeStyle';
import type { SheetContent } from '../types';
import { Result } from './Result';
import { Busy, Row } from './Row';
import styles from './sheets.module.css';

interface FrameProps {
  content: SheetContent;
  isBusy: boolean;
  style: CSSProperties;
  /** What stands beside the picture. */
  children: ReactNode;
}

/** A question with its picture; in its place the result, once there is one. */
export function DecisionFrame({ content, isBusy, style, children }: FrameProps) {
  const { normalize } = usePopup().foundation.DeviceUtils;
  return (
    <div className={styles.sheet} style={{ ...sizeStyle(normalize, { title: 17, text: 16 }), ...style }}>
      {typeof content.isSuccess === 'boolean' ? (
        <Result {...content} />
      ) : (
        <Row inert={isBusy} content={content}>
          <div className={styles.column}>{children}</div>
        </Row>
      )}
      {isBusy && <Busy />}
    </div>
  );
}
