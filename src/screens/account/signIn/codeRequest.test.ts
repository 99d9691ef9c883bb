/*
 * Pins down the rules for one-time codes: which numbers pass, how long the wait is, what a refusal
 * says and which request is kept. The last test writes to the real key-value store, so its steps
 * build on each other and their order matters.
 */
import { expect, test } from 'vitest';
import { digitsOf, faultOf, keepRequest, refusalOf, requestFor, waitOf } from './codeRequest';

test('a number is sent as its digits, 9 to 11 of them', () => {
  expect(digitsOf('+84 912-345 678')).toBe('84912345678');
  // Lengths 0, 8, 9, 11 and 12: both limits from either side.
  const faults = ['', '12345678', '123456789', '09817263540', '123456789012'].map(faultOf);
  expect(faults).toEqual([
    'PhoneIsRequired',
    'PhoneNumberMustBeMoreThan9Characters',
    null,
    null,
    'PhoneNumberLessThan12Characters',
  ]);
});

const sent = (Code: number, TotalMilisecond = 95_500, SendMethod: 1 | 2 = 1) => ({
  Code,
  Message: 'Từ chối.',
  Obj: { TransactionId: `t${Code}`, SendMethod, TotalMilisecond },
});

test('the wait is the server’s, in whole seconds', () => {
  // 999 ms rounds down to 0 seconds, which counts as no wait given and becomes the full 120.
  expect([95_500, 999, 0].map((left) => waitOf(sent(0, left)))).toEqual([95, 120, 120]);
});

test.each([
  [sent(1, 0, 2), 'No messages were sucessfully pushed!'],
  [sent(1), 'Từ chối.'],
  [sent(14), 'Phone is incorrect!'],
  [undefined, 'An error occurred during processing!'],
])('a refusal says why: %o', (answer, text) => expect(refusalOf(answer, 0)).toBe(text));

test('a code is checked with the newest request for its own number', () => {
  keepRequest('0912345678', sent(0));
  expect(requestFor('0912345678')).toEqual({ Phone: '0912345678', Transactionid: 't0', SendMethod: 1 });
  expect(requestFor('0987654321')).toBeNull();
  keepRequest('0987654321', sent(14));
  // Code 14 is a refusal and stores nothing, so the earlier number keeps its request.
  expect(requestFor('0912345678')).not.toBeNull();
  // An earlier code still holds.
  keepRequest('0987654321', sent(6));
  expect(requestFor('0987654321')?.Transactionid).toBe('t6');
});
