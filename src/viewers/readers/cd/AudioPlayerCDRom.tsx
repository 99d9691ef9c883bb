/*
 * Plays one track at a time and moves on through the list when it ends. The current track and the
 * list live in the host store, while the repeat mode, the hasty presses and the last search stay
 * in the component. Buttons, the end of a track and the list's `choose` all lead to `start`, which
 * sets the store, loads the file and records the track. `onMove` is called for moves made here,
 * not for a track chosen from outside.
 */
import { useIsFocused } from '@react-navigation/core';
import { type CSSProperties, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  AppGlobals,
  type ClassCDTrack,
  hostActions,
  hostStore,
  leaveRegistry,
  tellText,
  tellUser,
  UIStrings,
  useHost,
  useLanguage,
} from '@/core';
import { AudioPlayerImages } from '@/img/audioPlayer';
import { appState } from '@/platform';
import type { Runs } from '@/services';
import { SaveScore } from '@/viewers/scores';
import { HoverButton, Slider, timeText, usePlayback } from '@/widgets';
import styles from './CDRomScreenSc.module.css';
import { afterEnd, nextMode, positionOf, type RepeatMode, step } from './order';
import { words } from './words';

export interface CDPlayerRef {
  /** Starts a track, unless it is the current one and was started before. */
  choose(track: ClassCDTrack): void;
}

interface Props {
  IdBook: number;
  tracks: ClassCDTrack[];
  /** Folder of the sounds. */
  Path: string;
  /** What the list was searched for: with another text, the next press of a button starts its first track. */
  searched: string;
  /** Steps that wait for the network, in the list as well. */
  wishes: Runs;
  /** The player has moved on by itself. */
  onMove(track: ClassCDTrack): void;
  ref: Ref<CDPlayerRef>;
}

/**
 * Milliseconds in which a second press cancels the first.
 */
const pause = 300;
/** What ends sooner was no track. */
const shortest = 2;
/**
 * The button shows the mode that holds now, not the one a press leads to.
 */
const icons = { list: AudioPlayerImages.repeat_all, shuffle: AudioPlayerImages.shuffle, one: AudioPlayerImages.repeat_one };

