/*
 * Shows a picture book spread by spread and connects its parts. A `Reading` holds the state of the
 * reading, and this screen and the tool bar subscribe to it. The pages appear once the size of a
 * spread is known; then the cover is opened, and each turned leaf comes back through `open`.
 * Effects tell the reading whether it is visible or covered, and go on by themselves when a spread
 * is over: to the next leaf, or to the check-up at the end.
 */
import { useIsFocused } from '@react-navigation/core';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { AppGlobals, NavigationService, type ScreenProps, UIStrings, whileBusy } from '@/core';
import { appState, showAlert, useCovered } from '@/platform';
import { helper } from '@/services';
import { SaveScore, UpdateReduxProcessApp } from '@/viewers/scores';
import type { TurningLeafRef } from '@/widgets';
import { useOpened } from '../useOpened';
import styles from './BookSc.module.css';
import { ReaderToolBar } from './ReaderToolBar';
import { Reading } from './Reading';
import { ReadingReportPanel } from './ReadingReportPanel';
import { StoryPages } from './StoryPages';
import { measureSpread, pageSize } from './sizes';

/**
 * Milliseconds between the end of the last spread and the question about the check-up.
 */
const offerAfter = 2000;

/** A picture book that reads itself aloud, and asks about what was read. */
export function BookSc({ route: { params } }: ScreenProps<'BookSc'>) {
  const { IdBook, IdLevel, dataApp, dataPage, listPage, listCheckupSc = [] } = params;
  const Path = `${helper.getDomain(dataApp.LinkAPI, 'digitaldata')}Content/DataEreader/Book${IdBook}/`;
  // The initialiser function makes one `Reading` for the life of the screen, not one for each
  // render.
  const [reading] = useState(() => new Reading());
  const { spread, isOver, isAutoPlay, isShown, stay } = useSyncExternalStore(reading.subscribe, reading.getState);
  const [size, setSize] = useState<ReturnType<typeof pageSize> | null>(null);
  const [isReport, setReport] = useState(false);
  const leaf = useRef<TurningLeafRef>(null);
  const screen = useRef<HTMLElement>(null);
  const isLast = spread === dataPage.length - 1;

  useOpened(IdBook, dataApp);

  // Until the ratio is known `size` stays null and no pages are rendered. A measurement without a
  // result leaves it so.
  useEffect(() => {
    const cover = dataPage[0]?.p2.ImgUrl;
    const ratio = whileBusy(() => measureSpread(cover ? Path + cover : null, IdLevel), { passesBack: true });
    void ratio.then((known) => known && setSize(pageSize(known)));
  }, [Path, dataPage, IdLevel]);
  // The effect does nothing but return its cleanup, so the progress is stored on leaving the
  // screen, or when the book's data change.
  useEffect(
    () => () => {
      const questions = listCheckupSc[0]?.Questions.length ?? 0;
      void UpdateReduxProcessApp(IdBook, 'readAlong', { pages: listPage.length, questions });
    },
    [IdBook, listPage, listCheckupSc],
  );

  // A number outside the book is ignored. With `isRead` false the reading gets null instead of
  // pages, as for the cover, but the pages are still recorded as seen.
  const open = (next: number, isRead = true) => {
    const pages = dataPage[next];
    if (!pages) return;
    const isEnd = next === dataPage.length - 1;
    // Must be asked for before `reading.open`, which receives the promise. Without a mounted leaf
    // a resolved one stands in.
    const drawn = leaf.current?.drawn(10_000) ?? Promise.resolve();
    void reading.open({ spread: next, pages: isRead ? pages : null, isLast: isEnd, Path, drawn });
    for (const { IdPage } of [pages.p1, pages.p2]) if (IdPage) void SaveScore({ IdBook, IdPage }, 'page');
  };
  const openCover = useEffectEvent(() => open(0, false));
  // Layout effects run before the passive ones, so `start` comes ahead of the first `show`,
  // `cover` and `open`.
  useLayoutEffect(reading.start, []);
  // Waits for the size because the leaf is mounted only with it.
  useEffect(() => {
    if (size) openCover();
  }, [size]);

  const isFocused = useIsFocused();
  useEffect(() => {
    // Three conditions must hold together: the screen has the focus, the report is closed and the
    // app is active.
    const tell = () => reading.show(isFocused && !isReport && appState.current() === 'active');
    tell();
    return appState.subscribe(tell);
  }, [isFocused, isReport, reading]);
  const isCovered = useCovered(screen);
  useEffect(() => reading.cover(isCovered), [isCovered, reading]);

  const offerCheckUp = useEffectEvent(() => {
    const { Language } = AppGlobals;
    const begin = () =>
      NavigationService.navigate('CheckupSc', { IdBook, IdLevel, Path, dataCheckupSC: listCheckupSc, listPage });
    showAlert(UIStrings.Alert[Language], UIStrings.requestCheckup[Language], [
      { text: UIStrings.Close[Language], style: 'cancel' },
      { text: UIStrings.Yes[Language], onPress: begin },
    ]);
  });
  /** Once for each reading to the end, and not again when the pupil comes back, or closes the message that there is no network. */
  const hasGoneOn = useRef(false);
  useEffect(() => {
    // The last spread goes on even without auto play, since the check-up is offered in both modes.
    const goesOn = isOver && (isLast || isAutoPlay);
    if (!goesOn) hasGoneOn.current = false;
    if (!goesOn || !isShown || isCovered || hasGoneOn.current) return;
    const goOn = () => {
      hasGoneOn.current = true;
      if (isLast) offerCheckUp();
      else void leaf.current?.turn(1);
    };
    // The flag is set when the timer fires, not here. If the screen is covered after 1500 of the
    // 2000 ms, the cleanup drops the timer, and the full wait begins again once it is uncovered.
    const timer = setTimeout(goOn, isLast ? offerAfter : stay);
    return () => clearTimeout(timer);
  }, [isOver, isShown, isCovered, isLast, isAutoPlay, stay]);

  return (
    <main ref={screen} className={styles.screen}>
      {size && (
        <StoryPages ref={leaf} reading={reading} spreads={dataPage} Path={Path} {...size} onTurned={(next) => open(next)} />
      )}
      <ReadingReportPanel IdBook={IdBook} isShown={isReport} />
      <ReaderToolBar reading={reading} isReport={isReport} onReport={setReport} onBack={() => NavigationService.pop()} />
    </main>
  );
}
