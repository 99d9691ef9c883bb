/*
 * Feeds a table of thrown values to `describeError` and compares the whole answer, a record or
 * null. The rows cover both stack styles, an empty stack, a nameless message, plain text and null,
 * for fatal and non-fatal errors.
 */
import { expect, it } from 'vitest';
import { describeError } from './describeError';

/**
 * The stack is overwritten, since the engine's own one would differ with each runtime and file
 * path.
 */
const error = (stack: string) => Object.assign(new TypeError('no page'), { stack });

it('describes an uncaught error in one text', () => {
  // With 120 letters the name passes the limit of 99, so the fatal row shows the cut.
  const long = `${'f'.repeat(120)}@file.js`;
  const cases: [unknown, boolean, ReturnType<typeof describeError>][] = [
    [error(long), true, { Message: 'no page', Exception: `isFatal:  TypeError no page.-------Function: ${'f'.repeat(99)}` }],
    [error('open@file.js'), true, { Message: 'no page', Exception: 'isFatal:  TypeError no page.-------Function: open' }],
    [
      error('TypeError: no page\n    at open (file.js:1:2)'),
      true,
      { Message: 'no page', Exception: 'isFatal:  TypeError no page.-------Function: at open (file.js:1:2)' },
    ],
    [error(''), true, null],
    [error(long), false, { Message: 'no page', Exception: 'TypeError' }],
    [new Error(), false, { Message: 'Error', Exception: 'Error' }],
    ['plain text', false, { Message: 'plain text', Exception: 'plain text' }],
    [null, false, null],
  ];
  for (const [thrown, isFatal, record] of cases) expect(describeError(thrown, isFatal)).toEqual(record);
});
