/*
 * Draws an owned app's cover inside a progress frame, with stars and a percentage depending on the
 * app's type. Sizes and progress are handed to the style sheet as CSS variables on the outer
 * element, so the parts scale with the given width.
 */
import type { CSSProperties, ReactNode } from 'react';
import { AppType, type LibraryApp } from '@/core';
import { type Picture, StoreImages } from '@/img/AppStore';
import styles from './AppProgressTile.module.css';

interface Props {
  /** In pixels of the stage. */
  width: number;
  /** 0 to 1. */
  progress: number;
  item: LibraryApp;
  /** The cover. */
  children: ReactNode;
}

/**
 * Apps of these types get no percentage board, though the frame still receives their progress.
 */
const withoutPercent: number[] = [AppType.Hosted, AppType.Files];

const { progressEffectImg, percentBoardImg, starEffectImg } = StoreImages;
/**
 * Keeps the picture's proportions: one of 200 by 100 at width 50 gives "25px".
 */
const heightOf = (picture: Picture, width: number) => `${(width * picture.height) / picture.width}px`;

/** The cover of an owned app in a frame that fills as the pupil gets on, with the stars earned. */
export function AppProgressTile({ width, progress, item, children }: Props) {
  // Progress becomes a part of a full turn and is capped there: 0.25 gives "0.25turn", 1.2 gives
  // "1turn".
  const look = {
    '--tile': `${width}px`,
    '--frame': heightOf(progressEffectImg, width),
    '--board': heightOf(percentBoardImg, 0.35 * width),
    '--progress': `${Math.min(1, progress)}turn`,
  };
  // The percentage is rounded to one decimal: 0.4567 becomes 457 after rounding and shows as
  // 45.7%.
  return (
    <span className={styles.tile} style={look as CSSProperties}>
      <span className={styles.frame}>
        <img className={styles.shine} src={progressEffectImg.src} alt="" />
        <span className={styles.panel}>
          <span className={styles.cover}>{children}</span>
        </span>
      </span>
      <span className={styles.badges}>
        {item.Type === AppType.Lessons && (
          <span className={styles.count}>
            <img src={starEffectImg.src} alt="" />
            {item.StarScore}
          </span>
        )}
        {item.Type === AppType.ReadAlong && (
          <span className={styles.count}>
            {[1, 2, 3].map((place) => (
              <img key={place} src={starEffectImg.src} alt="" className={place > item.StarScore ? styles.missed : undefined} />
            ))}
          </span>
        )}
      </span>
      {!withoutPercent.includes(item.Type) && (
        <span className={styles.board} style={{ backgroundImage: `url("${percentBoardImg.src}")` }}>
          {Math.round(progress * 1000) / 10}%
        </span>
      )}
    </span>
  );
}
