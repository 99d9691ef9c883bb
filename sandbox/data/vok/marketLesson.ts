/*
 * Holds what a pupil works through in the lesson with id 1, keyed by part number: 11 for words, 12
 * for grammar, 13 for the film. The lists are built once, when the module loads, and the export at
 * the end puts them in their places. Part 13 goes from questions before the film, through an entry
 * with the film's name and words, to questions with the film and after it. Only that part enters
 * fullMarks: 22 points before, 93 during and 30 after make 145.
 */
import { film, picture, subtitles, voice } from './files.ts';
import { articlesPage } from './grammarPages.ts';
import { options, placed, question, statements } from './question.ts';
import { marketWords } from './words.ts';

/**
 * Shared by the film stage of part 13 and by the five questions that show a piece of the film. The
 * seconds in `clip` count in this film: between 12 and 20 only the line about mangoes and sticky
 * rice is spoken. Whoever changes the film or its timing must check the right answers of those
 * questions.
 */
const lessonFilm = film('market');
/** Where the fruit is bought. */
const clip = { startTime: 12, endTime: 20 };

/**
 * The numbers given to `options` set the order on the screen, with the right text counted as 0:
 * [1, 0, 2] shows market, basket, mango, so the right one stands second. An index left out drops
 * its text, and one past the end puts undefined into the list. Picture choices carry their own
 * isCorrect, because `options` builds texts only.
 */
const vocabulary = [
  question(
    1,
    'Choose the right word.',
    options('basket', 'market', 'mango')([1, 0, 2]),
    { imageInstruction: picture('basket') },
    'Grandma carries a big %s every day.',
  ),
  question(
    16,
    'Listen and choose the picture.',
    [
      { image: picture('orange'), isCorrect: false },
      { image: picture('mango'), isCorrect: true },
      { image: picture('basket'), isCorrect: false },
    ],
    { audioInstruction: voice('mango') },
  ),
  question(18, 'Which word goes with all three pictures?', [
    {
      images: [picture('mango'), picture('orange'), picture('apple')],
      answer: options('fruit', 'animals', 'toys', 'clothes')([1, 2, 0, 3]),
    },
  ]),
  question(17, 'Put each word under its picture.', [
    { image: picture('market'), text: 'market' },
    { image: picture('basket'), text: 'basket' },
    { image: picture('sticky-rice'), text: 'sticky rice' },
    { image: picture('orange'), text: 'orange' },
  ]),
];

/**
 * The sentence is the fifth argument of `question`, so an empty {} fills the place before it when
 * there are no extra fields. For the orange, [1, 0, 2] shows a, an, some; for the rice, [1, 2, 0]
 * puts the right "some" last.
 */
const grammar = [
  question(1, 'Choose a, an or some.', options('an', 'a', 'some')([1, 0, 2]), {}, 'I would like %s orange, please. Just one!'),
  question(
    30,
    'Write the missing word. Use the short form.',
    [{ answer: "don't", start: 'Be careful! (do not)' }],
    {},
    'Please %s touch the hot pan.',
  ),
  question(
    31,
    'Look at the picture and complete the sentence.',
    options('some', 'a', 'an')([1, 2, 0]),
    { imageInstruction: picture('sticky-rice') },
    'There is %s sticky rice on the table.',
  ),
];

/**
 * In a matching question, rightAnswerPosition is the row, counted from 0, whose right side belongs
 * to this row's left side: "the whole" has 1 and so goes with "family". Moving a row means
 * numbering again. The numbers in `placed` point into label: mango with 0 is Sweet, onion with 1
 * is Not sweet. The lines of the day are written in their right order. For fullMarks, types 13 and
 * 9 count ten each, 27 and 24 one each, and 19 nothing.
 */
const before = [
  question(
    19,
    'Before you watch',
    undefined,
    { imageInstruction: picture('market') },
    'It is market day. Grandma and Linh get up early, because the sweetest fruit is sold first. Look at the picture: what can you buy there? Which things do you know in English?',
  ),
  question(
    13,
    'What can you buy at a market? Tick all the right answers.',
    [{ content: options(['fruit', 'vegetables', 'fish'], 'a river')([0, 3, 1, 2]), isColor: true }],
    { imageInstruction: picture('stall'), highLightInstruction: 'Look at the stall again: now you can see its colours.' },
  ),
  question(
    9,
    'Match the words that belong together.',
    [
      { left: 'the whole', right: 'day', rightAnswerPosition: 1 },
      { left: 'sticky', right: 'family', rightAnswerPosition: 3 },
      { left: 'market', right: 'an orange', rightAnswerPosition: 0 },
      { left: 'peel', right: 'rice', rightAnswerPosition: 2 },
    ],
    { highLightInstruction: 'You will hear all of these words in the film.' },
  ),
  question(
    27,
    'Where does it belong? Hold a card, then drag it.',
    [{ label: ['Sweet', 'Not sweet'], content: placed(['mango', 0], ['onion', 1], ['honey', 0], ['salt', 1]) }],
    { highLightInstruction: 'Watch which of these Grandma buys.' },
  ),
  question(
    24,
    'Put the day in order. Hold a line, then drag it.',
    ['We get up.', 'We walk to the market.', 'We choose the fruit.', 'We pay and say thank you.', 'We carry everything home.'],
    { imageInstruction: picture('street'), highLightInstruction: 'Is it the same in the film? Let us see!' },
  ),
];

