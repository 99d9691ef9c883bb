import type { PageSpread, StoryPage } from '@/core';
import { createSound, Playback, sleep } from '@/platform';
import { Runs } from '@/services';
import type { Side } from '@/widgets';
import { hasSound, placeInFilm, type Spoken, type Step, stepsOf, wordAt } from './steps';

export interface ReadingState {
  /** The spread that is read, or made ready for it. */
  spread: number;
  isPlaying: boolean;
  /** Everything on the spread has been read. */
  isOver: boolean;
  isAutoPlay: boolean;
  isRepeating: boolean;
  /** Lights whole sentences in place of words. */
  lightsSentences: boolean;
  /** The page whose film is shown in place of its picture. */
  film: Side | null;
  /** On screen. What is covered or hidden isn't read. */
  isShown: boolean;
  /** How long the spread stays before auto-play turns it, in milliseconds. */
  stay: number;
}

interface Opening {
  spread: number;
  /** What is read of it; null for nothing. */
  pages: PageSpread<StoryPage> | null;
  isLast: boolean;
  /** Folder of the files. */
  Path: string;
  /** Ends when the pictures are there. */
  drawn: Promise<unknown>;
}

const sides = { left: 'p1', right: 'p2' } as const;
/** For each file of a spread. Without an answer the spread is read without it. */
const patience = 10_000;
/** Pages can't be turned while the spread gets ready, though no longer than this. */
const lock = 2000;
/** A word lights up with the picture that is drawn next, which is half a frame late on average. */
const lead = 8;
/** A sentence without sound stays lit after its last word would have begun. */
const lastWord = 800;

/** Reads a spread aloud, sentence by sentence. While one sounds, everything goes by the sound's own clock. */
export class Reading {
  state: ReadingState = {
    spread: 0,
    isPlaying: false,
    isOver: false,
    isAutoPlay: false,
    isRepeating: false,
    lightsSentences: false,
    film: null,
    isShown: true,
    stay: 1000,
  };
  private sentences: Spoken[] = [];
  private steps: Step[] = [];
  /** The step that is done; -1 before the first. */
  private at = -1;
  private repeated: number | null = null;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private readyBy: number | null = null;
  /** Whether it is read on after what covers it now; null while nothing does. */
  private goesOn: boolean | null = null;

  /** One element for all sentences: iPhones let it sound by itself once a tap has started it. */
  private readonly voice = new Playback({
    onEnd: () => this.run(this.at + 1),
    onError: (_error, wasPlaying) => wasPlaying && this.readWithoutSound(),
  });
  /** They keep the files of the spread at hand. */
  private sounds: Playback[] = [];
  private readonly films = new Map<Side, Playback>();
  private readonly openings = new Runs();
  private readonly listeners = new Set<() => void>();

  /** Answers what ends it. */
  readonly start = (): (() => void) => {
    const release = this.voice.attach(new Audio());
    const unfollow = this.voice.subscribe(this.followDevice);
    return () => {
      this.close();
      unfollow();
      release?.();
    };
  };

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
  readonly getState = (): ReadingState => this.state;

  /** For lit words: also told at each drawn frame of a sound. */
  readonly followWords = (listener: () => void): (() => void) => {
    const leave = [this.subscribe(listener), this.voice.followClock(listener)];
    return () => {
      for (const each of leave) each();
    };
  };

  isLit(spread: number, sentence: number, word: number): boolean {
    const step = this.steps[this.at];
    const spoken = this.sentences[sentence];
    if (spread !== this.state.spread || step?.sentence !== sentence || step.does === 'endPage' || !spoken) return false;
    if (!spoken.sound) return true;
    const last = step.does === 'linger' ? spoken.times.length - 1 : wordAt(spoken.times, this.voice.position * 1000 + lead);
    return this.state.lightsSentences ? last >= 0 : last === word;
  }

  get isLocked(): boolean {
    return this.readyBy !== null && performance.now() < this.readyBy;
  }

  /** Gets a spread ready, and reads it as soon as its pictures are drawn and its files have come. */
  async open({ spread, pages, isLast, Path, drawn }: Opening): Promise<void> {
    this.close();
    const isOld = this.openings.begin();
    this.readyBy = performance.now() + lock;
    this.change({ spread, isRepeating: false, isAutoPlay: this.state.isAutoPlay && !isLast, stay: 1000 });

    const loadPage = async (side: Side): Promise<Spoken[]> => {
      const page = pages?.[sides[side]];
      const film = page?.VideoUrl && this.load(`${Path}Video/${page.VideoUrl}`);
      const sentences = await Promise.all(
        (page?.ListSentence ?? []).map(async (sentence) => {
          const address = Path + sentence.SoundName;
          const length = hasSound(sentence) ? await this.load(address) : null;
          const times = sentence.ListWord.map(({ Time }) => Time);
          return { side, times, sound: length === null ? null : address, length: length ?? 0 };
        }),
      );
      await film;
      return sentences;
    };
    const [left, right] = await Promise.all([loadPage('left'), loadPage('right'), Promise.race([drawn, sleep(patience)])]);
    if (isOld()) return;
    this.readyBy = null;
    this.sentences = [...left, ...right];
    this.steps = stepsOf(this.sentences);
    if (this.state.isShown || this.steps.length === 0) this.run(0);
    if (this.goesOn !== null) this.cover(true);
  }

  /** Ends the reading of a spread, or drops one that still gets ready. */
  close(): void {
    this.openings.drop();
    this.readyBy = null;
    clearTimeout(this.timer);
    this.voice.stop();
    this.endFilms();
    for (const sound of this.sounds) sound.release();
    this.sounds = [];
    this.sentences = [];
    this.steps = [];
    this.at = -1;
    this.repeated = null;
    this.change({ isPlaying: false, isOver: false });
  }

