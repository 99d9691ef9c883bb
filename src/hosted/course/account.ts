/*
 * Keeps the user, the phone token and a few counters in one slice, and declares the actions around
 * them. Requests such as `login` or `syncData` carry a callback and store no result themselves;
 * listeners in authentication.ts do the work and then dispatch a matching success action, whose
 * reducer writes the outcome. Reducers build new objects and leave the old state untouched.
 */
import { defineSlice, unchanged } from '@/core';

/** As the server sends it, with what the app adds. */
export interface UserInfo {
  /** Above 0 for a real account. */
  id?: number;
  /**
   * A number that `withType` looks up in `kinds`.
   */
  source?: number;
  /**
   * Worked out on the device: for an id above 0 `withType` overwrites whatever came in this field.
   */
  accountType?: string;
  firstName?: string;
  avatar?: string;
  diamond?: number;
  point?: number;
  isAnonymous?: boolean;
  /**
   * Lets `submitProfileSuccess` write a field that is known only by its name at run time.
   */
  [field: string]: unknown;
}

interface Account {
  /**
   * Null until somebody is known, and again after `forget`.
   */
  userInfo: UserInfo | null;
  /** Of the sign-in by phone. */
  token: string | null;
  /**
   * Readers must cope with all three forms: it starts as null, `syncDataSuccess` puts `{}` for a
   * missing value, and `verifyOTPSuccess` lets undefined through.
   */
  fullTestExp: object | null | undefined;
  unreadNotifications: number | undefined;
}

/** What the server tells about a user. */
export interface AppInfo {
  /**
   * Left out where the server doesn't know the user; the listener of `syncData` then puts a guest
   * here.
   */
  userInfo?: UserInfo;
  fullTestExp?: object;
  unreadNotifications?: number;
  [field: string]: unknown;
}

/**
 * Amounts to add or take away, or the new balances themselves under `assign`. A missing amount
 * counts as 0, so assigning only diamonds sets the points to 0.
 */
export interface CoinChange {
  diamond?: number;
  point?: number;
  /** Other fields of the user that change with it. */
  data?: Partial<UserInfo>;
}

type Done = (isDone: boolean, ...more: unknown[]) => void;

/** How a change of the profile went. */
type Told = (isDone: boolean, message?: string) => void;

const kinds: Record<number, string> = { 1: 'Phone Number', 2: 'Facebook', 3: 'Google', 4: 'Apple' };

/**
 * A user with id 7 and source 3 becomes 'Google'; an unlisted or missing source gives 'Unknown'.
 * Without an id above 0 the same object comes back, so a guest gets no account type.
 */
const withType = (user: UserInfo): UserInfo =>
  (user.id ?? 0) > 0 ? { ...user, accountType: kinds[Number(user.source)] ?? 'Unknown' } : user;

/**
 * As `userInfo` is null, a first coin change counts from 0 and creates the user object.
 */
const initial: Account = { userInfo: null, token: '', fullTestExp: null, unreadNotifications: 0 };

/**
 * Runs as soon as a sign-in by phone starts, so a failed attempt also leaves no user behind. The
 * other two fields stay as they were.
 */
const forget = (state: Account): Account => ({ ...state, token: null, userInfo: null });
/**
 * Replaces the whole user instead of merging, so whoever dispatches must pass every field that is
 * to survive, as `changeCoins` does by spreading the old user first.
 */
const setUser = (state: Account, { data }: { data: UserInfo }): Account => ({ ...state, userInfo: { ...data } });

