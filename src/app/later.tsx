import { type ComponentType, useEffect, useState } from 'react';
import { NavigationService, type RouteName, type ScreenProps, UIStrings, uncover, useLanguage } from '@/core';
import { logger, restartApp } from '@/platform';
import { isOnline } from '@/services';
import { NoticePage } from '@/widgets';

type Screen = ComponentType<ScreenProps<RouteName>>;

interface Code {
  load(): Promise<unknown>;
  /** Stands in its place until then. */
  Before?: ComponentType;
  Screen: Screen | null;
}

/**
 * A screen whose code is fetched when its route is first opened: the first script holds no viewer and no hosted app.
 * React's `lazy` does the same, but keeps every such screen back for 300 ms, even if its code is there at once.
 */
export function later<Name extends RouteName>(
  load: () => Promise<ComponentType<ScreenProps<Name>> | ComponentType>,
  Before?: ComponentType,
) {
  const code: Code = { load, Before, Screen: null };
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
      async (error) => {
        logger.warn('A screen without code:', error);
        const Notice = (await isOnline()) ? NewVersion : NoNetwork;
        uncover();
        setScreen(() => Notice);
      },
    );
  }, [code]);
  if (Screen) return <Screen {...props} />;
  return code.Before && <code.Before />;
}

function NoNetwork() {
  const text = UIStrings.Check_Network[useLanguage()];
  return <NoticePage picture="sleep" text={text} onLeave={() => NavigationService.pop()} />;
}

/** The host has a newer app than the one that runs, and no longer the files of this one. */
function NewVersion() {
  const text = UIStrings.newVersionAvailable[useLanguage()];
  return <NoticePage picture="hello" text={text} button="Update" onLeave={restartApp} />;
}
