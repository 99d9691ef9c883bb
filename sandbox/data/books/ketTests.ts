import { type Thing, things } from '../../media/things.ts';
import { empty, type LeveledBook } from './kit.ts';

interface Skill {
  name: string;
  folder: string;
  parts: number;
}

type Test = LeveledBook['themes'][number];

const isSingle = (thing: string) => !['blocks', 'headphones', 'screen', 'clapper'].includes(thing);
const shown = Object.keys(things).filter(isSingle) as Thing[];

/** Each part asks for two things of its own, so that one can be told from another. */
function quiz(index: number): Thing[] {
  const round = Math.floor(index / shown.length);
  return [0, 7 + 5 * round, 17, 29].flatMap((step) => shown[(index + step) % shown.length] ?? []);
}

function tests(themes: Test[], skills: Skill[]): LeveledBook {
  const lessons = themes
    .filter(({ folder }) => folder !== null)
    .flatMap((theme) =>
      skills.map(({ name, folder, parts }, index) => ({ id: theme.id * 10 + index + 1, theme: theme.id, name, folder, parts })),
    );
  const slides = lessons
    .flatMap(({ id, theme, parts }) =>
      Array.from({ length: parts }, (_, index) => ({
        id: id * 10 + index + 1,
        page: null,
        name: `Part ${index + 1}`,
        folder: `Part${index + 1}`,
        left: 0,
        top: 0,
        theme,
        lesson: id,
      })),
    )
    .map((slide, index) => ({ ...slide, things: quiz(index) }));
  return { ...empty, pages: [], themes, lessons, slides };
}

const listening = { name: 'Listening', folder: 'Listening' };

/** Five tests of three skills; speaking has the most parts. A sixth one is still being written. */
export const ketTests = (): LeveledBook => {
  const themes: Test[] = [1, 2, 3, 4, 5].map((test) => ({
    id: 1110 + test,
    name: `Test ${test}`,
    title: `Practice test ${test}`,
    folder: `Test${test}`,
  }));
  const unfinished = { id: 1116, name: 'New test', title: 'Practice test', folder: null };
  return tests(themes.toSpliced(2, 0, unfinished), [
    { ...listening, parts: 5 },
    { name: 'Reading and Writing', folder: 'ReadingWriting', parts: 6 },
    { name: 'Speaking', folder: 'Speaking', parts: 7 },
  ]);
};

/** Nine short tests, more than a screen shows. */
export const quickTests = (): LeveledBook =>
  tests(
    Array.from({ length: 9 }, (_, index) => ({
      id: 8111 + index,
      name: `Quick ${index + 1}`,
      title: `Quick test ${index + 1}`,
      folder: `Quick${index + 1}`,
    })),
    [{ ...listening, parts: 2 }],
  );
