import { TriangleAlert } from 'lucide-react';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { tellUser } from '@/core';
import { network, usePlacement } from '@/platform';
import { ControlLayer, usePlayback } from '@/widgets';
import styles from './Film.module.css';
import { usePlaying } from './usePlaying';

/** The first picture of a film; nothing more of it is fetched. iPhones draw none at second 0. */
export const Poster = ({ url }: { url: string }) => (
  <video className={styles.poster} src={`${url}#t=0.01`} preload="metadata" muted playsInline tabIndex={-1} aria-hidden="true" />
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

/** A film needs the network to begin with, not to go on. */
function useStart(): boolean {
  const [mayStart, setStart] = useState(false);
  useLayoutEffect(() => (mayStart ? undefined : network.subscribe(({ isConnected }) => setStart(isConnected))), [mayStart]);
  return mayStart;
}

/**
 * A film that plays at once, with the controls of the browser; a word why not while there is no network. Browsers move their seek
 * bar only along the page's own axes, so a film that lies on its side has the app's.
 */
export const Film = (props: Props) => (useStart() ? <Running {...props} /> : <Notice />);

function Running({ url, from, onPosition, onPlaying, onStop }: Props) {
  const element = useRef<HTMLVideoElement>(null);
  const { isTurned } = usePlacement();
  const [state, playback] = usePlayback(element, {
    onProgress: (seconds) => {
      if (seconds > 0) onPosition(seconds);
    },
    onError() {
      onStop();
      tellUser('CanntOpenFile');
    },
  });
  const { isPlaying } = state;
  const begin = useEffectEvent(() => playback.play(from));
  useLayoutEffect(() => {
    playback.load(url);
    begin();
  }, [playback, url]);
  usePlaying('film', isPlaying, onStop, element);
  const tell = useEffectEvent((on: boolean) => onPlaying?.(on));
  useEffect(() => tell(isPlaying), [isPlaying]);

  return (
    <>
      <video ref={element} className={styles.film} controls={!isTurned} controlsList="nodownload nofullscreen" playsInline />
      {isTurned && <ControlLayer {...{ state, playback }} aspect={16 / 9} hideControlsOnStart disableFullscreen />}
    </>
  );
}

const Notice = () => (
  <p className={styles.notice}>
    Please connect to the Internet to watch the video.
    <br />
    Vui lòng kết nối mạng để xem được video.
    <TriangleAlert />
  </p>
);
