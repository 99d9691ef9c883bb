/*
 * Draws a pinned board of theme frames, where a press on a frame hands its whole theme record back
 * through `onPress`.
 */
import type { CSSProperties } from 'react';
import type { ThemeRecord } from '@/core';
import { GameScImages, picture } from './GameScImages';
import styles from './VideoThemeBoard.module.css';
import { VideoThemeFrame } from './VideoThemeFrame';

interface Props {
  themes: readonly ThemeRecord[];
  onPress(theme: ThemeRecord): void;
}

/** The themes of a video-lesson app as frames on a pinned board, four to a row. */
export function VideoThemeBoard({ themes, onPress }: Props) {
  // The column count follows the number of themes up to four, so two themes give two columns,
  // while seven give four and wrap onto a second row.
  return (
    <div className={styles.board} style={picture(GameScImages.studybg)}>
      <img className={styles.pin} src={GameScImages.iconPinTheme} alt="" />
      <div className={styles.list} style={{ '--columns': Math.min(themes.length, 4) } as CSSProperties}>
        {themes.map((theme) => (
          <div key={theme.Id} className={styles.cell}>
            <VideoThemeFrame theme={theme} onPress={() => onPress(theme)} />
          </div>
        ))}
      </div>
    </div>
  );
}
