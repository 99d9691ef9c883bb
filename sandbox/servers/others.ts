import { streamSSE } from 'hono/streaming';
import { appById } from '../data/apps/index.ts';
import { videoApps } from '../data/videoLessons.ts';
import { mapPage, privacyPage, publisherFilms, publisherPage, storePage } from '../media/otherPages.ts';
import type { Sandbox } from '../sandbox.ts';
import { id, type Service } from '../service.ts';

/** What phones find on the internet beside the installation's own servers: where they are, whether there is a new app, push messages. */
export function addOthers(service: Service, sandbox: Sandbox): void {
  service.get('/probe', (c) => c.text('ok'));

  service.get('/ip', (c) =>
    c.json({
      query: '203.0.113.7',
      country: 'Việt Nam',
      countryCode: 'VN',
      region: 'HN',
      regionName: 'Hà Nội',
      city: 'Hà Nội',
      lat: 21.0285,
      lon: 105.8542,
    }),
  );

  // The newest app is the one that asks, so that no update is offered.
  service.get('/store-version', (c) => c.json({ version: c.req.query('system') === 'ios' ? '2.11' : '2.72' }));
  service.get('/store', (c) => c.html(storePage));
  service.get('/privacy', (c) => c.html(privacyPage));
  service.get('/farvane-house', (c) => c.html(publisherPage));
  service.get('/farvane-house/films', (c) => c.html(publisherFilms));

  service.get('/maps', (c) => c.html(mapPage(c.req.query('q') ?? '')));

  // A short link leads to the place in the app that shows its video.
  service.get('/v/:video', (c) => {
    const link = videoLink(id(c, 'video'));
    if (!link) return c.notFound();
    return c.redirect(`http://${new URL(c.req.url).hostname}:${sandbox.appPort}/?link=${encodeURIComponent(link)}`);
  });

  // Push messages: a stream that stays open for as long as the app does.
  service.get('/push', (c) =>
    streamSSE(c, async (stream) => {
      const end = sandbox.onPush(
        c.req.query('token') ?? '',
        (message) => void stream.writeSSE({ data: JSON.stringify(message) }),
      );
      stream.onAbort(end);
      await stream.write(': open\n\n');
      // A word now and then shows both sides that the line still holds.
      while (!stream.aborted && !stream.closed) {
        await stream.sleep(15_000);
        await stream.write(': still here\n\n').catch(end);
      }
      end();
    }),
  );
}

function videoLink(video: number): string | null {
  for (const [key, themes] of Object.entries(videoApps)) {
    const theme = themes.find((each) => each.lessons.some((lesson) => lesson.video?.id === video));
    const place = appById(Number(key))?.position;
    if (!theme || !place) continue;
    const parts = new URLSearchParams({
      IdGrade: String(place.IdGrade),
      IdSubject: String(place.IdSubject),
      IdSeries: String(place.IdSeries),
      IdSupplement: String(place.IdSupplement),
      IdThemeApp: key,
      idThemeServer: String(theme.id),
      IdVideoLesson: String(video),
    });
    return `verizizaziriv://VIDEOLESSON?${parts}`;
  }
  return null;
}
