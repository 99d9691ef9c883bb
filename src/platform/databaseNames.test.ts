/*
 * Renews one name again and again while the clock jumps, and expects the latest file to win.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { newestFile, nextFile } from './databaseNames';

afterEach(() => vi.useRealTimers());

test('a renewed database takes the place of the one before, whatever the clock says', () => {
  const files = ['/words', '/words-wal', '/words.extra'];
  // After 2026-12-24 the clock falls back twice, so those two names count up by one instead.
  for (const time of ['1970-01-02', '2026-12-24', '2020-01-01', '1970-01-01', '2026-12-25']) {
    vi.setSystemTime(time);
    const present = newestFile('words', files);
    const next = nextFile('words', present);
    files.unshift(next, `${next}-wal`);
    expect(newestFile('words', files)).toBe(next);
  }
});
