import { busy, hostActions, type Profile, type TokenRecord } from '@/core';
import { keyValue, logger, type SqlValue, type Statement } from '@/platform';
import { GetInfoAccountV2, Logout, SyncAccount } from './api/accounts';
import { GetNumberNotificationUnload, removeTokenNotification, updateTokenNotification } from './api/notifications';
import { briefly, changeOwner, watchOwner } from './api/queue';
import { listOf } from './api/soundRecords';
import { GetSeriesUsageHistory } from './api/store';
import { SendAllScores } from './api/uploads';
import { DatabaseService } from './DatabaseService';
import { insertRows } from './rows';
import type { Row } from './schema';

/**
 * Who uses the app: an account between sign-in and sign-out, else this device. The token and the account's id stand in the
 * key-value store, what the profile shows in the one row of `GeneralInfo`; both change together.
 */

type GeneralRow = Row<'GeneralInfo'>;

const keys = ['Authorization', 'Expired', 'IdAccount', 'Type'] as const;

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

function removeKeys(): void {
  for (const key of keys) keyValue.remove(key);
}

/** What a server sends in place of a text or a number counts as missing. */
async function writeRow(values: Record<string, unknown>): Promise<void> {
  const isPlain = (value: unknown): value is SqlValue => typeof value === 'string' || typeof value === 'number';
  const columns = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, isPlain(value) ? value : null]));
  const [result] = await DatabaseService.transaction([updateRow(columns)]);
  if (!result?.changes) await DatabaseService.transaction(insertRows('GeneralInfo', [columns]));
}

/** The stored profile; null while nobody is signed in. */
export async function readProfile(): Promise<GeneralRow | null> {
  const [row] = await DatabaseService.GetDataByQuery<GeneralRow>('SELECT * FROM GeneralInfo LIMIT 1');
  return row?.IdAccount ? row : null;
}

/**
 * The app may be closed in the middle of a sign-in or a sign-out. Run at every start: where the row and the keys don't name
 * the same account, nobody is signed in.
 */
export async function checkSession(): Promise<void> {
  try {
    const profile = await readProfile();
    if ((profile?.IdAccount ?? '') === (keyValue.get('IdAccount') ?? '')) return;
    removeKeys();
    await DatabaseService.transaction([emptyRow()]);
  } catch (error) {
    logger.error('Session:', error);
  }
}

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

/** Begins an account's session with a token that holds `access_token`; what this device gathered joins the account. */
export async function startSession(token: TokenRecord): Promise<void> {
  if (!token.IdAccount || typeof token.IdAccount === 'object') throw new Error('The token names no account.');
  await changeOwner(async () => {
    const IdAccount = String(token.IdAccount);
    await writeRow({ IdAccount, Account: token.UserLogin, Password: null });
    keyValue.set('Authorization', `${token.token_type} ${token.access_token}`);
    keyValue.set('Type', '1');
    keyValue.set('IdAccount', IdAccount);
    keyValue.set('Expired', String(new Date(Date.now() + ((token.expires_in ?? 0) - reserve) * 1000)));
    registerForMessages();

    // From here on the account is signed in: what a server doesn't tell can't stop that.
    const [answer, place] = await Promise.all([GetInfoAccountV2(), GetSeriesUsageHistory(1)]);
    await storeProfile(answer?.code === 1 ? answer.data : null);
    if (place) {
      const { IdGrade, IdSubject, IdSeries, IdSupplement } = place;
      await writeRow({ IdGrade, IdSubject, IdSeries, IdSupplement });
    }
    const rest = busy('SyncData_Account_Device');
    await SyncAccount();
    rest();
  });
  hostActions.updateGeneralInfo(await readProfile());
  await briefly(refreshBadge());
}

/**
 * Ends it: everything is this device's again, whatever the servers say. Their answer to what the user did last is awaited
 * for a while. When the device can't forget the account this throws, and the user is still signed in.
 */
export async function endSession(): Promise<void> {
  void SendAllScores();
  try {
    await changeOwner(async () => {
      await removeTokenNotification();
      await Logout();
      await DatabaseService.transaction([emptyRow(), ...accountTables.map((table) => ({ sql: `DELETE FROM ${table}` }))]);
      removeKeys();
    }, 30_000);
  } finally {
    registerForMessages();
  }
  hostActions.updateNotificationNum(0);
  hostActions.updateAvatar(null);
  hostActions.updateGeneralInfo(null);
}
