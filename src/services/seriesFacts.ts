import { type DataApp, type DataSeriesHistory, plainColors, type StoreApp, type SupplementEntry } from '@/core';
import { ApiService } from './ApiService';

/** Names and colours of a series or a supplement. */
export interface SeriesFacts {
  NameGrade?: string;
  NameSubject?: string;
  NameSeries: string;
  ColorBg: string | null;
  ColorText: string | null;
}

async function findSupplement(IdSubject: number, IdSupplement: number): Promise<SupplementEntry | undefined> {
  const answer = await ApiService.GetAllSupplement();
  const subject = answer?.code === 1 ? answer.data?.find(({ Id }) => Id === IdSubject) : undefined;
  return subject?.Supplements?.find(({ Id }) => Id === IdSupplement);
}

/** The supplement's entry of the catalogue, with the plain colours where it has none of its own. */
async function getColorBgSupplement(
  idSupplement: number | null = null,
  idSubject?: number | null,
): Promise<Partial<SupplementEntry>> {
  const found = idSupplement && idSubject ? await findSupplement(idSubject, idSupplement) : undefined;
  if (!found) return {};
  return { ...found, ColorBg: found.ColorBg || plainColors.ColorBg, ColorText: found.ColorText || plainColors.ColorText };
}

/** What a place of the catalogue is called, and its colours; null when the server doesn't know it. */
export async function loadFacts({ IdGrade, IdSubject, IdSeries, IdSupplement }: DataSeriesHistory): Promise<SeriesFacts | null> {
  if (IdSupplement) {
    const found = await findSupplement(IdSubject, IdSupplement);
    return found ? { NameSeries: found.Name, ColorBg: found.ColorBg, ColorText: found.ColorText } : null;
  }
  const answer = await ApiService.GetGradeSubjectSeries(IdGrade, IdSubject, IdSeries);
  return answer?.code && answer.data ? { ...answer.data, NameSeries: answer.data.Name } : null;
}

/** The same for the place that an app names itself. A supplement without colours takes those of its series. */
export async function loadFactsOfApp({
  IdGrade,
  IdSubject,
  IdSeries,
  IdSupplement,
}: Partial<DataApp | StoreApp>): Promise<Partial<SeriesFacts>> {
  if (!IdGrade || !IdSubject || !IdSeries) {
    const { Name, ColorBg, ColorText } = await getColorBgSupplement(IdSupplement, IdSubject);
    return { NameSeries: Name, ColorBg, ColorText };
  }
  const answer = await ApiService.GetGradeSubjectSeries(IdGrade, IdSubject, IdSeries);
  if (answer?.code !== 1 || !answer.data) return {};
  const series = { ...answer.data, NameSeries: answer.data.Name };
  const found = IdSupplement ? await findSupplement(IdSubject, IdSupplement) : undefined;
  if (!found) return series;
  return { NameSeries: found.Name, ColorBg: found.ColorBg || series.ColorBg, ColorText: found.ColorText || series.ColorText };
}
