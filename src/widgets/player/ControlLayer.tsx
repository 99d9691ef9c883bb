/*
 * Draws the controls over a video and turns presses into calls on `playback`. What they show of
 * the playing comes from `state`; the layer itself keeps only whether its bar is shown, when it
 * was pressed, and the timer that hides it. While the video plays, that timer swaps the bar for
 * the thin line; otherwise the bar stays. Playing, pausing, muting and letting go of the knob end
 * in `show`, which brings the bar back and starts the wait anew.
 */
import { Maximize, Pause, Play, Volume2, VolumeOff } from 'lucide-react';
import { type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react';
import { useLanguage } from '@/core';
import { device, type Playback, type PlaybackState } from '@/platform';
import type { CustomStyles } from './customStyles';
import { remainingTime } from './rules';
import { SeekBar, Track } from './SeekBar';
import styles from './VideoPlayer.module.css';

/** How the controls behave; every one is optional. */
export interface ControlSettings {
  /**
   * Seen only while the video plays: one that stands still has its bar in any case.
   */
  hideControlsOnStart?: boolean;
  /** Milliseconds until the bar hides itself. */
  controlsTimeout?: number;
  disableControlsAutoHide?: boolean;
  disableSeek?: boolean;
  /**
   * Takes away the button alone; a long press still opens the full screen if it is set to.
   */
  disableFullscreen?: boolean;
  /** A tap on the picture plays and pauses as well. */
  pauseOnPress?: boolean;
  fullScreenOnLongPress?: boolean;
  /**
   * Told at each press that calls for the bar, even if the bar is already there.
   */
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
  // A new setting has to be named in the parameters and here. Left out above, it would stay in
  // `rest` and reach the video element; left out here, it would be lost. Settings nobody gave stay
  // undefined, so that the defaults of `ControlLayer` apply.
  const look = { hideControlsOnStart, controlsTimeout, disableControlsAutoHide, disableSeek, disableFullscreen };
  return [{ ...look, pauseOnPress, fullScreenOnLongPress, onShowControls, onHideControls }, rest];
}

interface Props extends ControlSettings {
  state: PlaybackState;
  playback: Playback;
  isMuted?: boolean;
  hasMuteButton?: boolean;
  /** Width of the video by its height. */
  aspect: number;
  customStyles?: CustomStyles;
  /** Told before the player changes. */
  onPlayPress?(): void;
  onToggleMute?(): void;
  onFullScreen?(): void;
}

/**
 * Each pair is indexed by what `useLanguage` returns, so the order within the pairs matters.
 */
const words = {
  play: ['Play', 'Phát'],
  pause: ['Pause', 'Tạm dừng'],
  mute: ['Sound', 'Âm thanh'],
  fullScreen: ['Full screen', 'Toàn màn hình'],
  position: ['Position', 'Vị trí phát'],
  video: ['Video', 'Video'],
} as const;

/**
 * In milliseconds, like the time stamps of the events it is compared with.
 */
const longPress = 500;
/** A full-screen player of the system's own is there on every device but Android's. */
const hasFullScreen = device.system !== 'android';

/** What lies over the video: a bar with buttons that hides itself, and a thin line in its place. */
export function ControlLayer({
  state,
  playback,
  isMuted = false,
  hasMuteButton = false,
  aspect,
  customStyles: custom = {},
  hideControlsOnStart = false,
  controlsTimeout = 2000,
  disableControlsAutoHide = false,
  disableSeek = false,
  disableFullscreen = false,
  pauseOnPress = false,
  fullScreenOnLongPress = false,
  onShowControls,
  onHideControls,
  onPlayPress,
  onToggleMute = () => {},
  onFullScreen = () => {},
}: Props) {
  const { progress, currentTime, duration } = state;
  // A video that is being sought counts as standing still, so the bar with the knob isn't taken
  // away from under the finger.
  const isPlaying = state.isPlaying && !state.isSeeking;
  const language = useLanguage();
  const [isShown, setShown] = useState(!hideControlsOnStart);
  const pressedAt = useRef(0);

  const timer = useRef(0);
  // Each call starts the whole wait anew: after a second press at 1500 ms, a bar due to hide at
  // 2000 ms hides at 3500 ms. Without clearing the old timer, it would vanish at the first time.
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
    // Otherwise the wait begins with the first press that calls `show`.
    if (isPlaying) hideLater();
    return () => clearTimeout(timer.current);
  }, []);

  const togglePlay = () => {
    onPlayPress?.();
    // Pausing also leads to `show`, and its timer runs on: `isShown` may turn false behind a bar
    // that stays only because the video stands still.
    if (isPlaying) playback.pause();
    else playback.play();
    show();
  };
  const press = (event: { timeStamp: number }) => {
    // The click comes when the finger lifts, so the difference is how long it was down: from 1000
    // to 1500 is just long enough. Such a press neither plays nor brings the bar back.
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
      {state.isWaiting && <span className={styles.wheel} />}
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
            state={state}
            playback={playback}
            label={words.position[language]}
            custom={custom}
            isFixed={disableSeek}
            onRelease={show}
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
