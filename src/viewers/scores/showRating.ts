import { type DataApp, NavigationService } from '@/core';
import { ApiService, briefly, ifOnline, storedOwner } from '@/services';
import { countUse } from './usageLog';

interface Settings {
  /** Fetches the counts once more at the end, as the hosted apps want it. */
  refreshesAfter?: boolean;
  /** A hosted app has screens of its own: answers whether the user is still on its first one. */
  isAtStart?(): boolean;
  /** The server's counts, if they are on their way already. */
  counts?: Promise<unknown>;
}

/**
 * Every learning screen calls this once when it opens. It counts the use of the app, and from the second one on it opens
 * the rating screen above, until the user has rated the app or doesn't want to be asked any more. Ends when the device has
 * counted: the server is given 2 s to say whether to ask, and hears of the use behind the pupil.
 */
export async function showRating(IdBook: number, dataApp: DataApp | null, settings: Settings = {}): Promise<void> {
  const askedBy = NavigationService.getCurrentScreen()?.key;
  await briefly(settings.counts ?? ifOnline(ApiService.GetDataThemeLog));

  const isDue = await countUse(IdBook, storedOwner());
  // Who has gone on meanwhile is asked next time.
  if (isDue && NavigationService.getCurrentScreen()?.key === askedBy && settings.isAtStart?.() !== false) {
    NavigationService.navigate('RatingApp', { IdBook, dataApp });
  }

  void ifOnline(async () => report(settings));
}

function report({ refreshesAfter }: Settings): void {
  void ApiService.SendScoreApp();
  void ApiService.SendDataThemeLog();
  void ApiService.SendRatingApp();
  if (refreshesAfter) void ApiService.GetDataThemeLog();
}