/** Who uses the app, and what he owns in it. */
export const auth = defineSlice(initial, (on) => ({
  login: on(
    'AUTHENTICATION.LOGIN',
    (deviceId: string, accountId: string, mode: string, callback: Done) => ({ deviceId, accountId, mode, callback }),
    unchanged,
  ),
  loginWithPhoneNumber: on(
    'AUTHENTICATION.LOGIN_WITH_PHONE_NUMBER',
    (phoneNumber: string, callback: Done, deviceToken = '', platformOS = '', showLoading = true) => ({
      phoneNumber,
      callback,
      deviceToken,
      platformOS,
      showLoading,
    }),
    forget,
  ),
  verifyOTP: on(
    'AUTHENTICATION.VERIFY_OTP',
    (numberPhone: string, otpCode: string, callback: Done, deviceToken = '', platformOS = '') => ({
      numberPhone,
      otpCode,
      callback,
      deviceToken,
      platformOS,
    }),
    forget,
  ),
  verifyOTPSuccess: on(
    'AUTHENTICATION.VERIFY_OTP_SUCCESS',
    (token: string, data: AppInfo) => ({ token, data }),
    (_, { token, data: { userInfo, fullTestExp, unreadNotifications } }) => ({
      token,
      userInfo: userInfo ? withType(userInfo) : null,
      fullTestExp,
      unreadNotifications,
    }),
  ),
  syncData: on(
    'AUTHENTICATION.SYNC_DATA',
    (callback: Done, platformOS?: string, deviceToken?: string) => ({ callback, platformOS, deviceToken }),
    unchanged,
  ),
  syncDataSuccess: on(
    'AUTHENTICATION.SYNC_DATA_SUCCESS',
    (userInfo: AppInfo) => ({ userInfo }),
    (state, { userInfo: info }) => ({
      ...state,
      userInfo: withType(info.userInfo ?? {}),
      fullTestExp: info.fullTestExp ?? {},
      unreadNotifications: info.unreadNotifications,
    }),
  ),
  loginFailed: on('AUTHENTICATION.LOGIN_FAILED', () => ({}), forget),
  logout: on('AUTHENTICATION.LOGOUT', (needUpdateDeviceId = true) => ({ needUpdateDeviceId }), unchanged),
  logoutSuccess: on('AUTHENTICATION.LOGOUT_SUCCESS', () => ({}), unchanged),
  updateCoin: on(
    'AUTHENTICATION.UPDATE_COIN',
    (actionType: 'increment' | 'reduction' | 'assign', data: CoinChange, callback?: Done) => ({ actionType, data, callback }),
    unchanged,
  ),
  updateCoinSuccess: on('AUTHENTICATION.UPDATE_COIN_SUCCESS', (data: UserInfo) => ({ data }), setUser),
  initAnonymousAccount: on('AUTHENTICATION.INIT_ANONYMOUS_ACCOUNT', (callback?: () => void) => ({ callback }), unchanged),
  initAnonymousAccountSuccess: on('AUTHENTICATION.INIT_ANONYMOUS_ACCOUNT_SUCCESS', (data: UserInfo) => ({ data }), setUser),
  updateDeviceInfo: on(
    'AUTHENTICATION.UPDATE_DEVICE_INFO',
    (deviceToken = '', platform = '') => ({ deviceToken, platform }),
    unchanged,
  ),
  submitProfile: on(
    'PROFILE.UPDATE_PROFILE',
    (fieldName: string, value: unknown, callback?: Told) => ({ fieldName, value, callback }),
    unchanged,
  ),
  submitProfileSuccess: on(
    'PROFILE.UPDATE_PROFILE_SUCCESS',
    (fieldName: string, value: unknown) => ({ fieldName, value }),
    (state, { fieldName, value }) => ({ ...state, userInfo: { ...state.userInfo, [fieldName]: value } }),
  ),
  updateAvatar: on('PROFILE.UPDATE_AVATAR', (data: Blob, callback?: Told) => ({ data, callback }), unchanged),
  updateAvatarInStore: on(
    'PROFILE.UPDATE_AVATAR_IN_STORE',
    (avatarPath: string) => ({ avatarPath }),
    (state, { avatarPath }) => ({ ...state, userInfo: { ...state.userInfo, avatar: avatarPath } }),
  ),
  sendVerifyCodeEmail: on('PROFILE.SEND_VERIFY_CODE_EMAIL', (email: string, callback?: Told) => ({ email, callback }), unchanged),
  verifyCodeEmail: on(
    'PROFILE.VERIFY_CODE_EMAIL',
    (email: string, otpCode: string, callback?: Told) => ({ email, otpCode, callback }),
    unchanged,
  ),
  sendVerifyCodePhone: on('PROFILE.SEND_VERIFY_CODE_PHONE', (phone: string, callback?: Told) => ({ phone, callback }), unchanged),
  verifyCodePhone: on(
    'PROFILE.VERIFY_CODE_PHONE',
    (phone: string, otpCode: string, callback?: Told) => ({ phone, otpCode, callback }),
    unchanged,
  ),
  sendCrashAppReport: on('COMMON.SEND_CRASH_APP_REPORT', (desc: string) => ({ desc }), unchanged),
}));

/**
 * Exported apart from any app, so that listeners can name the actions they wait for.
 */
export const authActions = auth.actions;
