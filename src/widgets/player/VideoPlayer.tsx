import { type ComponentProps, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { AppGlobals, tellUser } from '@/core';
import { fullScreen, logger } from '@/platform';
import { ControlLayer, type ControlSettings, splitSettings } from './ControlLayer';
import type { CustomStyles } from './customStyles';
import { usePlayback } from './usePlayback';
import styles from './VideoPlayer.module.css';

interface MediaSource {
  uri: string;
  type?: string;
}

/** What a holder drives the player with. */
export interface VideoPlayerRef {
  /** From the start. */
  play(): void;
  playTime(seconds: number): void;
  pause(): void;
  resume(): void;
  stop(): void;
  seek(seconds: number): void;
  /** Seconds; 0 until the file has told its length. */
  getDuration(): Promise<number>;
}

interface OwnProps extends ControlSettings {
  ref?: Ref<VideoPlayerRef>;
  video?: MediaSource | null;
  /** Size of the picture, in pixels of the stage; 0 × 0 plays sound alone. */
  videoWidth?: number;
  videoHeight?: number;
  resizeMode?: 'contain' | 'cover' | 'fill';
  autoplay?: boolean;
  /** Holds the video still, whatever the player was told. */
  paused?: boolean;
  defaultMuted?: boolean;
  muted?: boolean;
  loop?: boolean;
  /** Length by which the played share is reckoned in place of the file's own. */
  duration?: number;
  isShowControl?: boolean;
  disableVolume?: boolean;
  /** The full-screen player closes at the end. */
  endWithThumbnail?: boolean;
  customStyles?: CustomStyles;
  onLoadStart?(): void;
  onLoad?(report: { duration: number }): void;
  onProgress?(report: { currentTime: number }): void;
  onEnd?(): void;
  /** Told before the player changes. */
  onPlayPress?(): void;
  onMutePress?(isMuted: boolean): void;
}

/** Anything else is handed to the video element. */
export type VideoPlayerProps = OwnProps &
  Omit<ComponentProps<'video'>, keyof OwnProps | 'src' | 'style' | 'className' | 'controls' | 'autoPlay' | 'children'>;

type AppleVideo = HTMLVideoElement & { webkitEnterFullscreen?(): void; webkitExitFullscreen?(): void };

/** A pupil who watches a video lesson is credited with the share that was watched. */
async function reportWatched(fraction: number): Promise<void> {
  try {
    await AppGlobals.Ref.VideoLessonFrame?.GetProcess(fraction);
  } catch (error) {
    logger.error('Error in VideoPlayer componentWillUnmount: ', error);
  }
}

/** Plays one video or sound file. Its holder drives it by `ref`, or leaves that to the user and the control layer. */
export function VideoPlayer({
  ref,
  video,
  videoWidth = 1280,
  videoHeight = 720,
  resizeMode = 'contain',
  autoplay = false,
  paused = false,
  defaultMuted = false,
  muted = false,
  loop = false,
  duration,
  isShowControl = true,
  endWithThumbnail = false,
  customStyles = {},
  onLoadStart,
  onLoad,
  onProgress,
  onEnd,
  disableVolume = false,
  onPlayPress,
  onMutePress,
  ...others
}: VideoPlayerProps) {
  const [controlSettings, surfaceProps] = splitSettings(others);
  const surface = useRef<AppleVideo>(null);
  const [isMuted, setMuted] = useState(defaultMuted);
  const [state, playback] = usePlayback(surface, {
    autoplay,
    paused,
    loop,
    duration,
    onLoad: (seconds) => onLoad?.({ duration: seconds }),
    onProgress: (currentTime) => onProgress?.({ currentTime }),
    onEnd() {
      void reportWatched(1);
      if (endWithThumbnail) closeFullScreen();
      onEnd?.();
    },
    onError(error, wasPlaying) {
      logger.error('Error Video', error?.code, error?.message);
      if (wasPlaying && isShowControl) tellUser('Check_Network');
    },
  });
  useImperativeHandle(ref, () => ({
    seek: (seconds) => playback.seek(seconds),
    playTime: (seconds) => playback.play(seconds),
    play: () => playback.play(0),
    pause: () => playback.pause(),
    resume: () => playback.play(),
    stop: () => playback.stop(),
    getDuration: async () => playback.state.duration,
  }));
  useLayoutEffect(() => playback.load(video?.uri), [playback, video?.uri]);
  useLayoutEffect(() => () => void reportWatched(playback.state.progress), [playback]);

  const openFullScreen = async () => {
    const element = surface.current;
    if (element && !(await fullScreen.enter(element))) element.webkitEnterFullscreen?.();
  };
  const closeFullScreen = () => {
    if (document.fullscreenElement === surface.current) fullScreen.leave();
    else surface.current?.webkitExitFullscreen?.();
  };

  return (
    <div className={styles.wrapper} style={{ width: videoWidth, height: videoHeight, ...customStyles.wrapper }}>
      <video
        playsInline
        preload="auto"
        {...surfaceProps}
        ref={surface}
        width={videoWidth}
        height={videoHeight}
        muted={muted || isMuted}
        className={styles.surface}
        style={{ objectFit: resizeMode, ...customStyles.videoWrapper }}
        onLoadStart={() => onLoadStart?.()}
      />
      {isShowControl && (
        <ControlLayer
          state={state}
          playback={playback}
          isMuted={isMuted}
          hasMuteButton={!muted && !disableVolume}
          aspect={videoWidth / videoHeight}
          customStyles={customStyles}
          {...controlSettings}
          onPlayPress={onPlayPress}
          onToggleMute={() => {
            onMutePress?.(!isMuted);
            setMuted(!isMuted);
          }}
          onFullScreen={openFullScreen}
        />
      )}
    </div>
  );
}
