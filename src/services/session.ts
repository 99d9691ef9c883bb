import { busy, hostActions, type Profile, type TextKey, type TokenRecord, whileBusy } from '@/core';
import { device, keyValue, logger, type SqlValue, type Statement, sleep } from '@/platform';
import { GetInfoAccountV2, Logout, SyncAccount } from './api/accounts';
import { GetNumberNotificationUnload, removeTokenNotification, updateTokenNotification } from './api/notifications';
import { briefly, changeOwner, holdQueue, watchOwner, whenSent } from './api/queue';
import { patienceOfSession } from './api/request';
import { listOf } from './api/soundRecords';
import { GetSeriesUsageHistory } from './api/store';
import { SendAllScores } from './api/uploads';
import { checkTable, DatabaseService } from './DatabaseService';
import { insertRows } from './rows';
import type { Row } from './schema';
import { readKeys, type SessionKeys, writeKeys } from './sessionKeys';

/**
 * Who uses the app: an account between sign-in and sign-out, else this device. The one row of `GeneralInfo` says so. The keys
 * of the key-value store are a quick copy of it, since requests begin before the database is open.
 */

type GeneralRow = Row<'GeneralInfo'>;

/** Columns of `GeneralInfo` that go with the account. */
const accountColumns = [
  'Account',
  'Password',
  'IdAccount',
  'IdGrade',
  'IdSubject',
  'IdSeries',
  'IdSupplement',
  'FullName',
  'AvartarName',
  'AvartarUriLocal',
  'Email',
  'Phone',
  'RoleId',
  'RoleName',
  'Authorization',
  'Type',
  'Expired',
  'IsJoining',
] as const;

/** What an account did on this device. The server keeps it. */
const accountTables = [
  'Modules',
  'AccountUsageHistory',
  'MaterialLessonExtra',
  'MaterialActivityExtra',
  'MaterialActivityScore',
  'MaterialStarProcess',
  'MaterialEvalute',
] as const;

/** The token counts as expired this many seconds early. */
const reserve = 300;

const updateRow = (columns: Record<string, SqlValue>): Statement => ({
  sql: `UPDATE GeneralInfo SET ${Object.keys(columns).map((column) => `${column} = ?`)}`,
  parameters: Object.values(columns),
});

const emptyRow = () => updateRow(Object.fromEntries(accountColumns.map((column) => [column, null])));

/** What a server sends in place of a text or a number counts as missing. The other statements take effect with the row's change. */
async function writeRow(values: Record<string, unknown>, ...others: Statement[]): Promise<void> {
  const isPlain = (value: unknown): value is SqlValue => typeof value === 'string' || typeof value === 'number';
  const columns = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, isPlain(value) ? value : null]));
  const [result] = await DatabaseService.transaction([updateRow(columns), ...others]);
  if (!result?.changes) await DatabaseService.transaction(insertRows('GeneralInfo', [columns]));
}

async function readRow(): Promise<GeneralRow | undefined> {
  const [row] = await DatabaseService.GetDataByQuery<GeneralRow>('SELECT * FROM GeneralInfo LIMIT 1');
  return row;
}

/** The stored profile; null while nobody is signed in. */
export async function readProfile(): Promise<GeneralRow | null> {
  const row = await readRow();
  return row?.IdAccount ? row : null;
}

/** No answer holds a sign-in up for long: what comes later is asked for again by the screens that show it. */
const inTime = <Answer>(answer: Promise<Answer>): Promise<Answer | null> =>
  Promise.race([answer, sleep(patienceOfSession).then(() => null)]);

/**
 * What a guest did belongs to the account. As long as the server doesn't know that, the next one who signs in would get it.
 * True when it has heard it now.
 */
async function joinDevice(): Promise<boolean> {
  const profile = await readProfile();
  if (!profile?.IsJoining) return false;
  const answer = await SyncAccount();
  if (answer?.code !== 1) return false;
  await DatabaseService.UpdateDataByQuery('UPDATE GeneralInfo SET IsJoining = NULL WHERE IdAccount = ?', [profile.IdAccount]);
  return true;
}

/** A new database knows no more of the account than the keys, and neither does a sign-in without the server's answer. */
async function completeProfile(): Promise<void> {
  const profile = await readProfile();
  if (!profile || profile.FullName) return;
  const isOver = watchOwner();
  const answer = await GetInfoAccountV2();
  if (answer?.code === 1 && !isOver()) await storeProfile(answer.data);
}

async function compareSession(): Promise<boolean> {
  const IdAccount = keyValue.get('IdAccount');
  let hasJoined = false;
  try {
    await checkTable();
    const row = await readRow();
    // An earlier version kept the token in the keys alone.
    const isOlder = row?.IdAccount && !row.Authorization && row.IdAccount === IdAccount;
    // A full device has no room for the row of a new database: then this fails, and the keys stay.
    if (!row || isOlder) await writeRow(readKeys());
    else writeKeys(row.IdAccount ? row : null);
    completeProfile().catch((error) => logger.warn('Profile:', error));
    hasJoined = (await inTime(joinDevice())) === true;
  } catch (error) {
    logger.error('Session:', error);
  }
  const hasChanged = keyValue.get('IdAccount') !== IdAccount;
  if (hasChanged) registerForMessages();
  return hasChanged || hasJoined;
}

/**
 * Run at every start. Browsers write the keys late: after a crash they may be gone, or still those of the user before, while
 * the row is there. No work of a pupil is sent until this has ended. True when what the start has shown is no longer his.
 */
export const checkSession = (): Promise<boolean> => holdQueue(compareSession());

