import * as accounts from './api/accounts';
import * as books from './api/books';
import * as lessonApps from './api/lessonApps';
import * as library from './api/library';
import { lmsAppApi } from './api/lms';
import * as notifications from './api/notifications';
import * as store from './api/store';
import * as text from './api/text';

/** The client of the app's web services: every operation under its own name. */
export const ApiService = {
  ...lessonApps,
  ...library,
  ...store,
  ...books,
  ...notifications,
  ...accounts,
  ...text,
  lmsAppApi,
};
