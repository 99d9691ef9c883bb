/*
 * Checks the rules that turn a score and a kind of play into medals, pictures and captions, and
 * the sums behind coins, sentence puzzles and islands. Most tests are tables run through functions
 * that need no screen or player, and pictures are compared by identity, so no drawing takes place.
 * The last test is geometric: for each of ten screens it builds a device, asks for the place of
 * six islands on twelve kinds of map, and collects those that overlap or stick out.
 */
import { expect, test } from 'vitest';
import { makeDeviceUtils, type Screen } from '../sizes';
import { makeIslandPlaces, measureMap } from './islands';
import * as Puzzle from './PuzzleGameUtils';
import * as pictures from './pictures';
import * as Topic from './topics';

// The rows stand on both sides of each limit. Gold asks for exactly 10, so 11 falls through to the
// next medal, and a missing score counts as 0, which earns nothing.
test.each([
  [10, 'gold', '1'],
  [11, 'sliver', '2'],
  [9.5, 'sliver', '2'],
  [8, 'sliver', '2'],
  [7.9, 'brozen', '3'],
  [5, 'brozen', '3'],
  [4.9, '', undefined],
  [undefined, '', undefined],
])('Medal for a score of %s', (score, medal, number) => {
  expect(Puzzle.getMedal(score)).toBe(medal);
  expect(Puzzle.getMedalNumber(score)).toBe(number);
});

const { GoldResult, SilverResult, NotPassed, ExamPassed, LessonCompleted } = pictures;
// A kind may be a name or a number. An undefined column means that the function has nothing to
// show for this kind, which differs from failing: a lesson has a picture but no band, title or
// message.
test.each([
  ['TYPE_SKILL', 10, GoldResult, 'passed', 'Level Completed', 'Total Reward'],
  ['GRAMMAR', 9, SilverResult, 'passed', 'Level Completed', 'Total Reward'],
  [6, 4.9, NotPassed, 'notPassed', 'Level failed', 'Total Reward'],
  ['TYPE_EXAM', 5, ExamPassed, 'passed', 'Exam Completed', 'Total Reward'],
  ['TYPE_EXAM', 4, NotPassed, 'notPassed', 'Good luck next time', "You've not finished the exam"],
  ['TYPE_MY_LESSON', 7, LessonCompleted, undefined, undefined, undefined],
  ['TYPE_MATCHING', 7, undefined, 'passed', undefined, undefined],
  [4, 1, undefined, 'notPassed', undefined, undefined],
])('Result of %s with a score of %s', (kind, score, picture, band, title, message) => {
  expect(Puzzle.getIconMedalPopupResult(score, kind)).toBe(picture);
  expect(Puzzle.getImgHeaderResult(score, kind)).toBe(band);
  expect(Puzzle.getTitlePopup(score, kind)).toBe(title);
  expect(Puzzle.getMessagePopupResult(score, kind)).toBe(message);
});

test('Rewards, and how far a sentence is placed', () => {
  // The steps give 10, 20, 40, 70 and 100 percent of the 50 coins. Step 5 gives no more than step
  // 4.
  expect([0, 1, 2, 3, 4, 5].map((step) => Puzzle.calculateCoinVocab(50, step))).toEqual([5, 10, 20, 35, 50, 50]);
  const words = [{ position: 0 }, { position: -1 }, { position: 2 }, { position: -1 }];
  // A position of -1 marks a word not yet placed, while 0 is a real place. Two of four words are
  // placed, so half of the width of 200 is filled. A count of 0 and missing words both give 0.
  expect(Puzzle.getPercentButtonSubmitGrammar(4, words, 200)).toBe(100);
  expect(Puzzle.getPercentButtonSubmitGrammar(4, [{ position: -1 }], 200)).toBe(0);
  expect(Puzzle.getPercentButtonSubmitGrammar(0, words, 200)).toBe(0);
  expect(Puzzle.getPercentButtonSubmitGrammar(4, null, 200)).toBe(0);
});

test('Wrong words of a sentence', () => {
  // Built anew at each call, so that no expectation depends on what an earlier call did with its
  // list.
  const correct = () => [
    { position: 0, text: 'I' },
    { position: 1, text: 'am' },
    { position: 2, text: 'here' },
  ];
  const given = [
    { position: 0, text: 'am' },
    { position: 1, text: 'am' },
    { position: 2, text: 'I' },
  ];
  // With 'all' the answer lists each differing index: 'am' against 'I' at 0 and 'I' against 'here'
  // at 2, while 'am' matches at 1.
  expect(Puzzle.getIndexWrongGrammar(given, correct(), 'all')).toEqual([0, 2]);
  // Two words are compared with the two last ones of the sentence.
  expect(Puzzle.getIndexWrongGrammar(given, correct())).toBe(0);
  expect(Puzzle.getIndexWrongGrammar(given.slice(0, 2), correct().slice(0, 2))).toBe(1);
  // Without 'all' the answer is a single index, so -1 has to say that nothing is wrong; it also
  // stands for a missing sentence.
  expect(Puzzle.getIndexWrongGrammar(correct().slice(0, 2), correct().slice(0, 2))).toBe(-1);
  expect(Puzzle.getIndexWrongGrammar(null, correct())).toBe(-1);
  expect(Puzzle.getIndexWrongGrammar(given, null, 'all')).toEqual([]);
});

