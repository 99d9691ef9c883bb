/*
 * Answers requests for pictures, sounds and films of the mobile app, some from kept files and
 * others drawn or composed at the moment of asking.
 */
import { videoScenes } from '../data/scenes.ts';
import { videoApps } from '../data/videoLessons.ts';
import { answerFile, kept, svg, wav } from '../files.ts';
import { mobilePictures, themeBackground, themeThing } from '../media/interfacePictures.ts';
import { starSound } from '../media/music.ts';
import { scenery } from '../media/scenes.ts';
import type { Service } from '../service.ts';

/** Files below `Content/` of the mobile API: pictures of its screens, sounds and films. */
export function addMobileFiles(service: Service): void {
  service.get('/content/audios/star.mp3', (c) => answerFile(c, wav(starSound())));
  service.get('/content/videos/videointrozor.mp4', (c) => answerFile(c, kept('intro.mp4')));

  service.get('/content/videolessons/:file', (c) => {
    // `17-bg.png` gives `17` and `-bg.png`. A name of another form leaves both undefined, so `id`
    // is NaN, nothing matches and the answer is a 404.
    const [, key, ending] = c.req.param('file').match(/^(\d+)(-bg\.png|\.png|\.mp4)$/) ?? [];
    const id = Number(key);
    const themes = Object.values(videoApps).flat();
    const theme = themes.find((each) => each.id === id);
    const scene = videoScenes[id];
    const thing = scene?.cast[0]?.thing ?? 'star';
    // Themes are tried before lessons, so a number that both used would show the theme.
    if (theme)
      return answerFile(c, svg(ending === '-bg.png' ? themeBackground(scene?.ground ?? 'hills', thing, id) : themeThing(thing)));
    const lesson = themes.flatMap((each) => each.lessons).find((each) => each.id === id);
    if (!lesson?.video || !scene) return c.notFound();
    return answerFile(c, ending === '.mp4' ? kept(`${scene.film}.mp4`) : svg(scenery(scene, 600, 340, id)));
  });

  service.get('/content/*', (c, next) => {
    // The table holds functions, so a picture is drawn only when asked for; other paths go on to
    // the next handler.
    const draw = mobilePictures[c.req.path.replace('/content/', '')];
    return draw ? answerFile(c, svg(draw())) : next();
  });
}
