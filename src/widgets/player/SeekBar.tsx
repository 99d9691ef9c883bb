import { type PointerEvent, useRef } from 'react';
import { type Playback, type PlaybackState, toStage } from '@/platform';
import type { CustomStyles } from './customStyles';
import { draggedTo } from './rules';
import styles from './VideoPlayer.module.css';

/** The played part and the rest. */
export function Track({ progress, custom }: { progress: number; custom: CustomStyles }) {
  return (
    <>
      <span className={styles.played} style={{ flexGrow: progress, ...custom.seekBarProgress }} />
      <span className={styles.rest} style={{ flexGrow: 1 - progress, ...custom.seekBarBackground }} />
    </>
  );
}

interface Props {
  state: PlaybackState;
  playback: Playback;
  label: string;
  custom: CustomStyles;
  /** Shows the position without letting anybody change it. */
  isFixed: boolean;
  onRelease(): void;
}

/** The line under the video, with a knob that a finger can pull. */
export function SeekBar({ state, playback, label, custom, isFixed, onRelease }: Props) {
  const { progress, isSeeking } = state;
  const track = useRef<HTMLSpanElement>(null);
  const begun = useRef({ x: 0, progress: 0 });

  const take = (event: PointerEvent<HTMLElement>) => {
    event.currentTarget.setPointerCapture(event.pointerId);
    begun.current = { x: toStage(event).x, progress };
    playback.hold();
  };
  const pull = (event: PointerEvent) => {
    const { x, progress: start } = begun.current;
    if (isSeeking) playback.dragTo(draggedTo(start, toStage(event).x - x, track.current?.offsetWidth ?? 0));
  };
  const letGo = () => {
    if (!isSeeking) return;
    playback.letGo();
    onRelease();
  };

  return (
    <div className={styles.seekBar} style={custom.seekBar}>
      <span ref={track} className={styles.track}>
        <Track progress={progress} custom={custom} />
        {!isFixed && (
          <span
            className={styles.grip}
            style={{ left: `${progress * 100}%` }}
            role="slider"
            tabIndex={-1}
            aria-label={label}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={Math.round(progress * 100)}
            onPointerDown={take}
            onPointerMove={pull}
            onLostPointerCapture={letGo}
          >
            <span
              className={`${styles.knob} ${isSeeking ? styles.held : ''}`}
              style={{ ...custom.seekBarKnob, ...(isSeeking && custom.seekBarKnobSeeking) }}
            />
          </span>
        )}
      </span>
    </div>
  );
}
