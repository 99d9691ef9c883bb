import type { ReactNode } from 'react';
import { ImageAssets } from '../pictures';
import styles from './TopicRow.module.css';

interface FolderRowProps {
  name: string;
  onPress(): void;
  /** At the right end, such as an arrow. */
  children?: ReactNode;
}

/** A folder in a list. */
export const FolderRow = ({ name, onPress, children }: FolderRowProps) => (
  <button type="button" className={styles.folder} onClick={onPress}>
    <ImageAssets.ic_folder />
    <span>{name}</span>
    {children}
  </button>
);
