/*
 * Signs users in, either by a code sent to their phone number or by a password, and signs them
 * out. A code lives in `memory.data.codes` under its phone number, with the transaction id that
 * the client must send back. `sendmessage` and `retrysendmessage` both store it through `send`,
 * and `checkotpdevice` checks and removes it. Both ways of signing in end in `openSession`, and
 * signing out deletes the token.
 */
import { accountOfPhone, accountOfToken, isPassword, newCode, openSession } from '../accounts.ts';
import { number, text } from '../form.ts';
import type { Sandbox } from '../sandbox.ts';
import type { Call, Service } from '../service.ts';

/** How long a sent code holds, which is also the wait until the next one. */
const codeLife = 120_000;
const bySms = 1;
const byApp = 2;

/**
 * A 0 and then 8 to 10 digits, so 9 to 11 in all; a number with a country code in front fails.
 */
const isPhone = (phone: string) => /^0\d{8,10}$/.test(phone);

/** Sign-in. Its answers have a form of their own: `Code` 0 is the good one, and texts come in Vietnamese and in English. */
export function addSignIn(service: Service, sandbox: Sandbox): void {
  const { memory } = sandbox;

  const answer = (c: Call, Code: number, Message: string, Obj: unknown = null) => c.json({ Code, Message, Obj });

  /** The account's devices on which the app is open. */
  const openDevices = (phone: string): string[] => {
    const account = accountOfPhone(sandbox, phone);
    // Owners are kept under keys such as "account 7". Without an account, an owner or tokens the
    // result is an empty list.
    const tokens = account && memory.data.owners[`account ${account.id}`]?.pushTokens;
    return Object.values(tokens ?? {}).filter((token) => sandbox.isListening(token));
  };

  /** Sends a code to the app on these devices; tells whether any has got it. */
  const pushCode = (phone: string, code: string): boolean => {
    const place = { region: 'Hà Nội', country: 'Việt Nam', latitude: 21.0285, longitude: 105.8542 };
    // Without an account this is the text "undefined", but it reaches nobody, since `openDevices`
    // is then empty.
    const idacc = String(accountOfPhone(sandbox, phone)?.id);
    const data = { otp: code, phone, idacc, ResponseIpGeolocation: JSON.stringify(place) };
    const message = { title: 'Pelorin', body: 'Có yêu cầu đăng nhập vào tài khoản của bạn.', data };
    // `filter` pushes to every open device; `some` would stop at the first one that got the
    // message.
    return openDevices(phone).filter((token) => sandbox.push(message, token) > 0).length > 0;
  };

  const send = (c: Call, phone: string, method: number) => {
    const code = newCode();
    const reached = method === byApp && pushCode(phone, code);
    const used = reached ? byApp : bySms;
    // A failed push returns before anything is stored, so an earlier code for this number stays as
    // it was. It does not fall back to SMS.
    if (method === byApp && !reached)
      return answer(c, 1, 'Không gửi được mã đến ứng dụng nào.', { SendMethod: byApp, TransactionId: '', TotalMilisecond: 0 });
    const sent = { phone, code, transaction: crypto.randomUUID(), method: used, sentAt: Date.now() };
    // There is one code for each number. A new one replaces the last, whose transaction id is
    // refused from then on.
    memory.data.codes[phone] = sent;
    return answer(c, 0, 'Đã gửi mã xác minh.', { TransactionId: sent.transaction, SendMethod: used, TotalMilisecond: codeLife });
  };

  service.put('/api/sendmessage', (c) => {
    const phone = text(c.get('fields').phone);
    if (!isPhone(phone)) return answer(c, 14, 'Số điện thoại không đúng.');
    const last = memory.data.codes[phone];
    // The rest of the wait in milliseconds: a code sent 30 seconds ago leaves 120,000 - 30,000 =
    // 90,000. Until it reaches 0 the client gets the earlier transaction again and no new code is
    // made.
    const left = last ? last.sentAt + codeLife - Date.now() : 0;
    if (last && left > 0) {
      return answer(c, 6, 'Mã xác minh đã được gửi trước đó.', {
        TransactionId: last.transaction,
        SendMethod: last.method,
        TotalMilisecond: left,
      });
    }
    // The app comes first when it is open on at least one device of the account; otherwise the
    // method is SMS.
    return send(c, phone, openDevices(phone).length > 0 ? byApp : bySms);
  });

  service.put('/api/retrysendmessage', (c) => {
    const fields = c.get('fields');
    const phone = text(fields.phone);
    if (!isPhone(phone)) return answer(c, 14, 'Số điện thoại không đúng.');
    // A retry does not look at the wait. The client picks the method, and anything but the app
    // means SMS.
    return send(c, phone, number(fields.SendMethod) === byApp ? byApp : bySms);
  });

  service.post('/api/checkotpdevice', (c) => {
    const fields = c.get('fields');
    const sent = memory.data.codes[text(fields.Phone)];
    // The outer answer is in Vietnamese, and `Obj` repeats the refusal in English with a code of
    // its own.
    const refuse = (outer: number, inner: number, vi: string, en: string) =>
      answer(c, outer, vi, { Code: inner, Message: en, Obj: null });
    if (!sent || sent.transaction !== text(fields.Transactionid)) {
      return refuse(
        4,
        1,
        'Yêu cầu đăng nhập không còn hiệu lực. Vui lòng nhập lại số điện thoại.',
        'This sign-in is no longer valid. Please enter your phone number again.',
      );
    }
    // A code still holds at exactly 120,000 ms, the same moment at which `sendmessage` is ready to
    // send the next.
    if (Date.now() > sent.sentAt + codeLife) return refuse(3, 1, 'Mã xác minh đã hết hạn.', 'The verification code has expired.');
    if (sent.code !== text(fields.OTP)) return refuse(2, 1, 'Mã xác minh không đúng.', 'The verification code is wrong.');
    const account = accountOfPhone(sandbox, sent.phone);
    // The code is not deleted yet, so somebody without an account can sign up and use the same one
    // while it holds.
    if (!account) return refuse(5, 2, 'Số điện thoại này chưa có tài khoản.', 'This phone number has no account.');
    // A code signs in once. Removing it also ends the wait, so the next `sendmessage` sends at
    // once.
    delete memory.data.codes[sent.phone];
    return answer(c, 0, 'Đăng nhập thành công.', { Code: 0, Message: 'Signed in.', Obj: openSession(sandbox, account) });
  });

  service.post('/login', (c) => {
    const fields = c.get('fields');
    const account = accountOfPhone(sandbox, text(fields.username));
    // The account must be tested before the password, which is read from it. All three failures
    // give the same answer.
    if (text(fields.grant_type) !== 'password' || !account || !isPassword(text(fields.password), account.password)) {
      return c.json({ error: 'invalid_grant', error_description: 'Tên đăng nhập hoặc mật khẩu không đúng.' }, 400);
    }
    return c.json(openSession(sandbox, account));
  });

  service.post('/api/apiaccount/logout', (c) => {
    const token = (c.req.header('authorization') ?? '').replace(/^Bearer /, '');
    // Looked up before the token is deleted, because the answer tells whether it belonged to an
    // account. In this answer 1 is the good code.
    const isKnown = accountOfToken(sandbox, token) !== undefined;
    delete memory.data.tokens[token];
    return c.json({ code: isKnown ? 1 : 0, data: null, message: '' });
  });
}
