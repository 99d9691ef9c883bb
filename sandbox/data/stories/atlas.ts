/*
 * Defines a page book whose cover is a scene and whose other pages are maps. Each map names its
 * land, draws a way and lists the stops along it. The way is SVG path data, and the third and
 * fourth values of a stop are in the same units, unlike the fractions of the cover scene. There
 * are no sentences and no questions, but both lists must be present.
 */
import type { Story } from './kit.ts';

/**
 * Moving a way means moving its stops. In the town the path turns at 350,330 and 350,590, and the
 * bus and the school stand just above these corners, at 350,310 and 350,580. The delta's path has
 * a second M at 350,420, a point of its first line, so the way forks there: one arm leads to the
 * ducks, the other past the boat to the hat. In the sky the star stands off the way.
 */
export const atlas: Story = {
  pages: [
    {
      id: 10801,
      title: 'My First Atlas',
      scene: {
        ground: 'beach',
        cast: [
          { thing: 'globe', x: 0.48, y: 0.56, size: 0.74 },
          { thing: 'turtle', x: 0.8, y: 0.84, size: 0.24 },
        ],
      },
      sentences: [],
    },
    {
      id: 10802,
      title: 'Núi và ruộng bậc thang',
      map: {
        land: 'mountains',
        way: 'M560 420Q420 470 330 560Q300 700 470 740Q560 780 560 850',
        stops: [
          ['house', 'Bản làng', 560, 440, 110],
          ['flower', 'Suối hoa', 330, 580, 90],
          ['buffalo', 'Ruộng bậc thang', 520, 760, 130],
        ],
      },
      sentences: [],
    },
    {
      id: 10803,
      title: 'Đồng bằng',
      map: {
        land: 'delta',
        way: 'M130 330Q250 380 350 420Q420 560 560 480M350 420Q330 600 350 720Q370 840 470 820',
        stops: [
          ['house', 'Làng', 130, 310, 120],
          ['duck', 'Ao vịt', 560, 460, 110],
          ['boat', 'Chợ nổi', 350, 700, 140],
          ['hat', 'Ruộng lúa', 470, 820, 100],
        ],
      },
      sentences: [],
    },
    {
      id: 10804,
      title: 'Thành phố',
      map: {
        land: 'town',
        way: 'M132 330H350V590H568V850',
        stops: [
          ['house', 'Nhà em', 132, 300, 130],
          ['bus', 'Bến xe', 350, 310, 130],
          ['school', 'Trường học', 350, 580, 150],
          ['tree', 'Công viên', 568, 580, 130],
          ['book', 'Thư viện', 568, 830, 110],
        ],
      },
      sentences: [],
    },
    {
      id: 10805,
      title: 'Biển và đảo',
      map: {
        land: 'islands',
        way: 'M170 380Q360 300 520 420Q600 580 540 740Q480 890 310 880',
        stops: [
          ['house', 'Làng chài', 170, 360, 110],
          ['bird', 'Đảo chim', 520, 400, 100],
          ['turtle', 'Bãi rùa', 540, 720, 110],
          ['boat', 'Bến thuyền', 250, 862, 120],
        ],
      },
      sentences: [],
    },
    {
      id: 10806,
      title: 'Bầu trời của em',
      map: {
        land: 'sky',
        way: 'M160 860Q120 640 230 520Q420 420 520 280',
        stops: [
          ['mai', 'Sân nhà em', 160, 850, 130],
          ['rocket', 'Tên lửa', 250, 540, 140],
          ['moon', 'Mặt trăng', 520, 290, 150],
          ['star', 'Sao Hôm', 540, 600, 100],
        ],
      },
      sentences: [],
    },
  ],
  questions: [],
};
