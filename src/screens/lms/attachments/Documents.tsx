/*
 * Lays out the documents of a post as tiles, either cut to one row or in full. Both lists share
 * Tiles and FileTile; a press opens the file through openDocument, except on the last tile of a
 * row that is too short, which hands all files to FullScreenManagement.
 */
import type { CSSProperties, ReactNode } from 'react';
import { AppGlobals, type LmsPostFile } from '@/core';
import { LmsMediaIcons } from '@/img';
import { device } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './Documents.module.css';
import type { BlockProps } from './Files';
import { More } from './More';
import { openDocument } from './openDocument';

/**
 * The cut in Documents and the style variable in Tiles both use this number, which keeps the
 * shortened list to one row.
 */
const columns = device.isTablet ? 5 : 3;

const Tiles = ({ children }: { children: ReactNode }) => (
  <div className={styles.documents} style={{ '--columns': columns } as CSSProperties}>
    {children}
  </div>
);

/** One row of documents. What doesn't fit into it is listed by its last tile. */
export function Documents({ files }: BlockProps) {
  // With 3 columns, 5 files give 2 and 3 files give 0; fewer files make it negative, which also
  // counts as nothing left over.
  const more = files.length - columns;
  const showAll = () => AppGlobals.Ref.FullScreenManagement?.showFiles(files);
  return (
    <Tiles>
      {files.slice(0, columns).map((file, place) => {
        const isLast = more > 0 && place === columns - 1;
        return <FileTile key={file.Id} file={file} more={isLast ? more : 0} onPress={isLast ? showAll : undefined} />;
      })}
    </Tiles>
  );
}

/** Every document of a post, as the viewer lists them. */
export const AllDocuments = ({ files }: BlockProps) => (
  <Tiles>
    {files.map((file) => (
      <FileTile key={file.Id} file={file} />
    ))}
  </Tiles>
);

/**
 * A tile with a count shows neither extension nor name, since its press leads to the whole list
 * and not to this file.
 */
function FileTile({ file, more = 0, onPress }: { file: LmsPostFile; more?: number; onPress?(): void }) {
  return (
    <ScaleButton className={styles.tile} onPress={onPress ?? (() => void openDocument(file))}>
      <span className={styles.badge}>
        <img src={LmsMediaIcons.icon_download.src} alt="" />
      </span>
      <span className={styles.sheet} style={{ backgroundImage: `url("${LmsMediaIcons.icon_file.src}")` }}>
        {more === 0 && <>.{file.FileExtension}</>}
      </span>
      {more === 0 && <span className={styles.name}>{file.FileName}</span>}
      <More count={more} />
    </ScaleButton>
  );
}
