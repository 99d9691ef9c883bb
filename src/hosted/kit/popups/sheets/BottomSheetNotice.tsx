import { type CSSProperties, useEffect, useEffectEvent } from 'react';
import { sizeStyle } from '../../sizeStyle';
import { usePopup } from '../shown';
import type { NoticeOptions, SheetContentProps } from '../types';
import { ConfirmButton } from './PillButtons';
import styles from './sheets.module.css';

interface BottomSheetNoticeProps extends SheetContentProps, Omit<NoticeOptions, 'close'> {
  callback?(): void;
}

/** Says something, and goes by itself. */
export function BottomSheetNotice({
  title,
  message,
  imageLeft,
  imgLeftStyle,
  titleSubmit,
  duration,
  callback,
  close,
}: BottomSheetNoticeProps) {
  const { foundation } = usePopup();
  const leave = useEffectEvent(() => close());
  useEffect(() => {
    const timer = setTimeout(() => leave(), duration || 2300);
    return () => clearTimeout(timer);
  }, [duration]);
  return (
    <div
      className={styles.notice}
      style={sizeStyle(foundation.DeviceUtils.normalize, { title: 17, text: 16 }) as CSSProperties}
      role="status"
    >
      {imageLeft && (
        <span className={styles.noticePicture} style={imgLeftStyle}>
          {imageLeft}
        </span>
      )}
      <div className={styles.column}>
        <h2>{title}</h2>
        <p>{message}</p>
      </div>
      {titleSubmit && (
        <ConfirmButton
          title={titleSubmit}
          className={styles.submit}
          onPress={() => {
            callback?.();
            close();
          }}
        />
      )}
    </div>
  );
}
