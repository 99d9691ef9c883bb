import { sleep } from '@/platform';
import { storedOwner } from '../owner';
import { operation } from './request';

/**
 * What a pupil did is stored first. It goes to the server behind the pupil, and what the server knows comes back the same
 * way: one thing after another, so that nothing is sent twice, and no older answer lies over a newer result.
 */

interface Queue {
  /** Ends with the last one in it. */
  last: Promise<unknown>;
  /** The newest call of each operation with the same values. */
  newest: Map<string, Promise<unknown>>;
  /** Its owner is gone. */
  isOver: boolean;
}

const startQueue = (after: Promise<unknown>): Queue => ({ last: after, newest: new Map(), isOver: false });

let queue = startQueue(Promise.resolve());

/**
 * Makes an operation that waits for its turn. `run` asks `isOver` before it sends more or stores an answer: true means that
 * the owner for whom it began has changed.
 */
export function queued<Arguments extends unknown[], Result, Empty>(
  name: string,
  empty: Empty,
  run: (isOver: () => boolean, ...values: Arguments) => Promise<Result>,
  line?: string,
): (...values: Arguments) => Promise<Result | Empty> {
  const work = operation(name, empty, run, line);
  return (...values) => {
    const own = queue;
    const key = `${name} ${JSON.stringify(values)}`;
    const turn = own.last.then(async () => {
      // Called again since: one run, at the later place, does for both. A silent server would pile them up.
      const newest = own.newest.get(key) as typeof answer;
      if (newest !== answer) return () => newest;
      const result = own.isOver ? empty : await work(() => own.isOver, ...values);
      return () => result;
    });
    const answer: Promise<Result | Empty> = turn.then((tell) => tell());
    own.newest.set(key, answer);
    own.last = turn;
    return answer;
  };
}

/** What is called from now on waits for this too. */
export function holdQueue<Result>(work: Promise<Result>): Promise<Result> {
  queue.last = Promise.allSettled([queue.last, work]);
  return work;
}

/** The longest that a screen waits for a server to take or to give what belongs to a pupil's work. */
const patienceOfScreens = 2000;

/** Waits for work with a server, but not for a slow one: then the work goes on behind, and `whenLate` follows its end. */
export async function briefly(work: Promise<unknown>, whenLate?: () => unknown): Promise<void> {
  let isLate = false;
  const end = work.then(() => isLate && whenLate?.());
  const late = sleep(patienceOfScreens).then(() => {
    isLate = true;
  });
  await Promise.race([end, late]);
}

/**
 * Shows what a server counts of a pupil's work. What is still on its way gets a moment to arrive first; what arrives later is
 * shown by another run, `isLate`: it comes behind the pupil, so a failed one must take nothing away from him.
 */
export async function afterWork(show: (isLate: boolean) => Promise<void>): Promise<void> {
  await briefly(queue.last, () => show(true));
  await show(false);
}

/** The time until the next change of owner. */
let era = { isOver: false };

/**
 * For work outside the queue: the answer tells later whether the owner of this moment has gone, so that nothing that was
 * asked for him is stored for the next one.
 */
export function watchOwner(): () => boolean {
  const own = era;
  const { IdAccount } = storedOwner();
  return () => own.isOver || storedOwner().IdAccount !== IdAccount;
}

/** Ends when the queue is through. A silent server keeps nobody from signing in or out for longer than this. */
export const whenSent = (): Promise<true> => Promise.race([queue.last, sleep(30_000)]).then(() => true);

/**
 * Changes whose work it is, at sign-in and sign-out. What is still in the queue ends, and whatever comes meanwhile is sent for
 * the new owner. So `change` must not wait for an operation of the queue.
 */
export function changeOwner<Result>(change: () => Promise<Result>): Promise<Result> {
  queue.isOver = true;
  era.isOver = true;
  era = { isOver: false };
  const changed = Promise.resolve().then(change);
  queue = startQueue(changed.catch(() => {}));
  return changed;
}
