import { useIsFocused } from '@react-navigation/core';
import {
  type CSSProperties,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { stage, useCovered } from '@/platform';
import { usePlayback } from '@/widgets';
import { FilmControls } from './FilmControls';
import { useFullPage } from './useFullPage';
import styles from './VideoCustom.module.css';

/** By this the stages drive a film or clip. */
export interface VideoHandle {
  setSpeed(rate: number): void;
  setPlay(isPlaying: boolean): void;
  /** To this second of the film, wherever its clip begins. */
  setSeek(seconds: number): void;
  isPlay(): boolean;
  /** While the pupil chooses a speed he hears it. Under any other popup a film holds still. */
  setChoosingSpeed(isChoosing: boolean): void;
}

interface VideoCustomProps {
  source: { uri: string };
  /** Its box on the page. */
  initStyle?: CSSProperties;
  autoPlay?: boolean;
  /** The part of the film that is played, in seconds; an end of -1 is the film's own. */
  timeLimit?: { start: number; end: number };
  /** Told with each picture that is drawn: what is said can be lit at its second. */
  onProgress?(report: { currentTime: number }): void;
  onEnd?(): void;
  onSpeedPressed?(rate: number): void;
  onEnterFullscreen?(): void;
  onExitFullscreen?(): void;
  rightTopMenu?: ReactNode;
  ref?: Ref<VideoHandle>;
}

/** As wide as an upright page. */
export const filmSize = { width: stage.short, height: (stage.short * 9) / 16 };

/** The films of the course: whole ones, and clips out of them. */
export function VideoCustom({
  source,
  initStyle,
  autoPlay = true,
  timeLimit = { start: 0, end: -1 },
  onProgress,
  onEnd,
  onSpeedPressed,
  onEnterFullscreen,
  onExitFullscreen,
  rightTopMenu,
  ref,
}: VideoCustomProps) {
  const box = useRef<HTMLDivElement>(null);
  const film = useRef<HTMLVideoElement>(null);
  const [{ start, end }] = useState(timeLimit);
  const [speed, setSpeed] = useState(1);
  const [hasBegun, setBegun] = useState(false);
  const [isChoosingSpeed, setChoosingSpeed] = useState(false);
  const isCovered = useCovered(box);
  /** A notice may lead to another screen at any time. */
  const isShown = useIsFocused();
  /** Where it plays from next, while it has no end to reach: before the first time, and after its end. */
  const next = useRef<number | null>(start);
  const [state, playback] = usePlayback(film, {
    speed,
    paused: !isShown || (isCovered && !isChoosingSpeed),
    restsAtEnd: true,
    onEnd() {
      next.current = start;
      setSpeed(1);
      onEnd?.();
    },
  });

  const play = () => {
    if (next.current === null) return playback.play();
    playback.play(next.current, end < 0 ? undefined : end);
    next.current = null;
  };
  const seek = (seconds: number) => {
    if (next.current !== null) next.current = seconds;
    playback.seek(seconds);
  };
  const begin = useEffectEvent(() => {
    if (autoPlay) play();
    else playback.seek(start);
  });
  useEffect(() => {
    playback.load(source.uri);
    begin();
  }, [playback, source.uri]);

  const report = useEffectEvent(() => {
    const currentTime = playback.position;
    if (currentTime > start) setBegun(true);
    onProgress?.({ currentTime });
  });
  useEffect(() => playback.followClock(() => report()), [playback]);

  useImperativeHandle(ref, () => ({
    setSpeed,
    setPlay: (isOn) => (isOn ? play() : playback.pause()),
    setSeek: seek,
    isPlay: () => playback.state.isPlaying,
    setChoosingSpeed,
  }));

  const { look, toggle } = useFullPage(box, (isFull) => (isFull ? onEnterFullscreen : onExitFullscreen)?.());
  const last = end < 0 ? state.duration : end;
  return (
    <div className={styles.place} style={initStyle}>
      <div ref={box} className={styles.box} data-full={look}>
        <video ref={film} className={styles.film} playsInline preload="auto" />
        {state.isWaiting && <span className={styles.wheel} />}
        <FilmControls
          isPlaying={state.isPlaying}
          isWaiting={!hasBegun && !state.isPlaying}
          isFull={Boolean(look)}
          speed={speed}
          seconds={{ start, end: last, now: Math.min(last, Math.max(start, state.currentTime)) }}
          rightTopMenu={rightTopMenu}
          onPlayPress={() => (state.isPlaying ? playback.pause() : play())}
          onSpeedPress={() => {
            // The list of speeds lies in the page, below a film that has left it.
            if (look === 'upright') toggle();
            onSpeedPressed?.(speed);
          }}
          onFullPress={toggle}
          onHold={() => playback.hold()}
          onSeek={(seconds) => {
            if (next.current !== null) next.current = seconds;
            playback.dragTo(seconds / state.duration);
          }}
          onLetGo={() => playback.letGo()}
        />
      </div>
    </div>
  );
}
