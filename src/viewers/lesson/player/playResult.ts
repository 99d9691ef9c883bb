import { type ActivityRecord, AppGlobals, hostActions, hostStore, type OpenedApp } from '@/core';
import { logger } from '@/platform';
import { ApiService, NetworkStatus, starsOf } from '@/services';
import { addResult, readScore, storeResult, UpdateReduxProcessApp } from '@/viewers/scores';

/**
 * Takes what a page posted when it was played: stores it, shows the stars, and has it sent behind the pupil.
 * A lesson's own page has no activity: its stars are only shown.
 */
export async function playResult(
  text: string,
  activity: ActivityRecord | undefined,
  playTime: number,
  show: (stars: number, previous: number) => void,
  app: OpenedApp,
): Promise<void> {
  const message = readScore(text);
  if (!message) return;
  if (!activity) {
    show(starsOf(message.right, message.total), 0);
    return;
  }
  const { AppInfo, IdLevel = null, IdApplicationMg = null } = app;
  const IdBook = AppInfo?.IdBook ?? activity.IdBook;
  const { stars, previous, gain } = await storeResult(activity, message, { IdBook, IdLevel, IdApplicationMg }, playTime);
  show(stars, previous);

  const { IdTheme, IdLesson, IdActivity } = activity;
  if (gain > 0) hostActions.updateActivityLessonSc(IdActivity, { StarPoint: stars });
  if (AppGlobals.Ref.GameScreen) {
    const played = { IdTheme, IdLesson, IdActivity, stars, gain, hasPlay: message.right > 0 };
    hostActions.updateListThemes(addResult(hostStore.getState().themes, played));
    AppGlobals.Ref.LessonTab?.ReUpdateTab();
  }
  void UpdateReduxProcessApp(IdBook, 'activity');
}

/** Results that wait since the network was gone. */
export async function sendWaitingResults(): Promise<void> {
  try {
    const { isConnected } = await NetworkStatus.getNetInfoCustom();
    if (isConnected) await ApiService.SendScoreRUX();
  } catch (error) {
    logger.warn('Earlier results still wait to be sent:', error);
  }
}
