import type { WebAnswer } from '@/services';
import { leaveOutNulls } from './format';
import type { Manners } from './manners';

/** What the answer to a request means. */
export type ServerReply =
  | { kind: 'done'; body: unknown }
  /** The service can't be reached behind its server: the same as no connection. */
  | { kind: 'lost' }
  /** The server no longer knows the user. */
  | { kind: 'stranger'; message: string }
  /** The server has read the request, and says no. `message` is for the user. */
  | { kind: 'refused'; message: string }
  /** No answer of the service: it is in trouble, or something else answers in its place. */
  | { kind: 'unclear'; message: string };

export const unknownError = 'An error occurred during processing';

/** Statuses in a body whose message says why. */
const refusals = { shown: [400, 404, 415], reported: [400, 401, 403, 415] };

/** Answers are judged by the status inside their body; that of the request counts from 500 on. */
export function judge(status: number, text: string, manners: Manners['refusals']): ServerReply {
  const unknown: ServerReply = { kind: 'unclear', message: unknownError };
  if (status === 500) return { kind: 'lost' };
  if (status > 500) return unknown;
  let body: unknown;
  try {
    body = JSON.parse(text, leaveOutNulls);
  } catch {
    // Such as the page by which a school's Wi-Fi asks for a sign-in.
    return unknown;
  }
  const { status: code, message } = (body || {}) as { status?: unknown; message?: unknown };
  if (typeof code !== 'number') return { kind: 'done', body };
  const reason = typeof message === 'string' && message ? message : unknownError;
  if (code > 500) return unknown;
  if (code === 401 && manners === 'shown') return { kind: 'stranger', message: reason };
  return refusals[manners].includes(code) ? { kind: 'refused', message: reason } : { kind: 'done', body };
}

/** A record, in which a status may stand, or a web page. */
const isTelling = (text: string) => /^\s*\{|<(!doctype|html|head|body|meta|script)\b/i.test(text);

/**
 * Work that the device keeps until the server has it is judged more strictly: only 'done' and 'refused' end it, and whatever
 * leaves a doubt is unclear. `isOpen`: nobody knows what the service answers, so anything but a web page will do.
 */
export function judgeWork({ status, text }: WebAnswer, isOpen = false): ServerReply {
  const reply = judge(status, isOpen && !isTelling(text) ? 'null' : text, 'shown');
  const unclear: ServerReply = { kind: 'unclear', message: unknownError };
  if (reply.kind === 'stranger') return unclear;
  if (reply.kind !== 'done') return reply;
  const { status: code } = (reply.body || {}) as { status?: unknown };
  return status >= 400 || Number(code) >= 400 ? unclear : reply;
}
