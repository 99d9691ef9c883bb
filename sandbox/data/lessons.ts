/*
 * Turns compact tuples into the themes, lessons and games of three picture-game apps, keyed by app
 * id. Each app's plan goes through `themes` once, when the module loads; that step names the tuple
 * fields and adds ids and a version. `findColour` builds the tuple for a colour question, which
 * then passes through `themes` like the hand-written ones. Ids come from positions, so the order
 * of the entries is part of the data: an entry put in the middle renumbers those after it.
 */
import type { Ground } from '../media/scenes.ts';
import type { Thing } from '../media/things.ts';

interface Game {
  id: number;
  name: string;
  /**
   * Written by hand, not derived from the name, and passed on exactly as given. Some hold blanks,
   * such as `pick the fruit`, so an address built from one needs encoding.
   */
  folder: string;
  /** Names the icon that the app draws for it. */
  icon: string;
  /** What it asks for; the first two are the right answers. Nothing for a video. */
  things: Thing[];
  /** Asked first, in place of where the first thing is. */
  question?: string;
  /** Where it is played. */
  ground?: Ground;
}

export interface Lesson {
  id: number;
  name: string;
  folder: string;
  games: Game[];
}

interface LessonTheme {
  id: number;
  name: string;
  title: string;
  folder: string;
  version: number;
  /**
   * May be empty: the Starters theme has no lessons, yet it still takes its place in the numbering
   * as 1013.
   */
  lessons: Lesson[];
}

/**
 * Name, folder and icon are plain strings, so the compiler won't notice if two of them are
 * swapped; only their position tells them apart. The last element is typed with `question` and
 * `ground` alone, because it is spread over the finished game and could otherwise replace its id
 * or name.
 */
type GamePlan = [name: string, folder: string, icon: string, things: Thing[], more?: Pick<Game, 'question' | 'ground'>];
type LessonPlan = [name: string, folder: string, games: GamePlan[]];

/** Only the first thing has the colour. */
const findColour = (colour: string, icon: string, ...things: Thing[]): GamePlan => [
  `What is ${colour}?`,
  `what-is-${colour}`,
  icon,
  things,
  { question: `What is ${colour}?` },
];

/** Ids are built from the app's, so that no two apps share one: theme 1011, its first lesson 10111, its first game 101111. */
function themes(app: number, plan: { name: string; title: string; folder: string; lessons: LessonPlan[] }[]): LessonTheme[] {
  return plan.map(({ name, title, folder, lessons }, themeIndex) => {
    // Positions count from 1, and there is room for ten entries on each level. An eleventh theme
    // of app 101 would get 1010 + 11 = 1021, which is the first theme of app 102.
    const theme = app * 10 + themeIndex + 1;
    return {
      id: theme,
      name,
      title,
      folder,
      version: 3,
      lessons: lessons.map(([lessonName, lessonFolder, games], lessonIndex) => {
        // The same step one level down: `Blue and green` is second in theme 8011, so it gets 80110
        // + 2 = 80112, and its second game, the one for blue, gets 801122.
        const lesson = theme * 10 + lessonIndex + 1;
        // A game without a fifth element, such as `Sun and rain`, has `more` undefined. Spreading
        // that adds nothing, so `question` and `ground` are then absent from the game.
        return {
          id: lesson,
          name: lessonName,
          folder: lessonFolder,
          games: games.map(([gameName, gameFolder, icon, things, more], gameIndex) => ({
            id: lesson * 10 + gameIndex + 1,
            name: gameName,
            folder: gameFolder,
            icon,
            things,
            ...more,
          })),
        };
      }),
    };
  });
}

/** Lesson apps and their games, by the app's id. */
export const lessonApps: Record<number, LessonTheme[]> = {
  101: themes(101, [
    {
      name: 'Theme 1',
      title: 'My animals',
      folder: 'Theme1',
      lessons: [
        [
          '1A',
          '1A',
          [
            ['Find the pet', 'find-the-pet', 'lookandfind.png', ['cat', 'dog', 'rabbit', 'turtle'], { ground: 'garden' }],
            ['Who is it?', 'who-is-it', 'listenandfind.png', ['duck', 'frog', 'fish', 'bird'], { ground: 'pond' }],
          ],
        ],
        [
          '1B',
          '1B',
          [['On the farm', 'on-the-farm', 'lookandfind.png', ['buffalo', 'chicken', 'duck', 'elephant'], { ground: 'fields' }]],
        ],
      ],
    },
    {
      name: 'Theme 2',
      title: 'My school day',
      folder: 'Theme2',
      lessons: [
        [
          '2A',
          '2A',
          [
            ['In my bag', 'in-my-bag', 'lookandfind.png', ['pencil', 'ruler', 'book', 'bag'], { ground: 'room' }],
            [
              'In the classroom',
              'in-the-classroom',
              'listenandfind.png',
              ['chair', 'clock', 'globe', 'school'],
              { ground: 'room' },
            ],
            ['Snack time', 'snack-time', 'listenandspell.png', ['apple', 'banana', 'mango', 'rice'], { ground: 'room' }],
            ['A school morning', 'a-school-morning', 'video.png', []],
          ],
        ],
      ],
    },
    { name: 'Starters', title: 'Before we begin', folder: 'Starters', lessons: [] },
  ]),
  102: themes(102, [
    {
      name: 'Theme 1',
      title: 'In the garden',
      folder: 'Garden',
      lessons: [
        [
          'Seeds',
          'Seeds',
          [
            ['Plant a word', 'plant-a-word', 'game.png', ['flower', 'tree', 'pot', 'can'], { ground: 'garden' }],
            ['Rain or sun?', 'rain-or-sun', 'game.png', ['rain', 'sun', 'cloud', 'moon'], { ground: 'hills' }],
          ],
        ],
        [
          'Visitors',
          'Visitors',
          [
            ['Who comes by?', 'who-comes-by', 'game.png', ['bird', 'frog', 'rabbit', 'cat'], { ground: 'garden' }],
            ['At the pond', 'at-the-pond', 'game.png', ['lotus', 'fish', 'duck', 'turtle'], { ground: 'pond' }],
          ],
        ],
        [
          'Harvest day',
          'Harvest day',
          [
            ['Pick the fruit', 'pick the fruit', 'game.png', ['mango', 'apple', 'banana', 'flower'], { ground: 'garden' }],
            ['To the market', 'to the market', 'game.png', ['hat', 'bag', 'bus', 'boat'], { ground: 'market' }],
          ],
        ],
      ],
    },
  ]),
  801: themes(801, [
    {
      name: 'Theme 1',
      title: 'Colours',
      folder: 'Colours',
      lessons: [
        ['Red and yellow', 'Red-and-yellow', [findColour('red', 'lookandfind.png', 'apple', 'banana', 'frog', 'bird')]],
        [
          'Blue and green',
          'Blue-and-green',
          [
            findColour('green', 'lookandfind.png', 'frog', 'sun', 'bird', 'banana'),
            findColour('blue', 'listenandfind.png', 'bird', 'banana', 'frog', 'apple'),
          ],
        ],
        ['Black and white', 'Black-and-white', [findColour('white', 'lookandfind.png', 'cloud', 'mango', 'frog', 'apple')]],
        ['My rainbow', 'My-rainbow', [['Sun and rain', 'sun-and-rain', 'lookandfind.png', ['sun', 'rain', 'bus', 'chair']]]],
      ],
    },
  ]),
};
