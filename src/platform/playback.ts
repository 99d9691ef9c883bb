import { logger } from './logger';
import { network } from './network';

export interface PlaybackState {
  /** What it was told; `paused` or a held knob keep it still all the same. */
  isPlaying: boolean;
  /** A finger holds the knob of its slider. */
  isSeeking: boolean;
  /** The played share, 0 to 1. After the end it stays 1, though playing begins anew from the start. */
  progress: number;
  /** Seconds, as last reported; `position` is exact. */
  currentTime: number;
  /** Seconds; 0 until the file has told its length, and for good where it doesn't. */
  duration: number;
  /** The file has come and can be played. */
  isLoaded: boolean;
  /** It should be heard, and what comes next isn't there yet. */
  isWaiting: boolean;
}

export interface PlaybackSettings {
  /** Plays as soon as it has a file. */
  autoplay?: boolean;
  /** Holds it still, whatever it was told. */
  paused?: boolean;
  /** 1 is the speed of the recording. Without it the browser's own controls may change it. */
  speed?: number;
  loop?: boolean;
  /** At its end a film goes on showing its last picture. Otherwise it goes back to the first. */
  restsAtEnd?: boolean;
  /** Length by which the played share is reckoned in place of the file's own. */
  duration?: number;
  onLoad?(duration: number): void;
  /** It can be heard from now on, also if the browser's own controls have started it. */
  onStart?(): void;
  /** Told where it is while it plays, and when it was moved. A finger on the knob knows by itself. */
  onProgress?(seconds: number): void;
  /** The file, or the part that was asked for, has been played. */
  onEnd?(): void;
  /** The file is odd or missing, or its server silent. Nobody is told of what nobody wanted to hear. */
  onError?(error: MediaError | null, wasPlaying: boolean): void;
}

/** The played share, 0 to 1; 0 as long as nobody knows how long the file is. */
export const fractionOf = (seconds: number, duration: number): number =>
  duration > 0 ? Math.min(1, Math.max(0, seconds / duration)) : 0;

const atStart = { progress: 0, currentTime: 0 };
/** So long a file may need to begin. Browsers don't tell before that whether anything comes: a slow network needs most of it. */
const patience = 30_000;

function empty(element: HTMLMediaElement): void {
  element.pause();
  element.removeAttribute('src');
  element.load();
}

/**
 * Plays sound and film on one element, without a face. It can be given file after file: iPhones start a sound
 * without a tap only on an element that a tap has started before.
 */
export class Playback {
  state: PlaybackState = { isPlaying: false, isSeeking: false, isLoaded: false, isWaiting: false, duration: 0, ...atStart };
  private element: HTMLMediaElement | null = null;
  private address: string | null = null;
  private listening = new AbortController();
  private readonly listeners = new Set<() => void>();

  /** Where the part that was asked for ends. */
  private until = Number.POSITIVE_INFINITY;
  /** The element was moved by a finger or by its end, and has still to say so. */
  private isMovedUnheard = false;
  private hasEnded = false;
  private silence: ReturnType<typeof setTimeout> | undefined;
  /** Its server was silent: the next try asks anew. */
  private isGivenUp = false;

  private readonly clockListeners = new Set<() => void>();
  private frame = 0;

  constructor(private settings: PlaybackSettings = {}) {
    if (settings.autoplay) this.state.isPlaying = true;
  }

  /** Plays on this element from now on; answers what gives it back. */
  readonly attach = (element: HTMLMediaElement | null): (() => void) | undefined => {
    if (!element) return;
    this.release();
    this.element = element;
    this.listening = new AbortController();
    const on = (event: keyof HTMLMediaElementEventMap, listener: () => void) =>
      element.addEventListener(event, listener, { signal: this.listening.signal });
    on('loadedmetadata', this.takeLength);
    on('timeupdate', this.report);
    on('seeked', this.settle);
    on('play', () => {
      this.follow();
      this.settings.onStart?.();
    });
    on('pause', () => {
      this.follow();
      this.wait();
    });
    on('waiting', this.wait);
    on('playing', this.wait);
    on('ended', this.end);
    on('error', this.fail);
    if (this.address) element.src = this.address;
    this.apply();
    return () => this.release();
  };

