/*
 * Checks the long and the short label of a grade in both languages, 0 being English and 1
 * Vietnamese.
 */
import { expect, test } from 'vitest';
import { gradeLabel, shortGradeLabel } from './gradeLabel';

test.each([
  { name: 'Lớp 3', english: ['Grade 3', '3'], vietnamese: ['Lớp 3', '3'] },
  { name: 'Lớp Lá', english: ['K3', 'K3'], vietnamese: ['Lớp Lá', 'Lá'] },
  { name: 'Grade 5', english: ['Grade 5', '5'], vietnamese: ['Grade 5', 'Grade 5'] },
])('$name', ({ name, english, vietnamese }) => {
  expect([gradeLabel(name, 0), shortGradeLabel(name, 0)]).toEqual(english);
  // Vietnamese cuts off "Lớp" only, so "Grade 5" stays whole.
  expect([gradeLabel(name, 1), shortGradeLabel(name, 1)]).toEqual(vietnamese);
});
