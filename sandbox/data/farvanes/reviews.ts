/*
 * Builds the review games of the course from words written here and the pictures, sounds and
 * meanings that courseWords holds for them. Each game has a builder that returns a Review, with
 * answers in the shape of that game. The reviews are all built when the module loads, so a word
 * that wordOf can't find stops the import; reviewOf then picks one by its id.
 */
import { hideWords } from './wordSearch.ts';
import { type CourseWord, courseWords, wordsByUnit } from './words.ts';

/**
 * The match is exact, capitals and spaces included. Throwing here shows a typing mistake at once,
 * before a review can go out without its picture.
 */
const wordOf = (word: string): CourseWord => {
  const found = courseWords.find((each) => each.word === word);
  if (!found) throw new Error(`The course has no word "${word}".`);
  return found;
};

const pair = (word: string) => {
  const { image_url } = wordOf(word);
  return { image: image_url, text: word };
};

/** Of a review: which game, what to do in both languages, and the questions. */
interface Review {
  activity_type: number;
  instruction: string;
  instruction_vi: string;
  sub_instruction?: string;
  sub_instruction_vi?: string;
  questions: object[];
}

const unscramble = (...words: string[]): Review => ({
  activity_type: 4,
  instruction: 'Put the letters in the right order',
  instruction_vi: 'Sắp xếp các chữ cái theo đúng thứ tự',
  questions: words.map((word) => ({ answers: [pair(word)] })),
});

const lookAndMatch = (...questions: string[][]): Review => ({
  activity_type: 1,
  instruction: 'Drag each word to its picture, then join them with a tap',
  instruction_vi: 'Kéo mỗi từ đến hình của nó, rồi chạm để ghép lại',
  questions: questions.map((words) => ({ answers: words.map(pair) })),
});

/**
 * The parts must join to a course word without anything between them: "ru" and "ler" give "ruler"
 * with numOfPart 2.
 */
const spelling = (...words: string[][]): Review => ({
  activity_type: 5,
  instruction: 'Spell the word from its parts',
  instruction_vi: 'Ghép các phần thành từ đúng',
  questions: words.map((parts) => ({
    answers: [{ image: wordOf(parts.join('')).image_url, correctText: parts.join(''), numOfPart: parts.length, parts }],
  })),
});

/**
 * Each argument is one question, so threeByThree makes three questions of three pairs.
 */
const memory = (...questions: string[][]): Review => ({
  activity_type: 8,
  instruction: 'Find each picture and its word',
  instruction_vi: 'Tìm từng hình và từ của nó',
  questions: questions.map((words) => ({ answers: words.map(pair) })),
});

const matchWord = (...words: string[]): Review => ({
  activity_type: 2,
  instruction: 'Match each word with its meaning',
  instruction_vi: 'Ghép mỗi từ với nghĩa của nó',
  questions: [{ answers: words.map((word) => ({ text: word, definition: wordOf(word).meaning })) }],
});

/** Without instructions: the app has its own. */
const hangman = (...words: { text: string; image?: string; hint?: string }[]): Review => ({
  activity_type: 6,
  instruction: '',
  instruction_vi: '',
  questions: words.map((word) => ({ answers: [{ image: wordOf(word.text).image_url, ...word }] })),
});

const listenAndSay = (...words: string[]): Review => ({
  activity_type: 3,
  instruction: 'Listen to each word and say it',
  instruction_vi: 'Nghe từng từ và đọc lại',
  sub_instruction: 'Which word did you say?',
  sub_instruction_vi: 'Bạn vừa đọc từ nào?',
  questions: words.map((word) => ({ answers: [{ ...pair(word), audio: wordOf(word).audio_url }] })),
});

/**
 * These words don't pass through wordOf, so a word unknown to the course raises no error here. All
 * of them share one grid and count as one question.
 */
const wordSearch = (seed: number, ...words: string[]): Review => ({
  activity_type: 7,
  instruction: 'Find the words',
  instruction_vi: 'Tìm các từ',
  questions: [{ grid_str: hideWords(words, seed), answers: words.map((text) => ({ text })) }],
});

const threeByThree = [
  ['book', 'pencil', 'ruler'],
  ['school bag', 'chair', 'school'],
  ['clock', 'globe', 'ball'],
];

/** Of the third unit and those behind it: in these grids no word stands by chance that pupils shouldn't read. */
const seeds = [3, 1, 4, 3, 4, 5, 1, 6, 8];

/** Four for each unit, in the order of their ids, which count from 1. The first two units have each game once. */
const reviews: Review[] = [
  unscramble('book', 'pencil', 'school bag'),
  lookAndMatch(...threeByThree),
  spelling(['ru', 'ler'], ['pen', 'cil'], ['glo', 'be']),
  memory(...threeByThree),

  matchWord('bus', 'house', 'hat', 'bird', 'puzzle'),
  hangman(
    { text: 'kite', hint: 'It flies on a string.' },
    { text: 'boat', hint: 'It carries you over the river.' },
    { text: 'lantern' },
    { text: 'elephant', hint: 'It has a very long nose.' },
    { text: "o'clock", image: wordOf('clock').image_url, hint: 'It follows the number of an hour.' },
  ),
  listenAndSay('bus', 'house', 'bird'),
  wordSearch(55, 'bus', 'hat', 'kite', 'boat', 'bird'),

  ...wordsByUnit.slice(2).flatMap((words, index) => {
    // The index starts at the third unit, which takes seeds[0] and the ids 9 to 12. A seed suits
    // the words of its unit, so look at the grid again when they change. Names go to memory and
    // lookAndMatch as one array, one question, but are spread for unscramble, one question a word.
    const names = words.map(({ word }) => word);
    return [wordSearch(seeds[index] ?? 0, ...names), memory(names), unscramble(...names), lookAndMatch(names)];
  }),
];

/**
 * Id 1 is reviews[0]. An id outside the list, such as 0, gives undefined, which the caller must
 * handle.
 */
export const reviewOf = (id: number) => {
  const review = reviews[id - 1];
  return review && { total_question: review.questions.length, ...review };
};
