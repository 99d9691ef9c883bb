import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Mascot } from '@/img';
import { GAME_LIST, type ReviewQuestions } from '../course/records';
import { server } from '../course/server';
import { I18n, inLanguage, PopupComponentManager } from '../farvanes';
import type { Detail, Result } from '../games/contract';
import { GameHeader } from '../games/GameHeader';
import { games } from '../games/table';
import { useCourse, useParams } from '../navigation';
import { useIsOffline } from '../offline/useOffline';
import { useLoadWhenShown } from '../useLoad';
import { ConfirmSheet } from '../widgets/ConfirmSheet';
import { Waiting } from '../widgets/Waiting';
import { addAnswer, firstAttempt, loseRest } from './attempt';
import styles from './ReviewGame.module.css';
import { reviewColor } from './reviewColors';

/** Plays the questions of a review. It stays below its result, and begins anew whenever it comes back to the front. */
export function ReviewGame() {
  const { reviewId, reviewNumber } = useParams('Review Game');
  const { goBack } = useCourse();
  const [playedAt, setPlayedAt] = useState(0);
  const loading = useLoadWhenShown(async () => ({ ...(await server.questions(reviewId)), loadedAt: performance.now() }));
  const set = loading.data;
  const isReady = set && set.loadedAt !== playedAt && !loading.isFailed;
  return (
    <div className={styles.screen}>
      {isReady ? (
        <Play key={set.loadedAt} set={set} onOver={() => setPlayedAt(set.loadedAt)} />
      ) : (
        <>
          <GameHeader onPressClose={goBack} progress={1} maxProgress={10} progressColor={reviewColor(reviewNumber)} />
          <Waiting loading={loading} />
        </>
      )}
    </div>
  );
}

/** One attempt at a set of questions. */
function Play({ set, onOver }: { set: ReviewQuestions; onOver(): void }) {
  const params = useParams('Review Game');
  const { goBack, isFocused, push } = useCourse();
  const t = I18n.useTexts();
  const [attempt, setAttempt] = useState(firstAttempt);
  const [isQuitAsked, setQuitAsked] = useState(false);
  const isOffline = useIsOffline();
  const isPaused = isQuitAsked || isOffline;

  const questions = (set.questions ?? []).slice(0, set.total_question);
  const count = questions.length;
  const gameId = set.activity_type ?? 0;
  const game = games[gameId];
  const { index } = attempt;

  const showResult = (answers: Result[], answersText?: (Detail | undefined)[]) => {
    if (!isFocused()) return;
    onOver();
    push('Game Result', { ...params, answers, answersText, gameId, gameData: questions });
  };

  /** What the question reported while the game was paused. */
  const due = useRef<(() => void) | null>(null);
  const reported = useRef(-1);
  const report = (act: () => void) => {
    // A question may still report by a timer of its own when its time is up.
    if (reported.current >= index) return;
    reported.current = index;
    if (isPaused) due.current = act;
    else act();
  };
  const goOn = useEffectEvent(() => {
    due.current?.();
    due.current = null;
  });
  useEffect(() => {
    if (!isPaused) goOn();
  }, [isPaused]);

  const finish = (result: Result, _: number, detail?: Detail) =>
    report(() => {
      const next = addAnswer(attempt, result, detail);
      if (gameId === GAME_LIST.LISTEN_AND_SAY) showResult(next.answers);
      else if (next.index < count) setAttempt(next);
      else showResult(next.answers, next.answersText);
    });

  const askToQuit = () => {
    const keepPlaying = () => PopupComponentManager.hide();
    setQuitAsked(true);
    PopupComponentManager.show(
      <ConfirmSheet
        data={{
          title: t('Quit_Game'),
          image: <Mascot pose="oops" />,
          question: t('Are_You_Sure'),
          questionDes1: t('Quit_Game_Desc1'),
          questionDes2: t('Quit_Game_Desc2'),
          leftButton: t('Keep_Playing'),
          rightButton: t('Quit'),
        }}
        onClose={keepPlaying}
        onPressLeft={keepPlaying}
        onPressRight={() => {
          due.current = null;
          PopupComponentManager.hide();
          goBack();
        }}
      />,
      { onHide: () => setQuitAsked(false) },
    );
  };

  const color = reviewColor(params.reviewNumber);
  return (
    <>
      {!game?.hasHeader && <GameHeader onPressClose={askToQuit} progress={index + 1} maxProgress={count} progressColor={color} />}
      <div key={index} className={styles.game}>
        {index < count &&
          game?.draw(questions, index, {
            instruction: inLanguage(set.instruction, set.instruction_vi),
            sub_instruction: inLanguage(set.sub_instruction, set.sub_instruction_vi),
            gameId,
            headerColor: color,
            pauseTimer: isPaused,
            onContinue: finish,
            onEndGame: () => report(() => showResult(loseRest(attempt, count))),
            onPressClose: askToQuit,
          })}
      </div>
    </>
  );
}
