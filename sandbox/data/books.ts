/*
 * Holds the content of the books as plain data, in tables keyed by app id: levelled books with
 * pages, lessons and touchable items, read-along stories with their questions, and the tracks of a
 * class CD. Short page plans pass through pages() and sceneOf(), which work out ids, names and
 * picture places, while story scenes are placed by hand. The exam book is computed by ketTests(),
 * and CD tracks are numbered from their order. Everything is built once as the module loads, so
 * constants must stand above the tables that use them; ketTests() can stand below because function
 * declarations are hoisted.
 */
import type { Scene } from '../media/scenes.ts';
import type { Thing } from '../media/things.ts';

/** Something on a page that opens when it is touched: its file lies in the lesson's folder. */
interface PageItem {
  /**
   * In the hand-written books this is the app id, a digit for the kind and a two-digit count: in
   * book 105, 105101 is a slide, 105201 a sound, 105301 a film and 105401 a game. Exam parts build
   * theirs from the lesson id instead.
   */
  id: number;
  /**
   * Counts from the cover as 0, so it agrees with the generated page names: page 6 of book 104 is
   * "Page 6", the classroom with the clock. Null is for a slide that sits on no page; its left and
   * top are then 0.
   */
  page: number | null;
  name: string;
  /**
   * A real folder for slides and games, such as "s1" or "review-1", but a file name with its
   * extension for answer keys, sounds and films, such as "track-1.mp3".
   */
  folder: string;
  /** Place on the page: in percent, or in units of a 483.5 × 690.5 page for the slides of slide books. */
  left: number;
  /**
   * Same unit as left, and nothing in the type tells which one applies. In book 104, left 330 and
   * top 210 are page units, about 68% across and 30% down; in workbook 105, the answer key's 78
   * and 12 are percentages, though it also lies in slides.
   */
  top: number;
  /**
   * Id of an entry in the book's themes, or 0 in a book without themes, such as 105. It is a bare
   * number, so the compiler does not notice an id that matches nothing.
   */
  theme: number;
  /**
   * Id of an entry in the book's lessons, or 0 where there are none. It should agree with the
   * lesson of the page the item sits on: page 6 of book 104 and its slide both have 10421.
   */
  lesson: number;
  /**
   * Set for the slides of book 109 alone, where it runs from 1 to 4 in page order.
   */
  icon?: number;
  things?: Thing[];
}

/**
 * Made by pages() from a PagePlan. The name is generated from the position, while title and text
 * come from the plan.
 */
export interface BookPage {
  id: number;
  name: string;
  title: string;
  text: string;
  scene: Scene;
  /**
   * Theme and lesson are both 0 when the book gives pages() no place function.
   */
  theme: number;
  lesson: number;
}

/**
 * A lesson points up to its theme; themes do not list their lessons.
 */
export interface BookLesson {
  id: number;
  theme: number;
  name: string;
  /**
   * Unique only within its theme: the exam book has a "Listening" folder in each of its five
   * tests, so a path needs the theme's folder as well.
   */
  folder: string;
}

/**
 * The lists refer to each other by id, not by nesting: items, reviews and notes name their theme
 * and lesson. A list a book has no use for is empty, never absent, so readers can loop without a
 * check.
 */
interface LeveledBook {
  /**
   * Empty for the exam book 111 and the presentation 113, which have no printed pages.
   */
  pages: BookPage[];
  /**
   * May be empty, as in workbook 105, and a theme may be without lessons, as in 113.
   */
  themes: { id: number; name: string; title: string; folder: string }[];
  lessons: BookLesson[];
  /** Slides of slide books, answer keys of workbooks and student books. */
  slides: PageItem[];
  audio: PageItem[];
  games: PageItem[];
  videos: PageItem[];
  /** Lessons with a review game and a teacher's note. */
  reviews: { theme: number; lesson: number; folder: string; things: Thing[] }[];
  notes: { theme: number; lesson: number; folder: string }[];
}

/**
 * Title and text are both strings, so swapping them compiles and shows only on the page. The order
 * of things matters too, because sceneOf() places them from left to right.
 */
type PagePlan = [title: string, text: string, ground: Scene['ground'], things: Thing[]];

