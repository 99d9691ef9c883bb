import { expect, test } from 'vitest';
import { markKey } from './markKey';

test.each([
  ['I [run] every day. They run/walk home', 'run'],
  ['They [run]/walk home', 'run'],
  ['[run] fast', ' run '],
  ['to walk/[run]', 'run'],
  ['I go for a [run]', 'run'],
  ['We [run].', 'run'],
  // The first one with a blank before it isn't the last word.
  ['I am running to run', 'run'],
  ['Run!', 'run'],
  ['Run!', 'Run'],
  ['It costs [$5] now', '$5'],
  ['What?', ''],
  ['[It’s] late', "It's"],
])('%s', (marked, key) => {
  const pieces = marked.split(/[[\]]/);
  expect(markKey(pieces.join(''), key)).toEqual(pieces.length > 1 ? pieces : null);
});
