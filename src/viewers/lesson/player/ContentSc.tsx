import { useCallback, useEffect, useRef, useState } from 'react';
import { AppGlobals, type LessonRecord, NavigationService, type ScreenProps, tellText } from '@/core';
import { appState, logger, useBackHandler, WebView, type WebViewRef } from '@/platform';
import { useRuns } from '@/services';
import { ActivityTools, PenToolButtons } from '@/viewers/pentool';
import { SaveScore } from '@/viewers/scores';
import { PageIsComing } from '@/widgets';
import styles from './ContentSc.module.css';
import { activityAt, drawingKeyAt, openCourse, type Place, preparePath, readableAddress, step, stepOut } from './course';
import { GameResult } from './GameResult';
import { OpenResults } from './openResults';
import { buttonSize, PauseMenu } from './PauseMenu';
import { playResult, sendWaitingResults } from './playResult';

const { idThumbnail, idPageStyle, idContent, idLinking, idContentRight, idRepeat } = PenToolButtons;
const bookTools = [idThumbnail, idPageStyle, idContent, idLinking, idContentRight, idRepeat];

const isProcessing = 'Ứng dụng đang xử lý, vui lòng nhấn Ok và thử lại';

/**
 * Plays the pages of a lesson app. In a lesson app the pupil picked an activity, with its neighbours before and after it;
 * in a content app (`IsKOB`) a lesson, whose own page leads to its activities, and over which one can draw.
 */
export function ContentSc({ route: { key, params } }: ScreenProps<'ContentSc'>) {
  const { IsKOB, StudyTabRef } = params;
  /** A page may post its result while a homework lies above, and another app is the open one. */
  const [app] = useState(() => ({ ...AppGlobals.config }));
  const [{ course, start }] = useState(() => openCourse(params, app));
  const [place, setPlace] = useState(start);
  /** The page that the player itself opened last; moves inside it change only the place. */
  const [opened, setOpened] = useState({ address: start.address, turn: 0 });
  const [isPause, setPause] = useState(false);
  const view = useRef<WebViewRef>(null);
  const popup = useRef<GameResult>(null);
  /** Messages arrive between two drawings: they count for the place of their moment. */
  const current = useRef(start);
  const openedAt = useRef(performance.now());
  const [results] = useState(() => new OpenResults());
  /** Moves that wait for the network: whatever the pupil does meanwhile takes their place. */
  const moves = useRuns();
  const isLeaving = useRef(false);

  /** A step back takes its time, one at a time: a hasty second tap goes no further. After a failure all stays as it was. */
  const stepBack = async (takeStep: () => Promise<void>) => {
    moves.drop();
    if (isLeaving.current) return;
    isLeaving.current = true;
    try {
      await takeStep();
    } catch (error) {
      logger.warn('Error in the activity player:', error);
    } finally {
      isLeaving.current = false;
    }
  };

  const arrive = useCallback((next: Place) => {
    current.current = next;
    setPlace(next);
  }, []);

  const open = (next: Place) => {
    moves.drop();
    arrive(next);
    setOpened(({ turn }) => ({ address: next.address, turn: turn + 1 }));
  };

  const move = (by: 1 | -1) => {
    const next = step(course, current.current, by);
    if (!next) return;
    const isNewLesson = IsKOB && next.index !== current.current.index;
    open(next);
    if (isNewLesson) void SaveScore(course.items[next.index] as LessonRecord, 'activityPlayer');
  };

  const reload = () => {
    view.current?.reload();
    setPause(false);
  };

  const onMessage = (text: string) => {
    if (results.isFlooded) return;
    const playTime = Math.floor((performance.now() - openedAt.current) / 1000) * 1000;
    const activity = activityAt(course, current.current);
    const show = (stars: number, previous: number) => {
      if (!results.isFlooded) void popup.current?.start(stars, previous);
    };
    results.add(playResult(text, activity, playTime, show, app));
  };

  const back = async () => {
    const outside = stepOut(course, current.current);
    if (outside) {
      open(outside);
      setPause(false);
      return;
    }
    await results.finish();
    const item = course.items[current.current.index];
    if (!IsKOB && item) AppGlobals.Ref.LessonTab?.SetLessonActive(item.IdLesson);
    NavigationService.close(key);
  };

  const home = async () => {
    await StudyTabRef?.props.controlScreen();
    NavigationService.close(key);
  };

  useBackHandler(() => {
    if (results.isProcessing) tellText(isProcessing);
    else void stepBack(back);
    return true;
  });

  useEffect(() => {
    void sendWaitingResults();
    return appState.subscribe((state) => {
      if (state === 'active' && !popup.current?.state.isShow) view.current?.reload();
    });
  }, []);

  const moveOnline = async (by: 1 | -1) => {
    if (await moves.beginOnline()) move(by);
  };

  const isNext = step(course, place, 1) !== null;
  const isPrev = step(course, place, -1) !== null;
  return (
    <>
      <main className={styles.player}>
        <WebView
          key={opened.turn}
          ref={view}
          className={styles.page}
          title={activityAt(course, place)?.Name}
          source={{ uri: preparePath(opened.address) ?? '' }}
          waiting={<PageIsComing />}
          onMessage={onMessage}
          onAddress={(address) => {
            if (!IsKOB) return;
            const next = { ...current.current, address: readableAddress(address) };
            // A page tells its address also when it has only been loaded again.
            if (next.address !== current.current.address) moves.drop();
            arrive(next);
          }}
        />
        {IsKOB ? (
          <ActivityTools
            drawingKey={drawingKeyAt(course, place)}
            buttonSize={buttonSize}
            without={bookTools}
            isNext={isNext}
            isPrev={isPrev}
            goBack={() => stepBack(back)}
            home={() => stepBack(home)}
            onMove={moveOnline}
          />
        ) : (
          <PauseMenu
            isOpen={isPause}
            isNext={isNext}
            isPrev={isPrev}
            onToggle={() => setPause(!isPause)}
            onBack={() => stepBack(back)}
            onHome={() => stepBack(home)}
            onMove={move}
            onReload={reload}
          />
        )}
      </main>
      <GameResult ref={popup} isNext={isNext} onRefresh={reload} onNext={() => move(1)} />
    </>
  );
}
