import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
// @ts-expect-error: plain JavaScript, since it runs before anything is installed
import { findFaults } from './settings.mjs';

const sandbox = JSON.parse(readFileSync('settings.json', 'utf8'));
const { testSignIn, about, ...needed } = sandbox;
const shortest = { ...needed, hostedApps: { vok: sandbox.hostedApps.vok } };
const { probeAddress, ...withoutProbe } = shortest;

test.each([
  ['the sandbox’s own', sandbox, []],
  ['no account for trials, one hosted app', shortest, []],
  [
    'a key too few and a misspelt one',
    { ...withoutProbe, probeAdress: '' },
    ['"probeAddress" is missing.', '"probeAdress" is no setting.'],
  ],
  ['half a hosted app', { ...shortest, hostedApps: { vok: { API_URL: '' } } }, ['"hostedApps.vok.SECRET_KEY" is missing.']],
  ['a text in place of a record', { ...shortest, ShortLink: 'https://a.example/v/' }, ['"ShortLink" is no record.']],
  [
    'addresses that lead nowhere',
    {
      ...shortest,
      AccmgrUrl: 'http://a.example/',
      BaseLogUrl: 'a.example/',
      BaseUrlPelorin: 'https://a.example',
      pushAddress: '',
    },
    [
      '"BaseUrlPelorin" must end with a slash.',
      '"AccmgrUrl" must begin with https://.',
      '"BaseLogUrl" must begin with https://.',
    ],
  ],
])('settings: %s', (_name, settings, faults) => {
  expect(findFaults(settings, sandbox)).toEqual(faults);
});

test('the README explains every setting', () => {
  const readme = readFileSync('README.md', 'utf8');
  const apps = Object.values<object>(sandbox.hostedApps).flatMap(Object.keys);
  const unexplained = [...Object.keys(sandbox), ...apps].filter((key) => !readme.includes(`\`${key}\``));
  expect(unexplained).toEqual(['about']);
});
