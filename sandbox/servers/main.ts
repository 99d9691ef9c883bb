/*
 * Builds the service of the main site from the profile answers and the site's files, added in that
 * order.
 */
import type { Sandbox } from '../sandbox.ts';
import { createService, type Service } from '../service.ts';
import { addProfile } from './profile.ts';
import { addSiteFiles } from './siteFiles.ts';

export function createMainSite(sandbox: Sandbox): Service {
  const service = createService(sandbox, 'main');
  addProfile(service, sandbox);
  addSiteFiles(service);
  return service;
}
