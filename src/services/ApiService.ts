import * as accounts from './api/accounts';
import * as books from './api/books';
import * as lessonApps from './api/lessonApps';
import * as library from './api/library';
import { lmsAppApi } from './api/lms';
import * as notifications from './api/notifications';
import * as ratings from './api/ratings';
import * as scores from './api/scores';
import * as store from './api/store';
import * as text from './api/text';
import * as uploads from './api/uploads';
import * as videoLessons from './api/videoLessons';

/** The client of the app's web services: every operation under its own name. */
export const ApiService = {
  ...lessonApps,
  ...library,
  ...store,
  ...books,
  ...uploads,
  ...scores,
  ...ratings,
  ...videoLessons,
  ...notifications,
  ...accounts,
  ...text,
  lmsAppApi,
};
