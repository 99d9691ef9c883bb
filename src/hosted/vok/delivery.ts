import { ApiPaths, type CourseApp, type Delivery, makeDelivery } from '@/hosted/course';
import { course } from './actions';

const { update_progress, vok_submit } = ApiPaths.vok;
const { actions } = course;

/** What a pupil has done in one part of a lesson, in the server's words. */
export type LessonWork = { videoActivityId: number | string } & ({ progressPercent: number } | { totalPoint: number });

const isProgress = (work: LessonWork): work is LessonWork & { progressPercent: number } => 'progressPercent' in work;

const worth = (work: LessonWork): number => (isProgress(work) ? work.progressPercent : work.totalPoint);

export const makeLessonDelivery = (app: CourseApp): Delivery<LessonWork> =>
  makeDelivery(app, {
    async post(work) {
      if (!isProgress(work)) return app.HttpRequest.DELIVER(vok_submit, work);
      const { videoActivityId, progressPercent } = work;
      // Also what has waited since another day: nothing lower may follow it.
      app.store.dispatch(actions.reach(videoActivityId, progressPercent));
      const reply = await app.HttpRequest.DELIVER(update_progress, work);
      if (reply?.kind === 'refused') app.store.dispatch(actions.takeBack(videoActivityId, progressPercent));
      return reply;
    },
    // Stands on devices beside what waits there.
    partOf: (work) => `${isProgress(work) ? 'update-progress' : 'submit'} ${work.videoActivityId}`,
    choice: {
      // The higher progress, the newer total.
      choose: (waiting, next) => (isProgress(next) && worth(waiting) > worth(next) ? waiting : next),
      worth,
    },
  });
