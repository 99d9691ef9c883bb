/*
 * Builds a practice test about a small town in four parts: listening, reading, words and writing.
 * `activity` describes each task with its number of questions, `part` adds the points and the
 * skill, and the last line puts the parts in order. Texts, scripts and pictures are attached
 * through an activity's extra fields. Right answers are written in by hand, so a change to a text,
 * a recording or the timetable must be carried over to the questions about it.
 */
import { activity, choice, dropDown, options, part, picture, recording } from './activity.ts';

/**
 * The question on it has corn and fish as wrong choices because both occur in the story: corn was
 * eaten under the roof, the fish was forgotten, and lunch was eggs. Keep those details when
 * editing.
 */
const marketDay = [
  'Every Sunday our town wakes up early, because Sunday is market day. At five o’clock the first boats come over the lake with pumpkins, bananas and flowers.',
  'Grandma and I go there on foot. She never buys the first fish that she sees. She looks at all of them, asks for the price, and laughs.',
  'Last week it began to rain. Everybody ran under the roof of the old cinema, the sellers too, and we all ate hot corn together. That day Grandma forgot the fish. We had eggs for lunch, and nobody was sad.',
].join('\n');

/**
 * Used by two activities, so an edit has to suit both. The true-or-false answers depend on small
 * points: it is the brother who has learned to row, and stamps were bought at that window in the
 * past. The closing element holds a line break of its own, so five elements give six lines.
 */
const letter = [
  'Dear Thảo,',
  'How are you, and how is Huế? I miss you, and so does my dog.',
  'Our town has changed since you moved away. The old post office is a library now. I go there after school on Tuesdays, and I sit at the very window where we bought stamps. There is a new bridge, too. It is red, and in the evening its lamps look like a string of little moons.',
  'Please come in the summer! My brother has learned to row, so we can take the boat to the island. Bring a hat and your funny green shoes.',
  'Love,\nMai',
].join('\n');

/**
 * Each of the three finds has its own finder or origin, which is what the drop-downs ask about.
 * The beans are only being planted, so `bean` can stand among the options as a wrong one.
 */
const museum = [
  'The smallest museum in our town has only one room, and everything in it was found by children.',
  'A boy found the big key in the lake when he was fishing. Nobody knows which door it opens. The blue cup is two hundred years old. A girl dug it up in her garden while she was planting beans.',
  'The nicest thing is a letter in a bottle. It came down the river after a storm. In it there is only one sentence: “I can see the sea!”',
  'The museum is open on Saturdays. You pay with a story.',
].join('\n');

/**
 * Sixteen questions at 0.25 make 4 points. Most activities here pack several questions into one
 * element of their content, so they state `questions`; without it, the bridge activity would count
 * as 1 question instead of 3 and earn 0.25 instead of 0.75. A slash in a written answer divides
 * accepted forms, as in `six/6`, and the answers in the poster stand in the order of its gaps,
 * `%1%` then `%2%`.
 */
