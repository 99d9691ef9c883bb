/*
 * Shows a short message in a bottom sheet, which closes when its timer runs out or its submit
 * button is pressed. Only the button runs the callback.
 */
import { useEffect, useEffectEvent } from 'react';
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
  overlay,
  callback,
  close,
}: BottomSheetNoticeProps) {
  const { normalize, isIOS, isDeviceIOSSmall, ifDeviceBiggerIphone6 } = usePopup().foundation.DeviceUtils;
  const bottom = isIOS() ? (isDeviceIOSSmall() ? 20 : 40) : ifDeviceBiggerIphone6(50, 30);
  // Calls the close of the latest render without being a dependency, so a new close function
  // doesn't start the countdown again.
  const leave = useEffectEvent(() => close());
  useEffect(() => {
    // A duration of 0 also falls back to 2300 milliseconds.
    const timer = setTimeout(() => leave(), duration || 2300);
    // Stops the countdown if the sheet goes earlier; a changed duration starts a full new one.
    return () => clearTimeout(timer);
  }, [duration]);
  return (
    <div
      className={styles.notice}
      data-bare={overlay ? true : undefined}
      style={sizeStyle(normalize, { title: 17, text: 16 })}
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
          style={{ bottom }}
          onPress={() => {
            // Runs before close, the other way round from BottomSheetInfo.
            callback?.();
            close();
          }}
        />
      )}
    </div>
  );
}
