import { AppGlobals } from '@/core';
import { logger } from '@/platform';

/** The homework that led into an app shows what was done there. */
export async function refreshHomework(): Promise<void> {
  try {
    const { LMS_HomeWork: homework } = AppGlobals.Ref;
    await homework?.getHomework(homework.maxIndexLoad);
    await homework?.updateReport();
  } catch (error) {
    logger.warn('The homework list could not be refreshed:', error);
  }
}
