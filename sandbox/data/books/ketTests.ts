import type { Thing } from '../../media/things.ts';
import { empty, type LeveledBook } from './kit.ts';

/** Five tests of three skills; speaking has the most parts. */
export function ketTests(): LeveledBook {
  const skills = [
    { name: 'Listening', folder: 'Listening', parts: 5 },
    { name: 'Reading and Writing', folder: 'ReadingWriting', parts: 6 },
    { name: 'Speaking', folder: 'Speaking', parts: 7 },
  ];
  const quizzes: Thing[][] = [
    ['clock', 'book', 'bus', 'ball'],
    ['kite', 'drum', 'boat', 'bag'],
    ['apple', 'fish', 'rice', 'mango'],
    ['owl', 'elephant', 'turtle', 'rabbit'],
    ['house', 'school', 'tree', 'lantern'],
    ['pencil', 'ruler', 'chair', 'globe'],
    ['sun', 'rain', 'moon', 'cloud'],
  ];
  const themes = [1, 2, 3, 4, 5].map((test) => ({
    id: 1110 + test,
    name: `Test ${test}`,
    title: `Practice test ${test}`,
    folder: `Test${test}`,
  }));
  const lessons = themes.flatMap((theme) =>
    skills.map((skill, index) => ({ id: theme.id * 10 + index + 1, theme: theme.id, name: skill.name, folder: skill.folder })),
  );
  const slides = lessons.flatMap((lesson) => {
    const skill = skills.find((each) => each.folder === lesson.folder);
    return Array.from({ length: skill?.parts ?? 0 }, (_, index) => ({
      id: lesson.id * 10 + index + 1,
      page: null,
      name: `Part ${index + 1}`,
      folder: `Part${index + 1}`,
      left: 0,
      top: 0,
      theme: lesson.theme,
      lesson: lesson.id,
      things: quizzes[(index + lesson.theme) % quizzes.length],
    }));
  });
  return { ...empty, pages: [], themes, lessons, slides };
}
