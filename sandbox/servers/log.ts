import type { Sandbox } from '../sandbox.ts';
import { createService, type Service } from '../service.ts';

export function createLogServer(sandbox: Sandbox): Service {
  const service = createService(sandbox, 'log');
  return service;
}