  /** Seconds; null if the file can't be had. */
  private load(address: string): Promise<number | null> {
    return new Promise((resolve) => {
      const giveUp = setTimeout(() => resolve(null), patience);
      const settle = (length: number | null) => {
        clearTimeout(giveUp);
        resolve(length);
      };
      this.sounds.push(createSound(address, { onLoad: settle, onError: () => settle(null) }));
    });
  }

  private run(position: number): void {
    clearTimeout(this.timer);
    const { repeated } = this;
    const isPast = repeated !== null && (this.steps[position]?.sentence ?? Number.POSITIVE_INFINITY) > repeated;
    this.at = this.state.isRepeating && isPast ? this.positionOf(repeated) : position;
    const step = this.steps[this.at];
    if (!step) {
      this.change({ isPlaying: false, isOver: true });
      return;
    }
    this.change({ isPlaying: true, isOver: false });
    if (step.does === 'speak') this.speak(step.sentence);
    else
      this.timer = setTimeout(() => {
        if (step.does === 'endPage') this.endFilms();
        this.run(this.at + 1);
      }, step.wait);
  }

  private speak(sentence: number): void {
    const spoken = this.sentences[sentence];
    if (!spoken) return;
    if (this.sentences[sentence - 1]?.side !== spoken.side) this.showFilm(spoken.side);
    if (spoken.sound) {
      this.voice.load(spoken.sound);
      this.voice.play(0);
    } else this.timer = setTimeout(() => this.run(this.at + 1), (spoken.times.at(-1) ?? 0) + lastWord);
  }

  private readWithoutSound(): void {
    const step = this.steps[this.at];
    const spoken = step?.does === 'speak' && this.sentences[step.sentence];
    if (!spoken) return;
    spoken.sound = null;
    this.run(this.at);
  }

  private positionOf(sentence: number): number {
    return this.steps.findIndex((step) => step.sentence === sentence);
  }

  /** The device may stop a sound, as when a call comes in, or refuse to start one without a tap. */
  private readonly followDevice = (): void => {
    const { isPlaying } = this.voice.state;
    if (this.isSounding() && isPlaying !== this.state.isPlaying) this.change({ isPlaying });
  };

  private isSounding(): boolean {
    const step = this.steps[this.at];
    return step?.does === 'speak' && !!this.sentences[step.sentence]?.sound;
  }

  pause(): void {
    if (!this.state.isPlaying) return;
    clearTimeout(this.timer);
    this.voice.pause();
    for (const film of this.films.values()) film.pause();
    this.change({ isPlaying: false });
  }

  togglePlay(): void {
    if (this.state.isPlaying) this.pause();
    else if (this.at === -1 || this.state.isOver) this.readFromStart();
    else {
      if (this.state.film) this.films.get(this.state.film)?.play();
      if (this.isSounding()) this.voice.play();
      else this.run(this.at);
    }
  }

  /** What still gets ready begins by itself. */
  private readFromStart(): void {
    if (this.readyBy !== null) return;
    this.endFilms();
    if (this.steps.length === 0) {
      // Pages without words end at once: who turns them must see that anew.
      this.change({ isOver: false });
      this.timer = setTimeout(() => this.run(0));
    } else this.run(0);
  }

  /** Reads on from a sentence that was touched. */
  touch(sentence: number): void {
    const position = this.positionOf(sentence);
    const spoken = this.sentences[sentence];
    if (!spoken) return;
    if (this.state.isRepeating) this.repeated = sentence;
    this.endFilms();
    this.run(position);
    this.showFilm(spoken.side, placeInFilm(this.sentences, sentence));
  }

  toggleRepeat(): void {
    const isRepeating = !this.state.isRepeating;
    if (isRepeating) this.repeated = this.steps[this.at]?.sentence ?? this.repeated;
    this.change({ isRepeating });
  }

  toggleLight(): void {
    this.change({ lightsSentences: !this.state.lightsSentences });
  }

  toggleAutoPlay(): void {
    const isAutoPlay = !this.state.isAutoPlay;
    this.change({ isAutoPlay, stay: this.steps.length === 0 ? 300 : 1000 });
    if (isAutoPlay) this.readFromStart();
  }

  /** Nothing goes on by itself when it comes back. */
  show(isShown: boolean): void {
    if (!isShown) this.pause();
    this.change({ isShown });
  }

  /** Under a message it waits, and goes on after it. */
  cover(isCovered: boolean): void {
    const { isPlaying, isShown } = this.state;
    if (isCovered) this.pause();
    else if (this.goesOn && isShown) this.togglePlay();
    this.goesOn = isCovered ? isPlaying : null;
  }

  /** The film of a page of the spread shown; answers what takes it away. */
  keepFilm(side: Side, film: Playback): () => void {
    this.films.set(side, film);
    return () => {
      if (this.films.get(side) === film) this.films.delete(side);
    };
  }

  private showFilm(side: Side, from?: number): void {
    this.films.get(side)?.play(from);
    this.change({ film: side });
  }

  private endFilms(): void {
    for (const film of this.films.values()) film.stop();
    this.change({ film: null });
  }

  private change(part: Partial<ReadingState>): void {
    const isNew = Object.entries(part).some(([key, value]) => this.state[key as keyof ReadingState] !== value);
    if (!isNew) return;
    this.state = { ...this.state, ...part };
    for (const listener of this.listeners) listener();
  }
}
