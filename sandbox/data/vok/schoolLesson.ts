/*
 * Holds the lesson with id 2: parts 21, 22 and 23 are its words, grammar and film. Its own two
 * words feed the flashcards, the word list of the film and, from outside, spokenWords. The grammar
 * page is taken from grammarBank by position, not by id, so another entry in second place there
 * changes this lesson, and with none the content is undefined. Full marks are 31: 1 before the
 * film, 20 with it and 10 after it.
 */
import { film, picture, subtitles } from './files.ts';
import { grammarBank } from './grammarPages.ts';
import { options, placed, question, statements } from './question.ts';
import { word } from './words.ts';

/**
 * No topic in wordTopics has these words, so spokenWords adds this list separately. The addresses
 * of picture and sound come from the text, so a changed text also asks for other files. No plural
 * is passed, which leaves it an empty text.
 */
export const schoolWords = [
  word(
    211,
    'bell',
    ['bel'],
    [{ translate: 'cái chuông', typeLabel: 'noun', sentences: ['The bell rings at seven.', 'Who rings the bell today?'] }],
  ),
  word(
    212,
    'classroom',
    ['ˈklɑːsruːm'],
    [
      {
        translate: 'lớp học',
        typeLabel: 'noun',
        sentences: ['Our classroom has green windows.', 'The classroom is on the first floor.'],
      },
    ],
  ),
];

/**
 * The film stage plays it, and the last question shows its seconds 0 to 5. That question's [2, 0,
 * 1] gives The bell, His bag, A tent, with the right one second.
 */
const lessonFilm = film('school');

/** A short lesson with two questions in each of its stages. */
export const schoolLesson = {
  21: [
    { data: schoolWords },
    {
      data: [
        question(
          1,
          'Choose the right word.',
          options('bell', 'classroom', 'lunch')([1, 0, 2]),
          {},
          'Run! I can hear the %s already.',
        ),
        question(
          1,
          'Choose the right word.',
          options('classroom', 'bell', 'river')([2, 1, 0]),
          {},
          'There are thirty chairs in our %s.',
        ),
      ],
    },
  ],
  22: [
    {
      name: 'A school day',
      data: [{ url: film('questions'), subtitleUrl: subtitles('questions'), content: grammarBank[1]?.data[0]?.content }],
    },
    {
      data: [
        question(1, 'Choose the right word.', options('Is', 'Does', 'Do')([1, 0, 2]), {}, '%s the classroom big?'),
        question(30, 'Write the missing word.', [{ answer: 'do', start: 'I get up at six.' }], {}, 'When %s you usually get up?'),
      ],
    },
  ],
  23: [
    {
      data: [
        question(
          19,
          'Before you watch',
          undefined,
          { imageInstruction: picture('classroom') },
          'Nam gets up, eats his breakfast and goes to school. What do you do before the bell rings?',
        ),
        question(
          27,
          'Where does it happen? Hold a card, then drag it.',
          [{ label: ['At home', 'At school'], content: placed(['get up', 0], ['write on the board', 1], ['wash my face', 0]) }],
          { highLightInstruction: 'Watch what Nam does first.' },
        ),
      ],
      transcript: '%cA School Day%c\nThe sun is up, and so is Nam. He packs his bag.\nThe bell rings. Good morning, class!',
    },
    { name: 'A School Day', subtitle: subtitles('school'), vocabulary: schoolWords.map((each) => each.word) },
    {
      data: [
        question(8, 'True or false?', statements(['Nam packs his bag.', true], ['The bell is silent.', false])),
        question(1, 'Who is up early?', options('Nam', 'The teacher', 'Nobody')([1, 2, 0])),
      ],
      url: lessonFilm,
    },
    {
      data: [
        question(0, 'Write about your own morning before school.', undefined),
        question(
          28,
          'What does he pack?',
          [[{ startTime: 0, endTime: 5, content: options('His bag', 'A tent', 'The bell')([2, 0, 1]) }]],
          { videoInstruction: lessonFilm },
        ),
      ],
    },
  ],
};
