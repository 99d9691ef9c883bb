/*
 * Shows a player for the chosen sound above a row of all sounds, the chosen one included and
 * marked. A tap changes `current` alone; the player is keyed by it, so it is mounted anew and
 * nothing of the former sound's progress is carried over.
 */
import { useState } from 'react';
import type { LmsPostFile } from '@/core';
import { AudioPlayerImages } from '@/img/audioPlayer';
import { nameOf } from './nameOf';
import { SoundPlayer } from './SoundPlayer';
import styles from './SoundViewer.module.css';
import strip from './strip.module.css';

/** One sound of a post, and all of them to choose from. */
export function SoundViewer({ files, first }: { files: readonly LmsPostFile[]; first: number }) {
  const [current, setCurrent] = useState(first);
  // Undefined for an empty list or a place beyond its end; then no player is drawn.
  const file = files[current];
  return (
    <div className={styles.viewer}>
      {file && (
        <div key={current} className={styles.player}>
          <SoundPlayer url={file.Url} />
        </div>
      )}
      {files.length > 1 && (
        <div className={strip.strip}>
          {files.map((other, place) => (
            <button
              key={other.Id}
              type="button"
              className={styles.tile}
              aria-current={place === current || undefined}
              onClick={() => setCurrent(place)}
            >
              <img {...AudioPlayerImages.audioIcon} alt="" />
              <span>{nameOf(other)}</span>
            </button>
          ))}
        </div>
      )}
    </div>
  );
}
