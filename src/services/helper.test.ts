/*
 * Pins down what the helper returns for addresses, prices, times, names, colours and the record of
 * a hosted app. Several cases rest on state shared by the whole process: the language, the main
 * address in the config and the key-value store. Tests that switch the language rely on the hook
 * after each test to set it back to Vietnamese.
 */
import { afterEach, expect, test } from 'vitest';
import { AppGlobals, config } from '@/core';
import { device, keyValue } from '@/platform';
import { helper } from './helper';

afterEach(() => {
  AppGlobals.Language = 1;
});

test('the server of an address', () => {
  Object.assign(config, { BaseUrlPelorin: 'https://main.example:8601/' });
  expect(helper.getDomain('http://books.example:8604/App/7', 'digitaldata')).toBe('http://books.example:8604/digitaldata/');
  expect(helper.getDomain('http://books.example:8604/App/7')).toBe('http://books.example:8604/');
  // An address on the main server, an empty one and null all give the main address as it stands,
  // without the folder.
  for (const own of ['https://main.example:8601/App', '', null]) {
    expect(helper.getDomain(own, 'digitaldata')).toBe('https://main.example:8601/');
  }
});

test.each([
  [60000, '60.000', '60,000'],
  ['1000', '1.000', '1,000'],
  [1234567, '1.234.567', '1,234,567'],
  [987, '987', '987'],
  [0, 0, 0],
  ['', 0, 0],
  [undefined, 0, 0],
])('the price %s', (value, vietnamese, english) => {
  expect(helper.FormatCurrency(value)).toBe(vietnamese);
  AppGlobals.Language = 0;
  expect(helper.FormatCurrency(value)).toBe(english);
});

test.each([
  ['2024-03-05T13:07:00', '1:07 chiều', '1:07 p.m', '13:07 p.m'],
  ['2024-03-05T00:30:00', '0:30 sáng', '0:30 a.m', '00:30 a.m'],
  ['2024-03-05T12:05:00', '12:05 chiều', '12:05 p.m', '12:05 p.m'],
])('the time %s', (value, vietnamese, english, plain) => {
  expect(helper.FormatTime_year(value)).toBe(`${vietnamese} ; 05/03/2024`);
  AppGlobals.Language = 0;
  expect(helper.FormatTime_year(value)).toBe(`${english} ; 05/03/2024`);
  expect(helper.FormatTime(value)).toBe(plain);
  expect(helper.FormatDate(value)).toBe('05/03/2024');
});

test('dates in words are Vietnamese and follow the given pattern', () => {
  // The pattern is needed because the day comes first in this text. T3 is the short Vietnamese
  // form of Tuesday.
  expect(helper.FormateDateType('05/03/2024 13:07', 'DD/MM/YYYY HH:mm')).toMatch(/^T3.* 5 .*2024 13:07$/);
  expect(helper.FormateDateType('')).toBeNull();
  // The ISO text is in UTC and is written back in local time, so this holds in any time zone.
  expect(helper.formatDateLog(new Date(2024, 2, 5, 9, 7, 2).toISOString())).toBe('2024-03-05T09:07:02');
});

test.each([
  ['Green River Team', 'GR'],
  ['Green  River', 'GR'],
  ['Green', 'Gr'],
  [' G ', 'G'],
  ['  ', ''],
  [undefined, ''],
])('the initials of %s', (name, initials) => expect(helper.getCharaterName(name)).toBe(initials));

test('colours and parts of texts', () => {
  expect(helper.hexToRgb('#00AAEC')).toEqual({ r: 0, g: 170, b: 236 });
  expect(helper.rgbToHex(0, 170, 236)).toBe('#00aaec');
  for (const other of ['#0ae', '#00aaecff', 'green']) expect(helper.hexToRgb(other)).toBeNull();
  // Index 3 lies past the last part, so nothing is removed.
  expect([0, 1, 2, 3].map((index) => helper.removeStringWithSplit('a/b/c', '/', index))).toEqual(['b/c', 'a/c', 'a/b', 'a/b/c']);
});

test('a hosted app gets its id and its owner', async () => {
  const read = () => JSON.parse(keyValue.get('DataTranfer') ?? 'null');
  expect(await helper.setDataTranfer({ AppId: 518, IdBook: 518 })).toBe(true);
  expect(read()).toEqual({ AppId: 518, IdBook: 518, IdAccount: '', IdDevice: device.uniqueId });
  keyValue.set('IdAccount', 'a1');
  await helper.setDataTranfer({ AppId: 492, IdAccount: 'other' });
  // The stored account wins over the one passed in, and IdBook is gone because each call replaces
  // the whole record.
  expect(read()).toEqual({ AppId: 492, IdAccount: 'a1', IdDevice: '' });
  expect(await helper.setDataTranfer({ AppId: 0 })).toBe(false);
  expect(read().AppId).toBe(492);
  keyValue.remove('IdAccount');
});
