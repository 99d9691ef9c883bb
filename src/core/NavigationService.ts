import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/core';
import { logger } from '@/platform';
import type { RouteName, RouteParams } from './routes';

type Navigator = NavigationContainerRef<ParamListBase>;
type Params<Name extends RouteName> = RouteParams[Name] extends undefined ? [params?: undefined] : [params: RouteParams[Name]];

interface OpenScreen {
  routeName: RouteName;
  params: Record<string, unknown> | undefined;
  key: string;
}

let navigator: Navigator | null = null;

/** Undefined until the root stack has been drawn. */
const readState = () => (navigator?.isReady() ? navigator.getRootState() : undefined);

/** Names the root stack: an opened app's own stack, which is asked first, would take the action for itself. */
function act(action: NavigationAction): void {
  const root = readState();
  if (root) navigator?.dispatch({ ...action, target: root.key });
  else logger.warn('Navigation before the root stack exists:', action.type);
}

/** The one way in which code outside a screen moves the root stack. */
export const NavigationService = {
  setTopLevelNavigator(container: Navigator | null): void {
    navigator = container;
  },

  /**
   * Goes back to the route if it is open, and merges the parameters into its own; else opens it.
   * Never goes back past a class: its homework has screens of its own above it.
   */
  navigate<Name extends RouteName>(routeName: Name, ...[params]: Params<Name>): void {
    const open = readState()?.routes.map(({ name }) => name) ?? [];
    const pop = open.lastIndexOf(routeName) >= open.lastIndexOf('LmsOnlineCourseSc');
    act(CommonActions.navigate(routeName, params, { merge: true, pop }));
  },

  /** Opens the route once more, even if it is open. */
  push(routeName: RouteName): void {
    act(StackActions.push(routeName));
  },

  replace<Name extends RouteName>(routeName: Name, ...[params]: Params<Name>): void {
    act(StackActions.replace(routeName, params));
  },

  pop(count = 1): void {
    if (NavigationService.getStackIndex() > 0) act(StackActions.pop(count));
  },

  /** Closes the screen with this key alone: after a wait another one may lie above it. */
  close(screen: string | undefined): void {
    if (screen) act({ ...StackActions.pop(), source: screen });
  },

  popToTop(): void {
    if (NavigationService.getStackIndex() > 0) act(StackActions.popToTop());
  },

  reset(routeName: RouteName): void {
    act(CommonActions.reset({ index: 0, routes: [{ name: routeName }] }));
  },

  setParam(params: object, key: string): void {
    act({ ...CommonActions.setParams(params), source: key });
  },

  getCurrentScreen(): OpenScreen | undefined {
    const state = readState();
    const route = state?.routes[state.index];
    return route && { routeName: route.name as RouteName, params: route.params as OpenScreen['params'], key: route.key };
  },

  /** 0 when only the start route is open. */
  getStackIndex(): number {
    return readState()?.index ?? 0;
  },
};