// A length of 0 acts like 1, a last line may be shorter, and an empty text gives no lines at all
// instead of one empty line.
test.each([
  ['abcdefg', 3, ['abc', 'def', 'g']],
  ['abcdef', 3, ['abc', 'def']],
  ['ab', 0, ['a', 'b']],
  ['', 3, []],
])('%j in lines of %s', (text, length, lines) => {
  expect(Puzzle.setCharactersInLines(text, length).map((line) => line.join(''))).toEqual(lines);
});

test('What hangs on an island, and which islands are open', () => {
  // While an island is closed its lock replaces the medal, even with a medal of 1. The third
  // argument picks the other lock.
  expect(Topic.getIconMedal(1, false)).toBe(pictures.Lock);
  expect(Topic.getIconMedal(1, false, true)).toBe(pictures.DisabledLock);
  expect([1, '2', 3, 4, null].map((medal) => Topic.getIconMedal(medal, true))).toEqual([
    pictures.GoldMedal,
    pictures.SilverMedal,
    pictures.BronzeMedal,
    undefined,
    undefined,
  ]);
  expect([true, false].map((isActive) => Topic.getIconLesson(3, isActive, true))).toEqual([
    pictures.skills.Writing.active,
    pictures.skills.Writing.inactive,
  ]);
  // With false as third argument the lesson keeps its active picture although it isn't active.
  expect(Topic.getIconLesson(3, false, false)).toBe(pictures.skills.Writing.active);
  expect(Topic.getIconLesson(7, true, true)).toBeUndefined();
  expect([1, 2].map((count) => Topic.isLockedIsland(0, count))).toEqual([false, true]);
  // A level counts once its exam has a medal. Level 3 has an exam without one, so the answer stays
  // at 2.
  expect(Topic.getMaxExamPassed([{ level: 1 }, { level: 2, exam: { medal: '3' } }, { level: 3, exam: {} }])).toBe(2);
  expect(Topic.getMaxExamPassed([])).toBe(0);
  expect(Topic.getMaxExamPassed(undefined)).toBe(0);
  expect(Topic.getTypeSkill(2)).toEqual({ screenName: 'GrammarGame', skillType: 'speaking' });
  // An unknown skill gives empty texts instead of undefined, so its fields can still be read.
  expect(Topic.getTypeSkill(8)).toEqual({ screenName: '', skillType: '' });
});

const screens: [name: string, system: Screen['system'], short: number, long: number][] = [
  ['a small phone', 'android', 320, 568],
  ['a cheap phone', 'android', 360, 640],
  ['a phone', 'android', 412, 892],
  ['a tablet', 'android', 768, 1024],
  ['a large tablet', 'android', 1024, 1366],
  ['a small iPhone', 'ios', 320, 568],
  ['an iPhone 6', 'ios', 375, 667],
  ['an iPhone Plus', 'ios', 414, 736],
  ['a notched iPhone', 'ios', 390, 844],
  ['an iPad', 'ios', 820, 1180],
];
test.each(screens)('On %s (%s) no island covers another or leaves its map', (_, system, short, long) => {
  const device = makeDeviceUtils('fitted', { system, short, long, isTablet: short >= 600, density: 2 }, () => 24);
  // Places and checks must start from the same short side. At 320 the map is 320 by 368 and an
  // island 70 wide.
  const place = makeIslandPlaces(device, short);
  const { width, height, island } = measureMap(short);
  // Clashes are gathered instead of failing at the first, so one run names all of them for a
  // screen.
  const wrong: string[] = [];
  for (let kind = 1; kind <= 12; kind++) {
    const islands = [0, 1, 2, 3, 4, 5].map((index) => {
      // A place names one edge for each direction, and the other is worked out from it. On a short
      // side of 320, a bottom of 60 and a right of 15 become x = 320 - 15 - 70 = 235 and y = 368 -
      // 60 - 70 = 238.
      const { top, bottom = 0, left, right = 0 } = place(kind, index) ?? {};
      return { x: left ?? width - right - island, y: top ?? height - bottom - island };
    });
    islands.forEach(({ x, y }, index) => {
      if (x < 0 || y < 0 || x + island > width || y + island > height) wrong.push(`${kind}: ${index} leaves the map`);
      // Looking back at earlier islands alone meets each pair once.
      islands.slice(0, index).forEach((other, before) => {
        // Squares overlap when they are closer than one side in both directions; exactly one side
        // apart they merely touch, which is allowed.
        if (Math.abs(other.x - x) < island && Math.abs(other.y - y) < island) wrong.push(`${kind}: ${index} covers ${before}`);
      });
    });
  }
  expect(wrong).toEqual([]);
  // Kinds run from 1 to 12 and indexes from 0 to 5; beyond them there is no place, and nothing is
  // thrown.
  expect([place(0, 0), place(13, 0), place(1, 6)]).toEqual([undefined, undefined, undefined]);
});
