import { type Choice, RequestFailure } from '@/hosted/kit';
import { logger } from '@/platform';
import { inTurn, listOf } from '@/services';
import { farvanes } from '../farvanes';
import type { Unit, UnitReview } from './records';
import { server } from './server';
import { getUserId } from './user';

/** A best score that the server may not have got yet. */
interface Score {
  userId: string;
  reviewId: number;
  progress: number;
}

const { unsentWork } = farvanes;
const partOf = ({ userId, reviewId }: Pick<Score, 'userId' | 'reviewId'>) => `${userId} ${reviewId}`;

const best: Choice<Score> = {
  choose: (waiting, next) => (waiting.progress > next.progress ? waiting : next),
  worth: ({ progress }) => progress,
};

/** The best since the app was started. Lists that a screen still holds don't know of it. */
const reached = new Map<string, number>();

/** One after another: a score that was long on its way would take the place of a higher one that came after it. */
const send = inTurn(async (score: Score): Promise<void> => {
  await server.saveProgress(score.userId, score.reviewId, score.progress).catch((error) => {
    if (!(error instanceof RequestFailure && error.isRefusal)) throw error;
    logger.warn('A score is refused:', error);
  });
  await unsentWork.forget(score, partOf(score));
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
  if (progress <= Math.max(listed, reached.get(part) ?? 0)) return;
  reached.set(part, progress);
  await unsentWork.keep(score, part, best as Choice<object>).catch(tellLog);
  await deliver(score).catch(tellLog);
}

/** A list of the server with the scores that didn't reach it, which are sent again if they are still the best. */
async function joinScores(reviews: UnitReview[]): Promise<UnitReview[]> {
  const userId = getUserId();
  const waiting = ((await unsentWork.list()) as Score[]).filter((score) => score.userId === userId);
  return reviews.map((review) => {
    const score = waiting.find(({ reviewId }) => reviewId === review.id);
    if (!score) return review;
    const isBest = score.progress > (review.progress ?? 0);
    (isBest ? deliver(score) : unsentWork.forget(score, partOf(score))).catch(tellLog);
    return isBest ? { ...review, progress: score.progress } : review;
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
