/*
 * Asks the pupil to confirm an early end, naming the time that was left when he pressed. One
 * nullable number both opens the sheet and fills its text, and a copy in state outlasts the reset
 * to null.
 */
import { AlarmClock } from 'lucide-react';
import { useState } from 'react';
import { Popup } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './endings.module.css';

interface SubmitConfirmSheetProps {
  /** When Submit was pressed; null while nobody wants to. */
  secondsLeft: number | null;
  onCancel(): void;
  onSubmit(): void;
}

/**
 * 125 gives "2m 5s"; zero gives no words at all.
 */
const inWords = (seconds: number) => (seconds > 0 ? `${Math.floor(seconds / 60)}m ${seconds % 60}s` : '');

export function SubmitConfirmSheet({ secondsLeft, onCancel, onSubmit }: SubmitConfirmSheetProps) {
  // Its words stay while it leaves.
  const [told, setTold] = useState(0);
  // Set while rendering, so an outdated time is not painted first. The comparison with told keeps
  // this from repeating.
  if (secondsLeft !== null && secondsLeft !== told) setTold(secondsLeft);
  return (
    <Popup
      kind="sheet"
      closable="beside"
      back="stays"
      aria-labelledby="submit-title"
      isShown={secondsLeft !== null}
      onClose={onCancel}
      ground={styles.dark}
      className={styles.sheet}
    >
      <AlarmClock className={styles.alarm} strokeWidth={1.8} />
      <h2 id="submit-title">You only have {inWords(told)} left to complete the test. </h2>
      <p>Would you like to submit now?</p>
      <div className={styles.buttons}>
        <ScaleButton className={styles.outlined} onPress={onCancel}>
          Cancel
        </ScaleButton>
        <ScaleButton className={styles.green} onPress={onSubmit}>
          Submit
        </ScaleButton>
      </div>
    </Popup>
  );
}