  /** Ends it for good, and frees what the browser keeps for the element. Nothing is reported afterwards. */
  release(): void {
    const { element } = this;
    this.listening.abort();
    clearTimeout(this.silence);
    this.element = null;
    if (element) empty(element);
  }

  /** Also with every drawing of a view: only what has changed touches the element, which may just have been paused by the device. */
  setUp(settings: PlaybackSettings): void {
    const { paused, speed } = this.settings;
    this.settings = settings;
    if (paused !== settings.paused || speed !== settings.speed) this.apply();
  }

  /** Takes another file. It goes on playing if it was. */
  load(address: string | null | undefined): void {
    if ((address ?? null) === this.address) return;
    this.address = address ?? null;
    this.until = Number.POSITIVE_INFINITY;
    this.hasEnded = false;
    this.isGivenUp = false;
    clearTimeout(this.silence);
    if (address && this.element) this.element.src = address;
    else if (this.element) empty(this.element);
    this.change({ ...atStart, duration: 0, isLoaded: false, isWaiting: false });
  }

  /** Goes on, or plays from a second on, to the end or to another second. */
  play(from?: number, until = Number.POSITIVE_INFINITY): void {
    if (from !== undefined) {
      this.until = until;
      this.seek(from);
      this.change({ currentTime: from, progress: fractionOf(from, this.state.duration) });
    }
    this.change({ isPlaying: true });
  }

  pause(): void {
    this.change({ isPlaying: false });
  }

  /** Pauses at the start. */
  stop(): void {
    this.change({ isPlaying: false, ...atStart });
    this.seek(0);
  }

  seek(seconds: number): void {
    this.move(seconds, false);
  }

  /** A finger takes the knob: it stands still until the finger lets go. */
  hold(): void {
    this.change({ isSeeking: true });
  }

  dragTo(fraction: number): void {
    const currentTime = fraction * this.state.duration;
    this.change({ progress: fraction, currentTime });
    this.move(currentTime, true);
  }

  letGo(): void {
    this.change({ isSeeking: false });
  }

  /** Seconds, by the sound's own clock. */
  get position(): number {
    return this.hasEnded ? this.state.currentTime : (this.element?.currentTime ?? 0);
  }

  /** Held still, it isn't heard, whatever it was told. */
  get isHeard(): boolean {
    return this.element?.paused === false;
  }

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** For what has to keep up with the sound, such as lit words: calls at each drawn frame, and when it was moved. */
  readonly followClock = (listener: () => void): (() => void) => {
    this.clockListeners.add(listener);
    this.watchClock();
    return () => void this.clockListeners.delete(listener);
  };

  /** What it was told, in difference to what the element tells. */
  private change(part: Partial<PlaybackState>): void {
    this.state = { ...this.state, ...part };
    this.apply();
    this.note({});
  }

  private note(part: Partial<PlaybackState>): void {
    this.state = { ...this.state, ...part };
    for (const listener of this.listeners) listener();
  }

  /** Makes the element do what it was told. It also stops by itself: at its end, and when it takes another file. */
  private apply(): void {
    const { element, state, settings } = this;
    if (!element || !this.address) return;
    const { speed } = settings;
    // The next file begins at the default speed.
    if (speed && element.playbackRate !== speed) element.playbackRate = element.defaultPlaybackRate = speed;

    const isHeld = settings.paused || state.isSeeking || !state.isPlaying;
    if (element.paused === isHeld) return;
    if (isHeld) element.pause();
    else this.start(element);
  }

  private start(element: HTMLMediaElement): void {
    this.hasEnded = false;
    if (element.error || this.isGivenUp) element.load();
    this.isGivenUp = false;
    element.play().catch((error: DOMException) => {
      // Browsers refuse sound that no tap asked for: the play button then waits for one.
      if (error.name === 'NotAllowedError') this.change({ isPlaying: false });
    });
    this.watchClock();
  }

