import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { addBackHandler } from './backButton';

/** Key of the screen in which a component is drawn; none above every screen. */
export const ScreenContext = createContext<string | undefined>(undefined);

/**
 * Offers presses of Back to a component while its screen is shown and `isOn`. `isAbove` is for what lies above every screen.
 */
export function useBackHandler(handler: () => boolean, { isOn = true, isAbove = false } = {}): void {
  const handle = useEffectEvent(handler);
  const screen = useContext(ScreenContext);
  useEffect(() => {
    if (isOn) return addBackHandler(() => handle(), isAbove ? undefined : screen);
  }, [isOn, isAbove, screen]);
}
