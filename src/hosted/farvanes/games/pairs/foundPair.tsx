import { PopupCenterManager } from '../../farvanes';
import type { QuestionAnswer } from '../../server/records';
import { WellMatched } from '../pictures';
import styles from './foundPair.module.css';

/** Milliseconds. */
const shown = 2000;
let timer: ReturnType<typeof setTimeout> | undefined;

export const hideFoundPair = (): void => PopupCenterManager.hide();

/** Shows a found pair for a while. A tap may close it sooner: its timer must not take away the next one. */
export function showFoundPair({ text, definition }: QuestionAnswer): void {
  clearTimeout(timer);
  timer = setTimeout(hideFoundPair, shown);
  PopupCenterManager.show(
    <div className={styles.found}>
      <WellMatched />
      <p>
        <b>{text}</b>
        <span>{definition}</span>
      </p>
    </div>,
    () => clearTimeout(timer),
    'transparent',
  );
}
