import type { CSSProperties } from 'react';
import type { ThemeRecord } from '@/app';
import { ScaleButton } from '@/widgets/ScaleButton';
import { GameScImages, picture } from './GameScImages';
import { getIndexShow } from './progress';
import { ThemePicture } from './ThemePicture';
import styles from './VideoThemeBoard.module.css';

interface Props {
  themes: readonly ThemeRecord[];
  onPress(theme: ThemeRecord): void;
}

/** The themes of a video-lesson app as frames on a pinned board, four to a row. */
export function VideoThemeBoard({ themes, onPress }: Props) {
  return (
    <div className={styles.board} style={picture(GameScImages.studybg)}>
      <img className={styles.pin} src={GameScImages.iconPinTheme} alt="" />
      <div className={styles.list} style={{ '--columns': Math.min(Math.max(themes.length, 2), 4) } as CSSProperties}>
        {themes.map((theme) => (
          <ScaleButton key={theme.Id} className={styles.cell} onPress={() => onPress(theme)}>
            <VideoThemeFrame theme={theme} frame={GameScImages.themebg} bound={GameScImages.themebgBound} />
          </ScaleButton>
        ))}
      </div>
    </div>
  );
}

interface FrameProps {
  theme: Partial<ThemeRecord>;
  frame: string;
  /** Outline that shows while the frame is pressed. */
  bound?: string;
}

/** A theme of video lessons in its frame. Takes its size from `--frame`. */
export function VideoThemeFrame({ theme, frame, bound }: FrameProps) {
  const number = getIndexShow(theme.Name);
  return (
    <span
      className={styles.frame}
      style={{ ...picture(frame), ...(bound && ({ '--bound': `url("${bound}")` } as CSSProperties)) }}
    >
      <span className={styles.title}>{theme.Title || theme.Name}</span>
      <span className={styles.picture}>
        <ThemePicture theme={theme} />
      </span>
      {number && (
        <span className={styles.number}>
          <img src={GameScImages.icTopNumber} alt="" />
          {number}
        </span>
      )}
    </span>
  );
}
