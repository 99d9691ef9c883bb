import type { SyntheticEvent } from 'react';
import { AppGlobals } from '@/core';
import type { BlockProps } from './Files';
import { More } from './More';
import { nameOf } from './nameOf';
import styles from './Pictures.module.css';

const mostShown = 4;

/** The empty tile says enough. */
const hideBroken = ({ currentTarget }: SyntheticEvent<HTMLElement>) => {
  currentTarget.hidden = true;
};

/** Up to four pictures. The whole row opens in the viewer, at the one that was pressed. */
export function Pictures({ files }: BlockProps) {
  return (
    <div className={styles.pictures} data-count={Math.min(files.length, mostShown)}>
      {files.slice(0, mostShown).map((file, place) => (
        <button
          key={file.Id}
          type="button"
          data-picture
          aria-label={nameOf(file)}
          onClick={() => AppGlobals.Ref.FullScreenManagement?.showImages(files, place)}
        >
          <img src={file.Url} alt="" loading="lazy" decoding="async" draggable={false} onError={hideBroken} />
          {place === mostShown - 1 && <More count={files.length - mostShown} />}
        </button>
      ))}
    </div>
  );
}
