import { kept, type MediaFile, svg } from '../files.ts';
import { type Scene, scenery } from '../media/scenes.ts';
import type { Add } from './index.ts';

const only = (thing: Scene['cast'][number]['thing']): Scene => ({
  ground: 'party',
  cast: [{ thing, x: 0.5, y: 0.5, size: 0.8 }],
});

/** Pictures of words and questions, by the names that the lessons give them. */
const pictures: Record<string, Scene> = {
  mango: only('mango'),
  apple: only('apple'),
};

/** Films that were made for the course, by the names that the lessons give them. */
const films: Record<string, string> = {
  market: 'market-morning.mp4',
  grammar: 'school-morning.mp4',
};

const json = (body: unknown): MediaFile => ({ type: 'application/json', body: JSON.stringify(body) });

/** Each line with its seconds, in English and in Vietnamese. */
const market: [from: number, to: number, english: string, vietnamese: string][][] = [
  [
    [2, 6, 'Good morning! Today is market day.', 'Chào buổi sáng! Hôm nay là ngày họp chợ.'],
    [7, 11, 'Grandma takes her big basket.', 'Bà mang theo chiếc giỏ lớn.'],
    [12, 17, 'We buy mangoes and sticky rice.', 'Hai bà cháu mua xoài và xôi.'],
  ],
  [
    [20, 27, "This mango is sweet, but don't eat it yet!", 'Quả xoài này ngọt lắm, nhưng đừng ăn vội nhé!'],
    [30, 37, 'At home we peel an orange for the baby.', 'Về nhà, chúng mình bóc cam cho em bé.'],
    [40, 48, 'Now the whole family eats together.', 'Giờ thì cả nhà cùng ăn.'],
  ],
];

const timeText = (seconds: number) => `0:${Math.floor(seconds / 60)}:${seconds % 60}`;

/** What the course's lessons show, say and play. */
export function addVokFiles(add: Add): void {
  for (const [name, scene] of Object.entries(pictures)) {
    add(`Vok/pictures/${name}.svg`, () => svg(scenery(scene, 600, 400, name.length)));
  }
  for (const [name, file] of Object.entries(films)) add(`Vok/films/${name}.mp4`, () => kept(file));
  add('Vok/subtitles/market.json', () => {
    const script = (language: 2 | 3) =>
      market.map((part) =>
        part.map((line) => ({ startTime: timeText(line[0]), endTime: timeText(line[1]), sub: line[language] })),
      );
    return json({ scriptEn: script(2), scriptVn: script(3) });
  });
}
