import type { CSSProperties, ReactNode } from 'react';
import { usePopup } from '../../popups/shown';
import { sizeStyle } from '../../sizeStyle';
import { LoadingIndicator } from '../../widgets/LoadingIndicator';
import type { SheetContent } from '../types';
import { Result } from './Result';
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
  const { DeviceUtils, manners } = usePopup().foundation;
  const { icon, iconStyle, iconContainerStyle, isSuccess } = content;
  return (
    <div className={styles.sheet} style={{ ...sizeStyle(DeviceUtils.normalize, { title: 17, text: 16 }), ...style }}>
      {typeof isSuccess === 'boolean' ? (
        <Result {...content} />
      ) : (
        <div className={styles.row} inert={isBusy}>
          {icon && (
            <span className={styles.picture} style={{ ...iconStyle, ...iconContainerStyle }}>
              {icon}
            </span>
          )}
          <div className={styles.column}>{children}</div>
        </div>
      )}
      {isBusy && (
        <div className={styles.busy}>
          <LoadingIndicator color={manners.spinnerColor} />
        </div>
      )}
    </div>
  );
}
