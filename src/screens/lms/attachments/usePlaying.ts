import { type RefObject, useEffect, useEffectEvent } from 'react';
import { playingMedia } from '../playingMedia';

/** While it plays, the class may stop it: when another tab or a lesson opens, and once it is scrolled out of view. */
export function usePlaying(kind: 'film' | 'sound', isPlaying: boolean, stop: () => void, box: RefObject<Element | null>): void {
  const onStop = useEffectEvent(stop);
  useEffect(() => {
    if (!isPlaying) return;
    const forget = playingMedia.add(kind, () => onStop());
    const view = new IntersectionObserver((entries) => {
      if (entries.at(-1)?.isIntersecting === false) onStop();
    });
    if (box.current) view.observe(box.current);
    return () => {
      forget();
      view.disconnect();
    };
  }, [kind, isPlaying, box]);
}
