import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { addBackHandler } from './backButton';

/** Key of the screen in which a component is drawn; none above every screen. */
export const ScreenContext = createContext<string | undefined>(undefined);

interface Options {
  isOn?: boolean;
  above?: 'overCard' | 'overScreens';
}

/**
 * Offers presses of Back to a component while its screen is shown and `isOn`. `above` is for what lies above every screen: also
 * above the busy card, or below that.
 */
export function useBackHandler(handler: () => boolean, { isOn = true, above }: Options = {}): void {
  const handle = useEffectEvent(handler);
  const screen = useContext(ScreenContext);
  useEffect(() => {
    if (isOn) return addBackHandler(() => handle(), above ?? screen);
  }, [isOn, above, screen]);
}
