/*
 * Joins an audio element to a button and a slider. `usePlayback` drives the element and returns
 * both the values to draw and the commands that the controls call. Besides the button, the sound
 * is paused by `usePlaying`, such as when it is scrolled out of view, and by the app going to the
 * background.
 */
import { type CSSProperties, useEffect, useLayoutEffect, useRef } from 'react';
import { tellUser, useLanguage } from '@/core';
import { AudioPlayerImages } from '@/img/audioPlayer';
import { appState } from '@/platform';
import { HoverButton, Slider, timeText, usePlayback } from '@/widgets';
import styles from './SoundPlayer.module.css';
import { usePlaying } from './usePlaying';
import { words } from './words';

/** Plays one sound: a button, a slider, and the time. Of a sound that nobody plays only the length is fetched. */
export function SoundPlayer({ url }: { url: string }) {
  const language = useLanguage();
  const box = useRef<HTMLDivElement>(null);
  const sound = useRef<HTMLAudioElement>(null);
  const [{ isPlaying, isWaiting, progress, currentTime }, playback] = usePlayback(sound, {
    onEnd: () => playback.stop(),
    // A sound that fails before anyone has played it stays silent about it. Otherwise a post with
    // a broken file would raise a message just by being drawn.
    onError: (_error, wasPlaying) => wasPlaying && tellUser('CanntOpenFile'),
  });
  // Runs again for another `url`, and what `load` returns is given to React as the cleanup.
  useLayoutEffect(() => playback.load(url), [playback, url]);
  const pause = () => playback.pause();
  const play = () => playback.play();
  usePlaying('sound', isPlaying, pause, box);
  useEffect(() => appState.subscribe((state) => state === 'background' && playback.pause()), [playback]);

  // `progress` is a share of the whole, while the slider counts in percent: 0.25 is drawn at 25,
  // and a drag to 25 goes back as 0.25.
  return (
    <div ref={box} className={styles.player}>
      <audio ref={sound} preload="metadata" />
      <img className={styles.sign} {...AudioPlayerImages.audioIcon} alt="" />
      <div className={styles.bar}>
        <HoverButton
          className={styles.button}
          height={44}
          width={44}
          backgroundColorActive="rgb(255 255 255 / 25%)"
          aria-label={words[isPlaying ? 'pause' : 'play'][language]}
          onPress={isPlaying ? pause : play}
        >
          <img src={AudioPlayerImages[isPlaying ? 'pause' : 'play'].src} alt="" />
          {isWaiting && <span className={styles.wheel} />}
        </HoverButton>
        <Slider
          label={words.position[language]}
          className={styles.slider}
          style={{ '--share': `${progress * 100}%` } as CSSProperties}
          step="any"
          value={progress * 100}
          onTouch={() => playback.hold()}
          onLetGo={() => playback.letGo()}
          onChange={(value) => playback.dragTo(value / 100)}
        />
        <time>{timeText(Math.floor(currentTime))}</time>
      </div>
    </div>
  );
}
