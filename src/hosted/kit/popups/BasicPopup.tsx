/*
 * Draws a message card inside BasePopup and tells the caller which button was pressed. The popup
 * object from usePopup brings the device scaling, the props of the shown element and the close
 * call. Picture, title, text and buttons are each drawn only when they are given.
 */
import { type CSSProperties, useId } from 'react';
import { BackArrow, ScaleButton } from '@/widgets';
import { sizeStyle } from '../sizeStyle';
import { BasePopup } from './BasePopup';
import styles from './BasicPopup.module.css';
import { usePopup } from './shown';
import type { Answer, MessageOptions, PopupProps } from './types';

export interface BasicPopupProps extends PopupProps, MessageOptions {
  /** Colour of the button that confirms. */
  confirmColor?: string;
  callback?(answer: Answer): void;
}

/** A message on a card: picture, title, text, and up to two buttons, which close it. */
export function BasicPopup({
  icon,
  iconStyle,
  title,
  message,
  titleConfirm,
  titleCancel,
  confirmColor,
  callback,
}: BasicPopupProps) {
  const popup = usePopup();
  const id = useId();
  const { normalize } = popup.foundation.DeviceUtils;
  // An answer without text gets no button. The answer is also the name of the CSS class, so styles
  // must have entries for 'cancel' and 'confirm'.
  const button = (text: string | undefined, answer: Answer, color?: string) =>
    text && (
      <ScaleButton
        className={styles[answer]}
        style={{ color }}
        onPress={() => {
          // Runs while this popup is still open: a unique popup with the same refId, shown
          // synchronously from the callback, would be refused as a repeat.
          callback?.(answer);
          popup.close();
        }}
      >
        {text}
      </ScaleButton>
    );
  return (
    <BasePopup closesBeside={false} role="alertdialog" className={styles.place} aria-labelledby={`${id}title`}>
      {popup.props.passesBack && <BackArrow />}
      <div
        className={styles.card}
        style={sizeStyle(normalize, { width: [290, 450], picture: [120, 200], title: 22, body: [16, 23], caption: [18, 26] })}
      >
        {icon && (
          <div className={styles.picture}>
            <span style={iconStyle as CSSProperties}>{icon}</span>
          </div>
        )}
        {title && <h2 id={`${id}title`}>{title}</h2>}
        {message && <p>{message}</p>}
        {(titleCancel || titleConfirm) && (
          <div className={styles.buttons}>
            {button(titleCancel, 'cancel')}
            {button(titleConfirm, 'confirm', confirmColor)}
          </div>
        )}
      </div>
    </BasePopup>
  );
}
