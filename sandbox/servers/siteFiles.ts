import { appById } from '../data/apps/index.ts';
import { leveledBooks } from '../data/books/index.ts';
import { series, subjects, supplements } from '../data/catalogue.ts';
import { lessonApps } from '../data/lessons.ts';
import { previewScenes, seriesScenes } from '../data/scenes.ts';
import { answerFile, kept, svg } from '../files.ts';
import { activityIcon, sitePictures, themeBackground, themeThing } from '../media/interfacePictures.ts';
import { picture, place } from '../media/kit.ts';
import { lettering } from '../media/lettering.ts';
import { chatPage, classroomPage, linkedPlaces, placePage } from '../media/otherPages.ts';
import { scenery } from '../media/scenes.ts';
import { things } from '../media/things.ts';
import { type Call, id, type Service } from '../service.ts';

const drawn = (c: Call, body: string | null | undefined) => (body ? answerFile(c, svg(body)) : c.notFound());
/** File names carry an id before their ending. */
const fileId = (c: Call) => Number.parseInt(c.req.param('file') ?? '', 10) || 0;

/** Files below `Content/` of the main site: covers, banners, the pictures of lesson themes, and the chat page. */
export function addSiteFiles(service: Service): void {
  service.get('/content/coveralltheme/:file', (c) => {
    const app = appById(fileId(c));
    return drawn(c, app && scenery(app.cover, 600, 600, app.id));
  });

  service.get('/content/images/series/:file', (c) => {
    const found = series.find((each) => each.id === fileId(c));
    const scene = found && seriesScenes[found.id];
    return drawn(c, found && scene && scenery(scene, 600, 600, found.id));
  });

  service.get('/content/images/supplement/:file', (c) => {
    const found = supplements.find((each) => each.id === fileId(c));
    if (!found) return c.notFound();
    const title = lettering(found.name, 290, 88, { size: 80, fill: found.textColour });
    return drawn(
      c,
      scenery({ ground: 'beach', cast: [{ thing: 'paperBoat', x: 0.84, y: 0.56, size: 0.76 }] }, 796, 203, found.id, title),
    );
  });

  service.get('/content/images/subject/:file', (c) => {
    const subject = subjects.find((each) => each.Id === fileId(c));
    const icon = subject?.Id === 2 ? things.ball : things.book;
    return drawn(c, subject && picture(100, 100, place(icon, 50, 50, 92)));
  });

  // Not drawn by the browser, as the others are: not every one tells the size of a drawing, which a banner gets its height from.
  service.get('/content/banners/:language{vi|en}/:file{[a-z0-9-]+\\.png}', (c) => {
    const { language, file } = c.req.param();
    return answerFile(c, kept(`banners/${language}/${file}`));
  });

  // Two pictures for each theme of a lesson app: its landscape, and what stands in it.
  service.get('/content/images/kob/:app/:level/:file', (c) => {
    const app = Number(c.req.param('app').replace('app', ''));
    const [, place, ending] = c.req.param('file').match(/^(\d+)(-bg\.png|\.gif)$/) ?? [];
    const theme = lessonApps[app]?.[Number(place) - 1];
    const { things: [thing = 'star'] = [], ground = 'hills' } = theme?.lessons[0]?.games[0] ?? {};
    return drawn(c, theme && (ending === '.gif' ? themeThing(thing) : themeBackground(ground, thing, theme.id)));
  });

  service.get('/content/images/belina/activity-icon2/:file', (c) => {
    const slide = Object.values(leveledBooks)
      .flatMap((book) => book.slides)
      .find((each) => each.icon === fileId(c));
    return drawn(c, slide && activityIcon(slide.slide?.things[0] ?? 'star', fileId(c)));
  });

  service.get('/content/previews/:app/:file', (c) => {
    const app = appById(id(c, 'app'));
    if (!app) return c.notFound();
    if (c.req.param('file').endsWith('.mp4')) return answerFile(c, kept('preview.mp4'));
    const scene = previewScenes[fileId(c)];
    return drawn(c, scene && scenery(scene, 1280, 720, fileId(c)));
  });

  service.get('/content/mobile/chat/index.html', (c) => c.html(chatPage));

  service.get('/classroom/3a', (c) => c.html(classroomPage));
  service.get('/classroom/icon.svg', (c) => drawn(c, picture(100, 100, place(things.school, 50, 50, 96))));

  // Pages of other people, for links of the users' own: found in exactly these letters only.
  service.get('/links/:file', (c) => {
    const place = linkedPlaces[c.req.param('file')];
    if (!place) return c.notFound();
    if (!place.mayBeFramed) c.header('X-Frame-Options', 'DENY');
    return c.html(placePage(place));
  });

  service.get('/content/*', (c, next) => {
    const draw = sitePictures[c.req.path.replace('/content/', '')];
    return draw ? answerFile(c, svg(draw())) : next();
  });
}
