import { type ActionCreatorsMapObject, bindActionCreators, type UnknownAction } from 'redux';
import { joinSlices, makeStore } from '@/core';
import { makeEffects } from './effects';
import { makeEvents } from './events';
import { makeHttpRequest } from './http';
// The faces that its texts name.
import './fonts';
import type { GameParts } from './game/types';
import type { Manners } from './manners';
import { makeNavigation, type Routes, Screens } from './navigation';
import { makeNetworkMonitor } from './network';
import { makeOverlays } from './overlays';
import { makePlayerReader } from './player';
import { makePopups } from './popups';
import { makeDeviceUtils } from './sizes';
import { makeStorage } from './storage';
import { makeTexts, type Texts, type TextTables } from './texts';
import { makeUnsentWork } from './unsent';

interface HostedSlice {
  // biome-ignore lint/suspicious/noExplicitAny: each slice has a state of its own
  reducer(state: any, action: UnknownAction): any;
  actions: ActionCreatorsMapObject;
}
export type HostedSlices = Record<string, HostedSlice>;
type StateOf<All extends HostedSlices> = { [Name in keyof All]: ReturnType<All[Name]['reducer']> };

export interface HostedAppSettings<All extends HostedSlices, Key extends string> {
  /** Names the app among the installation's settings, and in what waits to be sent. */
  name: string;
  manners: Manners;
  /** Made with `defineSlice`. The actions of each stay together, since slices have creators of the same name. */
  slices: All;
  texts: TextTables<Key>;
  /** The action that signs out, for popups and the web client. */
  signOut?(): UnknownAction;
  /** After this action every slice is as at the beginning. */
  startsAnewAfter?: { match(action: unknown): boolean };
  /** What of a game it has. */
  game?: Partial<GameParts>;
  /** Keys of the device's store that signing out removes. */
  ownKeys?: readonly string[];
}

/**
 * An app inside the app, with a store, events, a stack of screens and popups of its own. Made when its code is loaded, at
 * its first opening, it lives as long as the page: opened again, it finds its store as it was left.
 *
 *     export const vok = makeHostedApp({ name: 'vok', manners: courseManners, slices: { auth }, texts });
 *     export const VokScreen = () => <HostedApp app={vok} routes={{ LoadingScreen, Videos }} />;
 */
export function makeHostedApp<All extends HostedSlices, Key extends string>(settings: HostedAppSettings<All, Key>) {
  const { name, manners, slices, startsAnewAfter, signOut } = settings;

  const { middleware, listen } = makeEffects<StateOf<All>>();
  const withoutActions = Object.fromEntries(
    Object.entries(slices).map(([name, { reducer }]) => [name, { reducer, actions: {} }]),
  );
  const { reducer } = joinSlices(withoutActions);
  const { store, use, connect } = makeStore(
    {
      reducer: (state: StateOf<All> | undefined, action: UnknownAction) =>
        reducer(startsAnewAfter?.match(action) ? undefined : state, action) as StateOf<All>,
      actions: {},
    },
    middleware,
  );
  const actions = Object.fromEntries(
    Object.entries(slices).map(([name, slice]) => [name, bindActionCreators(slice.actions, store.dispatch)]),
  ) as { [Name in keyof All]: All[Name]['actions'] };

  const events = makeEvents();
  const { OrvoRootNavigation, setNavigator, watchOpening } = makeNavigation(events, manners, (...popup) =>
    PopupManager.showEmptyPopup(...popup),
  );
  const foundation = {
    name,
    manners,
    events,
    OrvoRootNavigation,
    NetworkMonitor: makeNetworkMonitor(events),
    DeviceUtils: makeDeviceUtils(manners.sizes),
    I18n: makeTexts(settings.texts),
    player: makePlayerReader({ store, use }),
    game: { shop: false, dailyReward: false, longResults: false, ...settings.game },
    signOut: () => {
      if (signOut) store.dispatch(signOut());
    },
    watchOpening,
  };
  const { PopupManager, shortcuts, popupRoot } = makePopups(foundation);
  const { overlays, ...managers } = makeOverlays();
  const OrvoHelper = makeStorage(settings.ownKeys ?? []);
  const HttpRequest = makeHttpRequest({ ...foundation, ...shortcuts, PopupManager, OrvoHelper });

  return {
    ...foundation,
    store,
    actions,
    use,
    connect,
    listen,
    PopupManager,
    ...shortcuts,
    ...managers,
    OrvoHelper,
    HttpRequest,
    unsentWork: makeUnsentWork(name),
    /** For `HostedApp`. */
    parts: { setNavigator, overlays, popupRoot },
  };
}

interface HostedAppProps {
  app: { manners: Manners; I18n: Pick<Texts, 'language' | 'useTexts'>; parts: ReturnType<typeof makeHostedApp>['parts'] };
  /** The first one is the start screen. */
  routes: Routes;
}

/** An app as it is drawn: its screens, above them its overlays, above these its popups. */
export function HostedApp({ app, routes }: HostedAppProps) {
  const { setNavigator, overlays, popupRoot } = app.parts;
  app.I18n.useTexts();
  return (
    <div lang={app.I18n.language} style={{ display: 'contents' }}>
      <Screens routes={routes} setNavigator={setNavigator} transition={app.manners.transition} />
      {overlays}
      {popupRoot}
    </div>
  );
}
