/*
 * Draws how far the video has played and lets a finger change it. The position comes in through
 * `state` and goes out through `playback`, so the knob moves only when a new `progress` is handed
 * down. `SeekBar` lends its track to the knob, which needs the width to turn a finger's way into a
 * share.
 */
import { type RefObject, useRef } from 'react';
import type { Playback, PlaybackState } from '@/platform';
import { useDrag } from '../useDrag';
import type { CustomStyles } from './customStyles';
import { draggedTo } from './rules';
import styles from './VideoPlayer.module.css';

/** The played part and the rest. */
export function Track({ progress, custom }: { progress: number; custom: CustomStyles }) {
  // The two shares add up to 1 and so fill the line: 0.25 played leaves 0.75. Custom styles come
  // last and can override them.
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
export function SeekBar({ isFixed, ...bar }: Props) {
  const track = useRef<HTMLSpanElement>(null);
  return (
    <div className={styles.seekBar} style={bar.custom.seekBar}>
      <span ref={track} className={styles.track}>
        <Track progress={bar.state.progress} custom={bar.custom} />
        {!isFixed && <Knob {...bar} track={track} />}
      </span>
    </div>
  );
}

function Knob({
  state: { progress, isSeeking },
  playback,
  label,
  custom,
  onRelease,
  track,
}: Omit<Props, 'isFixed'> & { track: RefObject<HTMLElement | null> }) {
  const grip = useRef<HTMLSpanElement>(null);
  // The share at which the knob was lifted. Moves are reckoned from it, since `progress` may
  // change during the drag.
  const begun = useRef(0);
  useDrag(grip, {
    threshold: 0,
    onLift() {
      begun.current = progress;
      playback.hold();
    },
    onMove: ({ way }) => playback.dragTo(draggedTo(begun.current, way.x, track.current?.offsetWidth ?? 0)),
    onDrop() {
      // Let go first: the holder's `onRelease` then finds the drag already ended.
      playback.letGo();
      onRelease();
    },
  });
  return (
    <span
      ref={grip}
      className={styles.grip}
      style={{ left: `${progress * 100}%` }}
      role="slider"
      tabIndex={-1}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
    >
      <span
        className={`${styles.knob} ${isSeeking ? styles.held : ''}`}
        style={{ ...custom.seekBarKnob, ...(isSeeking && custom.seekBarKnobSeeking) }}
      />
    </span>
  );
}
