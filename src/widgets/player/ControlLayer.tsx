import { Maximize, Pause, Play, Volume2, VolumeOff } from 'lucide-react';
import { type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react';
import { useLanguage } from '@/core';
import { device } from '@/platform';
import type { CustomStyles } from './customStyles';
import { remainingTime } from './rules';
import { SeekBar, Track } from './SeekBar';
import type { Playback } from './VideoPlayer';
import styles from './VideoPlayer.module.css';

/** How the controls behave; every one is optional. */
export interface ControlSettings {
  hideControlsOnStart?: boolean;
  /** Milliseconds until the bar hides itself. */
  controlsTimeout?: number;
  disableControlsAutoHide?: boolean;
  disableSeek?: boolean;
  disableFullscreen?: boolean;
  /** A tap on the picture plays and pauses as well. */
  pauseOnPress?: boolean;
  fullScreenOnLongPress?: boolean;
  onShowControls?(): void;
  /** Told when the bar begins to wait for its hiding. */
  onHideControls?(): void;
}

/** Parts the settings of the controls from what belongs to the video itself. */
export function splitSettings<Props extends ControlSettings>({
  hideControlsOnStart,
  controlsTimeout,
  disableControlsAutoHide,
  disableSeek,
  disableFullscreen,
  pauseOnPress,
  fullScreenOnLongPress,
  onShowControls,
  onHideControls,
  ...rest
}: Props): [ControlSettings, Omit<Props, keyof ControlSettings>] {
  const look = { hideControlsOnStart, controlsTimeout, disableControlsAutoHide, disableSeek, disableFullscreen };
  return [{ ...look, pauseOnPress, fullScreenOnLongPress, onShowControls, onHideControls }, rest];
}

interface Props extends ControlSettings {
  playback: Playback;
  isMuted: boolean;
  hasMuteButton: boolean;
  /** Width of the video by its height. */
  aspect: number;
  customStyles: CustomStyles;
  onTogglePlay(): void;
  onToggleMute(): void;
  onFullScreen(): void;
  onDragStart(): void;
  onDrag(fraction: number): void;
  onDragEnd(isPlaying: boolean): void;
}

const words = {
  play: ['Play', 'Phát'],
  pause: ['Pause', 'Tạm dừng'],
  mute: ['Sound', 'Âm thanh'],
  fullScreen: ['Full screen', 'Toàn màn hình'],
  position: ['Position', 'Vị trí phát'],
  video: ['Video', 'Video'],
} as const;

const longPress = 500;
/** A full-screen player of the system's own is there on every device but Android's. */
const hasFullScreen = device.system !== 'android';

/** What lies over the video: a bar with buttons that hides itself, and a thin line in its place. */
export function ControlLayer({
  playback,
  isMuted,
  hasMuteButton,
  aspect,
  customStyles: custom,
  hideControlsOnStart = false,
  controlsTimeout = 2000,
  disableControlsAutoHide = false,
  disableSeek = false,
  disableFullscreen = false,
  pauseOnPress = false,
  fullScreenOnLongPress = false,
  onShowControls,
  onHideControls,
  onTogglePlay,
  onToggleMute,
  onFullScreen,
  ...drag
}: Props) {
  const { isPlaying, progress, currentTime, duration } = playback;
  const language = useLanguage();
  const [isShown, setShown] = useState(!hideControlsOnStart);
  const pressedAt = useRef(0);

  const timer = useRef(0);
  const hideLater = () => {
    onHideControls?.();
    if (disableControlsAutoHide) return;
    clearTimeout(timer.current);
    timer.current = window.setTimeout(() => setShown(false), controlsTimeout);
  };
  const show = () => {
    onShowControls?.();
    setShown(true);
    hideLater();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a player that starts by itself hides its bar at once
  useEffect(() => {
    if (isPlaying) hideLater();
    return () => clearTimeout(timer.current);
  }, []);

  const togglePlay = () => {
    onTogglePlay();
    show();
  };
  const press = (event: { timeStamp: number }) => {
    if (hasFullScreen && fullScreenOnLongPress && event.timeStamp - pressedAt.current >= longPress) return onFullScreen();
    if (pauseOnPress) togglePlay();
    else show();
  };
  const button = (label: string, icon: ReactNode, onPress: () => void, style?: CSSProperties) => (
    <button
      type="button"
      className={styles.button}
      style={{ ...custom.controlButton, ...style }}
      aria-label={label}
      onClick={onPress}
    >
      {icon}
    </button>
  );
  const iconStyle = custom.controlIcon;
  const PlayIcon = isPlaying ? Pause : Play;

  return (
    <>
      <button
        type="button"
        className={styles.touchArea}
        style={{ aspectRatio: aspect }}
        aria-label={words.video[language]}
        onPointerDown={(event) => {
          pressedAt.current = event.timeStamp;
        }}
        onClick={press}
      />
      {isPlaying && !isShown ? (
        <div className={styles.line} style={custom.seekBarFullWidth}>
          <Track progress={progress} custom={custom} />
        </div>
      ) : (
        <div className={styles.controls} style={custom.controls}>
          {button(
            words[isPlaying ? 'pause' : 'play'][language],
            <PlayIcon style={{ ...iconStyle, ...custom.playIcon }} />,
            togglePlay,
            custom.playControl,
          )}
          <SeekBar
            {...drag}
            playback={playback}
            label={words.position[language]}
            custom={custom}
            isFixed={disableSeek}
            onDragEnd={(wasPlaying) => {
              drag.onDragEnd(wasPlaying);
              show();
            }}
          />
          <span className={styles.time}>{remainingTime(duration, currentTime)}</span>
          {hasMuteButton &&
            button(words.mute[language], isMuted ? <VolumeOff style={iconStyle} /> : <Volume2 style={iconStyle} />, () => {
              onToggleMute();
              show();
            })}
          {hasFullScreen &&
            !disableFullscreen &&
            button(words.fullScreen[language], <Maximize style={iconStyle} />, onFullScreen)}
        </div>
      )}
    </>
  );
}
