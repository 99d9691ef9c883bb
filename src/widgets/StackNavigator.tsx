import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/core';
import { StackActions, type StackNavigationState, StackRouter, type StackRouterOptions } from '@react-navigation/routers';
import { useContext, useLayoutEffect } from 'react';
import { addRouteStack, ScreenContext, useSettling } from '@/platform';
import { StackScreens, type Transition } from './StackScreens';

type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  ScreenOptions,
  EventMapBase,
  unknown
> &
  StackRouterOptions & {
    transition?: Transition;
  };

interface ScreenOptions {
  /** Name of the screen, for those who listen. Without it they hear its heading. */
  title?: string;
}

/** Viewers and hosted apps are handed the app that they show. */
const appIn = (params: object | undefined) => (params as { dataApp?: { Name?: string } } | undefined)?.dataApp?.Name;

function StackNavigator({ transition = 'appear', ...props }: Props) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(StackRouter, props);
  useSettling(state.routes[state.index]?.key);
  const goBack = () => {
    if (state.index === 0) return false;
    navigation.dispatch({ ...StackActions.pop(), target: state.key });
    return true;
  };
  return (
    <NavigationContent>
      <OpenRoutes routes={state.routes.map(({ key }) => key)} goBack={goBack} />
      <StackScreens
        transition={transition}
        open={state.routes.map(({ key, params }) => ({
          key,
          name: descriptors[key]?.options.title ?? appIn(params),
          content: descriptors[key]?.render(),
        }))}
      />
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
