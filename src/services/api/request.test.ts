import { expect, test } from 'vitest';
import { below } from './packages';
import { formOf } from './request';
import { convertVietnameseToEnglish, formatDate } from './text';

test.each([
  ['lists of records', { Data: [{ Id: 1 }, { Id: 2, Page: 0 }] }, 'Data[0].Id=1&Data[1].Id=2&Data[1].Page=0'],
  [
    'lists inside lists',
    { Scores: [{ Details: [{ No: 1 }, { No: 2 }] }] },
    'Scores[0].Details[0].No=1&Scores[0].Details[1].No=2',
  ],
  ['plain lists and single records', { Platforms: [3], Notification: { Id: 7 } }, 'Platforms[0]=3&Notification.Id=7'],
  ['bare lists', [{ IdTheme: 5, Version: 1 }], '[0].IdTheme=5&[0].Version=1'],
  ['empty values are sent as "null" or left out', { a: null, b: undefined, c: '', d: false }, 'a=null&c=&d=false'],
])('form bodies: %s', (_, body, expected) => {
  expect(decodeURIComponent(formOf(body).toString())).toBe(expected);
});

test.each([
  ['T1', 'html/App/7/T1'],
  ['Grade 3/T1', 'html/App/7/Grade 3/T1'],
  ['../8', null],
  ['T1/../../8', null],
  ['T1\\..\\..\\8', null],
  ['/etc', null],
  ['.', null],
  ['', null],
])('a folder named %j by a server stays inside its own place', (name, expected) => {
  if (expected) expect(below('html/App/7', name)).toBe(expected);
  else expect(() => below('html/App/7', name)).toThrow();
});

test.each([
  ['Tiếng Việt', 'tieng viet'],
  ['ĐẶNG Thị Ổn', 'dang thi on'],
  ['Hello, 123!', 'hello, 123!'],
  ['a\u0302\u0301 o\u031B\u0300', 'a\u0302 o'],
])('%s is searched as %s', (text, expected) => {
  expect(convertVietnameseToEnglish(text)).toBe(expected);
});

test('dates are written with two digits each', () => {
  expect(formatDate(new Date(2024, 2, 5, 7, 4, 9))).toBe('05/03/2024 07:04:09');
});
