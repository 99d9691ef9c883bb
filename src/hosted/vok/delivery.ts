import type { CourseApp } from '@/hosted/course';
import { RequestFailure } from '@/hosted/kit';

/** What a pupil has done in one part of a lesson, in the server's words. */
export type LessonWork = { videoActivityId: number | string } & ({ progressPercent: number } | { totalPoint: number });

type Outcome = { body: unknown } | { error: unknown };

const isProgress = (work: LessonWork): work is LessonWork & { progressPercent: number } => 'progressPercent' in work;
const pathOf = (work: LessonWork) => (isProgress(work) ? 'update-progress' : 'submit');
const partOf = (work: LessonWork) => `${pathOf(work)} ${work.videoActivityId}`;

/** Of two pieces of work on one part: the higher progress, the newer total. */
export const choose = (waiting: LessonWork, next: LessonWork): LessonWork =>
  isProgress(waiting) && isProgress(next) && waiting.progressPercent > next.progressPercent ? waiting : next;

/** Brings a pupil's work to the server, now or after a later sign-in. */
export function makeDelivery({
  HttpRequest,
  unsentWork,
  errorHandler,
}: Pick<CourseApp, 'HttpRequest' | 'unsentWork' | 'errorHandler'>) {
  const waiting = new Map<string, (outcome: Outcome) => void>();

  /** The same for every caller: one round may send what several have kept. */
  async function post(kept: object): Promise<void> {
    const work = kept as LessonWork;
    const tell = waiting.get(partOf(work));
    try {
      const body = await HttpRequest.POST(`external/vok/${pathOf(work)}`, work, true, false, false);
      tell?.({ body });
    } catch (error) {
      if (tell) tell({ error });
      else if (error instanceof RequestFailure && error.isRefusal) errorHandler(error);
      throw error;
    }
  }

  return {
    /** Ends with the server's answer. Without one it fails, but the work stays, and goes out with the next delivery. */
    async deliver(work: LessonWork): Promise<unknown> {
      const part = partOf(work);
      await unsentWork.keep(work, part, (one, other) => choose(one as LessonWork, other as LessonWork));
      let outcome: Outcome = { error: new RequestFailure('') };
      const hear = (heard: Outcome) => {
        outcome = heard;
      };
      waiting.set(part, hear);
      await unsentWork.send(post);
      if (waiting.get(part) === hear) waiting.delete(part);
      const heard = outcome as Outcome;
      if ('error' in heard) throw heard.error;
      return heard.body;
    },
    sendWaiting: (): Promise<void> => unsentWork.send(post),
  };
}

export type Delivery = ReturnType<typeof makeDelivery>;
