/** Seconds of a subtitle's time: "0:01:09.5", "00:01:09,500", or plain seconds. */
export const secondsOf = (time: string | number): number =>
  String(time)
    .replace(',', '.')
    .split(':')
    .reduce((sum, part) => 60 * sum + (Number.parseFloat(part) || 0), 0);

interface Line {
  startTime: string | number;
  endTime: string | number;
}

/** Number of the line that is spoken at a second. Between two lines, and after the last, the one before stays. */
export function lineAt(lines: readonly Line[], seconds: number, shown: number): number {
  const spoken = lines.findIndex(({ startTime, endTime }) => secondsOf(startTime) < seconds && seconds < secondsOf(endTime));
  return spoken < 0 ? shown : spoken;
}
