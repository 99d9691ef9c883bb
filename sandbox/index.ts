import { randomInt } from 'node:crypto';
import { createServer, type Server } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { createControl } from './control.ts';
import type { Memory } from './memory.ts';
import { Sandbox, serverNames } from './sandbox.ts';
import { answers } from './servers/index.ts';
import { createService } from './service.ts';

interface SandboxOptions {
  /** Port of the app; the services' ports are counted from it. */
  port: number;
  /** Folder of the state file, or null to keep everything in memory. */
  state: string | null;
}

interface Running {
  memory: Memory;
  stop(): Promise<void>;
}

/** Starts all services. Fails with the port's number when one is taken, and then leaves none running. */
export async function startSandbox({ port, state }: SandboxOptions): Promise<Running> {
  const sandbox = new Sandbox(port, state);
  const services: [number, { fetch(request: Request, connection: object): Response | Promise<Response> }][] = [
    [sandbox.controlPort, createControl(sandbox)],
  ];
  for (const name of serverNames) {
    const service = createService(sandbox, name);
    for (const [server, add] of answers) if (server === name) add(service, sandbox);
    services.push([sandbox.port(name), service]);
  }
  const servers: Server[] = [];
  const stop = async () => {
    await Promise.all(
      servers.map(
        (server) =>
          new Promise<void>((done) => {
            server.close(() => done());
            server.closeAllConnections();
          }),
      ),
    );
    await sandbox.memory.saved();
  };
  try {
    for (const [address, service] of services) {
      const server = createServer(getRequestListener((request, connection) => service.fetch(request, connection)));
      await new Promise<void>((done, fail) => {
        server.once('error', fail);
        server.listen(address, done);
      });
      servers.push(server);
    }
  } catch (error) {
    await stop();
    throw error;
  }
  return { memory: sandbox.memory, stop };
}

/** Starts all services for a test, on ports that nobody uses: several runs of the tests may go on at once. */
export async function startForTest(): Promise<Running & { port: number }> {
  for (;;) {
    // Above the ports of running apps, below those that the system gives away.
    const port = 10_000 + 20 * randomInt(800);
    try {
      return { port, ...(await startSandbox({ port, state: null })) };
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    }
  }
}
