import { RequestFailure } from '@/hosted/kit';
import { logger } from '@/platform';
import { inTurn, listOf } from '@/services';
import { farvanes } from '../farvanes';
import type { Unit, UnitReview } from './records';
import { server } from './server';
import { getUserId } from './user';

/** A score that was the best when it was made, and that the server may not have got yet. */
interface Score {
  userId: string;
  reviewId: number;
  progress: number;
}

const { unsentWork } = farvanes;
const partOf = ({ userId, reviewId }: Pick<Score, 'userId' | 'reviewId'>) => `${userId} ${reviewId}`;

const reachedByPart = new Map<string, Set<number>>();

/** Since the app was started, without what the server has refused. Lists that a screen still holds don't know of them. */
function reached(part: string): Set<number> {
  const scores = reachedByPart.get(part) ?? new Set();
  reachedByPart.set(part, scores);
  return scores;
}

/** One after another: a score that was long on its way would take the place of a higher one that came after it. */
const send = inTurn(async (score: Score): Promise<void> => {
  const part = partOf(score);
  let isRefused = false;
  await server.saveProgress(score.userId, score.reviewId, score.progress).catch((error) => {
    isRefused = error instanceof RequestFailure && error.isRefusal;
    if (!isRefused) throw error;
    logger.warn('A score is refused:', error);
  });
  await unsentWork.forget(score, part);
  // Not before: a list that still finds it waiting would count it again.
  if (isRefused) reached(part).delete(score.progress);
});

const onTheirWay = new Map<string, Promise<void>>();

/** A list that is loaded meanwhile doesn't send the same score once more. */
function deliver(score: Score): Promise<void> {
  const name = `${partOf(score)} ${score.progress}`;
  const sending = onTheirWay.get(name) ?? send(score).finally(() => onTheirWay.delete(name));
  onTheirWay.set(name, sending);
  return sending;
}

const tellLog = (error: unknown) => logger.warn('A score waits for the next list of scores:', error);

/** Sends a score that is higher than all before it: the server keeps the last one that it gets. */
export async function recordScore(reviewId: number, progress: number, listed = 0): Promise<void> {
  const score: Score = { userId: getUserId(), reviewId, progress };
  const part = partOf(score);
  if (progress <= Math.max(listed, ...reached(part))) return;
  reached(part).add(progress);
  await unsentWork.keep(score, part).catch(tellLog);
  await deliver(score).catch(tellLog);
}

/**
 * A list of the server with the scores that didn't reach it. There can be several for one review: the best is sent, and the
 * others wait until the server has it, since it may refuse that one.
 */
async function joinScores(reviews: UnitReview[]): Promise<UnitReview[]> {
  const userId = getUserId();
  const waiting = ((await unsentWork.list()) as Score[]).filter((score) => score.userId === userId);
  for (const score of waiting) reached(partOf(score)).add(score.progress);
  return reviews.map((review) => {
    const scores = waiting.filter(({ reviewId }) => reviewId === review.id);
    const listed = review.progress ?? 0;
    for (const score of scores) {
      const part = partOf(score);
      if (score.progress <= listed) unsentWork.forget(score, part).catch(tellLog);
      else if (score.progress === Math.max(...reached(part))) deliver(score).catch(tellLog);
    }
    const progress = Math.max(listed, ...scores.map((score) => score.progress));
    return progress > listed ? { ...review, progress } : review;
  });
}

export const loadReviews = async (unitId: number): Promise<UnitReview[]> => joinScores(await server.reviews(unitId));

export async function loadUnitsOfUser(): Promise<Unit[]> {
  const units = (await server.unitsOfUser()).map((unit) => ({ ...unit, reviews: listOf(unit.reviews) }));
  const reviews = new Map((await joinScores(units.flatMap((unit) => unit.reviews))).map((review) => [review.id, review]));
  return units.map((unit) => ({ ...unit, reviews: unit.reviews.map((review) => reviews.get(review.id) ?? review) }));
}

/** Percent of the whole course. */
export function totalPercent(units: readonly Unit[]): number {
  const reviews = units.flatMap((unit) => unit.reviews ?? []);
  const sum = reviews.reduce((total, { progress = 0 }) => total + progress, 0);
  return reviews.length > 0 ? Math.floor(sum / reviews.length) : 0;
}
