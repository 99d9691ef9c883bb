import { AppGlobals, type LessonNews } from '@/core';
import { ApiService, DatabaseService, ifOnline, watchOwner } from '@/services';

/**
 * Asks the servers all that the opened lesson app needs of them, in this order, but none of the questions waits for another's
 * answer. It is asked while the intro plays, and handed over with the route: so it belongs to this one opening.
 */
export function askForNews(IdBook: number): LessonNews {
  const { AppInfo } = AppGlobals.config;
  const isOtherOwner = watchOwner();
  const isOld = () => isOtherOwner() || AppGlobals.config.AppInfo !== AppInfo;

  const counts = ifOnline(ApiService.GetDataThemeLog);
  const ready = ifOnline(() =>
    DatabaseService.GetDataByQuery<{ IdTheme: number; Version: number }>(
      'SELECT IdTheme, Version FROM MaterialTheme WHERE HasData = 1',
    ),
  );
  const newer = ready.then((themes) => (themes && !isOld() ? ApiService.CheckUpdateTheme(themes) : null));
  const structure = ready.then((themes) => (themes && !isOld() ? ApiService.askForStructure() : null));
  // Whoever reads them tells what went wrong; after a step back nobody does.
  void Promise.allSettled([newer, structure]);
  const history = ifOnline(() => ApiService.GetScoreApp([IdBook]));
  return { counts, newer, structure, history, isOld };
}
