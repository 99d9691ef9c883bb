import { type CourseApp, type Delivery, makeDelivery } from '@/hosted/course';
import { appStrings, RequestFailure } from '@/hosted/kit';

/** How a test went. The server knows each by its test alone, so a pupil's results all wait beside each other. */
export interface TestResult {
  id: number | string;
  point: number;
  key: string;
}

export const makeResultDelivery = (app: CourseApp): Delivery<TestResult> =>
  makeDelivery(app, {
    async post({ id, point }) {
      const reply = await app.HttpRequest.POST('external/academy/result', { id, point }, true, false, false);
      // Without a word the server hasn't taken it, and never will.
      if (!reply) throw new RequestFailure(appStrings.unavailable_data, appStrings.unavailable_data, true);
      return reply;
    },
    partOf: ({ key }) => key,
  });
