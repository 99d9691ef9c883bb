/** The played share, 0 to 1; 0 as long as nobody knows how long the video is. */
export const fractionOf = (seconds: number, duration: number): number =>
  duration > 0 ? Math.min(1, Math.max(0, seconds / duration)) : 0;

/** Where a knob stands that began at `start` and was pulled `way` along a bar of `width`. It stays on the bar. */
export const draggedTo = (start: number, way: number, width: number): number =>
  width > 0 ? Math.min(1, Math.max(0, start + way / width)) : start;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** What is left to play as minutes and seconds; hours stay minutes. */
export function remainingTime(duration: number, currentTime: number): string {
  const left = Math.min(duration, Math.max(0, duration - currentTime));
  return `${twoDigits(left / 60)}:${twoDigits(left % 60)}`;
}
