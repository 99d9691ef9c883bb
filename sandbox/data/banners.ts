/*
 * Answers with the banner groups of a series or supplement: series 31 has a fixed, hand-written
 * set, and another id gets at most one group, made from the catalogue and the first app that
 * belongs there. An empty list means there is no banner.
 */
import { apps } from './apps/index.ts';
import { series } from './catalogue.ts';

interface BannerGroup {
  Id: number;
  Name: string;
  BannerDetails: { Id: number; ImageURL: string | null; Platforms: number[]; IdThemeApp: number | null }[];
}

/** Banners of one series or supplement. Pictures are named by what they show and their size. */
export function banners(kind: string, id: number): BannerGroup[] {
  if (kind === 'series' && id === 31) {
    return [
      { Id: 1, Name: 'Empty', BannerDetails: [] },
      {
        Id: 2,
        Name: 'Top',
        BannerDetails: [
          { Id: 21, ImageURL: null, Platforms: [], IdThemeApp: 102 },
          { Id: 22, ImageURL: 'road-1000x300.png', Platforms: [], IdThemeApp: 101 },
        ],
      },
      {
        Id: 3,
        Name: 'More',
        BannerDetails: [
          { Id: 31, ImageURL: 'garden-800x400.png', Platforms: [3, 4], IdThemeApp: 102 },
          // Platform 1 is the web site, which this app is not.
          { Id: 32, ImageURL: 'web-1000x300.png', Platforms: [1], IdThemeApp: null },
        ],
      },
    ];
  }
  const first = apps.find((app) =>
    kind === 'series' ? app.position.IdSeries === id : kind === 'supplements' && app.position.IdSupplement === id,
  );
  // A series needs only its catalogue entry, so without an app its banner carries a null
  // IdThemeApp. A supplement needs an app, so one without any ends in the empty list.
  const picture =
    kind === 'series'
      ? series.find((each) => each.id === id) && `series${id}-1000x300.png`
      : first && `supplement${id}-1000x300.png`;
  if (!picture) return [];
  return [{ Id: 4, Name: 'Top', BannerDetails: [{ Id: 41, ImageURL: picture, Platforms: [], IdThemeApp: first?.id ?? null }] }];
}
