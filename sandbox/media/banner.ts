import { apps } from '../data/apps/index.ts';
import { series, supplements, type Words } from '../data/catalogue.ts';
import { bannerScenes, seriesScenes } from '../data/scenes.ts';
import { palette, words } from './kit.ts';
import { type Scene, scenery } from './scenes.ts';

interface Banner {
  scene: Scene;
  title: Words;
  below: Words;
}

/** What a banner shows: a scene of its own, or that of the series or supplement which it stands for. */
function find(kind: string, id: number): Banner | null {
  const own = bannerScenes[kind];
  if (own) return { scene: own, title: own.title, below: own.below };
  const isSeries = kind === 'series';
  const owner = (isSeries ? series : supplements).find((each) => each.id === id);
  if (!owner) return null;
  const first = apps.find((app) => (isSeries ? app.position.IdSeries : app.position.IdSupplement) === id);
  const model = isSeries ? seriesScenes[id] : undefined;
  const thing = model?.cast[0]?.thing ?? 'boat';
  return {
    scene: { ground: model?.ground ?? 'river', cast: [{ thing, x: 0.8, y: 0.5, size: 0.74 }] },
    title: { vi: owner.name, en: owner.name },
    below: first ? { vi: first.nameVi, en: first.name } : { vi: 'Học vui mỗi ngày', en: 'Happy learning, every day' },
  };
}

/** Draws the banner that a file name asks for: its kind, an id when it has one, and its size. */
export function bannerPicture(file: string, language: keyof Words): string | null {
  const [, kind = '', id, wide, high] = file.match(/^([a-z]+)(\d*)-(\d{2,4})x(\d{2,4})\.png$/) ?? [];
  const banner = find(kind, Number(id));
  if (!banner) return null;
  const width = Number(wide);
  const height = Number(high);
  const place = { width: width * 0.5, anchor: 'start' } as const;
  const blue = '#0b5c8a';
  return scenery(
    banner.scene,
    width,
    height,
    width,
    words(banner.title[language], width * 0.05, height * 0.46, {
      ...place,
      size: height * 0.2,
      fill: palette.white,
      halo: blue,
    }) +
      words(banner.below[language], width * 0.05, height * 0.68, {
        ...place,
        size: height * 0.1,
        fill: blue,
        halo: palette.white,
      }),
  );
}
