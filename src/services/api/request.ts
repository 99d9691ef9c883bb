import { AppGlobals, config } from '@/core';
import { keyValue, logger } from '@/platform';
import { type Owner, ownerField, ownerPath } from '../owner';
import { send } from '../send';

/** Everything that the operations of `ApiService` share: servers, headers, form bodies, answers and how a failure ends. */

/** `given`: the path is a full address. */
export type Server = 'mobile' | 'main' | 'account' | 'content' | 'given';

/**
 * Headers of a request, one letter each:
 * F form content type, O octet stream, B Basic value of the main API, T token of the signed-in user, L display language.
 */
type Letter = 'F' | 'O' | 'B' | 'T' | 'L';

type FormValue = string | number | boolean | null | undefined | FormRecord | FormValue[];
/** Fields in the order in which they are sent. `null` travels as the text "null", `undefined` is left out. */
export interface FormRecord {
  [field: string]: FormValue;
}

export interface ApiRequest {
  server: Server;
  /** GET when not given. */
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH';
  path: string;
  headers: string;
  /** A record or a bare list; `FormData` is sent as multipart. */
  body?: FormRecord | FormRecord[] | FormData;
  /** Milliseconds until the request is given up. */
  patience?: number;
}

/** Who signs in or out doesn't wait long for what he is told nothing by. */
export const patienceOfSession = 10_000;

/** The usual answer of the mobile API and the main site. Only `code` 1 is success. */
export interface Answer<Data = unknown> {
  code: number;
  data: Data;
  message?: string;
}

const baseAddresses: Record<Exclude<Server, 'given'>, () => string | undefined> = {
  mobile: () => config.BaseUrlVerizizAzirivApi,
  main: () => config.BaseUrlPelorin,
  account: () => config.AccmgrUrl,
  content: () => AppGlobals.config.BaseUrl,
};

export function addressOf(server: Server, path: string): string {
  if (server === 'given') return path;
  const base = baseAddresses[server]();
  if (!base) throw new Error(`There is no address for the ${server} server.`);
  return `${base.replace(/\/+$/, '')}/${path}`;
}

/** The display language as web services name it. */
export const languageTag = () => (AppGlobals.Language === 1 ? 'vi-VN' : 'en-US');

const headerValues: Record<Letter, () => [string, string | null]> = {
  F: () => ['Content-Type', 'application/x-www-form-urlencoded'],
  O: () => ['Content-Type', 'octet-stream'],
  B: () => ['Authorization', config.AuthorizeAPI],
  T: () => ['Authorization', keyValue.get('Authorization')],
  L: () => ['Accept-Language', languageTag()],
};

export function headersOf(letters: string): Record<string, string> {
  const pairs = Array.from(letters as Iterable<Letter>, (letter) => headerValues[letter]());
  return Object.fromEntries(pairs.filter((pair): pair is [string, string] => pair[1] !== null));
}

/** `{ Data: [{ Id: 1 }], Platforms: [3] }` becomes `Data[0].Id=1&Platforms[0]=3`, every value encoded. */
export function formOf(body: FormRecord | FormRecord[]): URLSearchParams {
  const form = new URLSearchParams();
  const add = (key: string, value: FormValue): void => {
    if (value === undefined) return;
    if (Array.isArray(value)) {
      value.forEach((item, index) => {
        add(`${key}[${index}]`, item);
      });
    } else if (value !== null && typeof value === 'object') {
      for (const [field, item] of Object.entries(value)) add(key ? `${key}.${field}` : field, item);
    } else {
      form.append(key, String(value));
    }
  };
  add('', body);
  return form;
}

/** Sends a request and reads the answer as JSON. The HTTP status decides nothing: servers answer errors as envelopes too. */
export async function request<Result>({ server, method = 'GET', path, headers, body, patience }: ApiRequest): Promise<Result> {
  const { status, text } = await send({
    address: addressOf(server, path),
    method,
    headers: headersOf(headers),
    body: body && !(body instanceof FormData) ? formOf(body) : body,
    patience,
  });
  try {
    return JSON.parse(text);
  } catch {
    // The parser's own message quotes the answer, which may hold a token.
    throw new Error(`The answer (status ${status}) is not JSON.`);
  }
}

/** Sends a request of the mobile API in the name of an owner: the path stands below the owner's word, the body begins with him. */
export const requestAs = <Data>(owner: Owner, method: 'POST' | 'PUT' | 'PATCH', path: string, body: FormRecord = {}) =>
  request<Answer<Data>>({
    server: 'mobile',
    method,
    path: `api/${ownerPath(owner)}/${path}`,
    headers: 'FBL',
    body: { ...ownerField(owner), ...body },
  });

/**
 * Makes an operation that never throws: a failure writes one console line and ends in the operation's empty result.
 * `line` replaces the usual beginning of that line.
 */
export function operation<Arguments extends unknown[], Result, Empty>(
  name: string,
  empty: Empty,
  run: (...values: Arguments) => Promise<Result>,
  line: string | ((...values: Arguments) => string) = `Error in function ApiService.${name}: `,
): (...values: Arguments) => Promise<Result | Empty> {
  return async (...values) => {
    try {
      return await run(...values);
    } catch (error) {
      logger.error(typeof line === 'string' ? line : line(...values), error);
      return empty;
    }
  };
}
