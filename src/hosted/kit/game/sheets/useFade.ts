import { type CSSProperties, useState } from 'react';

/** Milliseconds of each half. */
export const fadeTime = 300;

/** What a sheet shows goes, changes unseen, and comes back. */
export function useFade(): [style: CSSProperties, fade: (change: () => void) => void] {
  const [isAway, setAway] = useState(false);
  const fade = (change: () => void) => {
    setAway(true);
    setTimeout(() => {
      change();
      setAway(false);
    }, fadeTime);
  };
  return [{ opacity: isAway ? 0 : 1, transition: `opacity ${fadeTime}ms linear` }, fade];
}