  private move(seconds: number, isUnheard: boolean): void {
    const { element } = this;
    if (!element || !Number.isFinite(seconds)) return;
    this.hasEnded = false;
    this.isMovedUnheard = isUnheard && element.readyState > 0;
    element.currentTime = Math.max(0, seconds);
  }

  private readonly settle = (): void => {
    if (!this.element?.seeking) this.isMovedUnheard = false;
  };

  private readonly takeLength = (): void => {
    const length = this.element?.duration ?? 0;
    const duration = Number.isFinite(length) ? length : 0;
    this.settings.onLoad?.(duration);
    this.note({ duration, isLoaded: true });
    // The rest may take as long as it likes, and what was given up has come after all.
    clearTimeout(this.silence);
    this.isGivenUp = false;
  };

  private readonly report = (): void => {
    this.tellClock();
    if (!this.element || this.state.isSeeking || this.isMovedUnheard) return;
    const { currentTime } = this.element;
    this.settings.onProgress?.(currentTime);
    this.note({ currentTime, progress: fractionOf(currentTime, this.settings.duration || this.state.duration) });
  };

  /** The device, or the browser's own controls, may stop and start it too. */
  private readonly follow = (): void => {
    const { element, state } = this;
    if (!element || element.ended || this.settings.paused || state.isSeeking) return;
    if (element.paused === state.isPlaying) this.note({ isPlaying: !element.paused });
  };

  private readonly end = (): void => {
    if (!this.settings.restsAtEnd) this.move(0, true);
    this.hasEnded = true;
    this.change({ progress: 1, currentTime: this.state.duration, isPlaying: this.settings.loop ?? false });
    // Last, so that a holder may start the next file at once.
    this.settings.onEnd?.();
  };

  /** Browsers wait for a silent server as long as it likes. */
  private readonly wait = (): void => {
    const { element, state } = this;
    if (!element) return;
    const isWaiting = !element.paused && element.readyState < element.HAVE_FUTURE_DATA;
    if (isWaiting !== state.isWaiting) this.note({ isWaiting });
    clearTimeout(this.silence);
    if (isWaiting && !state.isLoaded) this.silence = setTimeout(this.giveUp, patience);
  };

  private readonly giveUp = (): void => {
    this.isGivenUp = true;
    this.fail();
  };

  private readonly fail = (): void => {
    const { isPlaying } = this.state;
    this.change({ isPlaying: false });
    this.settings.onError?.(this.element?.error ?? null, isPlaying);
    if (!this.state.isLoaded) this.loadAfterBreak();
  };

  /** Unless it has another file by then, or was asked to play this one and loads it already. */
  private loadAfterBreak(): void {
    const { element, address } = this;
    network.afterBreak(() => {
      if (element && element === this.element && address === this.address && (element.error || this.isGivenUp)) element.load();
    });
  }

  private watchClock(): void {
    const isWatched = this.clockListeners.size > 0 || this.until < Number.POSITIVE_INFINITY;
    if (this.frame || !isWatched || !this.element || this.element.paused) return;
    this.frame = requestAnimationFrame(() => {
      this.frame = 0;
      this.tellClock();
      this.watchClock();
    });
  }

  private tellClock(): void {
    for (const listener of this.clockListeners) listener();
    if (!this.state.isPlaying || this.position < this.until) return;
    this.until = Number.POSITIVE_INFINITY;
    this.change({ isPlaying: false });
    this.settings.onEnd?.();
  }
}

/** A sound that nobody sees. Whoever makes it releases it. */
export function createSound(address: string, settings?: PlaybackSettings): Playback {
  const sound = new Playback({ onError: (error) => logger.warn('Sound:', error?.message), ...settings });
  sound.attach(new Audio());
  sound.load(address);
  return sound;
}

/** Plays a short sound and releases it; a sound that can't be played is left out. */
export const playOnce = (address: string): Promise<void> =>
  new Promise((resolve) => {
    const sound = createSound(address);
    sound.subscribe(() => {
      if (sound.state.isPlaying) return;
      sound.release();
      resolve();
    });
    sound.play();
  });