/**
 * Things that sceneOf() lifts towards the top of a scene. A bird is not among them, so beside the
 * bus it keeps its place in the ordinary row.
 */
const inTheSky: Thing[] = ['sun', 'moon', 'star', 'cloud', 'rain', 'kite'];
/**
 * Looked up by how many things share the page: one gets 0.7, two get 0.46 each, six get 0.2. Entry
 * 0 only fills the place, as a page without things has nothing to size.
 */
const sizes = [0.7, 0.7, 0.46, 0.34, 0.28, 0.23, 0.2];

/** Sets the things of a page beside each other, what flies above what stands. */
const sceneOf = (ground: Scene['ground'], things: Thing[]): Scene => ({
  ground,
  cast: things.map((thing, index) => {
    // The middle of one of n equal columns: two things stand at 0.25 and 0.75, three at about
    // 0.17, 0.5 and 0.83.
    const x = (index + 0.5) / things.length;
    // Seven or more things run past the table and keep the smallest size.
    const size = sizes[things.length] ?? 0.2;
    // Must come before the sky test: on a workbook page the star beside the puzzle stays level
    // with it at 0.5 instead of rising to 0.34.
    if (ground === 'paper') return { thing, x, y: 0.5, size, turn: 0 };
    // Only with one or two things. In "Up with the sun" the sun goes to 0.34 while the chicken, at
    // index 1, stays at 0.54; in a fuller row sky things are staggered like the rest.
    if (inTheSky.includes(thing) && things.length < 3) return { thing, x, y: 0.34, size, turn: 0 };
    // Neighbours alternate in height: the five balls and drums of book 109 stand at 0.64, 0.54,
    // 0.64, 0.54 and 0.64. A lone clock has index 0, so it stands at 0.64. No turn is set here,
    // unlike in the two cases above.
    return { thing, x, y: index % 2 ? 0.54 : 0.64, size };
  }),
});

/**
 * Ids follow from the position: the cover of book 104 is 10401 and "Page 1" is 10402, so inserting
 * a page renumbers those after it, and the page numbers of items must move along. A book has room
 * for a hundred pages before its ids meet those of the next app. The place function gets the same
 * index, cover included: in book 104, index < 5 puts the cover and pages 1 to 4 into the first
 * lesson.
 */
const pages = (
  app: number,
  plan: PagePlan[],
  place: (index: number) => { theme: number; lesson: number } = () => ({ theme: 0, lesson: 0 }),
): BookPage[] =>
  plan.map(([title, text, ground, things], index) => ({
    id: app * 100 + index + 1,
    name: index === 0 ? 'Cover' : `Page ${index}`,
    title,
    text,
    scene: sceneOf(ground, things),
    ...place(index),
  }));

/**
 * Spread first into a book, so that the lists the book does have replace these. The arrays
 * themselves are shared by the books that leave them out, so adding to one in place would show up
 * in the others. It must stand above leveledBooks, whose entries, ketTests() included, read it
 * while the module loads.
 */
const empty = { slides: [], audio: [], games: [], videos: [], reviews: [], notes: [] };

