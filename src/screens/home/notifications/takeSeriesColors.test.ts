/*
 * Runs getNameGradeSubjectSeries against a stubbed fetch and reads the resulting colours from the
 * host store.
 */
import { expect, test, vi } from 'vitest';
import { config, hostActions, hostStore, plainColors } from '@/core';
import { getNameGradeSubjectSeries } from './takeSeriesColors';

Object.assign(config, { BaseUrlVerizizAzirivApi: 'https://api.test/' });
const before = { ColorBg: '#111111', ColorText: '#222222' };
const supplements = [{ Id: 1, Supplements: [{ Id: 7, ColorBg: '#777777', ColorText: null }] }];

// The three numbers are subject, series and supplement. A supplement of 0 takes the path of the
// series; any other looks through the list of supplements, where a missing ColorText falls back to
// the plain one.
test.each([
  ['of a supplement', [1, 0, 7], supplements, { ColorBg: '#777777', ColorText: plainColors.ColorText }],
  ['stay for an unknown supplement', [1, 0, 8], supplements, before],
  ['are plain for an unknown subject', [2, 0, 7], supplements, plainColors],
  ['of a series', [1, 31, 0], { ColorBg: '#313131', ColorText: '#323232' }, { ColorBg: '#313131', ColorText: '#323232' }],
  ['are plain for an unknown series', [1, 32, 0], null, plainColors],
] as const)('colours %s', async (_, [subject, series, supplement], data, expected) => {
  // Colours that differ from the plain ones tell "left alone" apart from "reset".
  hostActions.updateSeriesColorBg(before.ColorBg);
  hostActions.updateSeriesColorText(before.ColorText);
  vi.stubGlobal('fetch', async () => Response.json({ code: data ? 1 : 0, data }));
  await getNameGradeSubjectSeries(3, subject, series, supplement);
  expect(hostStore.getState().seriesColors).toMatchObject(expected);
});
