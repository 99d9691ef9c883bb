import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { isFocusLost, returnFocus } from './returnFocus';
import styles from './settle.module.css';

/** Milliseconds in which the second half of a double tap comes. */
const doubleTap = 400;

type Press = Pick<PointerEvent, 'clientX' | 'clientY' | 'timeStamp'>;

/** Takes all touches, or those at one place, until the time is over or the answer is called. */
function putShield(time: number, at?: Press): () => void {
  const shield = document.createElement('div');
  shield.className = styles.shield ?? '';
  if (at) {
    shield.style.inset = `${at.clientY}px auto auto ${at.clientX}px`;
    shield.dataset.small = '';
  }
  // A field that has just taken the focus keeps it.
  shield.addEventListener('mousedown', (event) => event.preventDefault());
  document.body.append(shield);
  // An animation begins with the next picture: however slow a device is, nobody has seen the change before.
  shield.animate([], time).onfinish = () => shield.remove();
  return () => shield.remove();
}

/**
 * What has just come up takes no touch for a moment: one that began before, or the second half of a double tap, was meant for
 * what lay there until then. The answer ends that moment early.
 */
export const settle = (): (() => void) => putShield(doubleTap);

/**
 * Does so whenever something else is shown in this place. The focus doesn't get lost with what was there: back at the first
 * thing, what had led away has it again. A place is known by its heading, if that isn't the screen's first one.
 */
export function useSettling(shown: unknown, place?: RefObject<Element | null>): void {
  const [{ first, last, left }, setLast] = useState({ first: shown, last: shown, left: null as Element | null });
  // Asked before a field of the new thing takes the focus.
  if (last !== shown) setLast({ first, last: shown, left: last === first ? document.activeElement : left });
  const opener = shown === first ? left : null;
  const drawn = useRef(shown);
  useLayoutEffect(() => {
    if (drawn.current === shown) return;
    drawn.current = shown;
    // By then whatever takes the focus by itself has it, and what fades in can be given it.
    const timer = setTimeout(() => isFocusLost() && returnFocus(opener, place?.current), 50);
    const wake = settle();
    return () => {
      clearTimeout(timer);
      wake();
    };
  }, [shown, opener, place]);
}

/** The second half of a double tap on what is gone by now would press what lay below. */
export function ignoreSecondTap(press: Press): void {
  const left = press.timeStamp + doubleTap - performance.now();
  if (left > 0) putShield(left, press);
}
