import type { ComponentType } from 'react';
import { LmsFileType, type LmsPostFile } from '@/core';
import { Documents } from './Documents';
import styles from './Files.module.css';
import { Films } from './Films';
import { Pictures } from './Pictures';
import { Sounds } from './Sounds';

export interface BlockProps {
  files: readonly LmsPostFile[];
}

const blocks: Record<number, ComponentType<BlockProps>> = {
  [LmsFileType.Document]: Documents,
  [LmsFileType.Image]: Pictures,
  [LmsFileType.Film]: Films,
  [LmsFileType.Sound]: Sounds,
};

/** The attachments of a post, as wide as the place that they are given. All are shown as the first one's kind asks. */
export function Files({ files }: BlockProps) {
  const Block = blocks[files[0]?.FileType ?? 0];
  return (
    Block && (
      <div className={styles.block}>
        <Block files={files} />
      </div>
    )
  );
}
