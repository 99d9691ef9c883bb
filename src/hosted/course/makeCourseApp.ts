import { courseManners, type GameParts, type HostedSlices, makeHostedApp, type TextTables } from '@/hosted/kit';
import type { CoursePaths } from './ApiPaths';
import { authActions } from './account';
import { type CourseApp, ownKeys, watchAuthentication } from './authentication';
import { watchProfile } from './profile';
import { watchShop } from './shop';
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
  /** One of `ApiPaths`. */
  paths: CoursePaths;
  /** Besides those that all courses have. An app with the slice `shopReducer` has the shop. */
  slices: All;
  texts?: TextTables<string>;
  /** What else of a game it has. */
  game?: Partial<Omit<GameParts, 'shop'>>;
}

/** An app of a course or of practice tests: its user is signed in by the host's account, or by the device. */
export function makeCourseApp<All extends HostedSlices>({ name, paths, slices, texts, game }: CourseSettings<All>) {
  const app = makeHostedApp({
    name,
    manners: courseManners,
    slices: { ...courseSlices, ...slices },
    texts: { fallback: 'en', ...texts, words: { ...updateWords, ...texts?.words } },
    game: { ...game, shop: 'shopReducer' in slices },
    signOut: () => authActions.logout(false),
    startsAnewAfter: authActions.logoutSuccess,
    ownKeys,
  });
  const course = { ...app, paths } as unknown as CourseApp;
  watchAuthentication(course);
  watchProfile(course);
  if (app.game.shop) watchShop(course);
  return {
    ...app,
    paths,
    /** The reward of the day, once a day. */
    claimReward: app.game.dailyReward ? () => app.HttpRequest.POST(paths.threeDayCheckin) : undefined,
  };
}
