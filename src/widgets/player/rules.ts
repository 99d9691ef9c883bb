/** Where a knob stands that began at `start` and was pulled `way` along a bar of `width`. It stays on the bar. */
export const draggedTo = (start: number, way: number, width: number): number =>
  width > 0 ? Math.min(1, Math.max(0, start + way / width)) : start;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Minutes and seconds, "01:00"; hours stay minutes. Whole seconds first, or 59.6 s would read "00:60". */
export function timeText(seconds: number): string {
  const whole = Math.max(0, Math.round(seconds) || 0);
  return `${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}

/** What is left to play. A second counts until it is over. */
export const remainingTime = (duration: number, currentTime: number): string =>
  timeText(Math.floor(Math.min(duration, duration - currentTime)));
