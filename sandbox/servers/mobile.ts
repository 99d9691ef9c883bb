/*
 * Builds the service of the mobile API by adding one group of answers after another to a single
 * service. The order matters where paths overlap, since Hono tries handlers in the order of
 * registration.
 */
import type { Sandbox } from '../sandbox.ts';
import { createService, type Service } from '../service.ts';
import { addCatalogue } from './catalogue.ts';
import { addClasses } from './classes.ts';
import { addLibrary } from './library.ts';
import { addMobileFiles } from './mobileFiles.ts';
import { addNotices } from './notices.ts';
import { addSignUp } from './profile.ts';
import { addProgress } from './progress.ts';
import { addStories } from './stories.ts';
import { addUsage } from './usage.ts';
import { addVideoLessons } from './videoLessons.ts';

export function createMobileApi(sandbox: Sandbox): Service {
  const service = createService(sandbox, 'mobile');
  addCatalogue(service, sandbox);
  addLibrary(service, sandbox);
  addProgress(service, sandbox);
  addUsage(service, sandbox);
  addStories(service);
  addVideoLessons(service, sandbox);
  addNotices(service, sandbox);
  addClasses(service, sandbox);
  addSignUp(service, sandbox);
  addMobileFiles(service);
  return service;
}