/**
 * Numbered gaps start at 1 and take the answers in the same order: in the last sentence %1% is
 * "market" and %2% is "big" or "large", with a slash between words that fit. In type 23 each label
 * has its own answers, so each starts again at %1%. Types 28 and 29 spread `clip` into the record
 * that holds the choices. Several right texts go to `options` as a list: [0, 2, 1] puts the false
 * "They are at home." between the two true ones.
 */
const during = [
  question(1, 'What does Grandma take with her?', options('Her big basket', 'Her umbrella', 'Her bicycle')([1, 0, 2])),
  question(33, 'Who eats the orange?', options('The baby', 'The cat', 'Grandma')([2, 1, 0])),
  question(9, 'Match the two halves of each sentence.', [
    { left: 'Today is', right: 'together.', rightAnswerPosition: 1 },
    { left: 'Grandma takes', right: 'market day.', rightAnswerPosition: 2 },
    { left: 'We peel', right: 'her big basket.', rightAnswerPosition: 3 },
    { left: 'The family eats', right: 'an orange for the baby.', rightAnswerPosition: 0 },
  ]),
  question(13, 'What do they buy?', [{ content: options(['mangoes', 'sticky rice'], 'a fish', 'a hat')([2, 0, 3, 1]) }]),
  question(
    8,
    'True or false?',
    statements(['It is market day.', true], ['They buy a fish.', false], ['The mango is sweet.', true]),
  ),
  question(2, 'What would you buy at the market?', undefined),
  question(32, 'Right or wrong?', [
    { label: ['Right', 'Wrong'], content: placed(['Grandma has a basket.', 0], ['It is night.', 1], ['They buy mangoes.', 0]) },
  ]),
  question(26, 'Where does it happen?', [
    {
      label: ['Market', 'Home'],
      content: placed(['We buy sticky rice.', 0], ['We peel an orange.', 1], ['We eat together.', 1]),
    },
  ]),
  question(
    28,
    'What do they buy here?',
    [[{ ...clip, content: options('Mangoes and sticky rice', 'Oranges and bread', 'Only rice')([1, 0, 2]) }]],
    { videoInstruction: lessonFilm },
  ),
  question(
    29,
    'What is true in this part? Tick all the right answers.',
    [[{ ...clip, content: options(['They are at the market.', 'They buy something to eat.'], 'They are at home.')([0, 2, 1]) }]],
    { videoInstruction: lessonFilm },
  ),
  question(24, 'Put the story in order. Hold a line, then drag it.', [
    'It is market day.',
    'Grandma takes her basket.',
    'They buy mangoes.',
    'They peel an orange.',
    'The family eats together.',
  ]),
  question(
    23,
    'Look and write the whole text.',
    [
      [
        { label: '%1% mango, not two', answer: ['a/one'] },
        { label: 'sticky %1%', answer: ['rice'] },
        { label: 'a big %1%', answer: ['basket'] },
      ],
    ],
    { imageInstruction: picture('table') },
  ),
  question(
    34,
    'Write the missing words.',
    [{ answer: 'market' }, { answer: 'big/large' }],
    {},
    'Today is %1% day. Grandma takes her %2% basket.',
  ),
];

/**
 * The gap question keeps its answers beside the seconds of the clip, while its sentence stays
 * outside as the text. In the last one, [0, 2, 3, 1] shows mangoes, tomatoes, bowls, sticky rice,
 * so the right ones are first and last. The free writing counts nothing, the other three ten each.
 */
const after = [
  question(0, 'Write about a market near your home. What do you like best there?', undefined),
  question(
    20,
    'Watch again and write the missing words.',
    [[{ ...clip, content: [{ answer: 'mangoes/mangos' }, { answer: 'rice' }] }]],
    { videoInstruction: lessonFilm },
    'We buy %1% and sticky %2%.',
  ),
  question(
    28,
    'Where are they now?',
    [[{ ...clip, content: options('At the market', 'At school', 'At the beach')([2, 1, 0]) }]],
    { videoInstruction: lessonFilm },
  ),
  question(
    29,
    'Which of these do you hear? Tick all the right answers.',
    [[{ ...clip, content: options(['mangoes', 'sticky rice'], 'tomatoes', 'bowls')([0, 2, 3, 1]) }]],
    { videoInstruction: lessonFilm },
  ),
];

/** Every question type that the course knows, for trying them all. */
export const marketLesson = {
  11: [{ data: marketWords }, { data: vocabulary }],
  12: [
    {
      name: 'At the market',
      transcript: '',
      data: [{ url: film('articles'), subtitleUrl: subtitles('articles'), content: articlesPage }],
    },
    { data: grammar },
  ],
  13: [
    {
      data: before,
      transcript:
        "%cA Morning at the Market%c\nGood morning! Today is market day. Grandma takes her big basket. We buy mangoes and sticky rice.\nThis mango is sweet, but don't eat it yet! At home we peel an orange for the baby. Now the whole family eats together.",
    },
    { name: 'A Morning at the Market', subtitle: subtitles('market'), vocabulary: marketWords.map(({ word }) => word) },
    { data: during, url: lessonFilm },
    { data: after },
  ],
};
