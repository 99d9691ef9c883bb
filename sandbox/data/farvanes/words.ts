/*
 * Builds the vocabulary of the course from a table of plain rows, one list for each unit. `toWord`
 * turns a row into a record with its sound and picture addresses, `firstIds` gives the number at
 * which each unit starts, and the two exports offer the same records grouped by unit and as one
 * list. Ids run through the whole course, from 1 to 47, and come from position alone. The lists
 * stand in the same order as the rows of `units.ts`, and nothing but that order ties a list to its
 * unit.
 */
import type { Thing } from '../../media/things.ts';

/**
 * The six columns are plain strings taken by position, so two of them swapped in a row still
 * compile and only show up as a wrong text in the app. The word itself is also the key for its
 * sound and its drawing, so changing its spelling changes both addresses.
 */
type Row = [word: string, form: string, phonetic: string, vietnamese: string, meaning: string, example: string];

/** The words of each unit, in the order of the units. */
const rows: Row[][] = [
  [
    ['book', 'n', '/bʊk/', 'quyển sách', 'pages with words and pictures that you read', 'This book is about the sea.'],
    ['pencil', 'n', '/ˈpensl/', 'bút chì', 'a thin thing that you write and draw with', 'May I borrow your pencil?'],
    ['ruler', 'n', '/ˈruːlə/', 'thước kẻ', 'a straight thing that you draw lines with', 'My ruler is thirty centimetres long.'],
    [
      'school bag',
      'n',
      '/ˈskuːl bæɡ/',
      'cặp sách',
      'a bag in which you carry your books to school',
      'My school bag is heavy today.',
    ],
    [
      'chair',
      'n',
      '/tʃeə/',
      'cái ghế',
      'a thing with a back and four legs that you sit on',
      'Please put your chair under the table.',
    ],
    ['school', 'n', '/skuːl/', 'trường học', 'the place where children go to learn', 'Our school has a big garden.'],
    ['clock', 'n', '/klɒk/', 'đồng hồ', 'a thing that shows the time', 'The clock says half past seven.'],
    ['globe', 'n', '/ɡləʊb/', 'quả địa cầu', 'a ball with a map of the world on it', 'Can you find Vietnam on the globe?'],
    ['ball', 'n', '/bɔːl/', 'quả bóng', 'a round thing that you throw, kick or hit', 'Throw the ball to me!'],
    ['hello', 'exclamation', '/həˈləʊ/', 'xin chào', 'a word that you say when you meet somebody', 'Hello, Mai! How are you?'],
  ],
  [
    ['bus', 'n', '/bʌs/', 'xe buýt', 'a big vehicle that takes many people through the town', 'We go to town by bus.'],
    ['house', 'n', '/haʊs/', 'ngôi nhà', 'a building in which a family lives', 'Their house has a red roof.'],
    ['hat', 'n', '/hæt/', 'cái nón', 'a thing that you wear on your head', 'Wear a hat when the sun is strong.'],
    ['lantern', 'n', '/ˈlæntən/', 'đèn lồng', 'a light that you can carry or hang up', 'A lantern hangs in front of every shop.'],
    ['kite', 'n', '/kaɪt/', 'con diều', 'a toy on a long string that flies in the wind', 'The kite is higher than the trees.'],
    ['boat', 'n', '/bəʊt/', 'con thuyền', 'a thing in which you travel on water', 'A small boat crosses the river.'],
    ['bird', 'n', '/bɜːd/', 'con chim', 'an animal with wings and feathers', 'A bird sings on the roof.'],
    [
      'elephant',
      'n',
      '/ˈelɪfənt/',
      'con voi',
      'a very big grey animal with a long nose',
      'The elephant picks up a banana with its nose.',
    ],
    [
      'puzzle',
      'n',
      '/ˈpʌzl/',
      'trò chơi ghép hình',
      'a picture in many pieces that you put together',
      'One piece of the puzzle is missing.',
    ],
    [
      "o'clock",
      'adv',
      '/əˈklɒk/',
      'giờ đúng',
      'a word that you say after the number of a full hour',
      "The shop opens at nine o'clock.",
    ],
  ],
  [
    [
      'buffalo',
      'n',
      '/ˈbʌfələʊ/',
      'con trâu',
      'a big strong animal with horns that works in the fields',
      'The buffalo rests in the water.',
    ],
    ['chicken', 'n', '/ˈtʃɪkɪn/', 'con gà', 'a bird that lives on a farm and lays eggs', 'The chicken has laid an egg.'],
    ['duck', 'n', '/dʌk/', 'con vịt', 'a bird that swims and says "quack"', 'A duck and her children cross the yard.'],
  ],
  [
    ['cat', 'n', '/kæt/', 'con mèo', 'a small soft animal that likes to catch mice', 'The cat sleeps on my bed.'],
    ['dog', 'n', '/dɒɡ/', 'con chó', 'an animal that guards the house and likes to play', 'Our dog runs to the door.'],
    ['rabbit', 'n', '/ˈræbɪt/', 'con thỏ', 'a small animal with long ears', 'The rabbit eats a carrot.'],
  ],
  [
    ['flower', 'n', '/ˈflaʊə/', 'bông hoa', 'the colourful part of a plant', 'This flower opens in the morning.'],
    ['tree', 'n', '/triː/', 'cái cây', 'a tall plant with a trunk and leaves', 'We sit in the shade of the tree.'],
    ['frog', 'n', '/frɒɡ/', 'con ếch', 'a small green animal that jumps and swims', 'The frog jumps into the pond.'],
  ],
  [
    ['lotus', 'n', '/ˈləʊtəs/', 'hoa sen', 'a pink or white flower that grows in water', 'The lotus grows out of the mud.'],
    ['fish', 'n', '/fɪʃ/', 'con cá', 'an animal that lives in water and cannot walk', 'A fish jumps out of the lake.'],
    ['turtle', 'n', '/ˈtɜːtl/', 'con rùa', 'a slow animal that carries a hard shell', 'The turtle is older than my grandfather.'],
  ],
  [
    ['moon', 'n', '/muːn/', 'mặt trăng', 'the big round light in the night sky', 'The moon is full tonight.'],
    ['star', 'n', '/stɑː/', 'ngôi sao', 'a small point of light in the night sky', 'I can see the first star.'],
    ['owl', 'n', '/aʊl/', 'con cú', 'a bird with big eyes that wakes at night', 'An owl calls from the old tree.'],
  ],
  [
    ['sun', 'n', '/sʌn/', 'mặt trời', 'the star that gives us light and warmth by day', 'The sun rises behind the hills.'],
    ['cloud', 'n', '/klaʊd/', 'đám mây', 'a white or grey shape in the sky', 'That cloud looks like a sheep.'],
    ['rain', 'n', '/reɪn/', 'mưa', 'water that falls from the sky', 'The rain is good for the rice.'],
  ],
  [
    ['flask', 'n', '/flɑːsk/', 'bình thí nghiệm', 'a glass bottle that scientists use', 'The water in the flask turns blue.'],
    [
      'magnifier',
      'n',
      '/ˈmæɡnɪfaɪə/',
      'kính lúp',
      'a glass that makes small things look big',
      'Look at the ant through the magnifier.',
    ],
    ['rocket', 'n', '/ˈrɒkɪt/', 'tên lửa', 'a machine that flies into space', 'The rocket leaves the earth.'],
  ],
  [
    ['drum', 'n', '/drʌm/', 'cái trống', 'a round instrument that you hit', 'The school drum calls us to class.'],
    [
      'headphones',
      'n',
      '/ˈhedfəʊnz/',
      'tai nghe',
      'things on your ears through which only you hear the music',
      'She listens to the song with headphones.',
    ],
    [
      'screen',
      'n',
      '/skriːn/',
      'màn hình',
      'the flat part on which you see a film',
      'The film begins, and the screen lights up.',
    ],
  ],
  [
    ['apple', 'n', '/ˈæpl/', 'quả táo', 'a round red or green fruit', 'An apple is a good snack.'],
    ['banana', 'n', '/bəˈnɑːnə/', 'quả chuối', 'a long yellow fruit', 'The monkey wants the banana.'],
    ['mango', 'n', '/ˈmæŋɡəʊ/', 'quả xoài', 'a sweet yellow fruit with a big stone', 'This mango smells sweet.'],
  ],
];

