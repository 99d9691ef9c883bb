import type { DataApp } from '@/core';
import { logger } from '@/platform';
import { ApiService, rowOwner } from '@/services';

/**
 * Answers whether the server has taken the app into the library of the account, or of the device without one. The device's own
 * copy of the library follows behind, so that the app is there without network too.
 */
export async function addToLibrary({ IdGrade, IdSubject, IdSeries, Id, IdSupplement }: DataApp): Promise<boolean> {
  try {
    const { IdAccount } = await rowOwner();
    const answer = await ApiService.AddModule(IdGrade, IdSubject, IdSeries, Id, IdSupplement, Boolean(IdAccount));
    if (answer?.code !== 1) return false;
    void ApiService.GetDataMyApp();
    return true;
  } catch (error) {
    logger.error('Error in function AppDetail.addToMyApp: ', error);
    return false;
  }
}
