/*
 * Checks findFaults against the project's own settings.json, which is both the pattern to compare
 * with and the source of the settings tried out. Smaller and hosted variants are derived from it,
 * rows of the table change a few keys, and the sentences that come back must match exactly. The
 * last test holds the README to the same keys.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
// @ts-expect-error: plain JavaScript, since it runs before anything is installed
import { findFaults } from './settings.mjs';

const sandbox = JSON.parse(readFileSync('settings.json', 'utf8'));
const { testSignIn, about, ...needed } = sandbox;
/**
 * Lacks testSignIn, about and the hosted apps other than vok, and must still pass.
 */
const shortest = { ...needed, hostedApps: { vok: sandbox.hostedApps.vok } };
const { probeAddress, ...withoutProbe } = shortest;
/** The same, served over HTTPS. */
const hosted = JSON.parse(JSON.stringify(shortest).replace(/http:\/\/localhost:(\d+)/g, 'https://s$1.school.example'));

// Sentences are expected in the order findOddKeys makes them: missing keys first, then the rest as
// they stand in the settings. A key overwritten after a spread keeps its old place, so
// BaseUrlPelorin comes before AccmgrUrl though its row names it third. The empty pushAddress in
// that row brings no sentence.
test.each([
  ['the sandbox’s own', sandbox, []],
  ['no account for trials, one hosted app', shortest, []],
  [
    'a key too few and a misspelt one',
    { ...withoutProbe, probeAdress: '' },
    ['"probeAddress" is missing.', '"probeAdress" is no setting.'],
  ],
  [
    'hosted apps with keys that were once needed, and one whose name is misspelt',
    {
      ...shortest,
      hostedApps: {
        Vok: sandbox.hostedApps.vok,
        wordnook: { ...sandbox.hostedApps.wordnook, API_URL: 'https://a.example/dict', API_KEY: '1' },
        brel: { ...sandbox.hostedApps.brel, API_URL: 'https://a.example/dict', TOKEN: '1' },
      },
    },
    ['"hostedApps.Vok" is no setting.'],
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
      mapAddress: 'https://',
    },
    [
      '"BaseUrlPelorin" must end with a slash.',
      '"AccmgrUrl" must begin with https://.',
      '"BaseLogUrl" must begin with https://.',
      '"mapAddress" is no address.',
    ],
  ],
  ['a whole installation', hosted, []],
  [
    'what phones could not reach',
    {
      ...hosted,
      BaseUrlPelorin: '',
      probeAddress: shortest.probeAddress,
      hostedApps: { vok: { ...hosted.hostedApps.vok, API_URL: 'https://a.example/' } },
    },
    [
      '"BaseUrlPelorin" is empty.',
      '"probeAddress" must begin with https://.',
      '"hostedApps.vok.API_URL" must not end with a slash.',
    ],
  ],
  [
    'one origin for both folders',
    { ...hosted, contentOrigin: hosted.appOrigin },
    ['"contentOrigin" must be another origin than "appOrigin", or lesson pages could read the user’s data.'],
  ],
  [
    'more than an origin',
    { ...hosted, appOrigin: 'https://a.example/' },
    ['"appOrigin" must be an origin and nothing more, such as https://pelorin.example.'],
  ],
])('settings: %s', (_name, settings, faults) => {
  expect(findFaults(settings, sandbox)).toEqual(faults);
});

test('the README explains every setting', () => {
  const readme = readFileSync('README.md', 'utf8');
  // Takes the keys inside each hosted app, without the app's name, and goes no deeper.
  const apps = Object.values<object>(sandbox.hostedApps).flatMap(Object.keys);
  const unexplained = [...Object.keys(sandbox), ...apps].filter((key) => !readme.includes(`\`${key}\``));
  // A new key fails here until the README names it in backticks; so does naming "about" there,
  // since the list must hold exactly that one.
  expect(unexplained).toEqual(['about']);
});
