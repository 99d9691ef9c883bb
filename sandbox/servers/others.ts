import type { Sandbox } from '../sandbox.ts';
import { createService, type Service } from '../service.ts';

export function createOthers(sandbox: Sandbox): Service {
  const service = createService(sandbox, 'others');
  return service;
}
