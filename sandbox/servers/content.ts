import type { Sandbox } from '../sandbox.ts';
import { createService, type Service } from '../service.ts';

export function createContentServer(sandbox: Sandbox): Service {
  const service = createService(sandbox, 'content');
  return service;
}