/** Plays the tracks of a class CD, one after another. */
export function AudioPlayerCDRom({ IdBook, tracks, Path, searched, wishes, onMove, ref }: Props) {
  const language = useLanguage();
  const current = useHost(({ cDRom }) => cDRom.currentTrack);
  const [mode, setMode] = useState<RepeatMode>('list');
  // Kept in a ref, as counting presses needs no redraw and the count must outlast one.
  const presses = useRef({ count: 0, timer: 0 });
  const lastSearched = useRef('');
  const hasStarted = useRef(false);
  const [{ isPlaying, isWaiting, currentTime, duration }, playback] = usePlayback(undefined, {
    // Wrapped in a function because `end` is declared further down: naming it directly here would
    // throw while the component is drawn.
    onEnd: () => end(),
    onError(_error, wasPlaying) {
      // A tap on its row tries again too.
      hasStarted.current = false;
      // A file that fails while nothing plays stays unmentioned.
      if (wasPlaying) tellText(words.noSound[AppGlobals.Language]);
    },
  });

  /** A track counts as soon as it sounds; the record of it keeps nobody waiting. */
  const record = (IdClassCD: number) => {
    hasStarted.current = true;
    void SaveScore({ IdBook, IdClassCD }, 'track', { tracks: tracks.length });
  };

  const start = (track: ClassCDTrack) => {
    hostActions.updateCDRomCurrentTrack({ ...track });
    // The place in the store's list, which `go` steps through, and not in `tracks`.
    hostActions.SetCDRomCurrentIndex(positionOf(hostStore.getState().cDRom.list, track.IdClassCD));
    playback.load(encodeURI(Path + track.FileName));
    playback.play(0);
    record(track.IdClassCD);
  };
  const move = (track: ClassCDTrack) => {
    start(track);
    onMove(track);
  };

  const end = () => {
    const { list, currentTrack } = hostStore.getState().cDRom;
    // Taken before `stop()`, so that the check below judges the track that has just ended.
    const { duration: length } = playback.state;
    playback.stop();
    // A sound of 2 seconds or less stops here. Otherwise a row of broken files would be rushed
    // through one after another.
    if (length <= shortest) return;
    const next = afterEnd(tracks, list, currentTrack.IdClassCD, mode);
    if (next) move(next);
    else tellUser('ListSearchEmpty');
  };

  const toggle = () => {
    // A press that still waits for the network must not change the track after this one.
    wishes.drop();
    const track = tracks[positionOf(tracks, current.IdClassCD)];
    // Asked before the track is looked up, so that a sound can be paused even when its track isn't
    // found in `tracks`.
    if (isPlaying) playback.pause();
    else if (track) {
      playback.load(encodeURI(Path + track.FileName));
      // No place is given, unlike in `start`, which begins at 0. Going on is recorded too.
      playback.play();
      record(track.IdClassCD);
    }
  };

  const go = (by: 1 | -1) => {
    const { list, currentTrack } = hostStore.getState().cDRom;
    const isNewSearch = searched !== lastSearched.current;
    // If "abc" was typed since the last press, this one takes the first track of the list,
    // whichever button it was. The next press with the same text steps on from there.
    const next = isNewSearch ? list[0] : step(list, currentTrack.IdClassCD, by, mode);
    lastSearched.current = searched;
    if (next) move(next);
    else if (list.length === 0) tellUser('ListSearchEmpty');
    else playback.stop();
  };

  /** Two presses in haste are none. */
  const press = async (by: 1 | -1) => {
    if (!(await wishes.beginOnline('Warning', 'Warning_Offline'))) return;
    // Counted after the network has answered, and for both buttons together: previous and next
    // within 300 ms cancel each other. The time runs from the first press and later ones don't
    // prolong it.
    presses.current.count += 1;
    if (presses.current.count > 1) return;
    presses.current.timer = window.setTimeout(() => {
      const isSingle = presses.current.count === 1;
      presses.current.count = 0;
      if (isSingle) go(by);
    }, pause);
  };

  // Without a list of dependencies the handle is renewed at each drawing, so `choose` compares
  // with the track that is current now.
  useImperativeHandle(ref, () => ({
    choose: (track) => {
      if (!hasStarted.current || track.IdClassCD !== current.IdClassCD) start(track);
    },
  }));

  const isShown = useIsFocused();
  useEffect(() => {
    // Coming back into view doesn't start it again.
    if (!isShown) playback.pause();
  }, [isShown, playback]);
  useEffect(() => {
    const player = { pause: () => playback.pause() };
    // The object is changed but never replaced, so the cleanup finds the newest timer in it.
    // Clearing that keeps a waiting press from starting a track after the player has gone.
    const waiting = presses.current;
    AppGlobals.Ref.AudioPlayerCDRom = player;
    const leave = appState.subscribe((state) => state === 'background' && playback.pause());
    return () => {
      leave();
      clearTimeout(waiting.timer);
      leaveRegistry('AudioPlayerCDRom', player);
    };
  }, [playback]);

  // Until the file has told its length, the list's own is shown.
  const length = duration || Number(current.TimeAudio) / 1000 || 0;
  // In percent: 37 of 185 seconds give 20. It is capped, as the list's length may be shorter than
  // the sound, and a length of 0 gives 0 instead of a division by it.
  const share = length > 0 ? Math.min(1, currentTime / length) * 100 : 0;
  // A plain function and not a component: one defined in here would be a new type at each drawing,
  // and React would mount its buttons anew.
  const button = (label: string, picture: { src: string }, onPress: () => void, className = '', isBusy = false) => (
    <HoverButton
      className={`${styles.button} ${className}`}
      height="50%"
      backgroundColorActive="#40657a"
      aria-label={label}
      onPress={onPress}
    >
      <img src={picture.src} alt="" />
      {isBusy && <span className={styles.wheel} />}
    </HoverButton>
  );
  return (
    <section className={styles.player}>
      <div className={styles.disc}>
        <img src={AudioPlayerImages.cdromlogo.src} alt="" />
        <h2>{current.NameAudio}</h2>
        <p>By ZI001</p>
      </div>
      <div className={styles.times}>
        <time>{timeText(Math.floor(currentTime))}</time>
        <time>{timeText(length)}</time>
        <Slider
          label={words.position[language]}
          className={styles.slider}
          style={{ '--share': `${share}%` } as CSSProperties}
          step="any"
          value={share}
          onTouch={() => playback.hold()}
          onLetGo={() => playback.letGo()}
          onChange={(value) => playback.dragTo(value / 100)}
        />
      </div>
      <div className={styles.buttons}>
        {button(words.previous[language], AudioPlayerImages.prev, () => void press(-1))}
        {button(
          UIStrings[isPlaying ? 'Pause' : 'Play'][language],
          isPlaying ? AudioPlayerImages.pause : AudioPlayerImages.play,
          toggle,
          styles.main,
          isWaiting,
        )}
        {button(words.next[language], AudioPlayerImages.prev, () => void press(1), styles.next)}
        {button(
          words[mode][language],
          icons[mode],
          async () => {
            // The mode changes after the network check has allowed it, else it stays.
            if (await wishes.beginOnline('Warning', 'Warning_Offline')) setMode(nextMode[mode]);
          },
          styles.mode,
        )}
      </div>
    </section>
  );
}
