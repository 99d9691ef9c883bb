import { Check, Clock } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScaleButton, timeText } from '@/widgets';
import styles from './TestHeader.module.css';

export interface TimerBarProps {
  /** Seconds. */
  time?: number;
  /** The clock runs from the start; what it says counts only while there is something to answer. */
  state: 'waiting' | 'running' | 'stopped';
  onTimesUp(): void;
  onSubmitPressed(secondsLeft: number): void;
}

const usualTime = 330;
/** In red from here on. */
const lastMinutes = 300;

/** What is left of the test's time, and the button that ends it early. */
export function TimerBar({ time, state, onTimesUp, onSubmitPressed }: TimerBarProps) {
  const seconds = time && time > 0 ? time : usualTime;
  const end = useRef(0);
  const [timeLeft, setTimeLeft] = useState(seconds);
  const timesUp = useEffectEvent(onTimesUp);

  useEffect(() => {
    if (state === 'stopped') {
      end.current = 0;
      return;
    }
    const now = Date.now();
    // Time that ran out before the questions came is given anew.
    if (end.current === 0 || (state === 'running' && end.current <= now)) end.current = now + 1000 * seconds;
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      const left = Math.max(0, end.current - Date.now());
      setTimeLeft(Math.ceil(left / 1000));
      if (left > 0) timer = setTimeout(tick, left % 1000 || 1000);
      else if (state === 'running') timesUp();
    };
    tick();
    return () => clearTimeout(timer);
  }, [state, seconds]);

  return (
    <div className={styles.timer}>
      <span className={styles.clock} role="timer" data-late={timeLeft < lastMinutes || undefined}>
        <Clock strokeWidth={2.5} />
        {timeText(timeLeft)}
      </span>
      <ScaleButton className={styles.submit} onPress={() => onSubmitPressed(timeLeft)}>
        <Check strokeWidth={3} />
        Submit
      </ScaleButton>
    </div>
  );
}
