import { ImageAssets } from '../pictures';
import styles from './TopicRow.module.css';

/** A folder in a list. */
export const FolderRow = ({ name, onPress }: { name: string; onPress(): void }) => (
  <button type="button" className={styles.folder} onClick={onPress}>
    <ImageAssets.ic_folder />
    <span>{name}</span>
  </button>
);
