import { NavigationRouteContext } from '@react-navigation/core';
import { useContext, useEffect, useEffectEvent } from 'react';
import { addBackHandler } from './backButton';

/**
 * Offers presses of Back to a component while its screen is shown and `isOn`. `isAbove` is for what lies above every screen.
 */
export function useBackHandler(handler: () => boolean, { isOn = true, isAbove = false } = {}): void {
  const handle = useEffectEvent(handler);
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (isOn) return addBackHandler(() => handle(), isAbove ? undefined : screen);
  }, [isOn, isAbove, screen]);
}
