/*
 * Checks that the table of texts answers to either language's word, and that a name without an
 * entry falls back to itself.
 */
import { expect, test } from 'vitest';
import { type TextKey, translateName, UIStrings } from './UIStrings';

test('a name is translated under its English and its Vietnamese word alike', () => {
  const pairs: [TextKey, TextKey][] = [
    ['New', 'Mới'],
    ['Premium', 'Cao cấp'],
    ['English', 'Tiếng Anh'],
    ['Math', 'Toán'],
    ['Physics', 'Vật lý'],
    ['Chemistry', 'Hóa học'],
    ['Biology', 'Sinh học'],
    ['History', 'Lịch sử'],
    ['Geography', 'Địa lý'],
    ['Parents', 'Phụ huynh'],
    ['Teachers', 'Giáo viên'],
    ['Students', 'Học sinh'],
  ];
  for (const [english, vietnamese] of pairs) {
    expect(UIStrings[english]).toEqual([english, vietnamese]);
    // Both keys must give the same order, because the language code is the index: 0 English, 1
    // Vietnamese.
    expect(UIStrings[vietnamese]).toEqual([english, vietnamese]);
  }
});

test('a name that the table lacks is shown as it came', () => {
  expect(translateName('Toán', 0)).toBe('Math');
  expect(translateName('Âm nhạc', 0)).toBe('Âm nhạc');
  expect(translateName('notifications', 1)).toBe('notifications');
  // Plain objects inherit `constructor`, so a lookup that accepted inherited keys would find a
  // function here.
  expect(translateName('constructor', 1)).toBe('constructor');
});
