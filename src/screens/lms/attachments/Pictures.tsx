import type { SyntheticEvent } from 'react';
import { AppGlobals } from '@/core';
import type { BlockProps } from './Files';
import { More } from './More';
import { labelOf } from './nameOf';
import styles from './Pictures.module.css';

const mostShown = 4;

/** The empty tile says enough. One that isn't displayed at all would never load, also not after a break of the network. */
const hideBroken = ({ currentTarget }: SyntheticEvent<HTMLElement>) => {
  currentTarget.style.visibility = 'hidden';
};

/** Up to four pictures. The whole row opens in the viewer, at the one that was pressed. */
export function Pictures({ files }: BlockProps) {
  const moreAt = (place: number) => (place === mostShown - 1 ? files.length - mostShown : 0);
  return (
    <div className={styles.pictures} data-count={Math.min(files.length, mostShown)}>
      {files.slice(0, mostShown).map((file, place) => (
        <button
          key={file.Id}
          type="button"
          data-picture
          aria-label={labelOf(file, moreAt(place))}
          onClick={() => AppGlobals.Ref.FullScreenManagement?.showImages(files, place)}
        >
          <img src={file.Url} alt="" loading="lazy" decoding="async" draggable={false} onError={hideBroken} />
          <More count={moreAt(place)} />
        </button>
      ))}
    </div>
  );
}
