/*
 * Lays buttons and a position bar over a film and reports each touch to its owner, which does the
 * playing. Its own state is only whether the controls are shown, with one timer that hides them
 * again. Position comes in as seconds, is turned into a percentage for the bar, and goes back out
 * as seconds.
 */
import { Gauge, Maximize2, Minimize2, Pause, Play } from 'lucide-react';
import { type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScaleButton, Slider, timeText } from '@/widgets';
import styles from './VideoCustom.module.css';

interface FilmControlsProps {
  isPlaying: boolean;
  /** It could not start by itself: somebody has to see how. */
  isWaiting: boolean;
  isFull: boolean;
  /**
   * A factor, where 1 is the normal speed.
   */
  speed: number;
  /** Of the film: the part that is played, and where it is now. */
  seconds: { start: number; end: number; now: number };
  rightTopMenu?: ReactNode;
  onPlayPress(): void;
  onSpeedPress(): void;
  onFullPress(): void;
  /** A finger comes down on the bar, moves, and leaves it. */
  onHold(): void;
  onSeek(seconds: number): void;
  onLetGo(): void;
}

/** Milliseconds until the controls hide. */
const patience = 5000;

/** What lies over a film. The first tap only brings it to light. */
export function FilmControls({ isPlaying, isWaiting, isFull, speed, seconds, rightTopMenu, ...on }: FilmControlsProps) {
  const [isShown, setShown] = useState(false);
  const timer = useRef(0);
  const stay = () => clearTimeout(timer.current);
  const hideLater = () => {
    // The old timer goes first, so that only the latest touch decides when the controls hide.
    stay();
    timer.current = window.setTimeout(() => setShown(false), patience);
  };
  // A timer left running would act on controls that are gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const { start, end, now } = seconds;
  const span = end - start;
  // A clip from 10 to 30 that is at 15 gives 25 percent; dragging to 50 seeks 20. While the length
  // is 0 or not a number, the comparison fails and the bar stays at 0.
  const percent = span > 0 ? (100 * (now - start)) / span : 0;
  const PlayIcon = isPlaying ? Pause : Play;
  const FullIcon = isFull ? Minimize2 : Maximize2;
  return (
    <div className={styles.layer} data-shown={isShown || isWaiting} onPointerDownCapture={hideLater}>
      <button type="button" className={styles.ground} aria-label="Film" onClick={() => setShown(!isShown)} />
      <div className={styles.top}>
        <ScaleButton aria-label={isFull ? 'Leave full screen' : 'Full screen'} onPress={on.onFullPress}>
          <FullIcon size={22} />
        </ScaleButton>
        <ScaleButton className={styles.speed} aria-label="Speed" onPress={on.onSpeedPress}>
          <Gauge size={22} /> x {speed}
        </ScaleButton>
        {rightTopMenu}
      </div>
      <ScaleButton className={styles.play} aria-label={isPlaying ? 'Pause' : 'Play'} delayTime={0} onPress={on.onPlayPress}>
        <PlayIcon size={40} fill="currentcolor" strokeWidth={1} />
      </ScaleButton>
      <div className={styles.bottom}>
        <Slider
          label="Position"
          className={styles.slider}
          style={{ '--share': percent / 100 } as CSSProperties}
          step="any"
          value={percent}
          onTouch={() => {
            // The press on the layer has started the timer; it must not hide the bar under a
            // finger that holds it for longer.
            stay();
            on.onHold();
          }}
          onChange={(value) => on.onSeek(start + (value / 100) * span)}
          onLetGo={() => {
            // Starts the wait anew from the moment the finger leaves.
            hideLater();
            on.onLetGo();
          }}
        />
        <time>{timeText(end - now)}</time>
      </div>
    </div>
  );
}
