/*
 * Draws the films of a post: the first as a poster that turns into a player in its place, the next
 * two as tiles. The tiles hand the whole list and a place to the registered full-screen viewer.
 * The inline film does the same with its last second, and takes back the second at which the
 * viewer was closed, so watching goes on in both directions.
 */
import { useRef, useState } from 'react';
import { AppGlobals, useLanguage } from '@/core';
import { LmsMediaIcons } from '@/img';
import { device } from '@/platform';
import type { BlockProps } from './Files';
import { Film, Poster } from './Film';
import styles from './Films.module.css';
import { More } from './More';
import { labelOf, nameOf } from './nameOf';
import { words } from './words';

const mostShown = 3;
/** There the browser's own controls lead to the full screen. */
const hasOwnFullScreen = device.system === 'ios';

/** The first film plays in the post; two more are tiles that open over the whole screen. */
export function Films({ files }: BlockProps) {
  return (
    <div className={styles.films}>
      <InlineFilm files={files} />
      {files.slice(1, mostShown).map((file, index) => {
        // `slice` starts at 1, so `index + 2` is the tile's number counted from one. Only the
        // third tile can carry a count: of 5 files it shows +2, of exactly 3 the count is 0 and it
        // shows its name.
        const more = index + 2 === mostShown ? files.length - mostShown : 0;
        return (
          <button
            key={file.Id}
            type="button"
            className={styles.tile}
            data-picture
            aria-label={labelOf(file, more)}
            onClick={() => AppGlobals.Ref.FullScreenManagement?.show(files, index + 1)}
          >
            <Poster url={file.Url} />
            {more > 0 ? (
              <More count={more} />
            ) : (
              <span className={styles.shade}>
                <img src={LmsMediaIcons.icon_play.src} alt="" />
                <span className={styles.name}>{nameOf(file)}</span>
              </span>
            )}
          </button>
        );
      })}
    </div>
  );
}

function InlineFilm({ files }: BlockProps) {
  const language = useLanguage();
  const [isOpen, setOpen] = useState(false);
  /** Where it begins when it is opened again, and where it was last, in seconds. */
  const start = useRef(0);
  // Written with each report of the player. As a ref it causes no new drawing, and it outlives the
  // player when that is closed.
  const last = useRef(0);
  const [file] = files;
  if (!file) return null;

  // The inline player is removed before the viewer opens, so the film isn't mounted twice. Left at
  // second 42 and closed over there at 60, it sets `start` to 60 and only then opens, as `Film`
  // takes `from` from that drawing. If the callback isn't called, the poster stays.
  const openFullScreen = () => {
    setOpen(false);
    AppGlobals.Ref.FullScreenManagement?.show(files, 0, last.current, (seconds) => {
      start.current = seconds;
      setOpen(true);
    });
  };
  return (
    <figure className={styles.film}>
      <div className={styles.box}>
        {isOpen ? (
          <Film
            url={file.Url}
            from={start.current}
            onPosition={(seconds) => {
              last.current = seconds;
            }}
            onStop={() => setOpen(false)}
          />
        ) : (
          <>
            <Poster url={file.Url} />
            <button type="button" className={styles.shade} aria-label={words.play[language]} onClick={() => setOpen(true)}>
              <img src={LmsMediaIcons.icon_play.src} alt="" />
            </button>
          </>
        )}
        {!hasOwnFullScreen && (
          <button type="button" className={styles.fullScreen} aria-label={words.fullScreen[language]} onClick={openFullScreen}>
            <img src={LmsMediaIcons.icon_fullScreen.src} alt="" />
          </button>
        )}
      </div>
      <figcaption>{nameOf(file)}</figcaption>
    </figure>
  );
}
