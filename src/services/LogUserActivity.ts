/*
 * Keeps activity and exception records in a local table and passes them to the log server in small
 * batches. Both adding methods go through `add`, which writes a row and then starts `sendWaiting`
 * for that kind, while `kinds` holds everything in which the two differ. A row is deleted only
 * after the server has confirmed it, so a batch that fails stays and is offered again by a later
 * call. The two sending methods start the same pass without adding anything.
 */
import { config } from '@/core';
import { device, keyValue, logger, withoutSecrets } from '@/platform';
import { DatabaseService } from './DatabaseService';
import { helper } from './helper';
import { insertRows } from './rows';
import type { Row } from './schema';
import { send } from './send';

type LogRow = Row<'LogUserActivity'>;
type Kind = 'activity' | 'exception';

interface KindRules {
  /**
   * Written to the Type column by `add` and looked for again by `waiting`, so the two must name
   * the same number.
   */
  type: 0 | 1;
  /** Which waiting rows are sent. */
  waiting: string;
  /**
   * Appended directly to `config.BaseLogUrl`, so the slash between them has to come from the base.
   */
  path: string;
  /** Begins the console lines. */
  sender: string;
  toRecord(row: LogRow): Record<string, unknown>;
}

/**
 * A pass sends one batch and doesn't go on to the next: with 25 waiting rows it takes three
 * passes, each started by another call.
 */
const mostAtOnce = 10;

/** The two kinds of records: how each is stored, chosen, worded for the log server and sent. */
const kinds: Record<Kind, KindRules> = {
  activity: {
    type: 0,
    waiting: 'Type = 0',
    path: 'api/LogUserActivity/create-many-async',
    sender: 'LogUserActivity.sendLogActivity',
    // The server's field names differ from the columns. Ids that `addLogActivity` stored as null
    // go out as 0, except ScreenId, which stays null.
    toRecord: (row: LogRow) => ({
      IdAccount: row.AccountId,
      IdDevice: row.DeviceId,
      TimeStamp: row.TimeStamp,
      IdBook: row.IdBook ?? 0,
      AppVersion: row.AppVersion,
      SystemInfor: row.SystemInfor,
      ScreenId: row.ScreenId,
      SeriesId: row.SeriesId ?? 0,
      SupplementId: row.SupplementId ?? 0,
      IdPlatform: row.IdPlatform ?? 0,
    }),
  },
  exception: {
    type: 1,
    // The log server takes no exception without text.
    waiting: 'Type = 1 AND Exception IS NOT NULL',
    path: 'api/logexception/create-many-async',
    sender: 'LogUserActivity.sendLogException',
    toRecord: (row: LogRow) => ({
      IdAccount: row.AccountId,
      IdDevice: row.DeviceId,
      TimeStamp: row.TimeStamp,
      AppVersion: row.AppVersion,
      SystemInfor: row.SystemInfor,
      Mesage: row.Message,
      Exception: row.Exception,
      IdPlatform: row.IdPlatform ?? 0,
    }),
  },
};

/**
 * One flag for each kind, so a slow activity request doesn't hold up exceptions.
 */
const running: Record<Kind, boolean> = { activity: false, exception: false };

/** What the log server wants to know of a device; null where a browser doesn't tell. */
function describeDevice() {
  // Unknown values are written as null, not undefined, because JSON.stringify would drop undefined
  // keys from the record.
  const { model, manufacturer, buildId, userAgent, systemVersion, uniqueId } = device;
  return {
    manufacturer,
    buildId,
    deviceName: model,
    usedMemory: null,
    userAgent,
    isEmulator: null,
    hasNotch: device.hasNotch,
    serialNumber: null,
    androidId: null,
    IpAddress: null,
    MacAddress: null,
    ApiLevel: null,
    carrier: null,
    hasSystemFeature: null,
    isLocationEnabled: null,
    getAvailableLocationProviders: null,
    device: null,
    display: null,
    hardware: null,
    host: null,
    product: null,
    tags: null,
    type: null,
    baseOS: null,
    previewSdkInt: null,
    securityPatch: null,
    codename: null,
    incremental: null,
    supported32BitAbis: null,
    supported64BitAbis: null,
    synchronizedUniqueId: uniqueId,
    uniqueId,
    deviceId: model,
    bundleId: config.scheme,
    systemName: device.system === 'ios' ? 'iOS' : 'Android',
    systemVersion,
    version: config.VersionApp,
    readableVersion: config.VersionApp,
    buildNumber: null,
    isTablet: device.isTablet,
    appName: 'Pelorin',
    brand: manufacturer,
    model,
    deviceType: device.isTablet ? 'Tablet' : 'Handset',
  };
}

