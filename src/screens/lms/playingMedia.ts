type Kind = 'film' | 'sound';

const playing = new Map<() => void, Kind>();

/** The films and sounds that play in the open class. */
export const playingMedia = {
  /** Told when one begins to play; called, the answer takes it out again. */
  add(kind: Kind, pause: () => void): () => void {
    playing.set(pause, kind);
    return () => playing.delete(pause);
  },

  /** Pauses the films or the sounds, or all of them. */
  pause(wanted?: Kind): void {
    for (const [pause, kind] of [...playing]) if (!wanted || kind === wanted) pause();
  },
};
