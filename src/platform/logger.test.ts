/*
 * Sends one secret through withoutSecrets as header text, address, JSON, nested object and error,
 * and checks that the ids beside it survive.
 */
import { expect, test } from 'vitest';
import { withoutSecrets } from './logger';

test('no secret is left in what is logged', () => {
  const secret = 'c2VjcmV0LXRleHQ=';
  const logged = [
    `Authorization: Basic ${secret}`,
    `bearer ${secret} was refused`,
    `http://host/push?token=${secret}&id=5`,
    JSON.stringify({ access_token: secret, id: 5 }),
    { headers: { Authorization: secret }, body: { PassWord: secret, id: 5 } },
    [new Error(`answer {"password":"${secret}"}`)],
  ].map((value) => JSON.stringify(withoutSecrets(value)));
  // The secret's first eight characters suffice: a half-blotted one fails too.
  for (const text of logged) expect(text).not.toContain('c2VjcmV0');
  expect(logged[2]).toContain('id=5');
  expect(logged[4]).toContain('"id":5');
});
