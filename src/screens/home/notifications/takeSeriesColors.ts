/*
 * Fetches the colours of a supplement or, without one, of a series, and writes them to the host
 * store that the screens share. Callers await it before opening an app, and it does not reject
 * when a request fails.
 */
import { hostActions, plainColors } from '@/core';
import { logger } from '@/platform';
import { ApiService } from '@/services';

function takeColors({ ColorBg, ColorText }: { ColorBg: string | null; ColorText: string | null }): void {
  hostActions.updateSeriesColorBg(ColorBg || plainColors.ColorBg);
  hostActions.updateSeriesColorText(ColorText || plainColors.ColorText);
}

/** Takes over the colours of a series or supplement, for the screens of an app that is opened from a notice. */
export async function getNameGradeSubjectSeries(
  IdGrade: number,
  IdSubject: number,
  IdSeries: number,
  IdSupplement: number,
): Promise<void> {
  try {
    if (IdSupplement) {
      const answer = await ApiService.GetAllSupplement();
      // Without a usable list the present colours stay.
      if (answer?.code !== 1 || !answer.data?.length) return;
      const subject = answer.data.find(({ Id }) => Id === IdSubject);
      // Caught below, where the colours become plain; an unknown supplement of a known subject
      // changes nothing.
      if (!subject) throw new Error(`There is no subject ${IdSubject}.`);
      const supplement = subject.Supplements?.find(({ Id }) => Id === IdSupplement);
      if (supplement) takeColors(supplement);
      return;
    }
    const answer = await ApiService.GetGradeSubjectSeries(IdGrade, IdSubject, IdSeries);
    // Reset first, so that a series without an answer does not keep the colours of the one before.
    hostActions.ResetSeriesColor();
    if (answer?.code) takeColors(answer.data);
  } catch (error) {
    logger.error('Error in getNameGradeSubjectSeries: ', error);
    hostActions.ResetSeriesColor();
  }
}