/** Roles 1 and 2 say nothing about a person: everybody is a member. */
const roleOf = (profile: Partial<Profile> | null) => listOf(profile?.Roles).find(({ Id }) => Id !== 1 && Id !== 2);

/** Stores what the server knows of the account. */
export function storeProfile(profile: Partial<Profile> | null): Promise<void> {
  const role = roleOf(profile);
  return writeRow({
    FullName: profile?.FullName,
    Phone: profile?.Phone,
    Email: profile?.Email,
    RoleId: role?.Id,
    RoleName: role?.Name,
  });
}

/** Push messages follow whoever uses the device now. */
function registerForMessages(): void {
  const token = keyValue.get('TokenNotification');
  if (token) void updateTokenNotification(token);
}

async function refreshBadge(): Promise<void> {
  const isOver = watchOwner();
  const answer = await GetNumberNotificationUnload();
  if (answer?.code === 1 && !isOver()) hostActions.updateNotificationNum(answer.data);
}

/**
 * What a guest did in hosted apps and couldn't send is the account's from now on, also where the work itself names its user. The
 * account may have something older waiting: whichever came last would take the other's place on the server, so the better stays.
 * Of Farvanes all stay, also those that an earlier version has given a worth: it chooses itself, and again if one is refused.
 */
function joinUnsentWork(account: string): Statement[] {
  const { uniqueId } = device;
  return [
    {
      sql: `UPDATE UnsentWork SET IdAccount = ?, IdDevice = NULL, Part = replace(Part, ?, ?), Work = replace(Work, ?, ?)
            WHERE IdDevice = ?`,
      parameters: [account, uniqueId, account, JSON.stringify(uniqueId), JSON.stringify(account), uniqueId],
    },
    {
      sql: `DELETE FROM UnsentWork WHERE IdAccount = ? AND App <> 'farvanes' AND Worth < (SELECT max(Worth) FROM UnsentWork AS Other
            WHERE Other.IdAccount = UnsentWork.IdAccount AND Other.App = UnsentWork.App AND Other.Part = UnsentWork.Part)`,
      parameters: [account],
    },
    { sql: 'DELETE FROM UnsentWork WHERE IdAccount = ? AND Work IS NULL', parameters: [account] },
  ];
}

/**
 * Begins an account's session with a token that holds `access_token`; what this device gathered joins the account. Until what is
 * on its way has arrived the user can give it up: then this is false and nothing has changed here, but his code is used up.
 * As soon as the account is signed in this covers the screen no more: whoever doesn't wait for the rest has it follow behind him.
 */
export async function startSession(token: TokenRecord, say: (text: TextKey) => void = () => {}): Promise<boolean> {
  if (!token.IdAccount || typeof token.IdAccount === 'object') throw new Error('The token names no account.');
  if (!(await whileBusy(whenSent))) return false;
  const rest = busy();
  await changeOwner(async () => {
    const IdAccount = String(token.IdAccount);
    const session: SessionKeys = {
      Authorization: `${token.token_type} ${token.access_token}`,
      Type: '1',
      IdAccount,
      Expired: String(new Date(Date.now() + ((token.expires_in ?? 0) - reserve) * 1000)),
    };
    const { UserLogin } = token;
    const row = { ...session, Account: UserLogin, Phone: UserLogin, Password: null, IsJoining: 1 };
    await writeRow(row, ...joinUnsentWork(IdAccount));
    writeKeys(session);
    registerForMessages();
    rest();

    // From here on the account is signed in: what a server doesn't tell can't stop that.
    const isOver = watchOwner();
    const [answer, place] = await Promise.all([inTime(GetInfoAccountV2()), inTime(GetSeriesUsageHistory(1))]);
    if (isOver()) return;
    if (answer?.code === 1) await storeProfile(answer.data);
    if (place) {
      const { IdGrade, IdSubject, IdSeries, IdSupplement } = place;
      await writeRow({ IdGrade, IdSubject, IdSeries, IdSupplement });
    }
    say('SyncData_Account_Device');
    await inTime(joinDevice());
  }).finally(rest);
  hostActions.updateGeneralInfo(await readProfile());
  await briefly(refreshBadge());
  return true;
}

/** How many results the server hasn't taken, after one more try: signing out loses them. */
export async function countUntakenResults(): Promise<number> {
  const count = async () =>
    (await DatabaseService.GetDataByQuery('SELECT Id FROM MaterialActivityScore WHERE IsSend = 0').catch(() => [])).length;
  if (await count()) await briefly(SendAllScores());
  return count();
}

/**
 * Ends it: everything is this device's again, whatever the servers say. Their answer to what the user did last is awaited for a
 * while: until then he can give it up, and this is false. When the device can't forget the account this throws. In both cases
 * he is still signed in, with all that is his.
 */
export async function endSession(): Promise<boolean> {
  void SendAllScores();
  const isReady = await whileBusy(async (isGivenUp) => {
    for (const step of [whenSent, () => inTime(joinDevice()), removeTokenNotification]) if (!isGivenUp()) await step();
    if (isGivenUp()) registerForMessages();
    return true;
  });
  if (!isReady) return false;
  const rest = busy();
  try {
    await changeOwner(async () => {
      await briefly(Logout());
      await DatabaseService.transaction([emptyRow(), ...accountTables.map((table) => ({ sql: `DELETE FROM ${table}` }))]);
      writeKeys(null);
    });
  } finally {
    rest();
    registerForMessages();
  }
  hostActions.updateNotificationNum(0);
  hostActions.updateAvatar(null);
  hostActions.updateGeneralInfo(null);
  return true;
}
