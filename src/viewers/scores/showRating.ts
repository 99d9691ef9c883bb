import { NavigationService } from '@/core/NavigationService';
import type { DataApp } from '@/core/types';
import type { NetworkState } from '@/platform';
import { ApiService } from '@/services/ApiService';
import { isUsable, NetworkStatus } from '@/services/NetworkStatus';
import { storedOwner } from '@/services/owner';
import { countUse } from './usageLog';

interface Settings {
  /** The network's state, for screens that have just asked for it. */
  network?: NetworkState;
  /** Starts the uploads without waiting for them, so that the pages of a book need not wait either. */
  isInHurry?: boolean;
  /** Fetches the counts once more at the end, as the hosted apps want it. */
  refreshesAfter?: boolean;
}

/**
 * Every learning screen calls this once when it opens. It counts the use of the app, and from the second one on it opens
 * the rating screen above, until the user has rated the app or doesn't want to be asked any more.
 */
export async function showRating(IdBook: number, dataApp: DataApp | null, settings: Settings = {}): Promise<void> {
  const network = settings.network ?? (await NetworkStatus.getNetInfoCustom());
  const isOnline = isUsable(network);
  if (isOnline) await ApiService.GetDataThemeLog();

  if (await countUse(IdBook, storedOwner())) NavigationService.navigate('RatingApp', { IdBook, dataApp });

  if (!isOnline) return;
  const uploads = [ApiService.SendScoreApp, ApiService.SendDataThemeLog, ApiService.SendRatingApp];
  if (settings.isInHurry) {
    for (const upload of uploads) void upload();
  } else {
    for (const upload of uploads) await upload();
  }
  if (settings.refreshesAfter) await ApiService.GetDataThemeLog();
}
