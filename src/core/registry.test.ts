/*
 * Follows one registry key through its life: awaited while empty, set, handed over to a newer
 * screen, and given back as screens leave.
 */
import { expect, it } from 'vitest';
import { leaveRegistry, registry, whenThere } from './registry';

it('waits for a screen that is on its way, and hands out the one that is there', async () => {
  const [first, second] = [{}, {}];
  // Runs to its first await at once, so it is already listening when the key is set; the null
  // wakes nobody.
  const waiting = whenThere('RatingApp');
  registry.RatingApp = null;
  registry.RatingApp = first;
  expect(await waiting).toBe(first);

  registry.RatingApp = second;
  leaveRegistry('RatingApp', first);
  expect(await whenThere('RatingApp')).toBe(second);

  // What lies below is found again, unless it has left meanwhile.
  const third = {};
  // `second` still holds the key below `third`, so it comes back once `third` leaves.
  registry.RatingApp = third;
  leaveRegistry('RatingApp', third);
  expect(registry.RatingApp).toBe(second);
  registry.RatingApp = third;
  leaveRegistry('RatingApp', second);
  leaveRegistry('RatingApp', third);
  expect(registry.RatingApp).toBe(null);
});