/** Books that a content server keeps by their level, by the app's id. */
export const leveledBooks: Record<number, LeveledBook> = {
  104: {
    ...empty,
    pages: pages(
      104,
      [
        ['Sunny Road', 'Slides for the class', 'road', ['bus', 'bird']],
        ['Good morning!', 'Hello! I am Mai. This is my road.', 'road', ['house', 'cat']],
        ['On the bus', 'The bus is yellow. Hop on!', 'road', ['bus', 'bird']],
        ['At the corner', 'Look left. Look right. Let’s go!', 'hills', ['dog', 'tree']],
        ['My friends', 'This is Nam. He has a new kite.', 'fields', ['kite', 'rabbit']],
        ['At school', 'Welcome to our classroom.', 'hills', ['school', 'bag']],
        ['In the classroom', 'The clock is blue. It is four o’clock.', 'room', ['clock', 'chair']],
        ['Home again', 'Goodbye, bus! See you tomorrow.', 'night', ['house', 'moon']],
      ],
      (index) => (index < 5 ? { theme: 1041, lesson: 10411 } : { theme: 1042, lesson: 10421 }),
    ),
    themes: [
      { id: 1041, name: 'T1', title: 'On the road', folder: 'T1' },
      { id: 1042, name: 'T2', title: 'At school', folder: 'T2' },
    ],
    lessons: [
      { id: 10411, theme: 1041, name: 'Lesson 1', folder: 'L1' },
      { id: 10421, theme: 1042, name: 'Lesson 2', folder: 'L2' },
    ],
    slides: [
      {
        id: 104101,
        page: 1,
        name: 's1',
        folder: 's1',
        left: 120,
        top: 170,
        theme: 1041,
        lesson: 10411,
        things: ['cat', 'house', 'dog', 'bird'],
      },
      {
        id: 104102,
        page: 2,
        name: 's2',
        folder: 's2',
        left: 330,
        top: 210,
        theme: 1041,
        lesson: 10411,
        things: ['bus', 'bird', 'boat', 'kite'],
      },
      {
        id: 104103,
        page: null,
        name: 's3',
        folder: 's3',
        left: 0,
        top: 0,
        theme: 1041,
        lesson: 10411,
        things: ['kite', 'ball', 'drum', 'book'],
      },
      {
        id: 104104,
        page: 6,
        name: 's4',
        folder: 's4',
        left: 240,
        top: 180,
        theme: 1042,
        lesson: 10421,
        things: ['clock', 'chair', 'ruler', 'pencil'],
      },
    ],
    reviews: [{ theme: 1041, lesson: 10411, folder: 'review', things: ['bus', 'dog', 'cat', 'kite'] }],
    notes: [{ theme: 1041, lesson: 10411, folder: 'teacher-notes' }],
  },
  105: {
    ...empty,
    pages: pages(105, [
      ['Workbook', 'Sunny Road · Grade 3', 'paper', ['pencil', 'book']],
      ['Write the words', '1.\u00a0c_t 2.\u00a0d_g 3.\u00a0f_sh 4.\u00a0b_rd', 'paper', ['cat', 'dog', 'fish', 'bird']],
      ['Listen and number', 'Put a number beside each picture.', 'paper', ['apple', 'banana', 'mango']],
      ['Watch and say', 'What do you see in the film?', 'paper', ['screen', 'headphones']],
      ['Play and check', 'How many words do you know?', 'paper', ['puzzle', 'star']],
      ['Draw your road', 'Who lives on your road?', 'paper', ['house', 'tree', 'school']],
      ['I can do it!', 'Colour one star for each thing you can say.', 'paper', ['star', 'star', 'star']],
    ]),
    themes: [],
    lessons: [],
    slides: [{ id: 105101, page: 1, name: 'Answer key', folder: 'answer-1.png', left: 78, top: 12, theme: 0, lesson: 0 }],
    audio: [{ id: 105201, page: 2, name: 'Track 1', folder: 'track-1.mp3', left: 12, top: 12, theme: 0, lesson: 0 }],
    videos: [{ id: 105301, page: 3, name: 'A rainy day', folder: 'film-1.mp4', left: 44, top: 30, theme: 0, lesson: 0 }],
    games: [
      {
        id: 105401,
        page: 4,
        name: 'Review game',
        folder: 'review-1',
        left: 44,
        top: 30,
        theme: 0,
        lesson: 0,
        things: ['apple', 'fish', 'bird', 'mango'],
      },
    ],
  },
  106: {
    ...empty,
    pages: pages(
      106,
      [
        ['Student Book', 'Sunny Road · Grade 3', 'hills', ['school', 'rabbit']],
        ['Hello!', '“Hello, I’m Mai.” “Hi, Mai. I’m Nam.”', 'hills', ['rabbit', 'cat']],
        ['My family', 'This is my grandma. She has a hat.', 'garden', ['hat', 'house']],
        ['My pets', 'I have got a dog and a fish.', 'garden', ['dog', 'fish']],
        ['At the market', 'Can I have a mango, please?', 'fields', ['mango', 'banana', 'bag']],
        ['Let’s sing!', 'Rain, rain, go away!', 'river', ['rain', 'frog']],
      ],
      (index) => (index < 4 ? { theme: 1061, lesson: 10611 } : { theme: 1062, lesson: 10621 }),
    ),
    themes: [
      { id: 1061, name: 'Theme 1', title: 'People and pets', folder: 'Theme1' },
      { id: 1062, name: 'Theme 2', title: 'Out and about', folder: 'Theme2' },
    ],
    lessons: [
      { id: 10611, theme: 1061, name: 'Hello!', folder: 'L1' },
      { id: 10621, theme: 1062, name: 'At the market', folder: 'L2' },
    ],
    audio: [
      { id: 106201, page: 1, name: 'Hello!', folder: 'hello.mp3', left: 10, top: 10, theme: 1061, lesson: 10611 },
      { id: 106202, page: 5, name: 'Rain song', folder: 'rain-song.mp3', left: 10, top: 10, theme: 1062, lesson: 10621 },
    ],
  },
  109: {
    ...empty,
    pages: pages(
      109,
      [
        ['Vui cùng con số', 'Number Fun', 'hills', ['elephant', 'ball']],
        ['Đếm cùng em', 'Có mấy con vịt trên ao?', 'river', ['duck', 'duck', 'duck']],
        ['Nhiều hơn, ít hơn', '3 quả táo > 2 quả chuối', 'garden', ['apple', 'apple', 'apple', 'banana', 'banana']],
        ['Cộng thật nhanh', '2 + 3 = ?', 'hills', ['ball', 'ball', 'drum', 'drum', 'drum']],
        ['Trừ thật khéo', '5 − 2 = ?', 'fields', ['chicken', 'chicken', 'chicken', 'duck', 'duck']],
        ['Chia đều nhé', '6 quả xoài chia cho 3 bạn', 'garden', ['mango', 'mango', 'mango', 'mango', 'mango', 'mango']],
        ['Xem đồng hồ', 'Bây giờ là mấy giờ?', 'room', ['clock']],
        ['Em làm được rồi!', 'Tô màu một ngôi sao cho mỗi bài đúng.', 'night', ['star', 'star']],
      ],
      (index) =>
        index < 3 ? { theme: 1091, lesson: 10911 } : index < 6 ? { theme: 1092, lesson: 10921 } : { theme: 1093, lesson: 10931 },
    ),
    themes: [
      { id: 1091, name: 'Đếm và so sánh', title: 'Chương 1', folder: 'C1' },
      { id: 1092, name: 'Cộng, trừ, chia', title: 'Chương 2', folder: 'C2' },
      { id: 1093, name: 'Thời gian', title: 'Chương 3', folder: 'C3' },
    ],
    lessons: [
      { id: 10911, theme: 1091, name: 'Bài 1', folder: 'B1' },
      { id: 10921, theme: 1092, name: 'Bài 2', folder: 'B2' },
      { id: 10931, theme: 1093, name: 'Bài 3', folder: 'B3' },
    ],
    slides: [
      {
        id: 109101,
        page: 1,
        name: 'Count the ducks',
        folder: 'ducks',
        left: 120,
        top: 180,
        theme: 1091,
        lesson: 10911,
        icon: 1,
        things: ['duck', 'fish', 'frog', 'bird'],
      },
      {
        id: 109102,
        page: 2,
        name: 'More or less',
        folder: 'more',
        left: 300,
        top: 200,
        theme: 1091,
        lesson: 10911,
        icon: 2,
        things: ['apple', 'banana', 'mango', 'rice'],
      },
      {
        id: 109103,
        page: 3,
        name: 'Add the balls',
        folder: 'add',
        left: 120,
        top: 200,
        theme: 1092,
        lesson: 10921,
        icon: 3,
        things: ['ball', 'drum', 'kite', 'bus'],
      },
      {
        id: 109104,
        page: 6,
        name: 'What time is it?',
        folder: 'time',
        left: 240,
        top: 220,
        theme: 1093,
        lesson: 10931,
        icon: 4,
        things: ['clock', 'moon', 'sun', 'star'],
      },
    ],
    reviews: [{ theme: 1091, lesson: 10911, folder: 'review', things: ['apple', 'duck', 'ball', 'star'] }],
    notes: [{ theme: 1091, lesson: 10911, folder: 'teacher-notes' }],
  },
  110: {
    ...empty,
    pages: pages(
      110,
      [
        ['A Market Morning', 'Sunny Road Reader', 'fields', ['hat', 'buffalo']],
        ['Up with the sun', 'Lan and Grandma wake up early.', 'fields', ['sun', 'chicken']],
        ['Down the river', 'They take the boat to the market.', 'river', ['boat', 'hat']],
        ['So many colours!', 'Red, yellow, green. What shall we buy?', 'fields', ['apple', 'mango', 'banana']],
        ['Oh no, rain!', 'Quick, under the hat!', 'river', ['rain', 'hat']],
        ['Lunch for everyone', 'A hot bowl of rice, and a story.', 'room', ['rice', 'cat']],
      ],
      (index) => (index < 3 ? { theme: 1101, lesson: 11011 } : { theme: 1102, lesson: 11021 }),
    ),
    themes: [
      { id: 1101, name: 'Chapter 1', title: 'The way there', folder: 'C1' },
      { id: 1102, name: 'Chapter 2', title: 'At the market', folder: 'C2' },
    ],
    lessons: [
      { id: 11011, theme: 1101, name: 'Morning', folder: 'L1' },
      { id: 11021, theme: 1102, name: 'Market', folder: 'L2' },
    ],
    slides: [
      {
        id: 110101,
        page: 3,
        name: 'What shall we buy?',
        folder: 'buy',
        left: 240,
        top: 160,
        theme: 1102,
        lesson: 11021,
        things: ['mango', 'apple', 'banana', 'fish'],
      },
    ],
  },
  111: ketTests(),
  113: {
    ...empty,
    pages: [],
    themes: [{ id: 1131, name: 'Short vowels', title: 'a, e, i, o, u', folder: 'ShortVowels' }],
    lessons: [],
  },
};

