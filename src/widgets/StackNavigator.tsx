import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  NavigationRouteContext,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/core';
import { StackActions, type StackNavigationState, StackRouter, type StackRouterOptions } from '@react-navigation/routers';
import { useContext, useLayoutEffect, useState } from 'react';
import { addRouteStack, useSettling } from '@/platform';
import styles from './StackNavigator.module.css';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
> &
  StackRouterOptions & {
    /** How a new screen comes: from the right, rising a little, or appearing in its place. */
    transition?: 'slide' | 'rise';
  };

/** Keeps the screens below the top one mounted, and hidden, so that going back finds them as they were left. */
function StackNavigator(props: Props) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const [last, setLast] = useState({ index: state.index, wentBack: false });
  if (last.index !== state.index) setLast({ index: state.index, wentBack: state.index < last.index });
  useSettling(state.routes[state.index]?.key);
  const host = useContext(NavigationRouteContext)?.key;
  const routes = state.routes.map(({ key }) => key);
  const goBack = () => {
    if (state.index === 0) return false;
    navigation.dispatch({ ...StackActions.pop(), target: state.key });
    return true;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: both are new with every drawing, and change with the routes only
  useLayoutEffect(() => addRouteStack({ host, routes, goBack }), [host, routes.join()]);
  return (
    <NavigationContent>
      {state.routes.map((route, index) => (
        <section
          key={route.key}
          className={styles.screen}
          hidden={index !== state.index}
          data-screen
          data-coming={(index > 0 && !last.wentBack) || undefined}
          data-transition={props.transition}
        >
          {descriptors[route.key]?.render()}
        </section>
      ))}
    </NavigationContent>
  );
}

export const createStack = createNavigatorFactory(StackNavigator);
