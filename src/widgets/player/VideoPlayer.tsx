import { type ComponentProps, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { AppGlobals } from '@/core';
import { fullScreen, logger } from '@/platform';
import { ControlLayer, type ControlSettings, splitSettings } from './ControlLayer';
import type { CustomStyles } from './customStyles';
import { fractionOf } from './rules';
import styles from './VideoPlayer.module.css';

export interface MediaSource {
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

export interface Playback {
  /** What the player was told; `paused` may hold the video still all the same. */
  isPlaying: boolean;
  progress: number;
  currentTime: number;
  duration: number;
  isSeeking: boolean;
}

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
  duration: givenDuration,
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
  const [playback, setPlayback] = useState<Playback>({
    isPlaying: autoplay,
    progress: 0,
    currentTime: 0,
    duration: 0,
    isSeeking: false,
  });
  const [isMuted, setMuted] = useState(defaultMuted);

  // Holders call several operations in a row: each one has to see what the last one did.
  const now = useRef(playback);
  const change = (part: Partial<Playback>) => {
    now.current = { ...now.current, ...part };
    setPlayback(now.current);
  };

  const seek = (seconds: number) => {
    if (surface.current && Number.isFinite(seconds)) surface.current.currentTime = Math.max(0, seconds);
  };
  const playTime = (seconds: number) => {
    seek(seconds);
    change({ progress: fractionOf(seconds, now.current.duration), currentTime: seconds, isPlaying: true });
  };
  useImperativeHandle(ref, () => ({
    seek,
    playTime,
    play: () => playTime(0),
    pause: () => change({ isPlaying: false }),
    resume: () => change({ isPlaying: true }),
    stop: () => {
      change({ isPlaying: false, progress: 0, currentTime: 0 });
      seek(0);
    },
    getDuration: async () => now.current.duration,
  }));

  const address = video?.uri;
  const lastAddress = useRef(address);
  useLayoutEffect(() => {
    if (lastAddress.current === address) return;
    lastAddress.current = address;
    change({ progress: 0, currentTime: 0, duration: 0 });
  });

  // After every drawing, since the video also stops by itself: at its end, and when another file takes its place.
  useLayoutEffect(() => {
    const element = surface.current;
    const isHeld = paused || !playback.isPlaying;
    if (!element || !address || element.paused === isHeld) return;
    if (isHeld) return element.pause();
    element.play().catch((error: DOMException) => {
      // Browsers refuse sound that no tap asked for: the play button then waits for one.
      if (error.name === 'NotAllowedError') change({ isPlaying: false });
    });
  });

  useLayoutEffect(() => () => void reportWatched(now.current.progress), []);

  /** The device, or the full-screen player, may stop and start the video by itself. */
  const follow = () => {
    const element = surface.current;
    if (!element || element.ended || paused || now.current.isSeeking) return;
    if (element.paused === now.current.isPlaying) change({ isPlaying: !element.paused });
  };

  const progress = () => {
    const element = surface.current;
    // A still video reports a position only because it was moved there.
    if (!element || element.paused || now.current.isSeeking) return;
    const { currentTime } = element;
    onProgress?.({ currentTime });
    change({ currentTime, progress: fractionOf(currentTime, givenDuration || now.current.duration) });
  };

  const openFullScreen = async () => {
    const element = surface.current;
    if (element && !(await fullScreen.enter(element))) element.webkitEnterFullscreen?.();
  };
  const closeFullScreen = () => {
    if (document.fullscreenElement === surface.current) fullScreen.leave();
    else surface.current?.webkitExitFullscreen?.();
  };

  const end = () => {
    void reportWatched(1);
    if (endWithThumbnail) closeFullScreen();
    seek(0);
    change({ progress: 1, isPlaying: loop });
    // Last, so that a holder may start the next file at once.
    onEnd?.();
  };

  return (
    <div className={styles.wrapper} style={{ width: videoWidth, height: videoHeight, ...customStyles.wrapper }}>
      <video
        playsInline
        preload="auto"
        {...surfaceProps}
        ref={surface}
        src={address}
        width={videoWidth}
        height={videoHeight}
        muted={muted || isMuted}
        className={styles.surface}
        style={{ objectFit: resizeMode, ...customStyles.videoWrapper }}
        onLoadStart={() => onLoadStart?.()}
        onLoadedMetadata={({ currentTarget }) => {
          const duration = Number.isFinite(currentTarget.duration) ? currentTarget.duration : 0;
          onLoad?.({ duration });
          change({ duration });
        }}
        onTimeUpdate={progress}
        onPlay={follow}
        onPause={follow}
        onEnded={end}
        onError={({ currentTarget: { error } }) => logger.error('Error Video', error?.code, error?.message)}
      />
      {isShowControl && (
        <ControlLayer
          playback={playback}
          isMuted={isMuted}
          hasMuteButton={!muted && !disableVolume}
          aspect={videoWidth / videoHeight}
          customStyles={customStyles}
          {...controlSettings}
          onTogglePlay={() => {
            onPlayPress?.();
            change({ isPlaying: !now.current.isPlaying });
          }}
          onToggleMute={() => {
            onMutePress?.(!isMuted);
            setMuted(!isMuted);
          }}
          onFullScreen={openFullScreen}
          onDragStart={() => change({ isSeeking: true, isPlaying: false })}
          onDrag={(fraction) => {
            const currentTime = fraction * now.current.duration;
            change({ progress: fraction, currentTime });
            seek(currentTime);
          }}
          onDragEnd={(isPlaying) => change({ isSeeking: false, isPlaying })}
        />
      )}
    </div>
  );
}
