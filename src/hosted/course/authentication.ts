/*
 * Carries out the account actions: it listens for each request, talks to the server through the
 * app's web client, and writes the result back with the success actions of the slices.
 * `watchAuthentication` registers these listeners on one app, so an action dispatched before that
 * call finds none of them. Results reach a screen by the callback and the store by a second
 * action, and the order of the two differs between listeners. Coin changes and guest accounts are
 * settled on the device without a request.
 */
import { appStrings, downloadAndStoreFile, getDeviceInfo, type makeHostedApp, RequestFailure } from '@/hosted/kit';
import { device } from '@/platform';
import type { CoursePaths } from './ApiPaths';
import { type AppInfo, authActions, type CoinChange, type UserInfo } from './account';
import { authenticationRequest } from './authenticationRequest';
import { messageOf } from './messageOf';
import type { courseSlices, HomeData } from './slices';
import { needsUpdate } from './version';

export type CourseApp = ReturnType<typeof makeHostedApp<typeof courseSlices, string>> & { paths: CoursePaths };

type PhoneAnswer = AppInfo & { token?: string; topics?: unknown[]; threeDayCheckin?: unknown[] };
/**
 * `appVersion` is keyed by the name of the system, as in `device.system`.
 */
type InfoAnswer = AppInfo & {
  appCategories?: unknown[];
  topics?: unknown[];
  threeDayCheckin?: unknown[];
  appVersion?: Record<string, { minVersion?: string }>;
};

/** Milliseconds. Whoever waits for the sign-in sees a picture and nothing else. */
const patienceOfSignIn = 30_000;
const needUpdateDevice = 'Need_Update_Device_Info';
export const ownKeys = [needUpdateDevice, 'Language'];

/**
 * A function, so that the name is read from the strings at the moment a guest is made.
 */
const guest = (): UserInfo => ({ isAnonymous: true, point: 0, diamond: 0, firstName: appStrings.home_guest });

/** The balance after a change, or why it can't be paid. */
export function changeCoins(
  user: UserInfo | null,
  actionType: string,
  { diamond = 0, point = 0, data }: CoinChange,
): { user: UserInfo } | { refusal: string } {
  // No user, or a user without balances, counts as owning 0 of both.
  const own = { diamond: user?.diamond ?? 0, point: user?.point ?? 0 };
  // Diamonds are tested first, so where both fall short only they are named. Exactly enough
  // passes: 10 of 10 leaves 0.
  if (actionType === 'reduction') {
    if (own.diamond < diamond) return { refusal: 'Your diamond number is not enough' };
    if (own.point < point) return { refusal: 'Your point number is not enough' };
  }
  // All three results are worked out before one is picked. A negative reduction can't be picked,
  // since the tests above have already returned.
  const balances: Record<string, typeof own> = {
    increment: { diamond: own.diamond + diamond, point: own.point + point },
    reduction: { diamond: own.diamond - diamond, point: own.point - point },
    assign: { diamond, point },
  };
  // An unknown action type keeps the balances but still applies `data`. As `data` is spread last,
  // a balance inside it wins over the computed one.
  return { user: { ...user, ...(balances[actionType] ?? own), ...data } };
}

