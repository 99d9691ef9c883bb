/**
 * Types `serveFolder` for any import path that ends in `/host/static.mjs`.
 */
declare module '*/host/static.mjs' {
  import type { Server } from 'node:http';
  export function serveFolder(folder: string, options?: { answers?: Record<string, () => string> }): Server;
}
