/*
 * Shows a theme's video lessons as cards next to the theme's frame and overall progress. Pressing
 * a card hands its lesson to the caller, which plays it. Each card also has a separate button that
 * copies a link to its video.
 */
import { Clock, Play, Share2, UserRound } from 'lucide-react';
import type { CSSProperties } from 'react';
import { config, type ThemeRecord, tellUser, useLanguage, type VideoLessonRecord } from '@/core';
import { Candy } from '@/img';
import { copyText } from '@/platform';
import { CoveringPart, HoverButton } from '@/widgets';
import { GameScImages, picture } from './GameScImages';
import { formatTime, themePercent } from './progress';
import styles from './VideoBoard.module.css';
import { VideoThemeFrame } from './VideoThemeFrame';

/**
 * Indexed by the language number: 0 is English, 1 is Vietnamese.
 */
const copyLabel = ['Copy the link', 'Sao chép đường liên kết'] as const;

interface Props {
  theme: Partial<ThemeRecord>;
  lessons: readonly VideoLessonRecord[];
  onPress(lesson: VideoLessonRecord): void;
}

/** The video lessons of a theme on a notebook page. */
export function VideoBoard({ theme, lessons, onPress }: Props) {
  // Used for the text and for the width of the bar, so the two agree.
  const percent = themePercent(theme);
  return (
    <CoveringPart className={styles.board} aria-label={theme.Name} style={picture(GameScImages.fiveLine)}>
      <img className={styles.ring} src={GameScImages.iconPinRing} alt="" />
      <img className={styles.pin} src={GameScImages.iconPin} alt="" />
      <div className={styles.theme}>
        <div className={styles.frame}>
          <VideoThemeFrame theme={theme} />
          <img className={styles.tape} src={GameScImages.tape} alt="" />
          <img className={styles.tape} src={GameScImages.tape} alt="" />
        </div>
        <p className={styles.percent}>{percent}%</p>
        <div className={styles.bar}>
          <span style={{ width: `${percent}%`, ...picture(GameScImages.lineProcess) }} />
        </div>
      </div>
      <div className={styles.lessons} data-few={lessons.length <= 3}>
        {lessons.map((lesson) => (
          <VideoCard key={lesson.Id} lesson={lesson} onPress={onPress} />
        ))}
      </div>
    </CoveringPart>
  );
}

/**
 * The share button stands beside the play button, not inside it, so copying a link does not also
 * start the video, and no button is nested in another.
 */
function VideoCard({ lesson, onPress }: { lesson: VideoLessonRecord; onPress(lesson: VideoLessonRecord): void }) {
  const language = useLanguage();
  // Only the first video supplies the picture, teacher, duration, progress and link, though a
  // press passes on the whole lesson.
  const video = lesson.Videos[0];
  // A lesson without videos has nothing to show or play and gets no card.
  if (!video) return null;
  // Missing progress counts as 0, and fractions are rounded, so 30.6 reads 31%. The styles get
  // data-far from the rounded value: 31 sets it, 30 does not.
  const percent = Math.round(video.Progress || 0);

  // The user is told of the copy only when copyText reports success. The id is appended directly
  // to the configured prefix, so any separator has to be part of that prefix.
  const copyLink = async () => {
    if (await copyText(config.ShortLink.VideoLesson + video.Id)) {
      tellUser('cpshortlink');
    }
  };

  return (
    <article className={styles.card}>
      <button type="button" className={styles.play} onClick={() => onPress(lesson)}>
        <span className={styles.thumbnail}>
          <img src={video.ThumbnailURL} alt="" draggable={false} />
          <Candy icon={Play} color="sun" isFilled />
        </span>
        <span className={styles.name}>{lesson.Name}</span>
        <span className={styles.fact}>
          <UserRound />
          <span>{video.TeacherName}</span>
        </span>
        <span className={styles.fact}>
          <Clock />
          <span>{formatTime(video.Duration)}</span>
        </span>
        <span className={styles.watched} data-far={percent > 30} style={{ '--watched': `${percent}%` } as CSSProperties}>
          <span>{percent}%</span>
        </span>
      </button>
      <HoverButton
        className={styles.share}
        height={11}
        backgroundColor="#dff5fd"
        backgroundColorActive="#8ad9f5"
        aria-label={copyLabel[language]}
        onPress={() => void copyLink()}
      >
        <Share2 />
      </HoverButton>
    </article>
  );
}
