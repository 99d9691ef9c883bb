import { config, ListAppNoLoad } from '@/app/config';
import type { BannerDetail, DataSeriesHistory, StoreApp, StoreCategory, SupplementEntry } from '@/app/types';
import { device } from '@/platform';
import { ApiService } from '@/services/ApiService';

/** Name and colours of a series or a supplement. */
export interface SeriesFacts {
  NameGrade?: string;
  NameSubject?: string;
  NameSeries: string;
  ColorBg: string | null;
  ColorText: string | null;
}

/** Apps that this system's lists leave out. */
export const isListed = ({ Id }: { Id: number }): boolean => !ListAppNoLoad[device.system].includes(Id);

export async function findSupplement(IdSubject: number, IdSupplement: number): Promise<SupplementEntry | undefined> {
  const answer = await ApiService.GetAllSupplement();
  const subject = answer?.code === 1 ? answer.data?.find(({ Id }) => Id === IdSubject) : undefined;
  return subject?.Supplements?.find(({ Id }) => Id === IdSupplement);
}

/** What the header shows; null when the server doesn't know the place. */
export async function loadFacts({ IdGrade, IdSubject, IdSeries, IdSupplement }: DataSeriesHistory): Promise<SeriesFacts | null> {
  if (IdSupplement) {
    const found = await findSupplement(IdSubject, IdSupplement);
    return found ? { NameSeries: found.Name, ColorBg: found.ColorBg, ColorText: found.ColorText } : null;
  }
  const answer = await ApiService.GetGradeSubjectSeries(IdGrade, IdSubject, IdSeries);
  return answer?.code && answer.data ? { ...answer.data, NameSeries: answer.data.Name } : null;
}

export async function loadCategories({
  IdGrade,
  IdSubject,
  IdSeries,
  IdSupplement,
}: DataSeriesHistory): Promise<StoreCategory[]> {
  const answer = IdSupplement
    ? await ApiService.GetAppOfSupplement(IdSubject, IdSupplement, IdGrade)
    : await ApiService.GetAppOfSeries(IdGrade, IdSubject, IdSeries);
  return answer?.code === 1 ? (answer.data ?? []).filter(({ Themes }) => Themes?.length) : [];
}

/** The pictures of the first two groups that have any for this system. */
export async function loadBanners(page: 'HomePage' | 'MyApp', position: DataSeriesHistory | null): Promise<BannerDetail[]> {
  const answer = await ApiService.GetBannerDeTail(page, 'Index', position);
  return (answer?.data ?? [])
    .filter(({ BannerDetails }) => BannerDetails?.length)
    .slice(0, 2)
    .flatMap(({ BannerDetails }) => BannerDetails)
    .filter(({ Platforms, ImageURL }) => ImageURL && (!Platforms?.length || Platforms.includes(config.IdPlatform)));
}

export async function loadSuggestions({ IdGrade, IdSubject, IdSeries }: DataSeriesHistory): Promise<StoreApp[]> {
  const answer = await ApiService.GetSuggestionsBySeries(IdGrade, IdSubject, IdSeries);
  return answer?.code === 1 ? (answer.data ?? []).filter(isListed) : [];
}
