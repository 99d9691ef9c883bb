/*
 * Draws the sounds of a post: a full player for the first, and tiles for the second and third that
 * open the viewer at their own place in the whole list.
 */
import { AppGlobals } from '@/core';
import { AudioPlayerImages } from '@/img/audioPlayer';
import type { BlockProps } from './Files';
import { More } from './More';
import { nameOf } from './nameOf';
import { SoundPlayer } from './SoundPlayer';
import styles from './Sounds.module.css';

/**
 * Counts the player too, so at most two tiles follow it.
 */
const mostShown = 3;

/** The first sound plays in the post; two more are tiles that open over the whole screen. */
export function Sounds({ files }: BlockProps) {
  const [first] = files;
  return (
    <div className={styles.sounds}>
      {first && (
        <div className={styles.player}>
          <SoundPlayer url={first.Url} />
          <p>{nameOf(first)}</p>
        </div>
      )}
      {files.slice(1, mostShown).map((file, index) => {
        // Only the third sound can stand for more: of 6 sounds its tile shows +3 in place of the
        // name. With 3 or fewer, each tile keeps its name.
        const more = index + 2 === mostShown ? files.length - mostShown : 0;
        return (
          <button
            key={file.Id}
            type="button"
            className={styles.tile}
            onClick={() => AppGlobals.Ref.FullScreenManagement?.showAudioFiles(files, index + 1)}
          >
            {more > 0 ? (
              <More count={more} />
            ) : (
              <>
                <img {...AudioPlayerImages.audioIcon} alt="" />
                <span className={styles.name}>{nameOf(file)}</span>
              </>
            )}
          </button>
        );
      })}
    </div>
  );
}
