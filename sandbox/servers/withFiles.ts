import { fileMark } from '../data/fileMark.ts';
import type { Sandbox } from '../sandbox.ts';
import type { Call } from '../service.ts';

/** An answer whose files lie on the content server. */
export function withFiles(c: Call, sandbox: Sandbox, body: unknown) {
  const address = `${sandbox.address(c, 'content')}digitaldata/Content/`;
  return c.body(JSON.stringify(body).replaceAll(fileMark, address), 200, { 'Content-Type': 'application/json' });
}
