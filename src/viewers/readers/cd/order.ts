import type { ClassCDTrack } from '@/core';

export type RepeatMode = 'list' | 'shuffle' | 'one';

export const nextMode: Record<RepeatMode, RepeatMode> = { list: 'shuffle', shuffle: 'one', one: 'list' };

type Id = number | undefined;
type Tracks = readonly ClassCDTrack[];

export const positionOf = (tracks: Tracks, id: Id): number => tracks.findIndex(({ IdClassCD }) => IdClassCD === id);

export function search(tracks: Tracks, text: string): ClassCDTrack[] {
  const wanted = text.toUpperCase();
  return tracks.filter(({ NameAudio }) => (NameAudio ?? '').toUpperCase().includes(wanted));
}

/** Any other track of the list; the current one only if there is no other. */
function anyOther(shown: Tracks, id: Id, random: () => number): ClassCDTrack | undefined {
  const others = shown.filter(({ IdClassCD }) => IdClassCD !== id);
  return others[Math.floor(random() * others.length)] ?? shown[0];
}

/** What follows a track that has ended. After the last one, and after one that a search has hidden, the list begins anew. */
export function afterEnd(
  tracks: Tracks,
  shown: Tracks,
  id: Id,
  mode: RepeatMode,
  random = Math.random,
): ClassCDTrack | undefined {
  if (mode === 'one') return tracks[positionOf(tracks, id)];
  if (mode === 'shuffle') return anyOther(shown, id, random);
  return shown[positionOf(shown, id) + 1] ?? shown[0];
}

/** Where the buttons lead. Before the first track there is none. */
export function step(shown: Tracks, id: Id, by: 1 | -1, mode: RepeatMode, random = Math.random): ClassCDTrack | undefined {
  const position = positionOf(shown, id);
  if (position === -1) return shown[0];
  if (by === -1 && mode !== 'shuffle') return shown[position - 1];
  if (position === shown.length - 1) return shown[0];
  return mode === 'shuffle' ? anyOther(shown, id, random) : shown[position + 1];
}
