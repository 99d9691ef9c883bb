import { config } from '@/core';

export interface WebRequest {
  address: string | URL;
  /** GET when not given. */
  method?: string;
  headers?: Record<string, string>;
  body?: BodyInit;
  /** Milliseconds until the request is given up, its whole answer included. */
  patience?: number;
}

export interface WebAnswer {
  status: number;
  text: string;
}

/**
 * The one way to a web service. Every answer counts, whatever its status; only a request without one throws.
 * Whose headers it carries and what an answer means is the policy of each client above.
 */
export async function send({ address, patience = config.TimeOutAPI, ...request }: WebRequest): Promise<WebAnswer> {
  // Services tell what holds now: a copy kept by the browser would be an old one. It answers nothing but GET with one, and with
  // any rule for copies it forgets that another origin may be asked, and asks for that anew each time.
  const cache = (request.method ?? 'GET') === 'GET' ? 'no-store' : 'default';
  const answer = await fetch(address, { ...request, cache, signal: AbortSignal.timeout(patience) });
  return { status: answer.status, text: await answer.text() };
}
