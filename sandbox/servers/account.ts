/*
 * Makes the sandbox's service named 'account' and hands it back with no routes added here.
 */
import type { Sandbox } from '../sandbox.ts';
import { createService, type Service } from '../service.ts';

export function createAccountServer(sandbox: Sandbox): Service {
  const service = createService(sandbox, 'account');
  return service;
}
