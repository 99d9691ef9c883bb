import { existsSync } from 'node:fs';
import { getConnInfo } from '@hono/node-server/conninfo';
import { Hono } from 'hono';
import { announceHomework } from './classwork.ts';
import { controlPage } from './controlPage.ts';
import { type Sandbox, serverNames } from './sandbox.ts';
import type { Rule, ServiceEnv } from './service.ts';

/** There, whoever starts it decides who can reach which port. */
const inContainer = existsSync('/.dockerenv') || existsSync('/run/.containerenv');

/**
 * Codes and requests are for whoever runs the services: not for the network around, nor for other pages in the browser.
 * `address` is the caller's own, `headers` are in small letters.
 */
export function mayAsk(url: string, address: string, headers: Record<string, string>, isContainer = inContainer): boolean {
  const { hostname, origin } = new URL(url);
  const isNear = isContainer || /^(::1$|(::ffff:)?127\.)/.test(address);
  // A web site can let its own name lead to this computer, and would then pass for the control page.
  const isOwnName = /^([^.]+|[\d.]+)$/.test(hostname);
  const isOwnPage =
    ['none', 'same-origin'].includes(headers['sec-fetch-site'] ?? 'none') && (headers.origin ?? origin) === origin;
  return isNear && isOwnName && isOwnPage;
}

/** The address from which people and tests look into the services and steer them. */
export function createControl(sandbox: Sandbox): Hono<ServiceEnv> {
  const app = new Hono<ServiceEnv>();

  app.get('/', (c) => c.html(controlPage));

  app.use('/control/*', async (c, next) => {
    if (mayAsk(c.req.url, getConnInfo(c).remote.address ?? '', c.req.header())) return next();
    return c.text('Only the computer on which this runs may ask, and only from this page.', 403);
  });

  app.get('/control/servers', (c) => {
    const { hostname } = new URL(c.req.url);
    return c.json(serverNames.map((name) => ({ name, address: `http://${hostname}:${sandbox.port(name)}/` })));
  });

  app.get('/control/requests', (c) => c.json(sandbox.requests));

  app.post('/control/reset', (c) => {
    sandbox.reset();
    return c.json({ ok: true });
  });

  // Each call sets the whole list, so that an empty one ends all rules.
  app.post('/control/rules', async (c) => {
    const rules = await c.req.json().catch(() => null);
    const isRule = (rule: Partial<Rule> | null) => typeof rule?.path === 'string';
    if (!Array.isArray(rules) || !rules.every(isRule))
      return c.json({ ok: false, message: 'Send a list of rules, each with a path.' }, 400);
    sandbox.setRules(rules);
    return c.json({ ok: true });
  });

  app.get('/control/codes', (c) => {
    const { codes } = sandbox.memory.data;
    const phone = c.req.query('phone');
    if (phone === undefined) return c.json(Object.values(codes).map((sent) => ({ phone: sent.phone, code: sent.code })));
    return c.json({ phone, code: codes[phone]?.code ?? null });
  });

  app.post('/control/push', async (c) => {
    const message = await c.req.json().catch(() => null);
    if (!message) return c.json({ ok: false, message: 'Send a message as JSON.' }, 400);
    const data = Object.fromEntries(
      Object.entries(message.data ?? {}).map(([name, value]) => [
        name,
        typeof value === 'string' ? value : JSON.stringify(value),
      ]),
    );
    announceHomework(sandbox, Number(data.TypeReference), Number(data.IdReference));
    const receivers = sandbox.push({ title: String(message.title ?? ''), body: String(message.body ?? ''), data });
    return c.json({ ok: true, receivers });
  });

  return app;
}
