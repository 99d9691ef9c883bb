import { type DataSeriesHistory, Tab, type TypeScreen } from '@/core';
import { DatabaseService } from '@/services';

/**
 * Why a series or supplement can't be chosen now, if so. The store needs the network; the library needs it for a series
 * whose content isn't on the device, and shows nothing that the device doesn't know.
 */
export async function findObstacle(
  kind: TypeScreen,
  { IdSeries, IdSupplement }: DataSeriesHistory,
  hasNetwork: boolean,
): Promise<'offline' | 'unknown' | null> {
  if (kind === Tab.Store) return hasNetwork ? null : 'offline';
  const [row] = await DatabaseService.GetDataByQuery<{ HasData: number | null }>(
    IdSupplement ? 'SELECT HasData FROM Supplement WHERE IdSupplement = ?' : 'SELECT HasData FROM Series WHERE IdSeries = ?',
    [IdSupplement || IdSeries],
  );
  if (!row) return 'unknown';
  return hasNetwork || IdSupplement || row.HasData === 1 ? null : 'offline';
}
