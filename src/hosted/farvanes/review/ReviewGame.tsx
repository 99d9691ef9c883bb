import { useFocusEffect, useIsFocused } from '@react-navigation/core';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLoad } from '@/hosted/kit';
import { OneByOne } from '@/widgets';
import { I18n, inLanguage } from '../farvanes';
import type { Detail, Result } from '../games/contract';
import { GameHeader } from '../games/GameHeader';
import { games } from '../games/table';
import { useCourse, useParams } from '../navigation';
import { useIsOffline } from '../offline/useOffline';
import { GAME_LIST, type ReviewQuestions } from '../server/records';
import { server } from '../server/server';
import { FarvanesWaiting } from '../widgets/FarvanesWaiting';
import { addAnswer, firstAttempt, loseRest } from './attempt';
import styles from './ReviewGame.module.css';
import { reviewColor } from './reviewColors';
import { useQuitPrompt } from './useQuitPrompt';

/** Instructions may speak another language than the words that are learnt. */
const inOwnLanguage = (...texts: Parameters<typeof inLanguage>) => {
  const text = inLanguage(...texts);
  return text && <span lang={I18n.language}>{text}</span>;
};

/** Plays the questions of a review. It stays below its result, and begins anew when that leads back to it. */
export function ReviewGame() {
  const { reviewId, reviewNumber } = useParams('Review Game');
  const quitPrompt = useQuitPrompt();
  const [playedAt, setPlayedAt] = useState(0);
  const loading = useLoad(async () => ({ ...(await server.questions(reviewId)), loadedAt: performance.now() }));
  const set = loading.data;
  const isShown = useIsFocused();
  const isPlayed = set?.loadedAt === playedAt;
  // A game that something else lay over, such as a notice of the class, goes on.
  const beginAnew = useEffectEvent(() => isPlayed && loading.retry());
  useFocusEffect(useCallback(() => void beginAnew(), []));
  // Played to its end it is still seen while the result comes over it.
  const isReady = set && !loading.isFailed && !(isPlayed && isShown);
  return (
    <div className={styles.screen}>
      {isReady ? (
        <Play key={set.loadedAt} {...quitPrompt} isShown={isShown} set={set} onOver={() => setPlayedAt(set.loadedAt)} />
      ) : (
        <>
          <GameHeader
            onPressClose={quitPrompt.askToQuit}
            progress={1}
            maxProgress={10}
            progressColor={reviewColor(reviewNumber)}
          />
          <FarvanesWaiting loading={loading} />
        </>
      )}
    </div>
  );
}

interface PlayProps {
  set: ReviewQuestions;
  isShown: boolean;
  isQuitAsked: boolean;
  askToQuit(): void;
  onOver(): void;
}

/** One attempt at a set of questions. */
function Play({ set, isShown, isQuitAsked, askToQuit, onOver }: PlayProps) {
  const params = useParams('Review Game');
  const { isFocused, push } = useCourse();
  const [attempt, setAttempt] = useState(firstAttempt);
  const isOffline = useIsOffline();
  const isPaused = !isShown || isQuitAsked || isOffline;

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
    // Whoever quits leaves it behind.
    if (isFocused()) due.current?.();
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

  const color = reviewColor(params.reviewNumber);
  const hasOwnHeader = game?.hasHeader && count > 0;
  return (
    <>
      {!hasOwnHeader && (
        <GameHeader onPressClose={askToQuit} progress={count && index + 1} maxProgress={count} progressColor={color} />
      )}
      {/* What can't be played counts neither as right nor as wrong. */}
      <OneByOne shown={index} onSkip={() => finish([], gameId)} className={styles.game} lang="en">
        {index < count &&
          game?.draw(questions, index, {
            instruction: inOwnLanguage(set.instruction, set.instruction_vi),
            sub_instruction: inOwnLanguage(set.sub_instruction, set.sub_instruction_vi),
            gameId,
            headerColor: color,
            pauseTimer: isPaused,
            onContinue: finish,
            onEndGame: () => report(() => showResult(loseRest(attempt, count))),
            onPressClose: askToQuit,
          })}
      </OneByOne>
    </>
  );
}
