import { type ExamSkill, empty, type LeveledBook } from './kit.ts';

interface Skill {
  skill: ExamSkill;
  name: string;
  folder: string;
  parts: number;
}

type Test = LeveledBook['themes'][number];

function tests(themes: Test[], skills: Skill[]): LeveledBook {
  const lessons = themes
    .filter(({ folder }) => folder !== null)
    .flatMap((theme, test) => skills.map((skill, index) => ({ ...skill, id: theme.id * 10 + index + 1, theme: theme.id, test })));
  const slides = lessons.flatMap(({ id, theme, test, skill, parts }) =>
    Array.from({ length: parts }, (_, index) => ({
      id: id * 10 + index + 1,
      page: null,
      name: `Part ${index + 1}`,
      folder: `Part${index + 1}`,
      left: 0,
      top: 0,
      theme,
      lesson: id,
      // No test has two alike, and none begins as the one before it.
      exam: { skill, turn: test * 2 + index },
    })),
  );
  return { ...empty, pages: [], themes, lessons, slides };
}

const listening = { skill: 'listening' as const, name: 'Listening', folder: 'Listening' };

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
    { skill: 'reading', name: 'Reading and Writing', folder: 'ReadingWriting', parts: 6 },
    { skill: 'speaking', name: 'Speaking', folder: 'Speaking', parts: 7 },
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
