import type { CSSProperties, ReactNode } from 'react';
import { AppType, type LibraryApp } from '@/app/types';
import percentBoard from '@/img/AppStore/percentBoard.svg';
import shine from '@/img/AppStore/progressEffect.svg';
import star from '@/img/AppStore/star_v2.svg';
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

const withoutPercent: number[] = [AppType.Hosted, AppType.Files];

/** The cover of an owned app in a frame that fills as the pupil gets on, with the stars earned. */
export function AppProgressTile({ width, progress, item, children }: Props) {
  return (
    <span
      className={styles.tile}
      style={{ '--tile': `${width}px`, '--progress': `${Math.min(1, progress)}turn` } as CSSProperties}
    >
      <span className={styles.frame}>
        <img className={styles.shine} src={shine} alt="" />
        <span className={styles.panel}>
          <span className={styles.cover}>{children}</span>
        </span>
      </span>
      <span className={styles.badges}>
        {item.Type === AppType.Lessons && (
          <span className={styles.count}>
            <img src={star} alt="" />
            {item.StarScore}
          </span>
        )}
        {item.Type === AppType.ReadAlong &&
          [1, 2, 3].map((place) => (
            <img key={place} src={star} alt="" className={place > item.StarScore ? styles.missed : undefined} />
          ))}
      </span>
      {!withoutPercent.includes(item.Type) && (
        <span className={styles.board} style={{ backgroundImage: `url("${percentBoard}")` }}>
          {Math.round(progress * 1000) / 10}%
        </span>
      )}
    </span>
  );
}
