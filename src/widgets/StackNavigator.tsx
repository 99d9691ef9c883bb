import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/core';
import { StackActions, type StackNavigationState, StackRouter, type StackRouterOptions } from '@react-navigation/routers';
import { useContext, useLayoutEffect, useState } from 'react';
import { addRouteStack, ScreenContext, useSettling } from '@/platform';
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
  const goBack = () => {
    if (state.index === 0) return false;
    navigation.dispatch({ ...StackActions.pop(), target: state.key });
    return true;
  };
  return (
    <NavigationContent>
      <OpenRoutes routes={state.routes.map(({ key }) => key)} goBack={goBack} />
      {state.routes.map((route, index) => (
        <section
          key={route.key}
          className={styles.screen}
          hidden={index !== state.index}
          data-screen
          data-coming={(index > 0 && !last.wentBack) || undefined}
          data-transition={props.transition}
        >
          <ScreenContext value={route.key}>{descriptors[route.key]?.render()}</ScreenContext>
        </section>
      ))}
    </NavigationContent>
  );
}

/** Stands before the screens, so that its effect runs before theirs: by then the new screen is the shown one. */
function OpenRoutes({ routes, goBack }: { routes: string[]; goBack(): boolean }) {
  const host = useContext(ScreenContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: both are new with every drawing, and change with the routes only
  useLayoutEffect(() => addRouteStack({ host, routes, goBack }), [host, routes.join()]);
  return null;
}

export const createStack = createNavigatorFactory(StackNavigator);
