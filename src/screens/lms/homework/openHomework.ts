import { AppGlobals, AppType, type DataApp, type LmsHomework, tellText, tellUser, whileBusy } from '@/core';
import { ApiService, isOnline } from '@/services';
import { openApp } from '@/viewers/launcher';

/** Kinds of apps that a homework can lead into. */
const openedKinds: readonly (number | undefined)[] = [AppType.Lessons, AppType.Content, AppType.Workbook, AppType.StudentBook];

/** Opens the lesson that a homework names. False when its app can't be had, of which the pupil is told, or when he has given up. */
export async function openHomework(homework: LmsHomework): Promise<boolean> {
  AppGlobals.config.IsOnlineGame = true;
  const app = await whileBusy(() => readApp(homework));
  if (!app) return false;
  if (typeof app === 'string') {
    tellUser(app, 'Warning');
    return false;
  }
  if (openedKinds.includes(app.Type)) return (await openApp(app)) !== false;
  tellText('template chưa được hỗ trợ');
  return true;
}

/** The app of a homework, which opens at its lesson; or why it can't be had. */
async function readApp({ App, Grade, Subject, Series, Theme, Lesson }: LmsHomework) {
  const IdBook = App?.Id ?? 0;
  const IdGrade = Grade?.Id ?? 0;
  const IdSubject = Subject?.Id ?? 0;
  const IdSeries = Series?.Id ?? 0;
  const detail = await ApiService.GetAppDetailById(IdGrade, IdSubject, IdSeries, IdBook, undefined);
  if (detail?.code !== 1 || !detail.data) return (await isOnline()) ? 'ErrorInProcessing' : 'Warning_Offline';
  const names = IdGrade && IdSubject && IdSeries ? await ApiService.GetGradeSubjectSeries(IdGrade, IdSubject, IdSeries) : null;
  const place = names?.code === 1 ? names.data : null;
  const app: DataApp = {
    ...detail.data,
    IdBook,
    IdGrade,
    IdSubject,
    IdSeries,
    IdSupplement: null,
    NameGrade: place?.NameGrade,
    NameSubject: place?.NameSubject,
    NameSeries: detail.data.SupplementName || place?.Name || '',
    BgColorFromSearch: place?.ColorBg ?? undefined,
    TextColorFromSearch: place?.ColorText ?? undefined,
    dataFromURL: { IdTheme: Theme?.Id ?? 0, IdLesson: Lesson?.Id },
  };
  return app;
}
