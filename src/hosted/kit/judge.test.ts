import { expect, test } from 'vitest';
import { judge, unknownError } from './judge';

const body = (fields: object) => JSON.stringify(fields);
const refused = (message: string) => ({ kind: 'refused', message });
const unclear = { kind: 'unclear', message: unknownError };

test.each([
  ['a body without a status', 404, body({ list: [1] }), { kind: 'done', body: { list: [1] } }],
  ['a status that says nothing', 200, body({ status: 500 }), { kind: 'done', body: { status: 500 } }],
  ['nulls for what it lacks', 200, body({ name: null, list: [null, 1] }), { kind: 'done', body: { list: [null, 1] } }],
  ['nothing', 200, 'null', { kind: 'done', body: null }],
  ['a refusal', 200, body({ status: 404, message: 'Gone' }), refused('Gone')],
  ['a refusal without a word', 200, body({ status: 400 }), refused(unknownError)],
  ['a user who is no longer known', 200, body({ status: 401, message: 'Who?' }), { kind: 'stranger', message: 'Who?' }],
  ['a fault behind the server', 500, '', { kind: 'lost' }],
  ['a fault of the server', 503, body({ status: 200 }), unclear],
  ['a fault told inside', 200, body({ status: 502, message: 'x' }), unclear],
  ["a page of the school's Wi-Fi", 200, '<html>Sign in</html>', unclear],
])('An answer with %s', (_, status, text, verdict) => {
  expect(judge(status, text, 'shown')).toEqual(verdict);
});

test('A dictionary takes other statuses for refusals, and has no user to sign out', () => {
  expect(judge(200, body({ status: 401, message: 'No key' }), 'reported')).toEqual(refused('No key'));
  expect(judge(200, body({ status: 404 }), 'reported').kind).toBe('done');
});
