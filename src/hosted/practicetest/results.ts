import { ApiPaths, type CourseApp, type Delivery, makeDelivery } from '@/hosted/course';
import { appStrings } from '@/hosted/kit';

/** How a test went. The server knows each by its test alone, so a pupil's results all wait beside each other. */
export interface TestResult {
  id: number | string;
  point: number;
}

export const makeResultDelivery = (app: CourseApp): Delivery<TestResult> =>
  makeDelivery(app, {
    async post({ id, point }) {
      const reply = await app.HttpRequest.DELIVER(ApiPaths.practicetest.academy_send_result, { id, point });
      // Without a word the server hasn't taken it, and never will.
      const isRefused = reply?.kind === 'refused' || (reply?.kind === 'done' && !reply.body);
      return isRefused ? { kind: 'refused', message: appStrings.unavailable_data } : reply;
    },
    partOf: ({ id }) => String(id),
  });
