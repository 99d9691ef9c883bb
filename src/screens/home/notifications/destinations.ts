import { type DataApp, type DataAssign, NavigationService, Tab, type ThemeShortcut } from '@/core';
import { ApiService } from '@/services';

/** The app that a notice speaks of, as the server describes it, with the name of its series. */
export async function fetchNoticedApp(shortcut: ThemeShortcut): Promise<DataApp | null> {
  const { IdGrade, IdSubject, IdSeries, IdSupplement, IdTheme } = shortcut;
  const [detail, series] = await Promise.all([
    ApiService.GetAppDetailById(IdGrade, IdSubject, IdSeries, IdTheme, IdSupplement),
    ApiService.GetGradeSubjectSeries(IdGrade, IdSubject, IdSeries),
  ]);
  if (detail?.code !== 1 || !detail.data) return null;
  return { ...detail.data, Id: IdTheme, IdBook: IdTheme, NameSeries: series?.code === 1 ? series.data.Name : '' };
}

/** Describes a noticed app for its page in the store, and turns that to its series, unless it was given up by then. */
export async function prepareStore(shortcut: ThemeShortcut | undefined, isGivenUp = () => false): Promise<DataApp | null> {
  if (!shortcut) return null;
  const { IdGrade, IdSubject, IdSeries, IdSupplement } = shortcut;
  const app = await fetchNoticedApp(shortcut);
  if (!isGivenUp()) await ApiService.SetSeriesUsageHistory(Tab.Store, IdSubject, IdGrade, IdSeries, IdSupplement);
  return app;
}

/** Opens a class of the online course, at an assignment if one is given. */
export const openClass = (Id: number, DataAssign?: DataAssign): void =>
  NavigationService.navigate('LmsOnlineCourseSc', { dataApp: { Id, IdBook: Id, DataAssign } });
