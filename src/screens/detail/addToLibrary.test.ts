/*
 * Runs addToLibrary against a database row and a stubbed fetch, once with an account and once
 * without. Each case checks the answer, the path that was asked and the fields that were sent.
 */
import { expect, test, vi } from 'vitest';
import { config } from '@/core';
import { device } from '@/platform';
import { checkTable, DatabaseService } from '@/services';
import { addToLibrary } from './addToLibrary';

// Changed in place, because the services read the same config object.
Object.assign(config, { BaseUrlVerizizAzirivApi: 'https://api.test/' });

test.each([
  { owner: 'the account', IdAccount: 'A1', path: '/api/apiaccount/modules', field: 'AccountId', code: 1, result: 'is in' },
  { owner: 'the device', IdAccount: null, path: '/api/devices/modules', field: 'DeviceId', code: 0, result: 'refused' },
])('an app is asked for the library of $owner, and $result', async ({ IdAccount, path, field, code }) => {
  await checkTable();
  // Written in both cases, so that the second doesn't find the account of the first.
  await DatabaseService.UpdateDataByQuery('UPDATE GeneralInfo SET IdAccount = ?', [IdAccount]);
  const fetch = vi.fn(async (_address: string, _request: RequestInit) => Response.json({ code }));
  vi.stubGlobal('fetch', fetch);

  expect(await addToLibrary({ Id: 7, IdGrade: 3, IdSubject: 1, IdSeries: null, IdSupplement: 5 })).toBe(code === 1);
  // The first call is the request to add the app; GetDataMyApp starts only after its answer, so
  // its calls come later.
  const [address, { body } = {}] = fetch.mock.calls[0] ?? [];
  expect(new URL(address ?? '').pathname).toBe(path);
  // The owner's field is taken out first, so the rest must match exactly: the null IdSeries may
  // leave no field behind.
  const { [field]: sent, ...place } = Object.fromEntries(body as URLSearchParams);
  expect(sent).toBe(IdAccount ?? device.uniqueId);
  expect(place).toEqual({ GradeId: '3', SubjectId: '1', ThemeId: '7', SupplementId: '5' });
});
