/*
 * Turns the answers of a finished review into a percentage, plays a sound for it, records it and
 * offers the ways on. The score decides whether `NoLives` or `ReviewScore` is drawn, and whether
 * the right button goes on or repeats. The ways back use `returnTo`, which pops to a screen still
 * open below, while the detailed results are pushed on top.
 */
import { ChevronRight } from 'lucide-react';
import { useEffect, useState } from 'react';
import { createSound } from '@/platform';
import { I18n } from '../farvanes';
import { resultSounds } from '../games/PlaySound';
import { useCourse, useParams } from '../navigation';
import { GAME_LIST, isPassed } from '../server/records';
import { recordScore } from '../server/scores';
import { areFirstPassed } from '../unit/unlock';
import { inked } from '../widgets/inked';
import { usePressGuard } from '../widgets/usePressGuard';
import styles from './GameResult.module.css';
import { NoLives } from './NoLives';
import { failedColor, ReviewScore, scoreColor } from './ReviewScore';
import { isOutOfLives, scoreOf } from './score';

/**
 * These games get no link to the details: `rows` in `answers.tsx` has no entry for them, so their
 * list would have nothing to draw.
 */
const withoutDetail: number[] = [GAME_LIST.WORD_SEARCH, GAME_LIST.MEMORY_GAME];

/** What came of a review, and where to go from here. */
export function GameResult() {
  const { data, answers, answersText, reviewNumber, reviewId, gameId, gameData, progress } = useParams('Game Result');
  const { push, returnTo } = useCourse();
  const t = I18n.useTexts();
  // Worked out once on mount, so both effects and the buttons go by one fixed score.
  const [score] = useState(() => scoreOf(answers));

  useEffect(() => {
    const sound = createSound(isPassed(score) ? resultSounds.goodJob : resultSounds.ohNo);
    sound.play();
    return () => sound.release();
  }, [score]);
  useEffect(() => {
    // The earlier progress goes along, or undefined if the menu's list doesn't have this review.
    void recordScore(reviewId, score, progress.find(({ id }) => id === reviewId)?.progress);
  }, [reviewId, score, progress]);

  const leave = () => returnTo('Unit Menu', { data });
  const tryAgain = () => returnTo('Review Game', { data, reviewId, reviewNumber });
  // Relies on the ids of a unit's reviews following one another. `progress` isn't given and so
  // stays as it was.
  const goOn = () => returnTo('Review Game', { data, reviewId: reviewId + 1, reviewNumber: reviewNumber + 1 });
  // Asked before the pass mark: 9 of 10 hangman words give 90, which still leads to `NoLives`.
  const isLost = isOutOfLives(gameId, score);
  const seeResults = usePressGuard(() => push('Game Result Detail', { data, answers, answersText, gameId, gameData }));

  return (
    <div className={styles.screen}>
      {isLost ? (
        <NoLives onFinish={leave} onTryAgain={tryAgain} />
      ) : (
        <ReviewScore
          reviewNumber={reviewNumber}
          score={score}
          isNextLocked={reviewNumber === 3 && progress.length > 0 && !areFirstPassed(progress)}
          onLeave={leave}
          onGoOn={isPassed(score) ? goOn : tryAgain}
        />
      )}
      {!withoutDetail.includes(gameId) && (
        <button
          type="button"
          className={styles.more}
          style={{ color: isLost ? failedColor : inked(scoreColor(reviewNumber, score)) }}
          onClick={seeResults}
        >
          {t('See_Results')}
          <ChevronRight />
        </button>
      )}
    </div>
  );
}
