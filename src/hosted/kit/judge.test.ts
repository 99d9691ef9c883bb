/*
 * Checks how answers of a server are sorted into done, lost, stranger, refused and unclear.
 * `judge` is tried with both kinds of manners. `judgeWork` is then held to its stricter rule for
 * work that the device keeps, first for services with a known form of answer, then for those that
 * may answer anything.
 */
import { expect, test } from 'vitest';
import { judge, judgeWork, unknownError } from './judge';

const body = (fields: object) => JSON.stringify(fields);
const refused = (message: string) => ({ kind: 'refused', message });
const unclear = { kind: 'unclear', message: unknownError };

// Each row has a name, the status of the request, the text and the expected reply. The 404 in the
// first row still ends as done, since outer statuses count only from 500 on. Exactly 500 means
// lost, while 503 is unclear even though its body says 200.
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
])('An answer with %s', (_, status, text, reply) => {
  expect(judge(status, text, 'shown')).toEqual(reply);
});

test('A dictionary takes other statuses for refusals, and has no user to sign out', () => {
  // The same 401 makes a stranger under 'shown'. A 404 inside the body is a refusal there, but
  // done here.
  expect(judge(200, body({ status: 401, message: 'No key' }), 'reported')).toEqual(refused('No key'));
  expect(judge(200, body({ status: 404 }), 'reported').kind).toBe('done');
});

const page = '<html>Sign in</html>';
// A refusal needs the status inside the body: 404 in both places is refused, while an outer 404
// with only a message is unclear, so the work is kept. A 403 inside is no refusal under 'shown',
// so `judge` lets it through as done and the later check from 400 on turns it into unclear.
test.each([
  ['a report', 200, body({ isPassed: true }), 'done'],
  ['a good status', 201, body({ status: 200 }), 'done'],
  ['nothing', 200, 'null', 'done'],
  ['a refusal', 200, body({ status: 400 }), 'refused'],
  ['a refusal in both places', 404, body({ status: 404 }), 'refused'],
  ['a refusal of its form', 415, body({ status: 415 }), 'refused'],
  ['an address that something on the way does not know', 404, body({ message: 'Not found' }), 'unclear'],
  ['too many requests', 429, body({}), 'unclear'],
  ['a user who is not known', 401, body({}), 'unclear'],
  ['a user who is not known, told inside', 200, body({ status: 401 }), 'unclear'],
  ['a right that is missing', 403, body({}), 'unclear'],
  ['a right that is missing, told inside', 200, body({ status: 403 }), 'unclear'],
  ['a fault told inside', 200, body({ status: 500 }), 'unclear'],
  ['a fault behind the server', 500, body({ status: 200 }), 'lost'],
  ['a fault of the server', 503, body({ status: 400 }), 'unclear'],
  ['no word', 200, '', 'unclear'],
  ["a page of the school's Wi-Fi", 200, page, 'unclear'],
])('Kept work that is answered with %s', (_, status, text, kind) => {
  expect(judgeWork({ status, text }).kind).toBe(kind);
});

// Text that neither starts with a brace nor holds a web page's tag is judged as if it were 'null',
// which is done. The outer status still counts afterwards, hence the unclear 403. A record keeps
// its text, so the 500 inside is seen.
test.each([
  ['no word', 200, '', 'done'],
  ['a word', 200, 'OK', 'done'],
  ['a record', 200, '<string>OK</string>', 'done'],
  ['a fault told inside', 200, body({ status: 500 }), 'unclear'],
  ['no word, but a fault', 403, '', 'unclear'],
  ["a page of the school's Wi-Fi", 200, `\n${page}`, 'unclear'],
  ['a page that leads there', 200, '<script>location = "/sign-in"</script>', 'unclear'],
])('Kept work of a service that may answer anything: %s', (_, status, text, kind) => {
  expect(judgeWork({ status, text }, true).kind).toBe(kind);
});
