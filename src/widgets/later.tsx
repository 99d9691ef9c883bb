import { type ComponentType, useEffect, useState } from 'react';
import { NavigationService, UIStrings, uncover, useLanguage } from '@/core';
import { logger, restartApp, sleep } from '@/platform';
import { isOnline } from '@/services';
import { NoticePage } from './NoticePage';

interface Code<Props> {
  load(): Promise<ComponentType<Props> | ComponentType>;
  /** Stands in its place until then. */
  Before: ComponentType;
  /** Stands there when it can't be fetched. */
  Missing: ComponentType;
  Part: ComponentType<Props> | null;
}

/** For a part that leaves its place empty until it comes, or for good. */
export const Nothing: ComponentType = () => null;

/**
 * A screen, or a part of one, whose code is fetched when it is first drawn: the first script holds no viewer, no hosted app
 * and no tab but the first ones. React's `lazy` does the same, but keeps every such part back for 300 ms, even if its code is
 * there at once.
 */
export function later<Props extends object>(load: Code<Props>['load'], Before = Nothing, Missing: ComponentType = MissingScreen) {
  const code: Code<Props> = { load, Before, Missing, Part: null };
  return (props: Props) => <Later code={code} given={props} />;
}

function Later<Props extends object>({ code, given }: { code: Code<Props>; given: Props }) {
  const [Part, setPart] = useState(() => code.Part);
  useEffect(() => {
    if (code.Part) return;
    code.load().then(
      (part) => {
        code.Part = part as ComponentType<Props>;
        setPart(() => code.Part);
      },
      (error) => {
        logger.warn('A part without code:', error);
        setPart(() => code.Missing as ComponentType<Props>);
      },
    );
  }, [code]);
  return Part ? <Part {...given} /> : <code.Before />;
}

/** Safari keeps a script that once failed to come in memory, also across a reload: only asking for it anew helps. */
async function restart(): Promise<void> {
  const scripts = performance.getEntriesByType('resource').filter(({ name }) => /\/assets\/.*\.js$/.test(name));
  const asked = Promise.allSettled(scripts.map(({ name }) => fetch(name)));
  await Promise.race([asked, sleep(5000)]);
  restartApp();
}

/** The network broke off, or the host has a newer app than the one that runs, and no longer the files of this one. */
function MissingScreen() {
  const language = useLanguage();
  const [isNewer, setNewer] = useState<boolean | null>(null);
  useEffect(() => {
    uncover();
    void isOnline().then(setNewer);
  }, []);
  if (isNewer === null) return null;
  if (isNewer) {
    return <NoticePage picture="hello" text={UIStrings.newVersionAvailable[language]} button="Update" onLeave={restart} />;
  }
  // The start screen has nothing below it.
  const leave = () => (NavigationService.getStackIndex() > 0 ? NavigationService.pop() : restart());
  return <NoticePage picture="sleep" text={UIStrings.Check_Network[language]} onLeave={leave} />;
}
