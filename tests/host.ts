import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { test as base } from '@playwright/test';

/** One run of the built app for each worker: its own ports, its own sandbox, its own state. */
export interface Host {
  app: string;
  content: string;
  control: string;
  /** Calls the sandbox's control address. */
  tell<Answer = unknown>(call: string, body?: unknown): Promise<Answer>;
}

/** PORT moves the runs of the walks, so that two people can walk at once. */
const firstPort = Number(process.env.PORT ?? 4000);

async function start(port: number): Promise<{ host: Host; process: ChildProcess }> {
  const run = spawn(process.execPath, ['host/start.mjs'], {
    env: { ...process.env, PORT: String(port) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise<void>((resolve, reject) => {
    run.stdout.on('data', (text) => String(text).includes('Pelorin is ready') && resolve());
    run.on('exit', () => reject(new Error('The app did not start')));
  });
  const at = (number: number) => `http://localhost:${number + port - 3000}`;
  const control = at(8600);
  const host: Host = {
    app: at(3000),
    content: at(8585),
    control,
    async tell(call, body) {
      const answer = await fetch(`${control}/control/${call}`, {
        method: body === undefined && !call.startsWith('reset') ? 'GET' : 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      const text = await answer.text();
      return text ? JSON.parse(text) : undefined;
    },
  };
  return { host, process: run };
}

export const test = base.extend<{ fresh: undefined }, { host: Host }>({
  host: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads from the pattern what a fixture needs
    async ({}, use, { parallelIndex }) => {
      const { host, process } = await start(firstPort + parallelIndex * 100);
      await use(host);
      // After a failed walk the next run wants this port at once.
      const ended = once(process, 'exit');
      process.kill();
      await ended;
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ host }, use) => use(host.app),
  /** The intro before every app is over in a blink. */
  context: async ({ context }, use) => {
    await context.addInitScript(() => {
      const hurry = ({ target }: Event) => {
        if (target instanceof HTMLVideoElement && target.src.includes('/videoIntro')) target.playbackRate = 16;
      };
      addEventListener('play', hurry, true);
    });
    await use(context);
  },
  /** Every walk starts from the sample content. */
  fresh: [
    async ({ host }, use) => {
      await host.tell('reset');
      await use(undefined);
    },
    { auto: true },
  ],
});
export { expect } from '@playwright/test';
