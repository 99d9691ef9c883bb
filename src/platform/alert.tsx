import { useId } from 'react';
import styles from './alert.module.css';
import { say } from './language';
import { logger } from './logger';
import { showOverlay } from './overlay';
import { Popup } from './Popup';
import { settle } from './settle';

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

interface AlertManners {
  /** A press beside it closes it. */
  cancelable?: boolean;
  /** It goes by itself when what it says is over. */
  until?: Promise<unknown>;
}

const onlyOk: AlertButton[] = [{ text: 'OK' }];
/** What is said by alerts that are open or wait for their turn, and that only want to be read. */
const said = new Set<string>();

/** Alerts come one after another, above everything. None repeats what an open one says. */
export function showAlert(
  title: string,
  text = '',
  buttons: AlertButton[] = onlyOk,
  { cancelable = false, until }: AlertManners = {},
): void {
  // A server's message may be anything. Alerts lie above every screen: one that can't be drawn would take them all away.
  const sentence = typeof text === 'string' ? text : say('An error occurred!', 'Đã có lỗi xảy ra!');
  const content = { title, text: sentence, buttons, cancelable };
  const key = ++count;
  const saying = buttons === onlyOk ? `${title}: ${sentence}` : `${key}`;
  if (said.has(saying)) return;
  said.add(saying);
  const takeAway = showOverlay(() => <Alert key={key} close={close} {...content} />);
  let isClosed = false;
  const close = () => {
    isClosed = true;
    said.delete(saying);
    takeAway();
  };
  void until?.then(() => {
    if (isClosed) return;
    close();
    // A tap on its way to the button was not meant for what lies below.
    settle();
  });
}
let count = 0;

function Alert({ title, text, buttons, cancelable, close }: Content & { close(): void }) {
  const id = useId();
  const press = ({ onPress }: AlertButton) => {
    close();
    try {
      onPress?.();
    } catch (error) {
      logger.error('Alert:', error);
    }
  };

  return (
    <Popup
      level="alert"
      role="alertdialog"
      closable={cancelable ? 'beside' : undefined}
      back={cancelable ? 'closes' : 'stays'}
      onClose={close}
      ground={styles.ground}
      className={styles.box}
      aria-labelledby={id + (title ? 'title' : 'text')}
      aria-describedby={`${id}text`}
    >
      {title && <h2 id={`${id}title`}>{title}</h2>}
      <p id={`${id}text`}>{text}</p>
      <div className={styles.buttons} data-many={buttons.length > 2 || undefined}>
        {buttons.map((button, place) => (
          <button
            key={button.text}
            type="button"
            autoFocus={place === buttons.length - 1}
            data-style={button.style}
            onClick={() => press(button)}
          >
            {button.text}
          </button>
        ))}
      </div>
    </Popup>
  );
}
