/*
 * Shows and changes user profiles, serves their pictures, opens new accounts and joins a device's
 * data to an account. All of it works on the accounts held in `sandbox.memory.data`: sign-up
 * appends to the list that the profile calls search. A picture is kept as base64 text within its
 * account, and the profile only gives a path to it. Sign-up also fills the new owner's library and
 * ends with an open session, while the join of a device needs the token of a session.
 */
import { accountOfPhone, accountOfToken, hidePassword, openSession } from '../accounts.ts';
import { isPupilOf } from '../classwork.ts';
import { classes } from '../data/classes.ts';
import { roles } from '../data/people.ts';
import { answerFile } from '../files.ts';
import { number, text } from '../form.ts';
import { joinDevice, ownerOf } from '../owner.ts';
import type { Sandbox } from '../sandbox.ts';
import { refusal, type Service, success } from '../service.ts';

const largestPicture = 5_000_000;

/** Profiles live on the main site. */
export function addProfile(service: Service, sandbox: Sandbox): void {
  // Ids arrive as text from a form or a path, hence the conversion. The result is the stored
  // account itself, not a copy, so what the PATCH call assigns to it changes the memory directly.
  const find = (account: unknown) => sandbox.memory.data.accounts.find((each) => each.id === Number(account));

  service.post('/api/v2/user/profile', (c) => {
    const account = find(text(c.get('fields').AccountId));
    if (!account) return refusal(c, 'Không có tài khoản này.');
    return success(c, {
      FullName: account.name,
      Phone: account.phone,
      Email: account.email,
      // Everybody is a member first.
      Roles: roles.filter(({ Id }) => Id === 1 || Id === account.role),
      // "~/" stands for the address of this site.
      Avatar: account.picture ? `~/Content/Avatars/${account.id}` : '',
      ModifiedDate: account.modified,
    });
  });

  service.patch('/api/v2/user/profile', async (c) => {
    const form = await c.req.formData();
    const account = find(form.get('AccountId'));
    if (!account) return refusal(c, 'Không có tài khoản này.');
    const picture = form.get('Image');
    if (picture instanceof File) {
      // This stands before the first assignment, so a refused picture leaves the whole account as
      // it was. Exactly 5,000,000 bytes still pass.
      if (!picture.type.startsWith('image/') || picture.size > largestPicture) return refusal(c, 'Chỉ nhận ảnh không quá 5 MB.');
      account.picture = { type: picture.type, content: Buffer.from(await picture.arrayBuffer()).toString('base64') };
    }
    // Only a missing field keeps the old value. An empty one is not null, so it replaces the name;
    // the same goes for the email below.
    account.name = String(form.get('FullName') ?? account.name);
    account.email = String(form.get('Email') ?? account.email);
    // The role changes only to one that `roles` lists; a missing or unknown id keeps the present
    // one.
    account.role = roles.find((role) => role.Id === Number(form.get('RoleId')))?.Id ?? account.role;
    account.modified = new Date().toISOString();
    return success(c, null, 'Đã lưu.');
  });

  service.get('/content/avatars/:account', (c) => {
    // An unknown account and an account without a picture both end in "not found".
    const picture = find(c.req.param('account'))?.picture;
    return picture ? answerFile(c, { type: picture.type, body: Buffer.from(picture.content, 'base64') }) : c.notFound();
  });
}

/** New accounts, and the join of what a device gathered before its user signed in. */
export function addSignUp(service: Service, sandbox: Sandbox): void {
  service.post('/api/signup', (c) => {
    const fields = c.get('fields');
    const { accounts } = sandbox.memory.data;
    // Here `Code` 0 is the refusal and 1 the success, the reverse of the answers in `signIn.ts`.
    const refuse = (Message: string) => c.json({ Code: 0, Message, Obj: null });
    const phone = text(fields.Login);
    const password = text(fields.NewPassword);
    if (!phone || !text(fields.Fullname)) return refuse('Vui lòng nhập đủ thông tin.');
    if (accountOfPhone(sandbox, phone)) return refuse('Số điện thoại này đã có tài khoản.');
    if (!password || password !== text(fields.ConfirmPassword)) return refuse('Mật khẩu không khớp.');
    // The new id is one above the highest in use: 1, 2 and 5 lead to 6, and the gap is not filled.
    // The list must hold at least one account for this.
    const account = {
      id: Math.max(...accounts.map((each) => each.id)) + 1,
      phone,
      name: text(fields.Fullname),
      email: text(fields.Email),
      role: number(fields.Role),
      password: hidePassword(password),
      modified: new Date().toISOString(),
    };
    accounts.push(account);
    const { library } = ownerOf(sandbox, { AccountId: String(account.id) });
    // Classes that are not open and count the new account as a pupil go straight into its library.
    // Their id travels as `IdTheme`; the other ids are the same for all of them.
    for (const { id } of classes.filter((each) => !each.isOpen && isPupilOf(each, account))) {
      library.push({ IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0, IdTheme: id });
    }
    return c.json({ Code: 1, Message: 'Đăng ký thành công!', Obj: openSession(sandbox, account) });
  });

  service.post('/api/apiaccount/syncdata', (c) => {
    const fields = c.get('fields');
    const account = accountOfToken(sandbox, text(fields.Token));
    if (!account) return refusal(c, 'Phiên đăng nhập không hợp lệ.');
    // The account comes from the token, and only the device id is taken from the form.
    joinDevice(sandbox, account.id, text(fields.IdDevice));
    return success(c, null);
  });
}
