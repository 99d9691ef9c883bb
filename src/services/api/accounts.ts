/*
 * Sends the requests for signing in and out, one-time codes, profiles and the tokens of courses.
 * Every request runs inside `operation`, whose second argument is what the caller gets when it
 * fails; this value differs from call to call, so look it up before testing a result. Most calls
 * hand on the server's answer as it came, and a refusal by the server then has to be read from
 * that answer. The session's token and account id are read from `keyValue` when a request is
 * built.
 */
import {
  AppGlobals,
  type CodeAnswer,
  type CodeCheckAnswer,
  type Profile,
  type SendMethod,
  type SignUpAnswer,
  type TokenRecord,
  UIStrings,
} from '@/core';
import { device, keyValue, ownFiles } from '@/platform';
import { lmsAppApi } from './lms';
import { type Answer, type FormRecord, operation, request } from './request';

/** How the account server knows this device again. */
const deviceFields = () => ({
  deviceid: device.uniqueId,
  devicename: device.model ?? '',
  devicetype: 2,
  chassistype: device.system === 'ios' ? 'iOS' : 'Android',
  boardmarker: device.manufacturer ?? '',
});

/** `Authorization` and `IdAccount` are kept by the session. */
const userToken = () => keyValue.get('Authorization');
/**
 * Read anew for each request and not kept in a variable, so a change of account takes effect with
 * the next call.
 */
const accountId = () => keyValue.get('IdAccount');

/**
 * The body has the form of an OAuth password grant, with the device's fields beside it.
 */
export const Login = operation('Login', undefined, async (username: string, password: string) =>
  request<TokenRecord>({
    server: 'account',
    method: 'POST',
    path: 'login',
    headers: 'FL',
    body: { grant_type: 'password', username, password, ...deviceFields() },
  }),
);

/** Asks for a one-time code. A failure answers a text to show, as the server's refusals do. */
const codeRequest = (name: string, path: string) => {
  // Null is reserved for failure here. An empty answer of the server is therefore turned into
  // undefined below, so that the outer function can tell the two apart.
  const send = operation(name, null, async (fields: FormRecord) => {
    // The code is requested only after this lookup has ended. An empty or missing address is
    // passed as undefined.
    const location = await lmsAppApi.GetLocationInfo();
    const answer = await request<CodeAnswer | null>({
      server: 'account',
      method: 'PUT',
      path,
      headers: 'FBL',
      body: { ...fields, IpAddress: location?.query || undefined },
    });
    return answer ?? undefined;
  });
  return async (fields: FormRecord): Promise<CodeAnswer | undefined> => {
    const answer = await send(fields);
    // Only null, the sign of failure, is replaced by a text in the current language; undefined
    // from an empty answer passes through.
    return answer === null ? { Message: UIStrings.ErrorInProcessing[AppGlobals.Language] } : answer;
  };
};

const sendCode = codeRequest('SendMessageOTP', 'api/sendmessage/');
const sendCodeAgain = codeRequest('ReSendMessageOTP', 'api/retrysendmessage/');

export const SendMessageOTP = (phone: string) => sendCode({ phone });

/**
 * Without a chosen method the field is still sent, as null.
 */
export const ReSendMessageOTP = (phone: string, method?: SendMethod | null) =>
  sendCodeAgain({ phone, SendMethod: method ?? null });

/**
 * False means that the request failed, undefined that the server answered nothing. Both are falsy,
 * so a caller who needs the difference must compare strictly.
 */
export const CheckOTP = operation(
  'CheckOTP',
  false as const,
  async (code: { Phone: string; OTP: string; Transactionid: string; SendMethod: SendMethod }) => {
    const answer = await request<CodeCheckAnswer | null>({
      server: 'account',
      method: 'POST',
      path: 'api/checkotpdevice',
      headers: 'FBL',
      body: {
        Phone: code.Phone,
        OTP: code.OTP,
        Transactionid: code.Transactionid,
        ...deviceFields(),
        SendMethod: code.SendMethod,
      },
    });
    return answer ?? undefined;
  },
);

/**
 * Five of the six parameters are strings, so the compiler doesn't notice when two of them are
 * swapped.
 */
export const SignUp = operation(
  'SignUp',
  undefined,
  async (fullName: string, login: string, email: string, password: string, confirmPassword: string, role: number) =>
    request<SignUpAnswer>({
      server: 'mobile',
      method: 'POST',
      path: 'api/signup',
      headers: 'FBL',
      body: {
        Fullname: fullName,
        Login: login,
        Email: email,
        Role: role,
        NewPassword: password,
        ConfirmPassword: confirmPassword,
      },
    }),
);

/** Joins what was gathered on this device before the sign-in to the account. */
export const SyncAccount = operation('SyncAccount', null, async () =>
  request<Answer>({
    server: 'mobile',
    method: 'POST',
    path: 'api/apiaccount/syncdata',
    headers: 'FBL',
    body: { Token: userToken(), IdDevice: device.uniqueId },
  }),
);

