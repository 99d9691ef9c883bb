import { ImageAssets } from '../pictures';
import styles from './SearchMark.module.css';

/** Beside a word that can be looked up by a tap. */
export const SearchMark = () => (
  <span className={styles.search}>
    <ImageAssets.ic_search strokeWidth={3} />
  </span>
);