/** Signs a user in and out, and keeps what the app knows of him. Screens are answered by the callbacks of their actions. */
export function watchAuthentication(app: CourseApp): void {
  const { HttpRequest, OrvoHelper, OrvoRootNavigation, errorHandler, listen, paths } = app;
  const { auth, home } = app.actions;

  listen(authActions.login, async ({ deviceId, accountId: userId, mode, callback }, { wait }) => {
    const body = { deviceId, mode, platform: 'MOBILE', userId };
    try {
      const answer = await wait(HttpRequest.POST(paths.login, body, true, false, false, patienceOfSignIn));
      const { isSuccess, message } = (answer ?? {}) as { isSuccess?: unknown; message?: string };
      // Only a literal true counts. An empty answer, or one without these fields, goes on to the
      // popup with the general message.
      if (isSuccess === true) return callback(true);
      errorHandler(message || appStrings.common_message_error_not_know);
    } catch (error) {
      // Of a lost connection the web client has told.
      if (error instanceof RequestFailure) errorHandler(error.reason);
    }
    // Reached after a refusal and after a failure alike, so the caller hears of both in the same
    // way.
    callback(false);
  });

  listen(authActions.loginWithPhoneNumber, async ({ phoneNumber, callback, showLoading }, { wait }) => {
    try {
      const answer = await wait(HttpRequest.POST(paths.sendOTP, authenticationRequest.sendOTP(phoneNumber), false, showLoading));
      const { success, message } = (answer ?? {}) as { success?: boolean; message?: string };
      if (success) callback(true, 'phoneNumber', phoneNumber);
      else callback(false, '', '', message);
    } catch (error) {
      // This listener opens no popup of its own: the reason goes to the screen as the fourth
      // argument.
      callback(false, '', '', messageOf(error) || appStrings.common_message_error_not_know);
    }
  });

  listen(authActions.verifyOTP, async ({ numberPhone, otpCode, callback }, { wait }) => {
    const body = authenticationRequest.login(numberPhone, 'numberPhone', otpCode);
    try {
      const answer = (await wait(HttpRequest.POST(paths.loginWithPhoneNumber, body))) as PhoneAnswer | null;
      // An answer without a token counts as a failure, and the store stays as `forget` left it.
      if (!answer?.token) return callback(false);
      const { topics, threeDayCheckin, ...info } = answer;
      // Set before the store changes, so that whatever reacts to the new user finds the token in
      // place.
      OrvoHelper.setToken(answer.token);
      auth.verifyOTPSuccess(answer.token, info);
      home.getDataSuccess({ threeDayCheckin, topicData: topics && { data: topics } });
      setTimeout(() => callback(true, 'numberPhone'), 1500);
    } catch {
      callback(false);
    }
  });

  listen(authActions.syncData, async ({ callback }, { wait }) => {
    // Holds each answer back for 2 seconds; the store is filled by then if the sync succeeded.
    const answerLater = (...answer: [boolean, boolean?]) => setTimeout(() => callback(...answer), 2000);
    try {
      const answer = (await wait(HttpRequest.GET(paths.getAppInfo, false))) as InfoAnswer | null;
      // Both lists are required. If one is missing nothing is stored, and the earlier state
      // remains.
      if (!Array.isArray(answer?.appCategories) || !Array.isArray(answer.topics)) return answerLater(false);
      const { appCategories, topics, threeDayCheckin, ...info } = answer;
      const data: HomeData = { appCategories, topicData: { data: topics } };
      // The key is added only for a real list, so a missing one isn't passed on as an undefined
      // value.
      if (Array.isArray(threeDayCheckin)) data.threeDayCheckin = threeDayCheckin;
      const isKnown = Boolean(info.userInfo);
      if (info.userInfo) {
        // An error here ends in the catch below and fails the whole sync before anything is
        // stored.
        const avatar = await wait(downloadAndStoreFile(info.userInfo.avatar ?? ''));
        info.userInfo = { ...info.userInfo, avatar };
      } else {
        info.userInfo = guest();
        OrvoHelper.resetItems();
        // Must come before `syncDataSuccess`: it clears the user and the phone token, and would
        // wipe the guest if it ran afterwards.
        auth.loginFailed();
      }
      auth.syncDataSuccess(info);
      home.getDataSuccess(data);
      // A guest gives false along with the update flag, although his data did load; a failed sync
      // gives false alone.
      answerLater(isKnown, needsUpdate(answer.appVersion?.[device.system]?.minVersion, getDeviceInfo().versionApp));
    } catch {
      answerLater(false);
    }
  });

  listen(authActions.updateCoin, ({ actionType, data, callback }, { getState }) => {
    const change = changeCoins(getState().auth.userInfo, actionType, data ?? {});
    if ('refusal' in change) return callback?.(false, change.refusal);
    // The callback runs before the store is updated, so balances read inside it are still the old
    // ones.
    callback?.(true);
    auth.updateCoinSuccess(change.user);
  });

  listen(authActions.logout, async ({ needUpdateDeviceId }, { wait }) => {
    // The user stays signed in where the server doesn't hear of it; the web client has said so.
    if (needUpdateDeviceId && OrvoHelper.getToken()) await wait(HttpRequest.PUT(paths.profile_logout));
    // The stored items go before the restart, so that the app doesn't begin again with them.
    OrvoHelper.resetItems();
    auth.logoutSuccess();
    OrvoRootNavigation.restart();
  });

  listen(authActions.updateDeviceInfo, async ({ deviceToken, platform }, { wait }) => {
    if (!deviceToken) return OrvoHelper.saveItem(needUpdateDevice, true);
    const body = { deviceToken, platform, version: getDeviceInfo().versionApp };
    // Success and failure both become a value, so a failed request doesn't throw but leaves the
    // flag set to true.
    const isLate = await wait(
      HttpRequest.PUT(paths.profile_update_device_token, body, false, false).then(
        () => false,
        () => true,
      ),
    );
    OrvoHelper.saveItem(needUpdateDevice, isLate);
  });

  listen(authActions.initAnonymousAccount, ({ callback }) => {
    auth.initAnonymousAccountSuccess(guest());
    callback?.();
  });
}
