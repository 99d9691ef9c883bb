/*
 * Registers the pictures, films, voices and subtitles of a course below one folder. Pictures are
 * drawn from the table here, while films and voices are kept recordings. Subtitles come in two
 * shapes: film transcripts hold an English and a Vietnamese script split into paragraphs, and
 * explained lines become one flat script. The way times are written differs between them too.
 */
import { explained, type SpokenLine, spoken, withoutStars } from '../data/vok/spoken.ts';
import { spokenWords } from '../data/vok/spokenWords.ts';
import { type AddFile, kept, type MediaFile, svg } from '../files.ts';
import type { Figure } from '../media/figures.ts';
import { type Scene, scene, scenery } from '../media/scenes.ts';

/**
 * Pictures of words and questions, by the names that the lessons give them: one thing alone, or a scene. People have no
 * feet: they end at the lower edge.
 */
const pictures: Record<string, Figure | Scene> = {
  basket: 'basket',
  mango: 'mango',
  orange: 'orange',
  apple: 'apple',
  tomato: 'tomato',
  'sticky-rice': 'stickyRice',
  'apple-pie': 'applePie',
  bowl: 'bowl',
  dont: 'dont',
  bell: 'bell',
  market: scene(
    'road',
    ['stall', 62, 45, 80],
    ['stickyRice', 55, 53, 16],
    ['orange', 66, 55, 11],
    ['grandma', 18, 74, 52],
    ['lan', 86, 78, 44],
  ),
  stall: scene(
    'road',
    ['stall', 50, 50, 98],
    ['apple', 29, 57, 19],
    ['mango', 43, 57, 19],
    ['tomato', 57, 57, 19],
    ['fish', 71, 57, 20],
  ),
  street: scene('road', ['house', 16, 42, 46], ['grandma', 40, 75, 50], ['basket', 58, 83, 30], ['lan', 76, 78, 44]),
  table: scene('room', ['basket', 22, 56, 54], ['stickyRice', 55, 64, 40], ['mango', 82, 64, 34]),
  classroom: scene(
    'room',
    ['board', 62, 42, 74],
    ['teacher', 19, 69, 62],
    ['nam', 46, 83, 34],
    ['mai', 68, 83, 34],
    ['lan', 89, 83, 34],
  ),
  journey: scene('sea', ['boat', 56, 60, 62], ['bird', 22, 24, 22]),
};

/** By the names that the lessons give them. */
const films = ['market', 'school', 'journey', 'articles', 'questions'];

const json = (body: unknown): MediaFile => ({ type: 'application/json', body: JSON.stringify(body) });

/**
 * Nothing is padded and minutes never carry into the hour: 75 becomes 0:1:15, and 5 becomes 0:0:5.
 */
const inColons = (seconds: number) => `0:${Math.floor(seconds / 60)}:${seconds % 60}`;
/**
 * 7.5 becomes 7.500, is padded to 07.500 and ends as 00:00:07,500. Minutes stay at 00, so times
 * must be below 60 seconds.
 */
const withMilliseconds = (seconds: number) => `00:00:${seconds.toFixed(3).padStart(6, '0').replace('.', ',')}`;

/** The lines of a lesson's film, in both languages. */
function transcript(paragraphs: SpokenLine[][], timeOf: (seconds: number) => string | number): MediaFile {
  // The language is the position of its text in a line, after the start at 0 and the end at 1.
  const script = (language: 2 | 3) =>
    paragraphs.map((lines) =>
      lines.map((line) => ({ startTime: timeOf(line[0]), endTime: timeOf(line[1]), sub: line[language] })),
    );
  return json({ scriptEn: script(2), scriptVn: script(3) });
}

/** What the course's lessons show, say and play. */
export function addVokFiles(add: AddFile): void {
  for (const [name, shown] of Object.entries(pictures)) {
    // A bare name is one figure, wrapped here as a scene so that both kinds go through the same
    // drawing call.
    const drawn = typeof shown === 'string' ? scene('party', [shown, 50, 50, 80]) : shown;
    add(`Vok/pictures/${name}.svg`, () => svg(scenery(drawn, 600, 400, name.length)));
  }
  for (const name of films) add(`Vok/films/${name}.mp4`, () => kept(`course-${name}.mp4`));
  for (const name of Object.keys(spokenWords)) add(`Vok/voices/${name}.mp3`, () => kept(`course/${name}.mp3`));
  for (const [name, paragraphs] of Object.entries(spoken) as [string, SpokenLine[][]][]) {
    // This one was written in plain seconds.
    add(`Vok/subtitles/${name}.json`, () => transcript(paragraphs, name === 'journey' ? Number : inColons));
  }
  // These share the subtitles folder with the films above, so a name used in both would end up
  // with this script. The lines are converted right away; only the JSON waits until it is asked
  // for.
  for (const [name, lines] of Object.entries(explained)) {
    const script = lines.map(([from, to, text]) => ({
      startTime: withMilliseconds(Number(from)),
      endTime: withMilliseconds(Number(to)),
      sub: withoutStars(String(text)),
    }));
    add(`Vok/subtitles/${name}.json`, () => json({ script }));
  }
}
