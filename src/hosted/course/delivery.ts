import { RequestFailure } from '@/hosted/kit';
import type { CourseApp } from './authentication';

type Outcome = { body: unknown } | { error: unknown };

interface DeliveryRules<Work> {
  post(work: Work): Promise<unknown>;
  /** Of work on the same part only one piece waits. */
  partOf(work: Work): string;
  /** Which one; the newer, if not said. */
  choose?(waiting: Work, next: Work): Work;
  /** The server refuses work that nobody waits for any more. */
  onLateRefusal?(error: RequestFailure): void;
}

/** Brings a pupil's work to the server, now or after a later sign-in. */
export function makeDelivery<Work extends object>(
  { unsentWork }: Pick<CourseApp, 'unsentWork'>,
  { post, partOf, choose = (_, next) => next, onLateRefusal }: DeliveryRules<Work>,
) {
  const waiting = new Map<string, (outcome: Outcome) => void>();

  /** The same for every caller: one round may send what several have kept. */
  async function send(kept: object): Promise<void> {
    const work = kept as Work;
    const tell = waiting.get(partOf(work));
    try {
      const body = await post(work);
      tell?.({ body });
    } catch (error) {
      if (tell) tell({ error });
      else if (error instanceof RequestFailure && error.isRefusal) onLateRefusal?.(error);
      throw error;
    }
  }

  return {
    /** Ends with the server's answer. Without one it fails, but the work stays, and goes out with the next delivery. */
    async deliver(work: Work): Promise<unknown> {
      const part = partOf(work);
      await unsentWork.keep(work, part, (one, other) => choose(one as Work, other as Work));
      let outcome: Outcome = { error: new RequestFailure('') };
      const hear = (heard: Outcome) => {
        outcome = heard;
      };
      waiting.set(part, hear);
      await unsentWork.send(send);
      if (waiting.get(part) === hear) waiting.delete(part);
      const heard = outcome as Outcome;
      if ('error' in heard) throw heard.error;
      return heard.body;
    },
    sendWaiting: (): Promise<void> => unsentWork.send(send),
  };
}

export type Delivery<Work extends object> = ReturnType<typeof makeDelivery<Work>>;
