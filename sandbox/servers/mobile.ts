import type { Sandbox } from '../sandbox.ts';
import { createService, type Service } from '../service.ts';
import { addCatalogue } from './catalogue.ts';
import { addLibrary } from './library.ts';

export function createMobileApi(sandbox: Sandbox): Service {
  const service = createService(sandbox, 'mobile');
  addCatalogue(service, sandbox);
  addLibrary(service, sandbox);
  return service;
}
