import { images } from '../images';
import styles from './Background.module.css';

/** Lies behind the start, home, games and about screens. */
export const Background = () => <img className={styles.background} src={images.background} alt="" draggable={false} />;
