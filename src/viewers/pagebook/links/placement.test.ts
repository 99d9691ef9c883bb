import { expect, test } from 'vitest';
import { dropLink } from './placement';

const page = { width: 200, height: 400 };

test.each([
  { name: 'percents are cut', at: { x: 24.79, y: 0 }, side: 0, dropped: { side: 0, Left: 12.3, Top: 0 } },
  { name: 'over the right edge', at: { x: 250, y: 200 }, side: 0, dropped: { side: 1, Left: 25, Top: 50 } },
  { name: 'over the left edge', at: { x: -20, y: 200 }, side: 1, dropped: { side: 0, Left: 90, Top: 50 } },
  {
    name: 'a hair over the edges of a slide',
    at: { x: -0.0002, y: -0.1 },
    side: 0,
    pages: [1],
    dropped: { side: 0, Left: 0, Top: 0 },
  },
  { name: 'beside an empty side', at: { x: 201, y: 200 }, side: 0, pages: [1, null], dropped: { side: 0, Left: 100, Top: 50 } },
  { name: 'on the edge it stays', at: { x: 200, y: 200 }, side: 0, dropped: { side: 0, Left: 100, Top: 50 } },
])('$name', ({ at, side, pages = [1, 2], dropped }) => {
  expect(dropLink(at, side, pages, page)).toEqual(dropped);
});