/** Of a file: "school bag" is "school-bag". */
const nameOf = (word: string) => word.replace(/[^a-z]+/g, '-');

/** Words that are shown by a drawing of another name, or by none. */
const drawnAs: Record<string, Thing | null> = { 'school bag': 'bag', hello: null, "o'clock": null };

/**
 * The id is handed in because a row does not know its place in the course. The sound address goes
 * through `nameOf`, which makes one hyphen of each run of characters other than a to z: "o'clock"
 * becomes `/sounds/o-clock.mp3`. A capital letter would turn into a hyphen as well, so words are
 * written in small letters.
 */
const toWord = ([word, word_form, phonetic, word_vi, meaning, example]: Row, id: number) => {
  // `in` asks whether the word has an entry, not whether the entry has a value. With `??` the null
  // of "hello" would fall through to the word itself and give the address of a picture called
  // "hello"; here it stays null and `image_url` becomes an empty string. The cast switches off the
  // check against `Thing`, so a new word without a drawing of the same name needs its own entry in
  // `drawnAs`.
  const thing = word in drawnAs ? drawnAs[word] : (word as Thing);
  return {
    id,
    word,
    word_form,
    phonetic,
    word_vi,
    meaning,
    example,
    audio_url: `/sounds/${nameOf(word)}.mp3`,
    image_url: thing ? `/pictures/${thing}.svg` : '',
  };
};
/**
 * Taken from what `toWord` returns, so a field added or renamed there changes this type and
 * whatever is typed with it.
 */
export type CourseWord = ReturnType<typeof toWord>;

/**
 * For each unit, 1 plus the number of words in the units before it. The first unit has nothing
 * before it and starts at 1; the third follows two lists of ten and starts at 1 + 10 + 10 = 21. A
 * word added to one unit therefore moves the ids of all later units, which matters wherever an id
 * has been stored.
 */
const firstIds = rows.map((_, unit) => rows.slice(0, unit).reduce((sum, each) => sum + each.length, 1));

/**
 * A word's id is the start of its unit plus its place in the list: "dog", at index 1 of the unit
 * that starts at 24, gets 25. The fallback 0 never comes into play, since `firstIds` is made from
 * the same rows.
 */
export const wordsByUnit: CourseWord[][] = rows.map((each, unit) =>
  each.map((row, index) => toWord(row, (firstIds[unit] ?? 0) + index)),
);
/**
 * Holds the very objects of `wordsByUnit`, not copies, so a change to one is seen through both. As
 * ids start at 1 without gaps, the word with id n stands at index n - 1.
 */
export const courseWords: CourseWord[] = wordsByUnit.flat();
