import { BaseNavigationContainer, createNavigationContainerRef } from '@react-navigation/core';
import { useLayoutEffect, useState } from 'react';
import { AppGlobals, describeError, NavigationService, type RouteName, watchDatabase } from '@/core';
import { appState, device, keepAwake, links, logger, onScriptError } from '@/platform';
import { LogUserActivity } from '@/services';
import { DeepLinkHandler } from './DeepLinkHandler';
import { DialogConformLogin } from './DialogConformLogin';
import { applyLock, lockOnReturn, readShownParts } from './orientationPolicy';
import { RootStack } from './RootStack';

const navigation = createNavigationContainerRef();

/** An error may have struck the log queue itself; it gets a moment to recover. */
const logDelay = 600;

let activeRoute: RouteName = 'PelorinMainSc';
let logTimer: ReturnType<typeof setTimeout> | undefined;

function errorHandler(error: unknown, isFatal: boolean): void {
  if (!isFatal) logger.error('Uncaught:', error);
  const record = describeError(error, isFatal);
  if (record) logTimer = setTimeout(() => LogUserActivity.addLogException(record), logDelay);
}

function onRouteChange(): void {
  const route = NavigationService.getCurrentScreen()?.routeName;
  if (!route || route === activeRoute) return;
  activeRoute = route;
  applyLock(lockOnReturn(route, readShownParts()));
}

/** What exists once above all screens. Answers what takes it down. */
function start(): () => void {
  AppGlobals.HasNotch = device.hasNotch;
  keepAwake(true);
  NavigationService.setTopLevelNavigator(navigation);
  const open = (url: string | null) => void DeepLinkHandler.handleOpenURL({ url });
  const releases = [
    watchDatabase(),
    onScriptError((error) => errorHandler(error, false)),
    appState.subscribe((state) => {
      if (state === 'active') applyLock(lockOnReturn(activeRoute, readShownParts()));
      else logger.info('App state:', state);
    }),
    links.subscribe(open),
  ];
  open(links.initial());
  return () => {
    clearTimeout(logTimer);
    for (const release of releases) release();
  };
}

/** Every screen of the app, and what serves them all. Drawn once the settings are known, which services read. */
export function Screens() {
  const [isStarted, setStarted] = useState(false);
  // Before the browser paints, so that the tab bar that stands there already doesn't blink.
  useLayoutEffect(() => {
    const stop = start();
    setStarted(true);
    return stop;
  }, []);
  if (!isStarted) return null;
  return (
    <>
      <BaseNavigationContainer ref={navigation} onStateChange={onRouteChange}>
        <RootStack onScreenError={(error) => errorHandler(error, true)} />
      </BaseNavigationContainer>
      <DialogConformLogin />
    </>
  );
}