/**
 * Built with the first record and reused for all later ones until the app is loaded again.
 */
let systemInfor: string | undefined;

/**
 * Rejects when the row can't be stored, which the callers catch. A failed sending doesn't show
 * here.
 */
async function add(kind: Kind, values: Partial<LogRow>): Promise<void> {
  const account = keyValue.get('IdAccount');
  systemInfor ??= JSON.stringify([describeDevice()]);
  // A row carries either the account or the device id, never both from here. `values` is spread
  // last and so wins over the common fields.
  const row: Partial<LogRow> = {
    [account ? 'AccountId' : 'DeviceId']: account || device.uniqueId,
    TimeStamp: helper.formatDateLog(new Date()),
    AppVersion: config.VersionApp,
    IdPlatform: config.IdPlatform,
    SystemInfor: systemInfor,
    IsSend: 0,
    Type: kinds[kind].type,
    ...values,
  };
  await DatabaseService.transaction(insertRows('LogUserActivity', [row]));
  // Not awaited, so that whoever logs doesn't wait for the network; `sendWaiting` catches its own
  // errors.
  void sendWaiting(kind);
}

/** Sends the oldest waiting records; false when that failed. They are deleted once the server has confirmed them. */
async function sendWaiting(kind: Kind): Promise<boolean> {
  // No await lies between this test and setting the flag, so two calls can't both get through. The
  // second answers true at once, and its new row may have to wait for a later pass.
  if (running[kind]) return true;
  running[kind] = true;
  const { waiting, path, sender, toRecord } = kinds[kind];
  try {
    const rows = await DatabaseService.GetDataByQuery<LogRow>(
      `SELECT * FROM LogUserActivity WHERE IsSend = 0 AND ${waiting} ORDER BY Id LIMIT ${mostAtOnce}`,
    );
    // This early return passes through `finally` too, which frees the flag.
    if (rows.length === 0) return true;
    const { status, text } = await send({
      address: config.BaseLogUrl + path,
      method: 'POST',
      headers: { 'Content-Type': 'application/json;charset=UTF-8', Authorization: config.AuthorizeLogAPI },
      body: JSON.stringify({ data: rows.map(toRecord) }),
    });
    // Other answers may not be JSON, so only a 200 is parsed. If parsing that fails, the rows stay
    // and the answer is false.
    const answer = status === 200 ? JSON.parse(text) : null;
    if (answer?.succeeded === true || answer?.Succeeded === true || answer?.code === 1) {
      await DatabaseService.transaction(
        rows.map(({ Id }) => ({ sql: 'DELETE FROM LogUserActivity WHERE Id = ?', parameters: [Id] })),
      );
    } else {
      // The refused rows keep their place, so the next pass begins with the same ones.
      logger.warn(`${sender} refused: `, status, answer);
    }
    return true;
  } catch (error) {
    logger.error(`${sender} error: `, error);
    return false;
  } finally {
    running[kind] = false;
  }
}

/** The log server's numbers for what a user opens. */
export const LogScreen = { Store: 1, Library: 2, Detail: 3, OpenedApp: 11 } as const;

/** Tells the log server what users do and which errors they meet; records made offline wait in the database. */
export const LogUserActivity = {
  async addLogActivity(
    data?: { IdBook?: number | null; IdSeries?: number | null; IdSupplement?: number | null } | null,
    ScreenId?: number,
  ): Promise<void> {
    if (!data) return;
    try {
      // An id of 0 counts as not given and is stored as null.
      await add('activity', {
        ScreenId: ScreenId || null,
        IdBook: data.IdBook || null,
        SeriesId: data.IdSeries || null,
        SupplementId: data.IdSupplement || null,
      });
    } catch (error) {
      logger.error('Error in function LogUserActivity.addLogActivity: ', error);
    }
  },

  async addLogException(data?: { Message?: string | null; Exception?: string | null } | null): Promise<void> {
    if (!data) return;
    try {
      // An error can quote the request that failed.
      const clean = (text?: string | null) => (text ? String(withoutSecrets(text)) : null);
      // Empty texts become null, and a row whose Exception is null isn't chosen by `waiting`.
      await add('exception', { Message: clean(data.Message), Exception: clean(data.Exception) });
    } catch (error) {
      logger.error('Error in function LogUserActivity.addLogException: ', error);
    }
  },

  sendLogActivity: () => sendWaiting('activity'),
  sendLogException: () => sendWaiting('exception'),
};
