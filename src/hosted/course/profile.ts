import { appStrings, getFullDeviceInfo, nextUUID, settingsOf } from '@/hosted/kit';
import { send } from '@/services';
import { authActions } from './account';
import type { CourseApp } from './authentication';
import { authenticationRequest } from './authenticationRequest';
import { messageOf } from './messageOf';

declare module '@/hosted/kit/settings' {
  interface HostedSettings {
    /** Takes what an app tells of its own crashes. Without it nothing is sent. */
    crashReportAddress: string;
  }
}

type Callback = ((isDone: boolean, message?: string) => void) | undefined;

/** A server may refuse in an answer that looks like any other. */
function accepted<Reply>(reply: unknown): Reply | null {
  const { success, message } = (reply ?? {}) as { success?: boolean; message?: string };
  if (success === false) throw new Error(message ?? '');
  return reply as Reply | null;
}

interface Balances {
  diamond?: number | null;
  point?: number | null;
}

/** Changes what the server knows of the user. A code that it sends confirms an e-mail address or a phone number. */
export function watchProfile({ name, HttpRequest, PopupManager, actions, listen, paths, store }: CourseApp): void {
  const { auth } = actions;

  listen(authActions.submitProfile, async ({ fieldName, value, callback }, { wait }) => {
    if (!value) return callback?.(false, appStrings.invalid_input_type);
    try {
      const asked = HttpRequest.PUT(paths.updateProfileInformation, { [fieldName]: value }, false, false);
      const reply = accepted<Record<string, unknown>>(await wait(asked));
      auth.submitProfileSuccess(fieldName, reply?.[fieldName] ?? value);
      callback?.(true, 'Update Profile successfuly');
    } catch {
      callback?.(false, '');
    }
  });

  listen(authActions.updateAvatar, async ({ data: picture, callback }, { wait }) => {
    // The new picture is seen at once, and stays even if the server doesn't get it.
    auth.updateAvatarInStore(URL.createObjectURL(picture));
    const form = new FormData();
    const file = picture.type ? picture : new Blob([picture], { type: 'image/png' });
    form.append('avatarFile', file, picture instanceof File ? picture.name : `${nextUUID()}.png`);
    try {
      const asked = HttpRequest.UPLOAD_FILE(paths.updateAvatar, form, false, false);
      callback?.(true, accepted<{ message?: string }>(await wait(asked))?.message);
    } catch {
      callback?.(false, '');
    }
  });

  /** Covers the screen until the server has answered. */
  const ask = async (path: string, body: object): Promise<unknown> => {
    PopupManager.showLoading(true);
    return HttpRequest.POST(path, body, false, false, false);
  };

  async function sendCode(asked: Promise<unknown>, callback: Callback): Promise<void> {
    try {
      accepted(await asked);
    } catch (error) {
      PopupManager.hideLoading();
      return callback?.(false, messageOf(error));
    }
    callback?.(true);
    PopupManager.hideLoading();
  }

  async function confirm(asked: Promise<unknown>, fieldName: string, value: string, callback: Callback): Promise<void> {
    try {
      const reply = accepted<Balances>(await asked) ?? {};
      auth.submitProfileSuccess(fieldName, value);
      // A balance that the answer doesn't name stays as it was.
      const user = store.getState().auth.userInfo;
      auth.updateCoin(
        'assign',
        { diamond: reply.diamond ?? user?.diamond, point: reply.point ?? user?.point },
        callback as Parameters<typeof authActions.updateCoin>[2],
      );
      PopupManager.hideLoading();
    } catch {
      PopupManager.hideLoading();
      callback?.(false);
    }
  }

  listen(authActions.sendVerifyCodeEmail, ({ email, callback }, { wait }) =>
    sendCode(wait(ask(paths.profile_sendVerifyEmail, { email })), callback),
  );
  listen(authActions.sendVerifyCodePhone, ({ phone, callback }, { wait }) =>
    sendCode(wait(ask(paths.sendOTP, authenticationRequest.sendOTP(phone))), callback),
  );
  listen(authActions.verifyCodeEmail, ({ email, otpCode, callback }, { wait }) =>
    confirm(wait(ask(paths.profile_verifyEmail, { email, otpCode })), 'email', email, callback),
  );
  listen(authActions.verifyCodePhone, ({ phone, otpCode, callback }, { wait }) =>
    confirm(wait(ask(paths.profile_verifyPhoneNumber, { phoneNumber: phone, otpCode })), 'username', phone, callback),
  );

  listen(authActions.sendCrashAppReport, async ({ desc }, { getState, wait }) => {
    const { crashReportAddress: address } = settingsOf(name);
    if (!address) return;
    const body = JSON.stringify({ deviceInfo: await wait(getFullDeviceInfo()), userInfo: getState().auth.userInfo, desc });
    // Past the app's own client: no message may come of it.
    await send({ address, method: 'POST', headers: { 'Content-Type': 'application/json' }, body }).catch(() => {});
  });
}
