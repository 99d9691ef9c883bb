import {
  AppType,
  type BannerDetail,
  type DataApp,
  type DataSeriesHistory,
  type LanguageCode,
  type StoreApp,
  type StoreCategory,
  whileBusy,
} from '@/core';
import { logger } from '@/platform';
import { ApiService, loadFactsOfApp } from '@/services';
import { openApp } from '@/viewers/launcher';

export interface StoreData {
  DataSeriesHistory: DataSeriesHistory | null;
  ListAppcategory: StoreCategory[];
}

/** The lists of the store hold each name in both languages. */
export const nameOf = (app: StoreApp, language: LanguageCode): string => (language === 1 && app.NameVN) || app.Name;

/** The record with which the detail page opens an app that carries its own place in the catalogue. */
export async function withItsPlace(app: DataApp | StoreApp): Promise<DataApp> {
  const facts = await loadFactsOfApp(app);
  return {
    ...app,
    IdSeries: app.IdSupplement ? null : app.IdSeries,
    NameGrade: facts.NameGrade ?? '',
    NameSubject: facts.NameSubject ?? '',
    NameSeries: app.SupplementName || facts.NameSeries || '',
    BgColorFromSearch: facts.ColorBg ?? undefined,
    TextColorFromSearch: facts.ColorText ?? undefined,
  };
}

/** The app that a banner leads to, with everything that opening it takes; null when the server doesn't know it. */
async function loadBannerApp(id: number): Promise<DataApp | null> {
  const detail = await ApiService.GetAppDetailById(null, null, null, id, null);
  if (detail?.code !== 1 || !detail.data) return null;
  const shortcut = await ApiService.GetAppShortcut(id);
  const place = shortcut?.code === 1 ? { ...shortcut.data, IdSupplement: shortcut.data?.IdSupplement ?? 0 } : {};
  return withItsPlace({ ...detail.data, ...place, Id: id, IdBook: id });
}

/** Opens the app of a banner. Classes are left alone: they belong to those who hold them. */
export async function openBanner({ IdThemeApp }: BannerDetail): Promise<void> {
  if (!IdThemeApp) return;
  try {
    const app = await whileBusy(() => loadBannerApp(IdThemeApp));
    if (app) await openApp(app, { ignored: [AppType.Classes, AppType.Class], saysComingSoon: 'never' });
  } catch (error) {
    logger.error('Error in function openBanner: ', error);
  }
}
