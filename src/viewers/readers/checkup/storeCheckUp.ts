import { logger } from '@/platform';
import { ApiService, DatabaseService, insertRows, isOnline } from '@/services';
import { SaveScore, UpdateReduxProcessApp } from '@/viewers/scores';
import type { Judgement } from './questions';

interface Book {
  IdBook: number;
  /** As the book was opened, for one that the catalogue doesn't hold. */
  IdLevel?: number;
  pages: number;
}

async function sendCheckUps(): Promise<void> {
  if (await isOnline()) await ApiService.SendScoreEreader();
}

/**
 * Keeps the check-up in place of the book's earlier one, and counts it for the library. Ends after 2 s at the latest: it is
 * sent behind the pupil, also when it can't be kept.
 */
export async function storeCheckUp({ IdBook, IdLevel, pages }: Book, judged: Judgement, playTime: number): Promise<void> {
  const { results, right, stars } = judged;
  const row = {
    IdBook,
    IdLevel: IdLevel ?? null,
    Total: results.length,
    Right: right,
    CreatedDate: ApiService.formatDate(new Date()),
    PlayTimeInApp: playTime,
    IsSend: 0,
    GameName: JSON.stringify(results),
  };
  try {
    const [material] = await DatabaseService.GetDataByQuery<{ IdLevel: number | null }>(
      'SELECT IdLevel FROM Material WHERE IdBook = ? LIMIT 1',
      [IdBook],
    );
    row.IdLevel = material?.IdLevel ?? row.IdLevel;
    await DatabaseService.transaction([
      { sql: 'DELETE FROM MaterialActivityScore WHERE IdBook = ?', parameters: [IdBook] },
      ...insertRows('MaterialActivityScore', [row]),
    ]);
  } catch (error) {
    logger.error('A check-up can’t be stored:', error);
    void ApiService.SendUnstoredCheckUp(row);
  }
  for (const { IdQuestion } of results) await SaveScore({ IdBook, IdQuestion }, 'question');
  void sendCheckUps();
  await UpdateReduxProcessApp(IdBook, 'checkUp', { pages, questions: results.length, stars });
}
