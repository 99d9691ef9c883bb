import { useEffect, useEffectEvent } from 'react';
import { addBackHandler, addBackHandlerAbove } from './backButton';

/** Offers presses of Back to a component while it is drawn and `isOn`. `isAbove` is for what lies above every screen. */
export function useBackHandler(handler: () => boolean, { isOn = true, isAbove = false } = {}): void {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    if (!isOn) return;
    return (isAbove ? addBackHandlerAbove : addBackHandler)(() => handle());
  }, [isOn, isAbove]);
}
