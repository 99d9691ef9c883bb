import type { KetPicture } from '../../media/ketPages.ts';
import type { Person } from '../../media/people.ts';
import type { Pair } from './kit.ts';

/** What is to be read: on a wall, or on a phone, where it has a sender. */
export const texts: { title: string; from?: Person; picture?: KetPicture; lines: string[]; questions: Pair }[] = [
  {
    title: 'Boats on the lake',
    picture: 'boatTrip',
    lines: ['Open every day from 9 a.m. to 5 p.m.', '{1:Children under ten: only with an adult.}', '{2:No boats when it rains!}'],
    questions: [
      {
        ask: 'Nam is nine. He can take a boat if …',
        words: ['he pays more.', '*his mum comes with him.', 'he can swim.'],
      },
      { ask: 'When can nobody take a boat?', words: ['In the morning', 'On Sundays', '*In the rain'] },
    ],
  },
  {
    title: 'Mai',
    from: 'mai',
    lines: [
      'Hi Lan!',
      'I left my maths book at your house yesterday. {1:Can you bring it to school tomorrow?} {2:I need it for the first lesson.}',
      'Thanks!',
    ],
    questions: [
      { ask: 'What does Mai want Lan to do?', words: ['Help her with maths', 'Come to her house', '*Bring her a book'] },
      { ask: 'When does Mai need it?', words: ['*At the start of lessons', 'At lunchtime', 'After school'] },
    ],
  },
  {
    title: 'School library',
    picture: 'globe',
    lines: [
      'You can take home three books for two weeks.',
      '{1:Please leave your food and drinks outside.}',
      "{2:We're closed on Friday: the walls are getting a new colour!}",
    ],
    questions: [
      { ask: 'In the library you must not …', words: ['talk.', '*eat.', 'read.'] },
      {
        ask: 'Why is the library closed on Friday?',
        words: ['*Somebody is painting it.', 'It is a holiday.', 'There are no new books.'],
      },
    ],
  },
  {
    title: 'Uncle Sơn',
    from: 'father',
    lines: [
      'Hi Nam,',
      "Our match isn't on Saturday now. {1:It's going to rain all day!} We're playing on Sunday at three.",
      "{2:Can you tell Minh, please?} I haven't got his number.",
    ],
    questions: [
      {
        ask: 'Why is the match on another day?',
        words: ['Minh is ill.', '*The weather will be bad.', 'There are not enough players.'],
      },
      { ask: 'What must Nam do?', words: ['*Talk to Minh', 'Phone his uncle', 'Buy a ticket'] },
    ],
  },
  {
    title: 'Sunny Bakery',
    picture: 'bread',
    lines: [
      'Fresh bread every morning from six!',
      '{1:Buy two cakes today, and get one more for nothing.}',
      '{2:After 7 p.m. all bread is half price.}',
    ],
    questions: [
      { ask: 'If you buy two cakes today, you …', words: ['pay for one.', '*go home with three.', 'get some bread, too.'] },
      { ask: 'When is bread cheaper?', words: ['Early in the morning', 'At lunchtime', '*In the evening'] },
    ],
  },
  {
    title: 'Have you seen Mimi?',
    picture: 'cat',
    lines: [
      'Our orange cat left the house on Monday.',
      "She loves children, but {1:she's afraid of dogs}.",
      "{2:If you see her, please don't run after her. Call Lan at the post office!}",
    ],
    questions: [
      {
        ask: 'What do we know about Mimi?',
        words: ['She lives at the post office.', 'She is afraid of children.', "*She doesn't like dogs."],
      },
      { ask: 'What should you do if you see her?', words: ['*Phone Lan', 'Run after her', 'Take her home'] },
    ],
  },
];
