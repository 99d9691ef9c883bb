import type { Service } from '../service.ts';

/** Takes the app's batches of log records; they can be read in the request log. */
export function addLog(service: Service): void {
  for (const path of ['/api/LogUserActivity/create-many-async', '/api/logexception/create-many-async']) {
    service.post(path, (c) => c.json({ succeeded: true }));
  }
}
