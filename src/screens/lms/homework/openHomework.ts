import { AppGlobals, AppType, type DataApp, type LmsHomework, tellText, tellUser } from '@/core';
import { ApiService, isOnline } from '@/services';
import { openApp } from '@/viewers/launcher';

/** Kinds of apps that a homework can lead into. */
const openedKinds: readonly (number | undefined)[] = [AppType.Lessons, AppType.Content, AppType.Workbook, AppType.StudentBook];

/**
 * Opens the lesson that a homework names, unless the class was left meanwhile. False when its app can't be had; then the
 * pupil is told why.
 */
export async function openHomework({ App, Grade, Subject, Series, Theme, Lesson }: LmsHomework, hasLeft: () => boolean) {
  const app = App?.Id ?? 0;
  const grade = Grade?.Id ?? 0;
  const subject = Subject?.Id ?? 0;
  const series = Series?.Id ?? 0;
  AppGlobals.config.IsOnlineGame = true;
  const detail = await ApiService.GetAppDetailById(grade, subject, series, app, undefined);
  if (hasLeft()) return false;
  if (detail?.code !== 1 || !detail.data) {
    tellUser((await isOnline()) ? 'ErrorInProcessing' : 'Warning_Offline', 'Warning');
    return false;
  }
  if (!openedKinds.includes(detail.data.Type)) {
    tellText('template chưa được hỗ trợ');
    return true;
  }
  const names = grade && subject && series ? await ApiService.GetGradeSubjectSeries(grade, subject, series) : null;
  if (hasLeft()) return false;
  const place = names?.code === 1 ? names.data : null;
  const record: DataApp = {
    ...detail.data,
    IdBook: app,
    IdGrade: grade,
    IdSubject: subject,
    IdSeries: series,
    IdSupplement: null,
    NameGrade: place?.NameGrade,
    NameSubject: place?.NameSubject,
    NameSeries: detail.data.SupplementName || place?.Name || '',
    BgColorFromSearch: place?.ColorBg ?? undefined,
    TextColorFromSearch: place?.ColorText ?? undefined,
    dataFromURL: { IdTheme: Theme?.Id ?? 0, IdLesson: Lesson?.Id },
  };
  await openApp(record);
  return true;
}
