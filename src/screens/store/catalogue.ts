import {
  AppGlobals,
  type BannerDetail,
  config,
  type DataApp,
  type DataSeriesHistory,
  ListAppNoLoad,
  type StoreApp,
  type StoreCategory,
} from '@/core';
import { device, logger } from '@/platform';
import { ApiService } from '@/services';

/** Apps that this system's lists leave out. */
export const isListed = ({ Id }: { Id: number }): boolean => !ListAppNoLoad[device.system].includes(Id);

/** Null without an answer. */
export async function loadCategories({
  IdGrade,
  IdSubject,
  IdSeries,
  IdSupplement,
}: DataSeriesHistory): Promise<StoreCategory[] | null> {
  const answer = IdSupplement
    ? await ApiService.GetAppOfSupplement(IdSubject, IdSupplement, IdGrade)
    : await ApiService.GetAppOfSeries(IdGrade, IdSubject, IdSeries);
  return answer?.code === 1 ? (answer.data ?? []).filter(({ Themes }) => Themes?.length) : null;
}

/** The pictures of the first two groups that have any for this system. */
export async function loadBanners(page: 'HomePage' | 'MyApp', position: DataSeriesHistory | null): Promise<BannerDetail[]> {
  // The sliders measure their pictures anew.
  AppGlobals.config.MaxDimensionBanner = undefined;
  AppGlobals.config.MaxDimensionPromotion = undefined;
  const answer = await ApiService.GetBannerDeTail(page, 'Index', position);
  return (answer?.data ?? [])
    .filter(({ BannerDetails }) => BannerDetails?.length)
    .slice(0, 2)
    .flatMap(({ BannerDetails }) => BannerDetails)
    .filter(({ Platforms, ImageURL }) => ImageURL && (!Platforms?.length || Platforms.includes(config.IdPlatform)));
}

/** What the server suggests beside the apps of that place. The page that asks can do without. */
export async function loadSuggestions(
  { IdGrade, IdSubject, IdSeries }: DataApp | DataSeriesHistory,
  page: 'AppStore' | 'AppDetail' = 'AppStore',
): Promise<StoreApp[]> {
  try {
    const answer = await ApiService.GetSuggestionsBySeries(IdGrade, IdSubject, IdSeries);
    return answer?.code === 1 ? (answer.data ?? []).filter(isListed) : [];
  } catch (error) {
    logger.error(`Error in function ${page}.GetListSuggestion: `, error);
    return [];
  }
}
