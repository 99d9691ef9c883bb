import { connect, useSelector } from 'react-redux';
import { bindActionCreators } from 'redux';
import { Actions, type HostState, hostStore } from './hostStore';

/** Every creator of `Actions`, bound: calling one dispatches its action. For function components and plain functions. */
export const hostActions = bindActionCreators(Actions, hostStore.dispatch);

type HostActions = typeof hostActions;

/** Reads the host store in a function component: `const { isShow } = useHost((state) => state.loading)`. */
export const useHost = useSelector.withTypes<HostState>();

/** The display language, 0 English or 1 Vietnamese: `UIStrings.Close[useLanguage()]`. */
export const useLanguage = () => useHost((state) => state.language.languageCode);

/**
 * Gives a class component the slices that it reads, and the creators that it uses, as properties:
 *
 *     const connector = connectHost(({ language }) => ({ language }), 'showLoading', 'messageLoading');
 *     class Page extends Component<Own & ConnectedProps<typeof connector>> { … }
 *     export const PageScreen = connector(Page);
 */
export function connectHost<Read extends object, Name extends keyof HostActions = never>(
  read: (state: HostState) => Read,
  ...names: Name[]
) {
  const bound = Object.fromEntries(names.map((name) => [name, hostActions[name]])) as Pick<HostActions, Name>;
  return connect(
    (state: HostState) => read(state),
    () => bound,
  );
}

export type { ConnectedProps } from 'react-redux';
