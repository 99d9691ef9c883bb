import type { PushMessage } from '../src/platform/workerMessages.ts';
import { Memory } from './memory.ts';
import type { Call, LoggedRequest, Rule } from './service.ts';

/** Control address and servers, counted from the port of the app. */
const firstPort = 8600 - 3000;
/** A new one goes last, so that no port moves. `hosted` plays the web services of the apps that Pelorin only hosts. */
export const serverNames = ['main', 'mobile', 'account', 'content', 'log', 'others', 'hosted', 'farvanes'] as const;
export type ServerName = (typeof serverNames)[number];

const longestLog = 5000;

/** What the servers of one run share. */
export class Sandbox {
  readonly memory: Memory;
  readonly controlPort: number;
  requests: LoggedRequest[] = [];
  private rules: Rule[] = [];
  /** Open apps, each with the token that it is registered by. */
  private listeners = new Map<(message: PushMessage) => void, string>();

  constructor(
    readonly appPort: number,
    folder: string | null,
  ) {
    this.memory = new Memory(folder);
    this.controlPort = firstPort + appPort;
  }

  port(server: ServerName): number {
    return this.controlPort + 1 + serverNames.indexOf(server);
  }

  /** A server's address as the caller reaches it: by the host name of its own request, so that other devices work too. */
  address(c: Call, server: ServerName): string {
    const url = new URL(c.req.url);
    return `http://${url.hostname}:${this.port(server)}/`;
  }

  log(request: LoggedRequest): void {
    this.requests.push(request);
    if (this.requests.length > longestLog) this.requests.shift();
  }

  setRules(rules: Rule[]): void {
    this.rules = rules.map((rule) => ({ ...rule }));
  }

  takeRule(method: string, path: string): Rule | undefined {
    const rule = this.rules.find(
      (each) => path.includes(each.path) && (!each.method || each.method.toUpperCase() === method) && each.times !== 0,
    );
    if (rule?.times) rule.times--;
    return rule;
  }

  reset(): void {
    this.memory.reset();
    this.requests = [];
    this.rules = [];
  }

  /** Sends to all open apps, or only to those with a token; tells how many have got it. */
  push(message: PushMessage, token?: string): number {
    const receivers = [...this.listeners].filter(([, own]) => token === undefined || own === token);
    for (const [listener] of receivers) listener(message);
    return receivers.length;
  }

  isListening(token: string): boolean {
    return [...this.listeners.values()].includes(token);
  }

  onPush(token: string, listener: (message: PushMessage) => void): () => void {
    this.listeners.set(listener, token);
    return () => this.listeners.delete(listener);
  }
}
