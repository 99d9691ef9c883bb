/*
 * Describes an English class book as data: a cover and seven pages, four slides to go with them,
 * one review game and one set of teacher's notes. The callback given to pages files indexes 0 to 4
 * under road and the rest under school. Slides name their page by its index, with the cover at 0,
 * or give null when they belong to no page. The order of the page list, the limit in the callback
 * and the page numbers of the slides therefore have to change together, or a slide ends up on a
 * page it does not fit.
 */
import { ask, bank, gaps, pictures, read, scene, talk, ticks } from '../../media/schoolPage.ts';
import { at, empty, type LeveledBook, pages } from './kit.ts';

/**
 * The pairs the callback hands out for the pages, bound by position. A lesson id is its theme id
 * with a 1 added at the end, 1041 and 10411. The slides, the review and the notes do not spread
 * these pairs but write the numbers out, as do the themes and lessons, so a new id here must be
 * changed there as well. The slide In the classroom, for example, has 1042 and 10421, the same
 * pair its page gets: index 6 is not below 5, so the callback returns school.
 */
const [road, school] = [
  { theme: 1041, lesson: 10411 },
  { theme: 1042, lesson: 10421 },
];

/**
 * Slide places are fixed numbers, not worked out from the blocks. On the bus has its text above
 * the scene, and its slide has 280 as second number; Good morning! opens with the scene, and its
 * slide has 118. Reordering blocks means choosing the place anew. The ticks carry no true, since
 * they list steps to do or things to say, not answers to pick. In the pictures of On the bus the
 * moon is the odd one out: the text names the school, the market and the river as stops, and so
 * must its slide.
 */