const listening = part('Listening', 0.25, 4, [
  activity(
    8,
    'Listen. True or false?',
    [
      {
        answers: [
          { text: 'The bridge is old.', isCorrect: false },
          { text: 'The bridge is red.', isCorrect: true },
          { text: 'Cars drive over the bridge.', isCorrect: false },
        ],
      },
    ],
    { questions: 3, ...recording('bridge') },
  ),
  activity(
    12,
    'Where does Nam go? Listen and choose three places.',
    [{ answers: options('cinema', '*library*', 'bank', '*pool*', 'museum', 'post office', '*bakery*') }],
    { questions: 3, ...recording('saturday') },
  ),
  activity(
    13,
    'What is in the bag? Listen and choose two things.',
    [{ answers: options('A lunch box', '*An umbrella*', 'A bus ticket', 'A pair of shoes', '*Two library books*') }],
    { questions: 2, ...recording('lost-bag') },
  ),
  activity(
    10,
    'Listen to Ms Hoa and write one word in each gap.',
    [
      {
        answers: [
          { question: 'Turn left at the %s%.', answer: 'lake' },
          { question: 'The museum is next to the %s%.', answer: 'park' },
        ],
      },
    ],
    { questions: 2, ...recording('the-way'), ...picture('map') },
  ),
  activity(
    3,
    'Listen and fill in the poster.',
    [
      {
        question: "%cThe night market%cOpen from %1% o'clock, every %2%.\\r\\nTry the %bsweet soup%b!",
        answers: [{ answer: 'six/6' }, { answer: 'Friday' }],
      },
    ],
    { questions: 2, ...recording('night-market') },
  ),
  activity(
    11,
    'Listen to Nam and choose.',
    [
      {
        questionsGroup: [
          { id: 1, question: 'His uncle drives bus number %s%.', answers: options('14', '5', '*4*') },
          { id: 2, question: 'What does his uncle always do?', answers: options('He sleeps.', '*He sings.*', 'He reads.') },
        ],
      },
    ],
    { questions: 2, ...recording('bus-driver') },
  ),
  activity(
    15,
    'Where are they? Listen and choose.',
    [
      {
        answers: [
          dropDown('park/*lake*/bank', 'Nam is waiting at the …'),
          dropDown('*park*/lake/bank', 'Mai is standing at the …'),
        ],
      },
    ],
    { questions: 2, ...recording('waiting'), ...picture('meeting') },
  ),
]);

/**
 * Fifteen questions at 0.2 make 3 points. The first two activities need no count, as each choice
 * is one element. The answers on buses agree with timetable.ts: the zoo at 7:15, the beach with
 * number 4. The letter is given in two forms, once with its line breaks replaced by the four
 * characters `\r\n` written out, once with real ones, so both forms have to be displayed properly.
 * Products such as 0.2 * 3 come out as 0.6000000000000001, so don't compare points exactly.
 */
const reading = part('Reading', 0.2, 5, [
  activity(
    1,
    'Look at the timetable and choose.',
    [
      choice('When does the first bus go to the zoo?', 'At 5:30', '*At 7:15*', 'At 8:00'),
      choice('Which bus goes to the beach?', '*Number 4*', 'Number 7', 'Number 9'),
    ],
    picture('timetable'),
  ),
  activity(
    1,
    'Read the story and choose.',
    [choice('On the rainy Sunday the family had %s% for lunch.', 'fish', 'corn', '*eggs*', 'pumpkins')],
    { questionInstruction: marketDay },
  ),
  activity(
    8,
    'Read the letter. True or false?',
    [
      {
        answers: [
          { text: 'Thảo lives in Huế now.', isCorrect: true },
          { text: 'Mai buys stamps on Tuesdays.', isCorrect: false },
          { text: 'The new bridge has lamps.', isCorrect: true },
          { text: 'Mai has learned to row.', isCorrect: false },
        ],
      },
    ],
    { questions: 4, questionInstruction: letter.replaceAll('\n', '\\r\\n') },
  ),
  activity(
    11,
    'Read the letter again and choose.',
    [
      {
        questionsGroup: [
          {
            id: 1,
            question: 'When does Mai want to see Thảo?',
            answers: options('On Tuesday', 'In the evening', '*In the summer*'),
          },
          { id: 2, question: 'They can take the boat to the %s%.', answers: options('*island*', 'library', 'bridge') },
        ],
      },
    ],
    { questions: 2, questionInstruction: letter },
  ),
  activity(
    15,
    'Read about the museum and choose the right thing.',
    [
      {
        answers: [
          dropDown('cup/bean/*key*/letter', 'A boy found it when he was fishing.'),
          dropDown('*cup*/bean/key/letter', 'A girl dug it up.'),
          dropDown('cup/bean/key/*letter*', 'It came after a storm.'),
        ],
      },
    ],
    { questions: 3, questionInstruction: museum },
  ),
  activity(
    5,
    'Choose the right words.',
    [
      {
        question:
          'My way to school\\r\\nI leave the house %1% seven o’clock. First I walk past the bakery, where it smells of warm bread. Then I wait for my friend Nam. He is %2% late, so I have time to count the ducks on the lake. Yesterday there %3% eleven.',
        answers: [dropDown('in/*at*/on'), dropDown('*always*/ever/any'), dropDown('is/was/*were*')],
      },
    ],
    { questions: 3 },
  ),
]);

