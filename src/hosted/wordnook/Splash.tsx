/*
 * Shows the logo above the dictionary's name, which is set in the medium weight of its own font.
 */
import { wordnookFonts } from '@/hosted/dictionary';
import styles from './Splash.module.css';
import { WordnookLogo } from './WordnookLogo';

export const Splash = () => (
  <div className={styles.splash}>
    <WordnookLogo className={styles.logo} />
    <p className={styles.name} style={{ fontFamily: wordnookFonts.Medium }}>
      Wordnook
    </p>
  </div>
);
