/*
 * Plays one sound and draws its controls, both through the one playback object that usePlayback
 * returns. Effects hand it the path and pause it when the screen loses focus or the app goes to
 * the background. Buttons and slider only send it commands; the times, the slider's place and the
 * choice between play and pause are drawn from the state that comes back with it.
 */
import { useIsFocused } from '@react-navigation/core';
import { Pause, Play, RotateCcw, RotateCw, Square } from 'lucide-react';
import { type CSSProperties, type ReactNode, useEffect } from 'react';
import { AppGlobals, config, tellText, useLanguage } from '@/core';
import { AudioPlayerImages } from '@/img/audioPlayer';
import { appState } from '@/platform';
import { HoverButton, Slider, timeText, usePlayback } from '@/widgets';
import styles from './AudioPlayer.module.css';
import { words } from './words';

interface Props {
  /** Address of the sound. */
  path: string;
  /**
   * Shown as the heading; when it is empty, the row with the two times is left out as well.
   */
  NameAudio: string;
  width: number;
  /** Four times the height of a row. */
  height: number;
  borderRadius?: number | string;
}

/**
 * In seconds. The seek and the number drawn inside the arrows both read it, but the labels in
 * words spell out 10, so a change here needs new labels too.
 */
const jump = 10;

/** Plays one sound from the moment it is drawn, and rests at its start once it is over. */
export function AudioPlayer({ path, NameAudio, width, height, borderRadius }: Props) {
  const language = useLanguage();
  const [{ isPlaying, isWaiting, currentTime, duration, progress }, playback] = usePlayback(undefined, {
    autoplay: true,
    // Reading playback inside its own declaration works because the callback runs later, once the
    // sound has ended and the name is assigned.
    onEnd: () => playback.stop(),
    onError: (_error, wasPlaying) => wasPlaying && tellText(words.noSound[AppGlobals.Language]),
  });
  // React takes what load returns as the cleanup, so it must be a function or nothing; the same
  // holds for subscribe below.
  useEffect(() => playback.load(path), [playback, path]);
  const isShown = useIsFocused();
  // Only the loss of focus acts: coming back to the screen leaves the sound paused until play is
  // pressed.
  useEffect(() => {
    if (!isShown) playback.pause();
  }, [isShown, playback]);
  useEffect(() => appState.subscribe((state) => state === 'background' && playback.pause()), [playback]);

  // Keeps the target between 0 and the duration: in a sound of 63 seconds, forward from 58 gives
  // 63 and not 68, and back from 4 gives 0 and not -6. While the duration is 0, each jump lands on
  // 0.
  const jumpSeconds = (delta: number) => playback.seek(Math.min(Math.max(0, playback.position + delta), duration));
  const button = (name: 'back' | 'forward' | 'play' | 'pause' | 'stop', icon: ReactNode, onPress: () => void) => (
    <HoverButton
      className={styles.button}
      height="50%"
      backgroundColor={name === 'back' || name === 'forward' ? undefined : 'rgba(0,142,211,0.05)'}
      backgroundColorActive="rgba(0,142,211,0.15)"
      aria-label={words[name][language]}
      onPress={onPress}
    >
      {icon}
    </HoverButton>
  );

  return (
    <div className={styles.player} style={{ '--wide': `${width}px`, '--row': `${height / 4}px` } as CSSProperties}>
      <div
        className={styles.cover}
        style={{
          borderRadius,
          backgroundImage: `url("${config.BaseUrlVerizizAzirivApi}Content/images/Mobile/bg-PopupAudio.png")`,
        }}
      >
        <img src={AudioPlayerImages.cdromlogo.src} alt="" />
      </div>
      <h3>{NameAudio}</h3>
      {NameAudio && (
        <div className={styles.times}>
          <time>{timeText(Math.floor(currentTime))}</time>
          <time>{timeText(Math.floor(duration))}</time>
        </div>
      )}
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
      <div className={styles.buttons}>
        {button('back', <Jump icon={<RotateCcw />} />, () => jumpSeconds(-jump))}
        {button('forward', <Jump icon={<RotateCw />} />, () => jumpSeconds(jump))}
        {isPlaying
          ? button('pause', isWaiting ? <PauseWithWheel /> : <Pause fill="currentcolor" />, () => playback.pause())
          : button('play', <Play fill="currentcolor" />, () => playback.play())}
        {button('stop', <Square fill="currentcolor" />, () => playback.stop())}
      </div>
    </div>
  );
}

/** Until the sound is heard. */
const PauseWithWheel = () => (
  <>
    <Pause fill="currentcolor" />
    <span className={styles.wheel} />
  </>
);

/** A turning arrow around the seconds that it takes. */
const Jump = ({ icon }: { icon: ReactNode }) => (
  <span className={styles.jump}>
    {icon}
    <small>{jump}</small>
  </span>
);
