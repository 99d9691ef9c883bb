/** Seconds of a subtitle's time: "0:01:09.5", "00:01:09,500", or plain seconds. */
export const secondsOf = (time: string | number): number =>
  String(time)
    .replace(',', '.')
    .split(':')
    .reduce((sum, part) => 60 * sum + (Number.parseFloat(part) || 0), 0);

/** Number of the line that was begun last: between two lines, and after the last, the one before stays. -1 before the first. */
export const lineAt = (lines: readonly { startTime: string | number }[], seconds: number): number =>
  lines.findLastIndex(({ startTime }) => secondsOf(startTime) < seconds);
