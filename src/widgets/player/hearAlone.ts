import type { Playback } from '@/platform';

/** What started last. */
let heard: Playback | null = null;

/** Nobody understands two at once: what starts pauses what plays. One that is only held still goes on later. */
export function hearAlone(playback: Playback): void {
  if (heard !== playback && heard?.isHeard) heard.pause();
  heard = playback;
}
