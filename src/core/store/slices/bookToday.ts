/*
 * Holds a book with its reading and answer figures, which one action replaces all together.
 */
import { defineSlice } from '../defineSlice';

interface BookTodayState {
  Book: unknown;
  ListRecommend: unknown[];
  NumberReaded: number;
  /**
   * The creator takes `RightAnswer` before `Total`, the other way round than here; both are
   * numbers, so the compiler accepts them swapped.
   */
  Total: number;
  RightAnswer: number;
  ListResult: unknown[];
}

/** The read-along book of the day. */
export const bookToday = defineSlice(
  { Book: null, ListRecommend: [], NumberReaded: 0, Total: 0, RightAnswer: 0, ListResult: [] } as BookTodayState,
  (on) => ({
    updateBookToday: on(
      'UPDATE_BOOKTODAY',
      (
        Book: unknown,
        ListRecommend: unknown[],
        NumberReaded: number,
        RightAnswer: number,
        Total: number,
        ListResult: unknown[],
      ): BookTodayState => ({ Book, ListRecommend, NumberReaded, RightAnswer, Total, ListResult }),
    ),
  }),
);
