import { courseManners, type HostedSlices, makeHostedApp, type TextTables } from '@/hosted/kit';
import { authActions } from './account';
import { type CourseApp, ownKeys, watchAuthentication } from './authentication';
import { courseSlices } from './slices';

/** What an outdated app says. */
const updateWords = {
  popup_update_app_title: ['Orvo needs an update'],
  popup_update_app_desc: [
    'This version of the app is no longer supported. Please update to the latest version to use the application.',
  ],
} satisfies TextTables<string>['words'];

interface CourseSettings<All extends HostedSlices> {
  /** Names the app among the installation's settings. */
  name: string;
  /** Where the device signs in, below the address of the app's services. */
  loginPath: string;
  /** Besides those that all courses have. */
  slices: All;
  texts?: TextTables<string>;
}

/** An app of a course or of practice tests: its user is signed in by the host's account, or by the device. */
export function makeCourseApp<All extends HostedSlices>({ name, loginPath, slices, texts }: CourseSettings<All>) {
  const app = makeHostedApp({
    name,
    manners: courseManners,
    slices: { ...courseSlices, ...slices },
    texts: { fallback: 'en', ...texts, words: { ...updateWords, ...texts?.words } },
    signOut: () => authActions.logout(false),
    startsAnewAfter: authActions.logoutSuccess,
    ownKeys,
  });
  watchAuthentication(app as unknown as CourseApp, loginPath);
  return app;
}
