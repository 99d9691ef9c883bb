import { config } from '@/app/config';
import type { DataApp } from '@/app/types';

/** A size as the server writes it, such as "1.5GB": its number and its unit of two letters. */
export function SupportMemory(memory: string | null | undefined): { number: string; unit: string } {
  if (!memory) return { number: '0', unit: 'MB' };
  const unit = memory.slice(-2);
  return { number: memory.slice(0, memory.indexOf(unit)), unit };
}

/** The app's page on the main web site. */
export function shareLink({ IdGrade, IdSubject, IdSeries, Id }: DataApp): string {
  const place = `idGrade=${IdGrade ?? null}&idSubject=${IdSubject ?? null}&idSeries=${IdSeries ?? null}`;
  return `${config.BaseUrlPelorin}BookDetail?${place}&idTheme=${Id}`;
}