/**
 * Ten questions at 0.2 make 2 points. The first activity names skill 2, which replaces the part's
 * 6. In the matching task `rightAnswerPosition` counts from 0 and tells which entry holds the
 * partner: reading books has 2, where `library` stands. The bridge is a spare with -1 and no left
 * side, so five entries make 4 questions. The table's gaps are numbered 7 to 9 because 2 + 4
 * questions precede them; a change in those counts means renumbering. Its column widths add up to
 * 100.
 */
const words = part('Words', 0.2, 6, [
  activity(
    4,
    'Say the words aloud.',
    [{ answers: options('t%ow%n', 'c%ow%', '*sl%ow%*') }, { answers: options('b%ea%ch', '*br%ea%d*', 's%ea%') }],
    { skill: 2, questionInstruction: 'Which underlined letters sound different?' },
  ),
  activity(
    9,
    'Put the places beside what you do there. Tap to join them.',
    [
      {
        answers: [
          { left: 'You read and borrow books.', right: 'bakery', rightAnswerPosition: 2 },
          { left: 'You buy warm bread.', right: 'museum', rightAnswerPosition: 0 },
          { left: 'You swim.', right: 'library', rightAnswerPosition: 3 },
          { left: 'You look at old things.', right: 'pool', rightAnswerPosition: 1 },
          { right: 'bridge', rightAnswerPosition: -1 },
        ],
      },
    ],
    { questions: 4 },
  ),
  activity(
    14,
    'What can you buy there? Look at the shops and complete the table.',
    [
      {
        answers: [
          {
            headers: ['Shop', 'Open', 'You can buy'],
            questions: [
              ['Number 1', '6:00 – 11:00', '( 7 )'],
              ['Number 2', '8:00 – 17:00', '( 8 )'],
              ['Number 3', '9:00 – 20:00', '( 9 )'],
            ],
            ratio: [30, 35, 35],
            answers: ['bread', 'flowers/flower', 'books/book'],
          },
        ],
      },
    ],
    { questions: 3, ...picture('shops') },
  ),
  activity(5, 'Choose the right word.', [
    {
      question: 'Our town is %1% than the city, but it has the better ice cream.',
      answers: [dropDown('small/*smaller*/smallest')],
    },
  ]),
]);

/**
 * Five questions at 0.2 make 1 point. In the word-order task slashes divide the pieces: `On
 * Sunday` stays together, `the` is there twice because the sentence needs it twice, and `lake.`
 * brings the full stop. The pieces must make up the answer exactly. In the other tasks a slash in
 * an answer divides forms that are accepted, as in `grey/gray`.
 */
const writing = part('Writing', 0.2, 3, [
  activity(2, 'Which colour is it? Write the word.', [
    { question: 'The old bridge is made of %s% stone.', answers: [{ word: 'between black and white', answerList: 'grey/gray' }] },
  ]),
  activity(
    3,
    'Complete the note with one word in each gap.',
    [
      {
        question:
          'Dear Mum,\nI am at the library with Nam. Right now we %1% reading about whales. I will come home %2% bus.\nLan',
        answers: [{ answer: 'are' }, { answer: 'by' }],
      },
    ],
    { questions: 2 },
  ),
  activity(6, 'Put the words in order.', [
    { question: 'by/the/sings/baker/On Sunday/lake./the', answer: 'On Sunday the baker sings by the lake.' },
  ]),
  activity(7, 'Write the sentence again. Keep its meaning.', [
    {
      question: 'The museum has a %bvery old%b key.',
      answers: [
        {
          start: 'There is %s%',
          // Pupils may also write only what follows the hint.
          answer: 'There is a very old key in the museum. / a very old key in the museum.',
        },
      ],
    },
  ]),
]);

/**
 * The parts are worth 4, 3, 2 and 1 points, 10 in all for 46 questions. Adding or removing a
 * question changes that sum unless the points per question are adjusted too.
 */
export const town = [listening, reading, words, writing];
