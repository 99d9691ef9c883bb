import type { DataApp } from '@/core';
import { logger } from '@/platform';
import { suggestPosition } from '@/screens/store';
import { ApiService, rowOwner } from '@/services';

/**
 * Answers whether the server has taken the app into the library of the account, or of the device without one. The device's own
 * copy of the library follows behind, so that the app is there without network too.
 */
export async function addToLibrary(app: DataApp): Promise<boolean> {
  try {
    const { IdGrade, IdSubject, IdSeries, Id, IdSupplement } = app;
    const { IdAccount } = await rowOwner();
    const answer = await ApiService.AddModule(IdGrade, IdSubject, IdSeries, Id, IdSupplement, Boolean(IdAccount));
    if (answer?.code !== 1) return false;
    void ApiService.GetDataMyApp()
      .then(() => suggestPosition(app))
      .catch((error) => logger.warn('The library could not be brought up to date:', error));
    return true;
  } catch (error) {
    logger.error('Error in function AppDetail.addToMyApp: ', error);
    return false;
  }
}
