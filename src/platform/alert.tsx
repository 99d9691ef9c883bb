import { useEffect, useId, useRef } from 'react';
import styles from './alert.module.css';
import { say } from './language';
import { logger } from './logger';
import { showOverlay } from './overlay';
import { useBackHandler } from './useBackHandler';

export interface AlertButton {
  text: string;
  onPress?(): void;
  style?: 'cancel' | 'destructive';
}

interface Content {
  title: string;
  text: string;
  buttons: AlertButton[];
  cancelable: boolean;
}

/** Alerts come one after another, above everything. */
export function showAlert(
  title: string,
  text = '',
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false }: { cancelable?: boolean } = {},
): void {
  const content = { title, text, buttons, cancelable };
  const key = ++count;
  showOverlay((close) => <Alert key={key} close={close} {...content} />);
}
let count = 0;

function Alert({ title, text, buttons, cancelable, close }: Content & { close(): void }) {
  const id = useId();
  const box = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const before = document.activeElement;
    box.current?.querySelector<HTMLElement>('button:last-of-type')?.focus({ preventScroll: true });
    return () => {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, []);
  useBackHandler(
    () => {
      if (cancelable) close();
      return true;
    },
    { isAbove: true },
  );

  const press = ({ onPress }: AlertButton) => {
    close();
    try {
      onPress?.();
    } catch (error) {
      logger.error('Alert:', error);
    }
  };

  return (
    <div className={styles.dim}>
      {cancelable && <button type="button" className={styles.outside} aria-label={say('Close', 'Đóng')} onClick={close} />}
      <div
        ref={box}
        className={styles.box}
        role="alertdialog"
        aria-modal="true"
        aria-labelledby={`${id}title`}
        aria-describedby={`${id}text`}
      >
        <h2 id={`${id}title`}>{title}</h2>
        <p id={`${id}text`}>{text}</p>
        <div className={styles.buttons} data-many={buttons.length > 2 || undefined}>
          {buttons.map((button) => (
            <button key={button.text} type="button" data-style={button.style} onClick={() => press(button)}>
              {button.text}
            </button>
          ))}
        </div>
      </div>
    </div>
  );
}
