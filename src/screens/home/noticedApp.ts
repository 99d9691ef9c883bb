import type { DataApp, DataSeriesHistory } from '@/app/types';
import { isOnline } from '@/screens/store';
import { ApiService } from '@/services/ApiService';

export type Shortcut = DataSeriesHistory & { IdTheme: number };

/** The app that a notice speaks of, as the server describes it. */
export async function fetchNoticedApp({
  IdGrade,
  IdSubject,
  IdSeries,
  IdTheme,
  IdSupplement,
}: Shortcut): Promise<DataApp | null> {
  const answer = await ApiService.GetAppDetailById(IdGrade, IdSubject, IdSeries, IdTheme, IdSupplement);
  return answer?.code === 1 && answer.data ? { ...answer.data, Id: IdTheme } : null;
}

export async function withSeriesName(app: DataApp, { IdGrade, IdSubject, IdSeries }: Shortcut): Promise<DataApp> {
  const answer = await ApiService.GetGradeSubjectSeries(IdGrade, IdSubject, IdSeries);
  return { ...app, IdBook: app.Id, NameSeries: answer?.code === 1 ? answer.data.Name : '' };
}

/** Turns the store to the series of a noticed app, and describes the app for its page there. */
export async function prepareStore(shortcut: Shortcut | undefined): Promise<DataApp | null> {
  if (!shortcut) return null;
  const { IdGrade, IdSubject, IdSeries, IdSupplement } = shortcut;
  await ApiService.SetSeriesUsageHistory(0, IdSubject, IdGrade, IdSeries, IdSupplement);
  const app = (await isOnline()) ? await fetchNoticedApp(shortcut) : null;
  return app && withSeriesName(app, shortcut);
}
