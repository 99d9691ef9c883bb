/*
 * Defines unit tests as plain data, built once when the module loads. Each test lists its parts,
 * and each part holds activities made with the helpers of activity.ts; the true or false answers
 * come from a small local helper. In each group of choices or options written here exactly one
 * entry, the right one, is wrapped in asterisks. Percent signs enclose the letters a question is
 * about, or stand as %s% where the missing word belongs.
 */
import { activity, choice, options, type Part, part, picture } from './activity.ts';
import { town } from './town.ts';

interface UnitTest {
  id: number;
  name: string;
  grade: number;
  /** Minutes. */
  time: number;
  parts: Part[];
}

/**
 * The tuple type lets pairs be written tersely and still be checked: ['The baby is two.', false]
 * becomes { text: 'The baby is two.', isCorrect: false }. The order of the list is kept.
 */
const statements = (...list: [text: string, isCorrect: boolean][]) => list.map(([text, isCorrect]) => ({ text, isCorrect }));

/**
 * The questions count of 2 in the last activity matches its two statements, so change them
 * together.
 */
const family = part('My family', 2, 5, [
  activity(1, 'Look and choose.', [choice('Who is in the garden?', 'My brother', '*My grandma*', 'My dad')], picture('garden')),
  activity(1, 'Look and choose.', [choice('What is my sister eating?', '*A mango*', 'A fish', 'An egg')], picture('sister')),
  activity(4, 'Choose the word.', [{ answers: options('*m%o%ther*', 'br%ea%d', 'h%a%t') }], {
    skill: 2,
    questionInstruction: 'Who is in your family?',
  }),
  activity(8, 'Read. True or false?', [{ answers: statements(['The baby is two.', false], ['The baby likes the cat.', true]) }], {
    questions: 2,
    questionInstruction: 'This is my baby brother. He is one year old. He likes our cat, and our cat likes his milk.',
  }),
]);

const farm = part('On the farm', 2, 5, [
  activity(1, 'Look and choose.', [choice('What is the duck doing?', '*It is swimming.*', 'It is sleeping.')], picture('duck')),
  activity(1, 'Look and choose.', [choice('How many cows are there?', 'One', 'Two', '*Three*')], picture('cows')),
  activity(4, 'Choose the word.', [{ answers: options('sh%i%p', '*sh%ee%p*', 'sh%o%p') }], {
    skill: 2,
    questionInstruction: 'It says “baa”.',
  }),
  activity(8, 'Read. True or false?', [{ answers: statements(['The goat eats a hat.', true], ['Grandpa is angry.', false]) }], {
    questions: 2,
    questionInstruction: 'Our goat is always hungry. Today it eats Grandpa’s hat. Grandpa laughs. It was an old hat.',
  }),
]);

const quickCheck = part('Quick check', 2.5, 6, [
  activity(1, 'Choose the right word.', [
    choice('The cat sleeps %s% the table.', '*under*', 'tomorrow', 'loud'),
    choice('We %s% noodles for breakfast.', 'drink', '*eat*', 'read'),
  ]),
  activity(
    4,
    'Say the words aloud.',
    [{ answers: options('*n%i%ne*', 's%i%x', 'f%i%sh') }, { answers: options('c%a%t', 'h%a%t', '*c%a%ke*') }],
    { skill: 2, questionInstruction: 'Which underlined letter sounds different?' },
  ),
]);

/**
 * Ids follow the grade: 620x for 1, 621x for 2, 622x for 3. town is already an array of parts, so
 * it is not wrapped in brackets like the single parts.
 */
export const unitTests: UnitTest[] = [
  { id: 6201, name: 'Unit 1: My family', grade: 1, time: 10, parts: [family] },
  { id: 6211, name: 'Unit 1: On the farm', grade: 2, time: 10, parts: [farm] },
  { id: 6221, name: 'Unit 1: Our town', grade: 3, time: 45, parts: town },
  { id: 6222, name: 'Unit 2: Quick check', grade: 3, time: 1, parts: [quickCheck] },
];
