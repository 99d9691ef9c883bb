import { type CSSProperties, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { usePlayback } from '@/widgets';
import type { VideoHandle } from '../questions';

interface VideoCustomProps {
  source: { uri: string };
  initStyle?: CSSProperties;
  autoPlay?: boolean;
  /** The part of the film that is played, in seconds; an end of -1 is the film's own. */
  timeLimit?: { start: number; end: number };
  onProgress?(report: { currentTime: number }): void;
  onEnd?(): void;
  onSpeedPressed?(rate: number): void;
  onEnterFullscreen?(): void;
  onExitFullscreen?(): void;
  rightTopMenu?: ReactNode;
  ref?: Ref<VideoHandle>;
}

/** The films of the course. */
export function VideoCustom({
  source,
  initStyle,
  autoPlay = true,
  timeLimit = { start: 0, end: -1 },
  onProgress,
  onEnd,
  rightTopMenu,
  ref,
}: VideoCustomProps) {
  const film = useRef<HTMLVideoElement>(null);
  const [speed, setSpeed] = useState(1);
  const [{ isPlaying }, playback] = usePlayback(film, {
    speed,
    onEnd,
    onProgress: (currentTime) => onProgress?.({ currentTime }),
  });
  const { start, end } = timeLimit;
  useEffect(() => {
    playback.load(source.uri);
    if (autoPlay) playback.play(start, end < 0 ? undefined : end);
  }, [playback, source.uri, autoPlay, start, end]);
  useImperativeHandle(ref, () => ({
    setSpeed,
    setPlay: (isOn) => (isOn ? playback.play() : playback.pause()),
    setSeek: (seconds) => playback.seek(seconds),
    isPlay: () => isPlaying,
  }));
  return (
    <div style={{ position: 'relative', ...initStyle }}>
      <video ref={film} controls playsInline style={{ width: '100%', height: '100%' }} />
      <div style={{ position: 'absolute', top: 0, right: 0 }}>{rightTopMenu}</div>
    </div>
  );
}
