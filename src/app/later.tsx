import { type ComponentType, useEffect, useState } from 'react';
import type { RouteName, ScreenProps } from '@/core';

type Screen = ComponentType<ScreenProps<RouteName>>;

interface Code {
  load(): Promise<unknown>;
  Screen: Screen | null;
}

/**
 * A screen whose code is fetched when its route is first opened: the first script holds no viewer and no hosted app.
 * React's `lazy` does the same, but keeps every such screen back for 300 ms, even if its code is there at once.
 */
export function later<Name extends RouteName>(load: () => Promise<ComponentType<ScreenProps<Name>> | ComponentType>) {
  const code: Code = { load, Screen: null };
  return (props: ScreenProps<Name>) => <Later code={code} {...props} />;
}

function Later({ code, ...props }: { code: Code } & ScreenProps<RouteName>) {
  const [Screen, setScreen] = useState(() => code.Screen);
  useEffect(() => {
    if (code.Screen) return;
    code.load().then(
      (screen) => {
        code.Screen = screen as Screen;
        setScreen(() => code.Screen);
      },
      // Thrown while drawing, it reaches the boundary around the screen.
      (error) =>
        setScreen(() => {
          throw error;
        }),
    );
  }, [code]);
  return Screen && <Screen {...props} />;
}
