import { expect, test, vi } from 'vitest';
import { keepPicture } from './pictures';

test('only pictures are kept, and when they take too much room those go that were shown longest ago', async () => {
  const kept = new Map<string, Response>();
  const cache = {
    keys: async () => [...kept.keys()],
    matchAll: async () => [...kept.values()],
    delete: async (url: string) => kept.delete(url),
    // Deleting first moves a picture shown again to the end, since a Map keeps an old key's place.
    async put(url: string, picture: Response) {
      kept.delete(url);
      kept.set(url, picture);
    },
  };
  vi.stubGlobal('caches', { open: async () => cache });
  const sizeOf = (url: string) => (url.startsWith('photo') ? 60_000_000 : 50_000);
  vi.stubGlobal('fetch', async (url: string) => ({
    ok: true,
    headers: new Headers({ 'Content-Type': url === 'web page' ? 'text/html' : 'image/png' }),
    blob: async () => ({ size: sizeOf(url) }),
  }));

  await Promise.all(['cover 1', 'web page', 'cover 2', 'photo 1', 'photo 2', 'photo 3'].map(keepPicture));
  expect(kept.size).toBe(5);
  await Promise.all(['cover 1', 'photo 4'].map(keepPicture));
  // Counted from the newest, photo 2 brings the sum to 180.05 MB; photo 1 would pass the 209.7 MB
  // of room.
  expect([...kept.keys()]).toEqual(['photo 2', 'photo 3', 'cover 1', 'photo 4']);
});
