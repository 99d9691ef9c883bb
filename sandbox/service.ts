import { type Context, Hono } from 'hono';
import { getPath } from 'hono/utils/url';
import { decodeForm, type Fields, type FieldValue } from './form.ts';
import type { Sandbox, ServerName } from './sandbox.ts';

export interface LoggedRequest {
  server: ServerName;
  method: string;
  path: string;
  headers: Record<string, string>;
  body: unknown;
}

/** How the next matching requests are answered instead of by their own handler. */
export interface Rule {
  path: string;
  method?: string;
  status?: number;
  body?: unknown;
  /** Milliseconds until the answer begins. */
  delay?: number;
  /** Kilobytes a second at which it arrives. */
  speed?: number;
  times?: number;
}

export interface ServiceEnv {
  Variables: { fields: Fields; entries: Fields[] };
}
export type Service = Hono<ServiceEnv>;
export type Call = Context<ServiceEnv>;

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

/** Lets an answer through at so many kilobytes a second. */
function slowly(answer: Response, speed: number): Response {
  const steps = 20;
  const part = Math.ceil((speed * 1024) / steps);
  const slow = new TransformStream<Uint8Array, Uint8Array>({
    async transform(chunk, controller) {
      for (let from = 0; from < chunk.length; from += part) {
        await pause(1000 / steps);
        controller.enqueue(chunk.subarray(from, from + part));
      }
    },
  });
  return new Response(answer.body?.pipeThrough(slow), answer);
}

/** Doubled and last slashes don't count. Files are found in any letter case: their routes are written in small letters. */
function plainPath(request: Request): string {
  const path = getPath(request)
    .replace(/\/{2,}/g, '/')
    .replace(/(.)\/$/, '$1');
  return /^\/(digitaldata\/)?(content|scormhost)\//i.test(path) ? path.toLowerCase() : path;
}

export function allowOtherOrigins(app: Hono<ServiceEnv>): void {
  app.use(async (c, next) => {
    // These stand for sites that know nothing of the app.
    if (c.req.path.startsWith('/links/')) return next();
    if (c.req.method === 'OPTIONS') {
      return c.body(null, 204, {
        'Access-Control-Allow-Origin': '*',
        'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
        'Access-Control-Allow-Headers': 'authorization, content-type',
        'Access-Control-Allow-Private-Network': 'true',
        'Access-Control-Max-Age': '600',
      });
    }
    await next();
    c.header('Access-Control-Allow-Origin', '*');
    c.header('Access-Control-Expose-Headers', 'Accept-Ranges, Content-Disposition, Content-Length, Content-Range');
    c.header('Cross-Origin-Resource-Policy', 'cross-origin');
  });
}

/** A server to which routes are added: it allows every origin, reads bodies, keeps the request log and obeys the rules. */
export function createService(sandbox: Sandbox, server: ServerName): Service {
  const app = new Hono<ServiceEnv>({ getPath: plainPath });
  allowOtherOrigins(app);
  app.use(async (c, next) => {
    const body = await readBody(c);
    c.set('fields', Array.isArray(body) || typeof body !== 'object' || body === null ? {} : (body as Fields));
    c.set('entries', Array.isArray(body) ? (body as Fields[]) : []);
    const url = new URL(c.req.url);
    const path = url.pathname + url.search;
    sandbox.log({ server, method: c.req.method, path, headers: c.req.header(), body });

    const rule = sandbox.takeRule(c.req.method, path);
    if (rule?.delay) await pause(rule.delay);
    if (rule && (rule.status !== undefined || rule.body !== undefined)) {
      const isText = typeof rule.body === 'string' || rule.body === undefined;
      const answer = isText ? ((rule.body as string | undefined) ?? '') : JSON.stringify(rule.body);
      // Statuses without a body refuse even an empty one.
      const status = rule.status ?? 200;
      const bodiless = status === 204 || status === 205 || status === 304;
      const headers = { 'Content-Type': isText ? 'text/plain' : 'application/json' };
      const response = new Response(bodiless ? null : answer, { status, headers });
      return rule.speed ? slowly(response, rule.speed) : response;
    }
    await next();
    if (rule?.speed) c.res = slowly(c.res, rule.speed);
    if (c.req.method !== 'GET' && c.req.method !== 'HEAD') sandbox.memory.save();
  });
  app.notFound((c) => c.json({ code: 0, data: null, message: 'Not found' }, 404));
  app.onError((error, c) => {
    console.error(`The sandbox failed at ${c.req.method} ${c.req.path}:`, error);
    return c.json({ code: 0, data: null, message: 'Server error' }, 500);
  });
  return app;
}

async function readBody(c: Context): Promise<unknown> {
  if (c.req.method === 'GET' || c.req.method === 'HEAD') return null;
  const type = c.req.header('content-type') ?? '';
  if (type.startsWith('multipart/form-data')) {
    const parts: Record<string, unknown> = {};
    for (const [name, part] of await c.req.formData()) {
      parts[name] = typeof part === 'string' ? part : { name: part.name, type: part.type, size: part.size };
    }
    return parts;
  }
  const body = await c.req.text();
  if (body === '') return null;
  if (type.includes('json')) {
    try {
      return JSON.parse(body);
    } catch {
      return body;
    }
  }
  return decodeForm(new URLSearchParams(body));
}

/** The envelope of the main site and the mobile API. */
export const success = (c: Call, data: unknown, message = '') => c.json({ code: 1, data, message });
export const refusal = (c: Call, message: string, code = 0) => c.json({ code, data: null, message });

export const id = (c: Call, name: string): number => Number(c.req.param(name)) || 0;

export type { Fields, FieldValue };
