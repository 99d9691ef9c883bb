import { type ComponentType, createElement, memo, useRef, useSyncExternalStore } from 'react';
import { type ActionCreatorsMapObject, applyMiddleware, bindActionCreators, legacy_createStore, type Middleware } from 'redux';
import type { Slice } from './defineSlice';

type Connector<Given> = <Props extends Given>(screen: ComponentType<Props>) => ComponentType<Omit<Props, keyof Given>>;

/** What a connector of `connect` gives to its screen. */
export type ConnectedProps<C> = C extends (screen: ComponentType<infer Given>) => unknown ? Given : never;

/** Equal, or records and lists with equal fields: a reader may pick several slices into a new record each time. */
function isAlike(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const fields = Object.entries(one);
  return (
    fields.length === Object.keys(other).length &&
    fields.every(([name, value]) => name in other && Object.is(value, other[name as keyof typeof other]))
  );
}

/**
 * A store, and the ways to it. They lead to this store wherever a component is drawn: what the host lends to a hosted app,
 * which has a store of its own, still reads the host's.
 */
export function makeStore<State, Actions extends ActionCreatorsMapObject>(
  { reducer, actions: creators }: Slice<State, Actions>,
  ...middleware: Middleware<object, State>[]
) {
  const store = legacy_createStore(reducer, applyMiddleware(...middleware));

  /** Every creator, bound: calling one dispatches its action. */
  const actions = bindActionCreators(creators, store.dispatch);

  /** Reads the store in a function component: `const { isShow } = use((state) => state.loading)`. */
  // biome-ignore lint/correctness/noComponentHookFactories: a store is made once, when its file is loaded
  function useStore<Part>(read: (state: State) => Part): Part {
    const last = useRef<Part>(undefined);
    const readPart = () => {
      const part = read(store.getState());
      if (!isAlike(last.current, part)) last.current = part;
      return last.current as Part;
    };
    return useSyncExternalStore(store.subscribe, readPart, readPart);
  }

  /**
   * Gives a class component the slices that it reads as properties:
   *
   *     const connector = connect(({ language }) => ({ language }));
   *     class Page extends Component<Own & ConnectedProps<typeof connector>> { … }
   *     export const PageScreen = connector(Page);
   */
  function connect<Read extends object>(read: (state: State) => Read) {
    const connector = (screen: ComponentType<object>) =>
      memo((own: object) => createElement(screen, { ...own, ...useStore(read) }));
    return connector as unknown as Connector<Read>;
  }

  return { store, actions, use: useStore, connect };
}
