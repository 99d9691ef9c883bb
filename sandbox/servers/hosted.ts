import type { Sandbox } from '../sandbox.ts';
import type { Service } from '../service.ts';

/** By these the sandbox knows the apps that Pelorin hosts; `settings.json` gives them the same ones. */
const secretKey = 'c2FuZGJveC1rZXktb2YtY291cnNlcy1hbmQtdGVzdHMtMDAwMQ==';
const dictionaryKey = '5a6d626f7800000000000000d1c70001';

/** The web services of the courses and practice tests, and of the dictionaries. */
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

  service.get('/dict/app/info', (c) => {
    // One dictionary names its key so, the other has it as its authorization.
    const key = c.req.header('apikey') ?? c.req.header('authorization');
    if (key !== dictionaryKey) return c.json({ status: 401, message: 'The key is missing.' });
    const version = { android: '1.0.0', ios: '1.0.0' };
    return c.json({ status: 200, data: { settings: JSON.stringify({ version }) } });
  });
}
