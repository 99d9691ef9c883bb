import { send, type WebAnswer } from '@/services';
import { constant } from './constant';

/** What a server says in place of an answer. */
export class Refusal {
  constructor(
    readonly status: number,
    readonly body: string,
  ) {}
}

/** Milliseconds. */
const patience = 60_000;

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** The way to the content server. It never fails: callers look at the shape of what they get. */
export class Network {
  private static readonly instance = new Network();

  constructor() {
    if (Network.instance) throw new Error('Error: Instantiation failed: Use Network.getInstance() instead of new.');
  }

  static getInstance(): Network {
    return Network.instance;
  }

  /** Ends with the answer as it came, or with nothing. */
  async ask(
    url: string,
    method = 'GET',
    data?: string,
    params?: Record<string, string>,
    headers?: Record<string, string>,
    baseURL = constant.BASE_URL,
  ): Promise<WebAnswer | undefined> {
    const query = params ? `?${new URLSearchParams(params)}` : '';
    const authorization = `basic ${btoa(`${constant.USERNAME}:${constant.PASSWORD}`)}`;
    try {
      return await send({
        address: `${baseURL}${url}${query}`,
        method,
        headers: { 'Content-Type': 'application/json', Authorization: authorization, ...headers },
        body: data,
        patience,
      });
    } catch {
      return undefined;
    }
  }

  /** Ends with the body of the answer, with a `Refusal`, or with nothing when no answer came. */
  async authorizedRequest(...request: Parameters<Network['ask']>): Promise<unknown> {
    const answer = await this.ask(...request);
    if (!answer) return undefined;
    const { status, text } = answer;
    return status >= 200 && status < 300 ? parse(text) : new Refusal(status, text);
  }
}
