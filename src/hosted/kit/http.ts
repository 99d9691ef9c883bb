import { sleep } from '@/platform';
import { send, type WebAnswer } from '@/services';
import type { Foundation } from './foundation';
import { judge, judgeWork, type ServerReply, unknownError } from './judge';
import type { PopupManager } from './popups';
import { settingsOf } from './settings';
import type { Storage } from './storage';

/** Why a request failed. The message is empty where the user has been told, or needn't be. */
export class RequestFailure extends Error {
  constructor(
    message: string,
    /** What the server said, also where it isn't shown. None when it wasn't reached. */
    readonly reason = message,
    /** The server won't take it, however often it is asked. */
    readonly isRefusal = false,
  ) {
    super(message);
  }
}

interface Order {
  path: string;
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  body?: unknown;
  showLoading: boolean;
  showError: boolean;
  ignoreAuthError?: boolean;
  /** Without a user: by the key that the installation has for everybody. */
  isAnonymous?: boolean;
  /** Milliseconds that it waits at most, whatever the connection. */
  atMost?: number;
}

/** Milliseconds: how long a request waits, how long after a connection came back, and for how long that holds. */
const patience = { usual: 30_000, wide: 300_000, window: 50_000 };
/** The waiting goes first, then the message comes. */
const pause = 400;

interface Parts extends Foundation {
  PopupManager: PopupManager;
  errorHandler(error: unknown): void;
  OrvoHelper: Storage;
}

/** The web client of one app: it carries the app's token to the app's own services, and tells the user what went wrong. */
export function makeHttpRequest(parts: Parts) {
  const { name, manners, events, PopupManager, errorHandler, OrvoHelper, signOut, watchOpening } = parts;
  let limit = patience.usual;
  let isListening = false;

  function headersFor(address: string, { body, isAnonymous }: Order): Record<string, string> {
    const { API_URL = '', API_KEY = '', TOKEN } = settingsOf(name);
    // The browser names the parts of a form by itself.
    const headers: Record<string, string> = body instanceof FormData ? {} : { 'Content-Type': 'application/json' };
    if (!address.startsWith(`${API_URL}/`)) return headers;
    if (isAnonymous) return { ...headers, ...(TOKEN ? { Authorization: TOKEN } : { apiKey: API_KEY }) };
    const token = OrvoHelper.getToken();
    return { ...headers, Authorization: manners.refusals === 'shown' ? token : `Bearer ${token}` };
  }

  function addressOf(path: string): string {
    if (/^https?:\/\//.test(path)) return path;
    const { API_URL } = settingsOf(name);
    if (!API_URL) throw new RequestFailure(unknownError);
    return `${API_URL}/${path}`;
  }

  /** Ends with nothing where no answer comes. */
  async function ask(address: string, order: Order): Promise<WebAnswer | null> {
    const { method, body, atMost = limit } = order;
    return send({
      address,
      method,
      headers: headersFor(address, order),
      body: body === undefined || body instanceof FormData ? body : JSON.stringify(body),
      patience: Math.min(limit, atMost),
    }).catch(() => null);
  }

  async function request(order: Order): Promise<unknown> {
    const { path, showLoading, showError, ignoreAuthError } = order;
    const address = addressOf(path);
    // What comes after the app was left concerns nobody any more.
    const isLeft = watchOpening();
    const tell = (say: () => void) => {
      if (!isLeft()) say();
    };

    if (showLoading) PopupManager.showLoading(true);
    const answer = await ask(address, order);
    if (showLoading) tell(() => PopupManager.hideLoading(answer !== null));

    const reply = answer ? judge(answer.status, answer.text, manners.refusals) : ({ kind: 'lost' } as const);
    if (reply.kind === 'done') return reply.body;
    if (reply.kind === 'lost') {
      if (manners.lostConnection === 'each') {
        await new Promise<void>((retry) => tell(() => PopupManager.showConnectionError(retry)));
        return request({ ...order, showLoading: false });
      }
      void sleep(pause).then(() => tell(() => PopupManager.showConnectionErrorPopup()));
      throw new RequestFailure('');
    }
    if (reply.kind === 'stranger') {
      if (!ignoreAuthError) tell(() => PopupManager.showAuthenError(reply.message, signOut));
      throw new RequestFailure('', reply.message);
    }
    if (showError && manners.refusals === 'shown') tell(() => errorHandler(reply.message));
    throw new RequestFailure(reply.message, reply.message, reply.kind === 'refused');
  }

  /** Each ends with the body of the answer, or fails with a `RequestFailure`. */
  return {
    GET: (path: string, showLoading = true, ignoreAuthError = false, showError = true) =>
      request({ path, method: 'GET', showLoading, ignoreAuthError, showError }),
    GET_NOAUTH: (path: string, showLoading = true) =>
      request({ path, method: 'GET', showLoading, showError: false, isAnonymous: true }),
    POST: (path: string, body?: unknown, ignoreAuthError = false, showLoading = true, showError = true, atMost?: number) =>
      request({ path, method: 'POST', body, showLoading, ignoreAuthError, showError, atMost }),
    PUT: (path: string, body?: unknown, showLoading = true, showError = true) =>
      request({ path, method: 'PUT', body, showLoading, showError }),
    DELETE: (path: string, showLoading = true, showError = true) => request({ path, method: 'DELETE', showLoading, showError }),
    UPLOAD_FILE: (path: string, body: FormData, showError = true, showLoading = true) =>
      request({ path, method: 'POST', body, showLoading, showError }),

    /**
     * Brings a pupil's work to the server. It is kept until that has it, so nothing is shown here, and nobody waits longer than
     * usual. Ends with nothing where no answer comes.
     */
    async DELIVER(path: string, body: object): Promise<ServerReply | null> {
      const order = { path, method: 'POST', body, showLoading: false, showError: false, atMost: patience.usual } as const;
      const answer = await ask(addressOf(path), order);
      return answer && judgeWork(answer);
    },

    /**
     * A file from any address, as text or read as JSON. No popup tells of a failure: whoever asked hears of it. What a server
     * sends in place of a missing file is one.
     */
    async fetchFile(address: string, { type }: { type?: 'text' | 'json' } = {}): Promise<unknown> {
      const { status, text } = await send({ address, patience: limit });
      if (status >= 400) throw new RequestFailure(unknownError);
      return type === 'text' ? text : JSON.parse(text);
    },

    /** A connection that has just come back is slow: requests wait longer for a while. */
    initial(): void {
      if (isListening) return;
      isListening = true;
      let wasConnected = true;
      let timer: ReturnType<typeof setTimeout> | undefined;
      events.addListener('NET_WORK_CHANGED_EVENT', ({ isConnected }) => {
        if (isConnected && !wasConnected) {
          limit = patience.wide;
          clearTimeout(timer);
          timer = setTimeout(() => {
            limit = patience.usual;
          }, patience.window);
        }
        wasConnected = isConnected;
      });
    },
  };
}

export type HttpRequest = ReturnType<typeof makeHttpRequest>;
