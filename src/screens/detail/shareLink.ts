import { config, type DataApp } from '@/core';

/** The app's page on the main web site. */
export function shareLink({ IdGrade, IdSubject, IdSeries, Id }: DataApp): string {
  const place = `idGrade=${IdGrade ?? null}&idSubject=${IdSubject ?? null}&idSeries=${IdSeries ?? null}`;
  return `${config.BaseUrlPelorin}BookDetail?${place}&idTheme=${Id}`;
}
