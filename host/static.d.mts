import type { Server } from 'node:http';

export function serveFolder(folder: string, options?: { answers?: Record<string, () => string> }): Server;
export function listen(server: Server, port: number, last?: number): Promise<number>;
