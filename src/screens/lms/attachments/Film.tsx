import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { config } from '@/core';
import { network } from '@/platform';
import { usePlayback } from '@/widgets';
import styles from './Film.module.css';
import { usePlaying } from './usePlaying';

/** The first picture of a film; nothing more of it is fetched. iPhones draw none at second 0. */
export const Poster = ({ url }: { url: string }) => (
  <video className={styles.film} src={`${url}#t=0.01`} preload="metadata" muted playsInline tabIndex={-1} aria-hidden="true" />
);

interface Props {
  url: string;
  /** Seconds at which it begins. */
  from: number;
  onPosition(seconds: number): void;
  onPlaying?(isPlaying: boolean): void;
  /** It is out of sight, or something else wants to be seen. */
  onStop(): void;
}

const isOffline = (): boolean => {
  let isConnected = true;
  network.subscribe((state) => {
    isConnected = state.isConnected;
  })();
  return !isConnected;
};

/** A film that plays at once, with the controls of the browser. */
export function Film({ url, from, onPosition, onPlaying, onStop }: Props) {
  const element = useRef<HTMLVideoElement>(null);
  const [isMissing] = useState(isOffline);
  const [{ isPlaying }, playback] = usePlayback(element, {
    onProgress: (seconds) => {
      if (seconds > 0) onPosition(seconds);
    },
  });
  const begin = useEffectEvent(() => playback.play(from));
  useLayoutEffect(() => {
    if (isMissing) return;
    playback.load(url);
    begin();
  }, [playback, url, isMissing]);
  usePlaying('film', isPlaying, onStop, element);
  const tell = useEffectEvent((on: boolean) => onPlaying?.(on));
  useEffect(() => tell(isPlaying), [isPlaying]);

  if (isMissing) return <Notice />;
  return <video ref={element} className={styles.film} controls controlsList="nodownload nofullscreen" playsInline />;
}

const Notice = () => (
  <p className={styles.notice}>
    Please connect to the Internet to watch the video.
    <br />
    Vui lòng kết nối mạng để xem được video.
    <img src={`${config.BaseUrlVerizizAzirivApi}Content/Mobile/images/warning.gif`} alt="" />
  </p>
);
