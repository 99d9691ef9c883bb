import { createServer, type Server } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { createControl } from './control.ts';
import { Sandbox, serverNames } from './sandbox.ts';
import { answers } from './servers/index.ts';
import { createService } from './service.ts';

interface SandboxOptions {
  /** Port of the app; the services' ports are counted from it. */
  port: number;
  /** Folder of the state file, or null to keep everything in memory. */
  state: string | null;
}

/** Starts all services. Fails with the port's number when one is taken, and then leaves none running. */
export async function startSandbox({ port, state }: SandboxOptions): Promise<{ stop(): Promise<void> }> {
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
  return { stop };
}