/** Five tests of three skills; speaking has the most parts. */
function ketTests(): LeveledBook {
  // One test has 5 + 6 + 7 = 18 parts, so five tests make 90 slides. The folder is also the key by
  // which a lesson finds its skill again below, so no two skills may share one. Parts must stay
  // below ten, because a part adds a single digit to its lesson's id.
  const skills = [
    { name: 'Listening', folder: 'Listening', parts: 5 },
    { name: 'Reading and Writing', folder: 'ReadingWriting', parts: 6 },
    { name: 'Speaking', folder: 'Speaking', parts: 7 },
  ];
  // Seven sets, as many as the longest skill has parts, so no skill repeats a set within one test.
  const quizzes: Thing[][] = [
    ['clock', 'book', 'bus', 'ball'],
    ['kite', 'drum', 'boat', 'bag'],
    ['apple', 'fish', 'rice', 'mango'],
    ['owl', 'elephant', 'turtle', 'rabbit'],
    ['house', 'school', 'tree', 'lantern'],
    ['pencil', 'ruler', 'chair', 'globe'],
    ['sun', 'rain', 'moon', 'cloud'],
  ];
  // Ids run from 1111 to 1115. They also decide which quiz a part gets, so changing them changes
  // the quizzes.
  const themes = [1, 2, 3, 4, 5].map((test) => ({
    id: 1110 + test,
    name: `Test ${test}`,
    title: `Practice test ${test}`,
    folder: `Test${test}`,
  }));
  // Lessons come out test by test, with the skills in their listed order. The id is the theme's
  // with one digit added: Speaking of Test 2 is 1112 * 10 + 3 = 11123.
  const lessons = themes.flatMap((theme) =>
    skills.map((skill, index) => ({ id: theme.id * 10 + index + 1, theme: theme.id, name: skill.name, folder: skill.folder })),
  );
  // A part adds one more digit: lesson 11123 gives the slides 111231 to 111237.
  const slides = lessons.flatMap((lesson) => {
    // The lesson does not carry its number of parts, so the skill is looked up by folder. It is
    // found each time, since lessons are made from this same list; the fallback to 0 below is for
    // the type checker.
    const skill = skills.find((each) => each.folder === lesson.folder);
    // The theme id shifts the start of the quizzes: Test 1 begins at (0 + 1111) % 7 = 5, the
    // pencil set, and Test 2 at 6. The skill plays no part in this, so Part 1 is the same in all
    // three skills of a test.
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
  // The computed slides have to follow the spread, or the empty list would replace them.
  return { ...empty, pages: [], themes, lessons, slides };
}

/** A sentence of a read-along book; its words and their times come with its sound. */
interface StorySentence {
  /**
   * The page's id with one digit added: 107021 and 107022 are the two sentences of page 10702.
   */
  id: number;
  sound: string;
  /** 1 above, 2 below, 3 in the middle. */
  position: 1 | 2 | 3;
}

/**
 * Serves two kinds of book: in read-along book 107 the inner pages have sentences, while the pages
 * of 108 and 802 have only a title and a scene.
 */
interface StoryPage {
  id: number;
  scene: Scene;
  title?: string;
  /**
   * Comes in addition to the scene, which is required: page 10704 has both.
   */
  video?: string;
  /**
   * Empty on a cover and throughout the page books, never absent.
   */
  sentences: StorySentence[];
}

/**
 * Takes two forms: a choice, with answers to pick from, or a game, with a folder and an empty
 * answers list.
 */
interface StoryQuestion {
  id: number;
  text: string;
  picture?: Thing;
  /** Folder of the page that asks it, for a question game. */
  game?: string;
  answers: string[];
  /**
   * Index into answers, counted from 0: in question 107902 a 1 means "A frog". Reordering the
   * answers means changing it too. For a game question it is 0 and points at nothing.
   */
  right: number;
}

/**
 * Size comes first here, then x and y: boat(0.4, 0.5, 0.66) is a boat of size 0.4 at x 0.5 and y
 * 0.66. All three are numbers, so a mix-up still compiles. The "as const" keeps the type at 'boat'
 * instead of string, which a scene's cast would not accept.
 */
const boat = (size: number, x: number, y: number) => ({ thing: 'boat' as const, x, y, size });

/** Read-along books and page books: the mobile API knows them by their app. */
export const stories: Record<number, { pages: StoryPage[]; questions: StoryQuestion[] }> = {
  107: {
    pages: [
      {
        id: 10701,
        title: 'The Little Boat',
        scene: { ground: 'river', cast: [boat(0.6, 0.5, 0.46), { thing: 'duck', x: 0.16, y: 0.72, size: 0.2 }] },
        sentences: [],
      },
      {
        id: 10702,
        scene: { ground: 'river', cast: [boat(0.4, 0.4, 0.56), { thing: 'house', x: 0.82, y: 0.44, size: 0.3 }] },
        sentences: [
          { id: 107021, sound: 'boat-1.mp3', position: 1 },
          { id: 107022, sound: 'boat-2.mp3', position: 2 },
        ],
      },
      {
        id: 10703,
        scene: { ground: 'river', cast: [boat(0.34, 0.3, 0.6), { thing: 'frog', x: 0.74, y: 0.62, size: 0.36 }] },
        sentences: [{ id: 107031, sound: 'boat-3.mp3', position: 2 }],
      },
      {
        id: 10704,
        scene: { ground: 'night', cast: [boat(0.4, 0.5, 0.66), { thing: 'moon', x: 0.78, y: 0.2, size: 0.26 }] },
        video: 'night.mp4',
        sentences: [{ id: 107041, sound: 'boat-4.mp3', position: 1 }],
      },
      {
        id: 10705,
        scene: {
          ground: 'sea',
          cast: [
            boat(0.44, 0.4, 0.58),
            { thing: 'fish', x: 0.8, y: 0.76, size: 0.24 },
            { thing: 'bird', x: 0.72, y: 0.22, size: 0.2 },
          ],
        },
        sentences: [{ id: 107051, sound: 'boat-5.mp3', position: 2 }],
      },
    ],
    questions: [
      { id: 107901, text: 'What is the boat made of?', picture: 'boat', answers: ['Paper', 'Stone', 'Glass'], right: 0 },
      { id: 107902, text: 'Who says hello to the boat?', answers: ['A cat', 'A frog', 'A buffalo', 'An owl'], right: 1 },
      { id: 107903, text: 'Find what the boat sees at night.', game: 'night-sky', answers: [], right: 0 },
      {
        id: 107904,
        text: 'Where does the little boat arrive?',
        picture: 'fish',
        answers: ['At the market', 'At school', 'At the sea'],
        right: 2,
      },
    ],
  },
  108: {
    pages: [
      {
        id: 10801,
        title: 'My First Atlas',
        scene: { ground: 'sea', cast: [{ thing: 'globe', x: 0.5, y: 0.46, size: 0.66 }] },
        sentences: [],
      },
      {
        id: 10802,
        title: 'Núi và ruộng bậc thang',
        scene: {
          ground: 'fields',
          cast: [
            { thing: 'buffalo', x: 0.3, y: 0.66, size: 0.34 },
            { thing: 'hat', x: 0.72, y: 0.66, size: 0.24 },
          ],
        },
        sentences: [],
      },
      {
        id: 10803,
        title: 'Đồng bằng',
        scene: {
          ground: 'river',
          cast: [
            { thing: 'duck', x: 0.3, y: 0.72, size: 0.26 },
            { thing: 'house', x: 0.74, y: 0.5, size: 0.34 },
          ],
        },
        sentences: [],
      },
      {
        id: 10804,
        title: 'Thành phố',
        scene: {
          ground: 'road',
          cast: [
            { thing: 'bus', x: 0.34, y: 0.66, size: 0.34 },
            { thing: 'school', x: 0.74, y: 0.48, size: 0.38 },
          ],
        },
        sentences: [],
      },
      {
        id: 10805,
        title: 'Biển và đảo',
        scene: { ground: 'sea', cast: [boat(0.4, 0.36, 0.56), { thing: 'turtle', x: 0.76, y: 0.76, size: 0.26 }] },
        sentences: [],
      },
      {
        id: 10806,
        title: 'Bầu trời của em',
        scene: {
          ground: 'night',
          cast: [
            { thing: 'rocket', x: 0.34, y: 0.44, size: 0.44, turn: 16 },
            { thing: 'moon', x: 0.74, y: 0.3, size: 0.32 },
          ],
        },
        sentences: [],
      },
    ],
    questions: [],
  },
  802: {
    pages: [
      {
        id: 80201,
        title: 'Tiny Farm',
        scene: { ground: 'fields', cast: [{ thing: 'house', x: 0.5, y: 0.46, size: 0.56 }] },
        sentences: [],
      },
      {
        id: 80202,
        title: 'Chicken',
        scene: { ground: 'fields', cast: [{ thing: 'chicken', x: 0.5, y: 0.56, size: 0.66 }] },
        sentences: [],
      },
      {
        id: 80203,
        title: 'Duck',
        scene: { ground: 'river', cast: [{ thing: 'duck', x: 0.5, y: 0.58, size: 0.66 }] },
        sentences: [],
      },
      {
        id: 80204,
        title: 'Buffalo',
        scene: { ground: 'fields', cast: [{ thing: 'buffalo', x: 0.5, y: 0.56, size: 0.66 }] },
        sentences: [],
      },
    ],
    questions: [],
  },
};

/** Tracks of the class CD: twelve short ones, and a long one to try seeking. Times in seconds. */
export const classCD: Record<number, { id: number; name: string; file: string; seconds: number }[]> = {
  112: [
    ['Hello, Sunny Road', 8],
    ['The bus song', 9],
    ['One, two, three', 7],
    ['My cat and my dog', 8],
    ['Rain, rain, go away', 10],
    ['At the market', 8],
    ['Colours chant', 6],
    ['Clap your hands', 7],
    ['Happy birthday, Nam', 9],
    ['Under the moon', 11],
    ['The frog in the pond', 8],
    ['Goodbye, bus', 7],
    ['A walk to school', 95],
  ].map(([name, seconds], index) => ({
    id: 112001 + index,
    name: `Track ${String(index + 1).padStart(2, '0')} - ${name}`,
    file: `Track ${String(index + 1).padStart(2, '0')}.wav`,
    seconds: Number(seconds),
  })),
};
