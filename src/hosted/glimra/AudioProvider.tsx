/*
 * Holds one looping sound for everything below the provider, which components start and stop
 * through useAudio. Their calls only set a flag; an effect passes it on to the sound once that has
 * loaded.
 */
import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { createSound, type Playback } from '@/platform';
import home_audio from './home_audio.mp3';

interface Music {
  /** Whether the music should sound. */
  playing: boolean;
  play(): void;
  stop(): void;
}

/**
 * Used where no provider is above: calls do nothing.
 */
const AudioContext = createContext<Music>({ playing: false, play() {}, stop() {} });

export const useAudio = (): Music => useContext(AudioContext);

/** The music behind every screen. It goes on where it was paused, and ends with the app. */
export function AudioProvider({ children }: { children: ReactNode }) {
  const [playing, setPlaying] = useState(false);
  const [loaded, setLoaded] = useState(false);
  const sound = useRef<Playback | null>(null);

  useEffect(() => {
    const made = createSound(home_audio, { loop: true, onLoad: () => setLoaded(true) });
    sound.current = made;
    return () => made.release();
  }, []);

  useEffect(() => {
    // A play() before loading is not lost: the effect runs again when loaded changes, and reads
    // playing then.
    if (!loaded) return;
    if (playing) sound.current?.play();
    else sound.current?.pause();
  }, [playing, loaded]);

  const music = useMemo(() => ({ playing, play: () => setPlaying(true), stop: () => setPlaying(false) }), [playing]);
  return <AudioContext value={music}>{children}</AudioContext>;
}
