import { hostActions, plainColors } from '@/app/store';
import { logger } from '@/platform';
import { loadFacts } from '@/services/seriesFacts';

/** Takes over the colours of a series or supplement, for the screens of an app that is opened from a notice. */
export async function getNameGradeSubjectSeries(
  IdGrade: number,
  IdSubject: number,
  IdSeries: number,
  IdSupplement: number,
): Promise<void> {
  try {
    const facts = await loadFacts({ IdGrade, IdSubject, IdSeries, IdSupplement });
    // An unknown supplement changes nothing.
    if (IdSupplement && !facts) return;
    hostActions.ResetSeriesColor();
    if (!facts) return;
    hostActions.updateSeriesColorBg(facts.ColorBg || plainColors.ColorBg);
    hostActions.updateSeriesColorText(facts.ColorText || plainColors.ColorText);
  } catch (error) {
    logger.error('Error in getNameGradeSubjectSeries: ', error);
    hostActions.ResetSeriesColor();
  }
}
