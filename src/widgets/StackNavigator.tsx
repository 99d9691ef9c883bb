import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/core';
import { type StackNavigationState, StackRouter, type StackRouterOptions } from '@react-navigation/routers';
import { useLayoutEffect, useState } from 'react';
import { setTopRoute } from '@/platform';
import styles from './StackNavigator.module.css';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  EventMapBase,
  unknown
> &
  StackRouterOptions;

/** Keeps the screens below the top one mounted, and hidden, so that going back finds them as they were left. */
function StackNavigator(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  const [last, setLast] = useState({ index: state.index, wentBack: false });
  if (last.index !== state.index) setLast({ index: state.index, wentBack: state.index < last.index });
  return (
    <NavigationContent>
      <TopRoute name={state.routes[state.index]?.key ?? ''} />
      {state.routes.map((route, index) => (
        <section
          key={route.key}
          className={styles.screen}
          hidden={index !== state.index}
          data-above={index > 0 || undefined}
          data-returned={last.wentBack || undefined}
        >
          {descriptors[route.key]?.render()}
        </section>
      ))}
    </NavigationContent>
  );
}

/** Stands before the screens, so that its effect runs before theirs: a new screen's back handlers then belong to it. */
function TopRoute({ name }: { name: string }) {
  useLayoutEffect(() => setTopRoute(name), [name]);
  return null;
}

export const createStack = createNavigatorFactory(StackNavigator);
