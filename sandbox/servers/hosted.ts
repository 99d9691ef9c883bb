import type { Sandbox } from '../sandbox.ts';
import type { Service } from '../service.ts';

/** By this the sandbox knows the apps that sign in; `settings.json` gives them the same one. */
const secretKey = 'c2FuZGJveC1rZXktb2YtY291cnNlcy1hbmQtdGVzdHMtMDAwMQ==';

/** The web services of the courses and practice tests. */
export function addHosted(service: Service, _: Sandbox): void {
  service.use('/mas/*', async (c, next) => {
    const [key, owner] = (c.req.header('authorization') ?? '').split('###');
    if (key === secretKey && owner) return next();
    return c.json({ status: 401, message: 'Your sign-in has expired. Please open the app again.' });
  });

  for (const app of ['vok', 'academy']) {
    service.post(`/mas/external/${app}/login`, (c) => {
      const { userId, deviceId } = c.get('fields');
      return c.json({ status: 200, isSuccess: Boolean(userId || deviceId) });
    });
  }
  service.put('/mas/account/logout', (c) => c.json({ status: 200 }));
}
