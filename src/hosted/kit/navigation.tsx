import { CommonActions, type ParamListBase } from '@react-navigation/core';
import { StackActions, type StackNavigationState } from '@react-navigation/routers';
import { type ComponentType, type ReactNode, useLayoutEffect } from 'react';
import { createStack, ScreenBoundary } from '@/widgets';
import type { Events } from './events';
import { parseJson } from './format';
import type { Manners } from './manners';

interface Navigator {
  getState(): StackNavigationState<ParamListBase>;
  dispatch(action: { type: string }): void;
  /** That of the host's screen in which the app is drawn. */
  getParent(): Navigator | undefined;
}

export interface OpenRoute {
  routeName: string;
  params: unknown;
  key: string;
}

export interface Activity {
  routeName: string;
  params: unknown;
  startTime: number;
}

export type Routes = Record<string, ComponentType>;

const Stack = createStack();

/** What the route "EmptyPopupLayer" is handed, as JSON text. */
interface NamedPopup {
  popupName: string;
  popupData: string;
}
type OpenPopup = (popupName: string, popupData?: string) => void;

/** A hasty finger presses twice within this time. */
const repeatTime = 2000;

/** Would open the very thing that was opened a moment ago. */
export function isRepeat(last: Activity | null, routeName: string, params: unknown, repeats: Manners['repeats'], now: number) {
  if (!last || last.routeName !== routeName || now - last.startTime >= repeatTime) return false;
  return repeats === 'sameParams' ? Object.is(params, last.params) : params === undefined || params === null;
}

/** An app's own stack of screens, and the service that moves it from anywhere. While the app isn't open nothing moves. */
export function makeNavigation(events: Events, { repeats, pseudoRoutes }: Manners, openPopup: OpenPopup) {
  let navigator: Navigator | null = null;
  let openings = 0;
  let depth = 0;

  const readRoutes = (): OpenRoute[] =>
    (navigator?.getState().routes ?? []).map(({ name, params, key }) => ({ routeName: name, params, key }));

  const act = (action: { type: string }) => navigator?.dispatch({ ...action, target: navigator.getState().key } as typeof action);

  const record = (routeName: string, params: unknown) => {
    OrvoRootNavigation.currentActivity = { routeName, params, startTime: Date.now() };
  };

  const openOnly = (name: string, params?: unknown) =>
    act(CommonActions.reset({ index: 0, routes: [{ name, params: params as object | undefined }] }));

  const OrvoRootNavigation = {
    /** The last move. */
    currentActivity: null as Activity | null,

    /** Those of the lowest open route with this name. */
    getParams<Params = unknown>(routeName: string): Params | null {
      const route = readRoutes().find((open) => open.routeName === routeName);
      return route ? (route.params as Params) : null;
    },

    getStackLength: (): number => readRoutes().length,

    getLastRoute: (): OpenRoute | null => readRoutes().at(-1) ?? null,

    push(routeName: string, params?: unknown): void {
      if (!OrvoRootNavigation.validate(routeName, params) || !navigator) return;
      record(routeName, params);
      act(StackActions.push(routeName, params as object | undefined));
    },

    /** Goes back to the route if it is open, and hands it these parameters; else opens it. */
    navigate(routeName: string, params?: object): void {
      act(CommonActions.navigate(routeName, params, { pop: true }));
    },

    replace(routeName: string, params?: unknown): void {
      if (OrvoRootNavigation.validate(routeName, params)) act(StackActions.replace(routeName, params as object | undefined));
    },

    /** Leaves only this route open. */
    reset(routeName: string, params?: unknown): void {
      if (!OrvoRootNavigation.validate(routeName, params) || !navigator) return;
      record(routeName, params);
      openOnly(routeName, params);
    },

    /** Starts the app again at its first screen, which is made anew, however short ago it was opened. */
    restart(): void {
      OrvoRootNavigation.currentActivity = null;
      openOnly(navigator?.getState().routeNames[0] ?? '');
    },

    pop(count = 1): void {
      if (OrvoRootNavigation.getStackLength() > 1) act(StackActions.pop(count > 0 ? count : 1));
    },

    /** Closes the screen with this key alone: after a wait another one may lie above it. */
    close(screen: string | undefined): void {
      if (OrvoRootNavigation.getLastRoute()?.key === screen) OrvoRootNavigation.pop();
      else if (screen) act({ ...StackActions.pop(), source: screen } as { type: string });
    },

    /** Closes the app, whatever the host has opened above it. */
    leave(): void {
      const host = navigator?.getParent();
      host?.dispatch({ ...StackActions.pop(), target: host.getState().key } as { type: string });
    },

    popToTop(): void {
      if (OrvoRootNavigation.getStackLength() > 1) act(StackActions.popToTop());
    },

    /** False for a repeat, and for names that stand for something other than a screen. */
    validate(routeName: string, params?: unknown): boolean {
      if (pseudoRoutes && routeName.startsWith('TAB')) {
        events.emitEvent('CHANGE_TAB', routeName);
        return false;
      }
      if (pseudoRoutes && routeName === 'EmptyPopupLayer') {
        const popup = typeof params === 'string' ? parseJson<Partial<NamedPopup>>(params) : null;
        if (popup && typeof popup === 'object') openPopup(popup.popupName ?? '', popup.popupData);
        return false;
      }
      return !isRepeat(OrvoRootNavigation.currentActivity, routeName, params, repeats, Date.now());
    },
  };

  return {
    OrvoRootNavigation,
    /** Told of the app's stack when it is drawn and at each change of it, and of null when the app is left. */
    setNavigator(next: Navigator | null): void {
      navigator = next;
      const open = readRoutes();
      const top = open.at(-1);
      // Every way back is a move to what it uncovers: there the row that led away opens again at once.
      if (top && open.length < depth) record(top.routeName, top.params);
      depth = open.length;
      if (next) return;
      openings++;
      OrvoRootNavigation.currentActivity = null;
    },
    /** Answers what tells later whether the app has been left since. */
    watchOpening(): () => boolean {
      const own = openings;
      return () => own !== openings;
    },
  };
}

export type Navigation = ReturnType<typeof makeNavigation>['OrvoRootNavigation'];

type SetNavigator = (navigator: Navigator | null) => void;

interface RegistrationProps {
  navigation: Navigator;
  state: unknown;
  setNavigator: SetNavigator;
}

/** Stands before the screens, so that the service leads here before one of them wants to move on. */
function Registration({ navigation, state, setNavigator }: RegistrationProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: at each change of the state
  useLayoutEffect(() => setNavigator(navigation), [navigation, setNavigator, state]);
  useLayoutEffect(() => () => setNavigator(null), [setNavigator]);
  return null;
}

interface ScreensProps {
  /** The first one is the start screen. */
  routes: Routes;
  setNavigator: SetNavigator;
  transition: Manners['transition'];
}

export function Screens({ routes, setNavigator, transition }: ScreensProps) {
  return (
    <Stack.Navigator
      transition={transition}
      initialRouteName={Object.keys(routes)[0]}
      layout={({ navigation, state, children }: { navigation: unknown; state: unknown; children: ReactNode }) => (
        <>
          <Registration navigation={navigation as Navigator} state={state} setNavigator={setNavigator} />
          {children}
        </>
      )}
      screenLayout={({ navigation, children }: { navigation: unknown; children: ReactNode }) => (
        <ScreenBoundary onLeave={() => (navigation as { goBack(): void }).goBack()}>{children}</ScreenBoundary>
      )}
    >
      {Object.entries(routes).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} component={screen as ComponentType<object>} />
      ))}
    </Stack.Navigator>
  );
}
