/*
 * Gives TypeScript callers the types of the plain JavaScript static server in static.mjs.
 */
import type { Server } from 'node:http';

export const ownProcess: Record<string, string>;
export function serveFolder(folder: string, options?: { answers?: Record<string, () => string> }): Server;
export function listen(server: Server, port: number, last?: number): Promise<number>;
