import { type RefObject, useEffect, useEffectEvent } from 'react';
import { playingMedia } from '../playingMedia';

/** A list that is scrolled tells of it with every picture; on a slow phone these lie this many milliseconds apart. */
const betweenPictures = 300;

/** While it plays, the class may stop it: when another tab or a lesson opens, and once it is scrolled out of view. */
export function usePlaying(kind: 'film' | 'sound', isPlaying: boolean, stop: () => void, box: RefObject<Element | null>): void {
  const onStop = useEffectEvent(stop);
  useEffect(() => {
    if (!isPlaying) return;
    const forget = playingMedia.add(kind, () => onStop());
    let scrolledAt = Number.NEGATIVE_INFINITY;
    const listening = new AbortController();
    const note = ({ timeStamp }: Event) => {
      scrolledAt = timeStamp;
    };
    window.addEventListener('scroll', note, { capture: true, signal: listening.signal });
    const view = new IntersectionObserver((entries) => {
      const seen = entries.at(-1);
      if (!seen || seen.isIntersecting) return;
      // Without a size it is gone with its whole screen, which another one covers.
      if (scrolledAt > seen.time - betweenPictures || seen.boundingClientRect.width === 0) onStop();
      // A picture that has come above it only now has pushed it away.
      else box.current?.scrollIntoView({ block: 'center' });
    });
    if (box.current) view.observe(box.current);
    return () => {
      forget();
      listening.abort();
      view.disconnect();
    };
  }, [kind, isPlaying, box]);
}
