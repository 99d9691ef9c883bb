import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { boxOnStage, moveTime, useBackHandler, usePlacement } from '@/platform';

/** On an upright page a film fills it turned; on a wide one it leaves the stage and fills all of the page. */
type Look = 'turned' | 'upright';

/** Milliseconds that it takes to fill the page. */
const growth = 500;

/** Where the box lies in its page, in the measure of the way it fills the screen. */
function placeOf({ parentElement: place }: HTMLElement, look: Look) {
  if (!place) return {};
  const { left, top, width, height } = look === 'turned' ? boxOnStage(place) : place.getBoundingClientRect();
  return { left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px`, transform: 'rotate(0deg)' };
}

/** Lets a film's box grow until it fills the screen, and go back to its place. The element stays where it is: moved, it would load anew. */
export function useFullPage(box: RefObject<HTMLElement | null>, onChange: (isFull: boolean) => void) {
  const { middle } = usePlacement();
  const isWide = middle.x > middle.y;
  const [isFull, setFull] = useState(false);
  /** Until it is back in its place. */
  const [isAway, setAway] = useState(false);
  /** Milliseconds that the last movement had left. One that turns it round begins there. */
  const left = useRef(0);
  const look: Look | undefined = isAway ? (isWide ? 'upright' : 'turned') : undefined;

  useLayoutEffect(() => {
    const element = box.current;
    if (look !== 'upright' || !element) return;
    element.popover = 'manual';
    element.showPopover();
    return () => {
      element.popover = null;
    };
  }, [look, box]);

  useLayoutEffect(() => {
    const element = box.current;
    if (!look || !element) return;
    const inPlace = { ...placeOf(element, look), offset: isFull ? 0 : 1 };
    const duration = moveTime(growth);
    const moving = element.animate([inPlace], { duration, easing: 'ease-in-out', fill: 'forwards' });
    moving.currentTime = left.current;
    if (!isFull) moving.onfinish = () => setAway(false);
    return () => {
      left.current = duration - Number(moving.currentTime);
      moving.cancel();
    };
  }, [isFull, look, box]);

  const toggle = () => {
    setFull(!isFull);
    setAway(true);
    onChange(!isFull);
  };
  const back = () => {
    toggle();
    return true;
  };
  useBackHandler(back, { isOn: isFull });
  return { look, toggle };
}