export const slideBook: LeveledBook = {
  ...empty,
  pages: pages(
    104,
    [
      {
        title: 'Sunny Road',
        subtitle: 'Slides for the class',
        ground: 'road',
        figures: [
          ['sun', 0.8, 0.34, 130],
          ['bus', 0.62, 0.62, 290],
          ['mai', 0.24, 0.8, 250],
          ['nam', 0.6, 0.86, 250],
          ['bird', 0.26, 0.42, 110],
        ],
      },
      {
        title: 'Good morning!',
        blocks: [
          scene(
            'street',
            [
              ['mai', 0.2, 0.78, 150],
              ['cat', 0.46, 0.84, 90],
            ],
            [['Hello! I am Mai. This is my street.', 0.26, 0.46]],
          ),
          ask(1, 'What is on Mai’s street?'),
          bank('a house', 'a tree', 'a cat'),
          ask(2, 'Say hello to a friend.'),
          talk(['mai', 'Good morning! How are you?'], ['nam', 'I’m fine, thank you.']),
        ],
      },
      {
        title: 'On the bus',
        blocks: [
          read('The bus is yellow. It stops at the school, the market and the river. Hop on!'),
          scene('street', [
            ['bus', 0.34, 0.6, 250],
            ['lan', 0.72, 0.74, 140],
            ['bag', 0.9, 0.82, 90],
          ]),
          ask(1, 'Where does the bus stop?'),
          pictures([
            ['school', 'school'],
            ['market', 'market'],
            ['river', 'river'],
            ['moon', 'moon'],
          ]),
        ],
      },
      {
        title: 'At the corner',
        blocks: [
          scene(
            'street',
            [
              ['bus', 0.78, 0.66, 190],
              ['teacher', 0.22, 0.74, 180],
              ['dog', 0.48, 0.82, 100],
            ],
            [['Stop, look and listen!', 0.3, 0.3]],
          ),
          ask(1, 'Read and do it with the class.'),
          ticks(['Stop at the corner.'], ['Look left, then look right.'], ['Listen. Is there a bus?'], ['Now you can go!']),
        ],
      },
      {
        title: 'My friends',
        blocks: [
          scene(
            'fields',
            [
              ['kite', 0.7, 0.26, 130],
              ['nam', 0.3, 0.76, 170],
              ['rabbit', 0.76, 0.78, 120],
            ],
            [['This is my new kite!', 0.36, 0.32]],
          ),
          ask(1, 'Ask and answer.'),
          talk(['mai', 'What colour is your kite, Nam?'], ['nam', 'It’s red, yellow and blue. Let’s play!']),
          ask(2, 'What can you play with?'),
          bank('a kite', 'a ball', 'a drum'),
        ],
      },
      {
        title: 'At school',
        blocks: [
          scene(
            'hills',
            [
              ['school', 0.66, 0.48, 240],
              ['teacher', 0.2, 0.78, 170],
            ],
            [['Welcome to our school!', 0.28, 0.34]],
          ),
          ask(1, 'What is in your bag?'),
          pictures([
            ['book', 'a book'],
            ['pencil', 'a pencil'],
            ['ruler', 'a ruler'],
            ['ball', 'a ball'],
          ]),
          ask(2, 'Say it to your friend.'),
          talk(['lan', 'I have got a book and a ruler.']),
        ],
      },
      {
        title: 'In the classroom',
        blocks: [
          scene('room', [
            ['clock', 0.66, 0.28, 120],
            ['chair', 0.8, 0.74, 130],
            ['nam', 0.24, 0.78, 150],
            ['globe', 0.52, 0.8, 100],
          ]),
          ask(1, 'Look at the picture and say.'),
          bank('clock', 'chair', 'globe'),
          gaps(['The ___ is on the wall.', 'clock'], ['Nam has got a ___.', 'globe'], ['The ___ is orange.', 'chair']),
        ],
      },
      {
        title: 'Home again',
        blocks: [
          scene(
            'night',
            [
              ['moon', 0.82, 0.22, 90],
              ['house', 0.66, 0.68, 210],
              ['mai', 0.22, 0.8, 150],
            ],
            [['Goodbye! See you tomorrow.', 0.3, 0.38]],
          ),
          ask(1, 'What do you do in the evening?'),
          ticks(['I eat rice with my family.'], ['I read a book.'], ['I say good night.']),
        ],
      },
    ],
    (index) => (index < 5 ? road : school) ?? { theme: 0, lesson: 0 },
  ),
  themes: [
    { id: 1041, name: 'On the road', title: 'T1: On the road', folder: 'T1' },
    { id: 1042, name: 'At school', title: 'T2: At school', folder: 'T2' },
  ],
  lessons: [
    { id: 10411, theme: 1041, name: 'Lesson 1', folder: 'L1' },
    { id: 10421, theme: 1042, name: 'Lesson 2', folder: 'L2' },
  ],
  slides: [
    {
      id: 104101,
      page: 1,
      name: 'Our street',
      folder: 's1',
      ...at(565, 118),
      theme: 1041,
      lesson: 10411,
      slide: {
        task: 'What is on our street? Tap and say the names.',
        things: ['house', 'tree', 'cat', 'dog', 'bird'],
        ground: 'street',
      },
    },
    {
      id: 104102,
      page: 2,
      name: 'On the bus',
      folder: 's2',
      ...at(562, 280),
      theme: 1041,
      lesson: 10411,
      slide: {
        task: 'Play bus: one pupil drives, the others call out the stops.',
        things: ['bus', 'school', 'market', 'river'],
        ground: 'street',
      },
    },
    {
      id: 104103,
      page: null,
      name: 'Let’s play',
      folder: 's3',
      left: 0,
      top: 0,
      theme: 1041,
      lesson: 10411,
      slide: {
        task: 'Choose a toy. Ask a friend: “Can you play with me?”',
        things: ['kite', 'ball', 'drum', 'puzzle'],
        ground: 'hills',
      },
    },
    {
      id: 104104,
      page: 6,
      name: 'In the classroom',
      folder: 's4',
      ...at(150, 150),
      theme: 1042,
      lesson: 10421,
      slide: {
        task: 'Touch each thing in your classroom and say: “This is a …”',
        things: ['clock', 'chair', 'ruler', 'pencil', 'book'],
        ground: 'room',
      },
    },
  ],
  reviews: [{ theme: 1041, lesson: 10411, folder: 'review', game: { things: ['bus', 'dog', 'cat', 'kite'], ground: 'street' } }],
  notes: [
    {
      theme: 1041,
      lesson: 10411,
      folder: 'teacher-notes',
      texts: [
        'Cho cả lớp nhìn tranh và đoán câu chuyện.',
        'Đọc mẫu hai lần, chỉ vào từng từ.',
        'Mời từng cặp đóng vai và đổi vai.',
        'Khen từng em trước khi sửa lỗi.',
      ],
    },
  ],
};
