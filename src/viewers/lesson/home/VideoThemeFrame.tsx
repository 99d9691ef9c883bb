/*
 * Draws one theme as title, picture and number badge, either as a button or as a plain frame,
 * depending on whether a press handler is given.
 */
import type { ThemeRecord } from '@/core';
import { HoverButton } from '@/widgets';
import { GameScImages } from './GameScImages';
import { getIndexShow } from './progress';
import { ThemePicture } from './ThemePicture';
import styles from './VideoThemeFrame.module.css';

interface Props {
  /**
   * Partial, so fields may be absent: an empty or missing `Title` falls back to `Name`, and a
   * missing `Name` gives no number.
   */
  theme: Partial<ThemeRecord>;
  /** Without it the frame shows the theme that is open. */
  onPress?(): void;
}

/** A theme of video lessons in its frame. Takes its size from `--frame`. */
export function VideoThemeFrame({ theme, onPress }: Props) {
  // "Theme 4" gives "4" and shows the badge; "Theme 3: Animals" gives an empty string, which
  // leaves the row empty.
  const number = getIndexShow(theme.Name);
  const content = (
    <>
      <span className={styles.title}>{theme.Title || theme.Name}</span>
      <span className={styles.picture}>
        <ThemePicture theme={theme} />
      </span>
      <span className={styles.row}>
        {number && (
          <span className={styles.number}>
            <img src={GameScImages.icTopNumber} alt="" />
            {number}
          </span>
        )}
      </span>
    </>
  );
  if (!onPress) {
    return (
      <span className={styles.frame} style={{ backgroundImage: `url("${GameScImages.themeLbg}")` }}>
        {content}
      </span>
    );
  }
  return (
    <HoverButton
      className={styles.frame}
      source={GameScImages.themebg}
      sourceBound={GameScImages.themebgBound}
      tintColorBoundImg="#036194b3"
      onPress={onPress}
    >
      {content}
    </HoverButton>
  );
}
