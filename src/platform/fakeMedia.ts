/*
 * Imitates a media element for tests: calls change the fields at once, while most events follow
 * through a 5 ms timer. The run method plays in small steps and moves vitest's clock along, so
 * fake timers must be on before it is called.
 */
import { vi } from 'vitest';

/** For tests: an element that tells what happens to it as late as a browser's does. */
export class Media extends EventTarget {
  paused = true;
  ended = false;
  seeking = false;
  readonly HAVE_FUTURE_DATA = 3;
  readyState = 4;
  duration = 40;
  playbackRate = 1;
  defaultPlaybackRate = 1;
  error = null;
  isRefused = false;
  files: string[] = [];
  private place = 0;

  private tell(...events: string[]): void {
    setTimeout(() => {
      this.seeking = false;
      for (const event of events) this.dispatchEvent(new Event(event));
    }, 5);
  }
  set src(address: string) {
    this.files.push(address);
    this.paused = true;
    this.place = 0;
    // With "silent" in the address nothing is told, and play() then reports "waiting" instead of
    // "playing".
    this.readyState = address.includes('silent') ? 0 : 4;
    if (this.readyState) this.tell(address.includes('missing') ? 'error' : 'loadedmetadata');
  }
  /** Asks for the file anew. */
  load(): void {
    this.src = this.files.at(-1) ?? '';
  }
  get currentTime(): number {
    return this.place;
  }
  set currentTime(seconds: number) {
    this.place = seconds;
    this.ended = false;
    this.seeking = true;
    this.tell('timeupdate', 'seeked');
  }
  async play(): Promise<void> {
    this.paused = false;
    this.tell('play', this.readyState ? 'playing' : 'waiting');
    if (this.isRefused) throw new DOMException('', 'NotAllowedError');
  }
  pause(): void {
    this.paused = true;
    this.tell('timeupdate', 'pause');
  }
  /** The clock moves on; the element reports four times a second. */
  run(seconds: number): void {
    // Twenty steps of 0.05 s make a second: run(2) takes up to 40 and reports at every fifth, 250
    // ms apart. A listener that pauses ends the loop early.
    for (let step = 0; step < seconds * 20 && !this.paused && !this.ended; step++) {
      this.place = Math.min(this.duration, this.place + 0.05);
      if (step % 5 === 4) this.dispatchEvent(new Event('timeupdate'));
      if (this.place >= this.duration) this.finish();
      vi.advanceTimersByTime(50);
    }
  }
  /**
   * Told without the timer, so listeners have run before the loop checks its condition again.
   */
  private finish(): void {
    this.ended = true;
    this.paused = true;
    for (const event of ['timeupdate', 'pause', 'ended']) this.dispatchEvent(new Event(event));
  }
}
