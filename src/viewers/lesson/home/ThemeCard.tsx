/*
 * Draws one theme as a pressable card with its number, title, picture and a progress bar. The
 * title falls back to the name, and a press hands back the whole theme.
 */
import type { ThemeRecord } from '@/core';
import { ScaleButton } from '@/widgets';
import { GameScImages } from './GameScImages';
import { getIndexShow, themePercent } from './progress';
import styles from './ThemeCard.module.css';
import { ThemePicture } from './ThemePicture';

interface Props {
  theme: ThemeRecord;
  /** Held by two strips of tape. */
  isTaped?: boolean;
  onPress(theme: ThemeRecord): void;
}

/** The card of a theme with what was done of it. Takes its size from `--cell`. */
export function ThemeCard({ theme, isTaped = false, onPress }: Props) {
  // Sets both the width of the fill and the place of the label. Above 25 percent the label ends
  // where the fill ends, so 60 gives right: 40%. At 25 or less it starts there instead, so 25
  // gives left: 25%.
  const percent = themePercent(theme);
  // Taken from the name even when a separate title is shown. A falsy result draws no badge.
  const number = getIndexShow(theme.Name);
  return (
    <ScaleButton className={styles.cell} onPress={() => onPress(theme)}>
      <span className={styles.card}>
        <span className={styles.top}>
          {number && <span className={styles.number}>{number}</span>}
          <span className={styles.title}>{theme.Title || theme.Name}</span>
        </span>
        <span className={styles.picture}>
          <ThemePicture theme={theme} />
        </span>
        <span className={styles.track}>
          <span className={styles.fill} style={{ width: `${percent}%` }} />
          <span className={styles.percent} style={percent > 25 ? { right: `${100 - percent}%` } : { left: `${percent}%` }}>
            {percent}%
          </span>
        </span>
      </span>
      {isTaped && <img className={styles.tape} src={GameScImages.glue} alt="" />}
      {isTaped && <img className={styles.tape} src={GameScImages.glue} alt="" />}
    </ScaleButton>
  );
}
