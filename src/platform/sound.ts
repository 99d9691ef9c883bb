import { logger } from './logger';

interface SoundOptions {
  loop?: boolean;
  /** 0 to 1. */
  volume?: number;
  /** Told once it can be played, with its length in seconds. */
  onLoad?(duration: number | null): void;
  /** The end of a playback: true when it was played to its end, false when it broke off. */
  onEnd?(finished: boolean): void;
  onProgress?(seconds: number, duration: number): void;
  onError?(error: unknown): void;
}

export interface Sound {
  /** Answers whether the sound has started; browsers refuse it before the user's first tap. */
  play(): Promise<boolean>;
  pause(): void;
  /** Pauses and goes back to the start. */
  stop(): void;
  seek(seconds: number): void;
  /** Ends the sound for good; nothing is reported afterwards. */
  release(): void;
  /** Seconds; null until they are known. */
  readonly duration: number | null;
  readonly position: number;
  readonly isPlaying: boolean;
}

export function createSound(url: string, options: SoundOptions = {}): Sound {
  const player = new Audio();
  const released = new AbortController();
  const on = (event: string, listener: () => void) => player.addEventListener(event, listener, { signal: released.signal });
  player.preload = 'auto';
  player.loop = options.loop ?? false;
  player.volume = options.volume ?? 1;
  let isStarted = false;

  const readDuration = () => (Number.isFinite(player.duration) ? player.duration : null);
  const end = (finished: boolean) => {
    if (isStarted) options.onEnd?.(finished);
    isStarted = false;
  };
  on('loadedmetadata', () => options.onLoad?.(readDuration()));
  on('ended', () => end(true));
  on('timeupdate', () => options.onProgress?.(player.currentTime, readDuration() ?? 0));
  on('error', () => {
    options.onError?.(player.error);
    end(false);
  });
  player.src = url;

  return {
    async play() {
      if (released.signal.aborted) return false;
      isStarted = true;
      try {
        await player.play();
        return true;
      } catch (error) {
        // A pause that comes before the start is no failure.
        const isFailure = !released.signal.aborted && (error as Error).name !== 'AbortError';
        if (isFailure) logger.warn('Sound:', error);
        if (isFailure) end(false);
        return false;
      }
    },
    pause: () => player.pause(),
    stop() {
      isStarted = false;
      player.pause();
      if (player.readyState > 0) player.currentTime = 0;
    },
    seek(seconds) {
      player.currentTime = seconds;
    },
    release() {
      released.abort();
      player.pause();
      player.removeAttribute('src');
      player.load();
    },
    get duration() {
      return readDuration();
    },
    get position() {
      return player.currentTime;
    },
    get isPlaying() {
      return !player.paused && !player.ended;
    },
  };
}

/** Plays a short sound and releases it; a sound that can't be played is left out. */
export function playOnce(url: string): Promise<void> {
  return new Promise((resolve) => {
    try {
      const sound = createSound(url, {
        onEnd() {
          sound.release();
          resolve();
        },
      });
      void sound.play();
    } catch (error) {
      logger.warn('Sound:', error);
      resolve();
    }
  });
}