/**
 * A failure answers an empty array, which is truthy: a plain test of the result doesn't reveal it.
 */
export const Logout = operation('Logout', [] as never[], async () =>
  request<Answer>({
    server: 'account',
    method: 'POST',
    path: 'api/apiaccount/logout',
    headers: 'FTL',
    body: { AppId: AppGlobals.config.IdApplicationMg, DeviceId: device.uniqueId },
  }),
);

/**
 * Finds the profile by the account id, whereas `GetInfoAccount` asks another server by the token.
 */
export const GetInfoAccountV2 = operation('GetInfoAccountV2', null, async () =>
  request<Answer<Profile>>({
    server: 'main',
    method: 'POST',
    path: 'api/v2/user/profile',
    headers: 'FBL',
    body: { AccountId: accountId() },
  }),
);

export interface ProfileChange {
  FullName: string;
  Email: string;
  RoleId: number | null;
  /** File name, place among the user's own files and content type of a new picture. */
  AvartarName?: string;
  /**
   * Decides whether a picture is sent at all: without it the name and type are ignored.
   */
  PathToAFile?: string;
  Type?: string;
}

export const UpdateInfoAccountAndImage = operation(
  'UpdateInfoAccountAndImage',
  false as const,
  async (profile?: ProfileChange | null) => {
    // The same answer as for a failure, though nothing was sent.
    if (!profile) return false;
    const form = new FormData();
    form.append('FullName', String(profile.FullName));
    form.append('Email', String(profile.Email));
    form.append('RoleId', String(profile.RoleId));
    if (profile.PathToAFile) {
      const picture = await ownFiles.read(profile.PathToAFile);
      // Stops the whole change, so the texts aren't saved without the picture that belongs to
      // them. The caller gets false.
      if (!picture) throw new Error('The picture is gone.');
      // FormData takes file content only as a Blob, and the third argument becomes the file name
      // that the server sees.
      form.append('Image', new Blob([picture], { type: profile.Type }), profile.AvartarName);
    }
    form.append('AccountId', String(accountId()));
    // The answer isn't judged here, unlike in `UpdateInfoAccount`: its code has to be checked by
    // the caller.
    return request<Answer>({ server: 'main', method: 'PATCH', path: 'api/v2/user/profile', headers: 'BL', body: form });
  },
);

export const ForgotPassword = operation('ForgotPassword', null, async (phone: string) =>
  request<Answer>({
    server: 'account',
    method: 'POST',
    path: 'api/apiaccount/forgotPasswordPelorin',
    headers: 'FB',
    body: { Phone: phone },
  }),
);

export interface AccountChange {
  Phone: string;
  FullName: string;
  Email: string;
  OldPassword: string;
  NewPassword: string;
  RoleId: number;
}

export const UpdateInfoAccount = operation('UpdateInfoAccount', false, async (change?: AccountChange | null) => {
  if (!change) return false;
  // Picked by name, so other properties that the object may carry don't reach the server.
  const { Phone, FullName, Email, OldPassword, NewPassword, RoleId } = change;
  const { code } = await request<Answer>({
    server: 'main',
    method: 'PATCH',
    path: `api/apiaccount/${accountId()}/profile`,
    headers: 'FBL',
    body: { Phone, FullName, Email, OldPassword, NewPassword, RoleId },
  });
  // A refusal and a failed request both end as false; the server's reason is not passed on.
  return code === 1;
});

/** Binds or frees the token of a child's course. */
const courseToken = (name: string, path: string) =>
  operation(name, null, async (IdChildren: number, IdCourse: number, TokenId: string) =>
    request<Answer>({
      server: 'account',
      method: 'POST',
      path,
      headers: 'FT',
      body: { AppId: AppGlobals.config.IdApplicationMg, IdLevel: AppGlobals.config.IdLevel, IdChildren, IdCourse, TokenId },
    }),
  );

/**
 * Both calls send the same body, and the path alone decides what happens to the token.
 */
export const UpdateAccountToken = courseToken('UpdateAccountToken', 'api/apiaccount/updateaccounttoken');
export const DeleteAccountToken = courseToken('DeleteAccountToken', 'api/apiaccount/deleteaccounttoken');

export const GetCourseInfo = operation('GetCourseInfo', null, async (id: number) =>
  request<Answer>({ server: 'account', path: `api/apiaccount/getcourseinfo/${id}`, headers: 'FT' }),
);

export const GetInfoAccount = operation('GetInfoAccount', null, async () =>
  request<Answer<Profile>>({
    server: 'mobile',
    method: 'POST',
    path: 'api/apiaccount/profile',
    headers: 'FBL',
    body: { Token: userToken() },
  }),
);
