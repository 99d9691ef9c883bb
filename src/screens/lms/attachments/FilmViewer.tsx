/*
 * Plays one film of a post at a time and offers the others as buttons below it. The place and the
 * starting second change together in `current`. A tap on another film first reports that one at
 * second 0, so whoever listens to `onPosition` knows at once which film counts. `Film` tells
 * through `follow` whether it plays, and only a change of that hides or shows the strip.
 */
import { useRef, useState } from 'react';
import type { LmsPostFile } from '@/core';
import { Film, Poster } from './Film';
import styles from './FilmViewer.module.css';
import { nameOf } from './nameOf';
import { useStrip } from './useStrip';

interface Props {
  files: readonly LmsPostFile[];
  first: number;
  /** Second at which the first one begins. */
  from: number;
  onPosition(place: number, seconds: number): void;
  onStop(): void;
}

/** A film over the whole screen. While it rests, and after a touch, the others of its post lie below it. */
export function FilmViewer({ files, first, from, onPosition, onStop }: Props) {
  const [current, setCurrent] = useState({ place: first, from });
  // A ref, because the strip's timer asks for it after three seconds: a strip that a touch has
  // brought stays if the film rests by then.
  const isPlaying = useRef(false);
  const strip = useStrip(3000, () => isPlaying.current);
  const file = files[current.place];

  const follow = (on: boolean) => {
    // Before it has played at all it only loads.
    if (on !== isPlaying.current) strip.turn(!on);
    isPlaying.current = on;
  };
  return (
    <div
      className={styles.viewer}
      data-strip={(strip.isShown && files.length > 1) || undefined}
      onPointerUp={strip.showForAWhile}
    >
      <div className={styles.film}>
        {file && (
          <Film
            key={current.place}
            url={file.Url}
            from={current.from}
            onPosition={(seconds) => onPosition(current.place, seconds)}
            onPlaying={follow}
            onStop={onStop}
          />
        )}
      </div>
      {files.length > 1 && (
        <div className={styles.strip} inert={!strip.isShown}>
          {files.map(
            (other, place) =>
              place !== current.place && (
                <button
                  key={other.Id}
                  type="button"
                  onPointerUp={(event) => event.stopPropagation()}
                  onClick={() => {
                    strip.turn(false);
                    // The next film has not played yet. Were this still true, its first report of
                    // resting would count as a change and bring the strip back.
                    isPlaying.current = false;
                    onPosition(place, 0);
                    setCurrent({ place, from: 0 });
                  }}
                >
                  <Poster url={other.Url} />
                  <span>{nameOf(other)}</span>
                </button>
              ),
          )}
        </div>
      )}
    </div>
  );
}
