import { readFileSync } from 'node:fs';
import { applySettings } from '@/core';
import { startForTest } from '../../../sandbox/index.ts';
import type { LoggedRequest, Rule } from '../../../sandbox/service.ts';
import { checkTable } from '../DatabaseService';

/** Starts the services for a test file, points the app at them and prepares the database. */
export async function openSandbox() {
  const { port, stop } = await startForTest();
  const moved = port - 3000;
  const settings = readFileSync(new URL('../../../settings.json', import.meta.url), 'utf8');
  applySettings(JSON.parse(settings.replace(/(localhost:)(8\d\d\d)/g, (_, host, number) => host + (Number(number) + moved))));
  await checkTable();

  const control = `http://localhost:${8600 + moved}/control`;
  const post = async (path: string, body: unknown) => {
    await fetch(`${control}/${path}`, { method: 'POST', body: JSON.stringify(body) });
  };
  return {
    stop,
    contentServer: `http://localhost:${8604 + moved}`,
    reset: () => post('reset', null),
    /** How the next matching requests are answered. An empty list ends all rules. */
    answer: (...rules: Rule[]) => post('rules', rules),
    requests: async (): Promise<LoggedRequest[]> => (await fetch(`${control}/requests`)).json(),
    codeFor: async (phone: string): Promise<string> => (await (await fetch(`${control}/codes?phone=${phone}`)).json()).code,
  };
}
