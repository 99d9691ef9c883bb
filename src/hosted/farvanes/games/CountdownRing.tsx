import { useEffect, useEffectEvent, useState } from 'react';
import { ProgressCircle } from '@/widgets';
import { isTablet, normalize } from '../sizes';
import styles from './CountdownRing.module.css';

interface CountdownRingProps {
  /** Seconds left at the start, and those that fill the ring. */
  from: number;
  full: number;
  /** At so many it turns red. */
  warning: number;
  width: number;
  isPaused?: boolean;
  isMirrored?: boolean;
  /** Zero is shown for a second before the time is up. */
  showsZero?: boolean;
  onEnd(): void;
}

function CountdownRing({
  from,
  full,
  warning,
  width,
  isPaused = false,
  isMirrored,
  showsZero = false,
  onEnd,
}: CountdownRingProps) {
  const [left, setLeft] = useState(from);
  const [isOver, setOver] = useState(false);
  const tick = useEffectEvent(() => {
    if (left > 0) setLeft(left - 1);
    if (left > (showsZero ? 0 : 1)) return;
    setOver(true);
    onEnd();
  });
  const isStill = isPaused || isOver;
  useEffect(() => {
    if (isStill) return;
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, [isStill]);

  const isLate = left <= warning;
  return (
    <span className={styles.ring} role="timer">
      <ProgressCircle
        width={width}
        thickness={(4 * 107) / width}
        progress={left / full}
        colorBook={isLate ? '#D44942' : ['#A7A6E8', '#4E4CD4']}
        colorZero="#E7EFF8"
        colorTextContent={isLate ? '#D44942' : '#232D38'}
        textContent={`${left}s`}
        isMirrored={isMirrored}
        duration={300}
      />
    </span>
  );
}

interface GameTimerRingProps {
  duration?: number;
  /** Also once the question is completed: what is done in time counts. */
  pauseTimer: boolean;
  onExpired(): void;
}

/** The time for one question. */
export const GameTimerRing = ({ duration = 60, pauseTimer, onExpired }: GameTimerRingProps) => (
  <CountdownRing
    isMirrored
    showsZero
    from={duration}
    full={60}
    warning={5}
    width={isTablet() ? normalize(60) : 50}
    isPaused={pauseTimer}
    onEnd={onExpired}
  />
);

interface RecordCountdownRingProps {
  time?: number;
  timeWarn?: number;
  pauseTimer: boolean;
  onEnd(): void;
}

/** The time for one recording. */
export const RecordCountdownRing = ({ time = 5, timeWarn = 2, pauseTimer, onEnd }: RecordCountdownRingProps) => (
  <CountdownRing
    from={time}
    full={time}
    warning={timeWarn}
    width={isTablet() ? normalize(55) : 55}
    isPaused={pauseTimer}
    onEnd={onEnd}
  />
);
