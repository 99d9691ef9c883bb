import { expect, it } from 'vitest';
import { leaveRegistry, registry, whenThere } from './registry';

it('waits for a screen that is on its way, and hands out the one that is there', async () => {
  const [first, second] = [{}, {}];
  const waiting = whenThere('RatingApp');
  registry.RatingApp = null;
  registry.RatingApp = first;
  expect(await waiting).toBe(first);

  registry.RatingApp = second;
  leaveRegistry('RatingApp', first);
  expect(await whenThere('RatingApp')).toBe(second);
});
