/*
 * Makes the bytes of a filled database from invented rows for three tables. The values are
 * computed from the row's index, so every call asks for the same content.
 */
import { insertRows } from '@/services/rows';
import { makeDatabase } from '@/services/schema/makeDatabase';

const list = <Item>(count: number, make: (index: number) => Item) => Array.from({ length: count }, (_, index) => make(index));

/**
 * Spreads rows over 500 books, 7 themes and 31 lessons. Index 0 gives 20000, 1, 1 and index 500
 * gives 20000, 4, 5. The three cycles share no divisor, so a combination comes back only after
 * 108,500 rows.
 */
const placeOf = (index: number) => ({
  IdBook: 20_000 + (index % 500),
  IdTheme: 1 + (index % 7),
  IdLesson: 1 + (index % 31),
});

/**
 * A wave of 60 points: x runs from 100 to 291.75, y stays between 180 and 220.
 */
const stroke = {
  type: 'pen',
  color: '#3268F2',
  alpha: 'FF',
  width: 6,
  path: { data: list(60, (point) => `${100 + point * 3.25},${200 + Math.sin(point) * 20}`) },
};
/**
 * Both lines are the same object, but as JSON it is written out twice, so each drawing stores 120
 * points.
 */
const drawing = { listLine: [stroke, stroke], listShape: [], listActionUndo: [{ type: 'addDraw' }], listActionRedo: [] };

/** The database of a pupil who has used 500 apps in three years: what he played, visited and drew. */
export const makeOldDatabase = (): Promise<Uint8Array> =>
  makeDatabase([
    ...insertRows(
      'MaterialActivityScore',
      list(20_000, (index) => ({
        ...placeOf(index),
        IdActivity: index,
        IdLevel: 20_000 + (index % 500),
        IdApplicationMg: 20_000 + (index % 500),
        GameName: 'Find the pet',
        Total: 4,
        MaxScore: 4,
        Right: index % 5,
        Score: index % 5,
        CreatedDate: '05/03/2024 09:07:02',
        // The server refuses some of them.
        IsSend: Number(index >= 200),
        PlayTimeInApp: 60_000,
        PlayTimeInHTML: 58_000,
      })),
    ),
    ...insertRows(
      'AccountUsageHistory',
      list(20_000, (index) => ({ ...placeOf(index), IdPage: index, IdDevice: 'old', IsSend: 1 })),
    ),
    ...insertRows(
      'PenToolHistory',
      list(2000, (index) => ({ ...placeOf(index), IdActivity: index, LinesActivity: JSON.stringify([drawing]) })),
    ),
  ]);
