/*
 * Checks when content that was asked ahead may be used. The server calls are replaced by mocks,
 * while the place remembered in keyValue and the state inside placeContent are real. Before each
 * test one full load makes series 31 the last place.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ApiService } from '@/services';
import { askAhead, forgetAhead, loadPlace } from './placeContent';

const sunny = { IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0 };
const other = { ...sunny, IdSeries: 32 };

const asked = vi.spyOn(ApiService, 'GetAppOfSeries');
const choose = (place: typeof sunny | null) => vi.spyOn(ApiService, 'GetSeriesUsageHistory').mockResolvedValue(place);

/** The names of the categories that the store would show now. */
async function shown() {
  const place = await loadPlace();
  // The first element holds the facts of the place, which don't matter here.
  const [, categories] = (await place?.content.apps) ?? [];
  return categories?.map(({ Name }) => Name);
}

beforeEach(async () => {
  for (const name of ['GetGradeSubjectSeries', 'GetBannerDeTail', 'GetSuggestionsBySeries'] as const) {
    vi.spyOn(ApiService, name).mockResolvedValue(null);
  }
  asked.mockImplementation(async (_grade, _subject, series) => ({
    code: 1,
    data: [{ Id: 1, Name: `Series ${series}`, Themes: [{ Id: 1, Name: 'App' }] }] as never,
  }));
  choose(sunny);
  await shown();
  // Forgets the calls of the preparation but keeps the mocked answer.
  asked.mockClear();
});

test('a start asks for the last place at once, and shows it without asking again', async () => {
  askAhead();
  expect(asked).toHaveBeenCalledOnce();
  expect(await shown()).toEqual(['Series 31']);
  expect(asked).toHaveBeenCalledOnce();
});

test('a place that was chosen on another device since wins over the last one here', async () => {
  // The remembered place is 31 and the server says 32, so the content asked ahead doesn't match
  // and is asked for anew.
  choose(other);
  askAhead();
  expect(await shown()).toEqual(['Series 32']);
});

test('what was asked ahead serves one time, and not at all once it is forgotten', async () => {
  askAhead();
  // The request made ahead already carries series 31; only forgetting it lets this new answer
  // count.
  choose(other);
  forgetAhead();
  expect(await shown()).toEqual(['Series 32']);
  choose(null);
  expect(await shown()).toBeUndefined();
});
