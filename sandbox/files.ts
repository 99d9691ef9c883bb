import { readFileSync } from 'node:fs';
import type { Context } from 'hono';
import { withLetters } from './media/letters.ts';

export interface MediaFile {
  type: string;
  body: string | Uint8Array;
}

/** Offers a file by its path. It is made when it is first asked for. */
export type AddFile = (path: string, make: () => MediaFile) => void;

export const html = (body: string): MediaFile => ({ type: 'text/html; charset=utf-8', body });
export const svg = (body: string): MediaFile => ({ type: 'image/svg+xml', body: withLetters(body) });
export const wav = (body: Uint8Array): MediaFile => ({ type: 'audio/wav', body });

const types: Record<string, string> = {
  mp4: 'video/mp4',
  mp3: 'audio/mpeg',
  pdf: 'application/pdf',
  png: 'image/png',
  webp: 'image/webp',
  woff2: 'font/woff2',
};

/** A file that was made beforehand, since making it takes programs that not every machine has. */
export function kept(name: string): MediaFile {
  const type = types[name.slice(name.lastIndexOf('.') + 1)] ?? 'application/octet-stream';
  return { type, body: readFileSync(new URL(`./media/files/${name}`, import.meta.url)) };
}

/** Answers a file, whole or the part that a player asks for. Browsers keep it for some seconds. */
export function answerFile(c: Context, file: MediaFile, seconds = 60): Response {
  const bytes = typeof file.body === 'string' ? new TextEncoder().encode(file.body) : file.body;
  const headers = { 'Content-Type': file.type, 'Accept-Ranges': 'bytes', 'Cache-Control': `max-age=${seconds}` };
  const range = readRange(c.req.header('range'), bytes.length);
  if (range === 'outside') return c.body(null, 416, { ...headers, 'Content-Range': `bytes */${bytes.length}` });
  if (!range) return c.body(bytes.slice(), 200, { ...headers, 'Content-Length': String(bytes.length) });
  const part = bytes.slice(range.from, range.to + 1);
  return c.body(part, 206, {
    ...headers,
    'Content-Length': String(part.length),
    'Content-Range': `bytes ${range.from}-${range.to}/${bytes.length}`,
  });
}

/** One range of a `Range` header; nothing when there is none or it can't be read, as servers do. */
export function readRange(header: string | undefined, length: number): { from: number; to: number } | 'outside' | null {
  const match = header?.match(/^bytes=(\d*)-(\d*)$/);
  if (!match || (!match[1] && !match[2])) return null;
  const from = match[1] ? Number(match[1]) : Math.max(0, length - Number(match[2]));
  const to = match[1] && match[2] ? Math.min(Number(match[2]), length - 1) : length - 1;
  if (match[1] && match[2] && Number(match[2]) < from) return null;
  return from >= length ? 'outside' : { from, to };
}
