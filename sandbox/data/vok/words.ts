/*
 * Builds the word records for flashcards and groups them into topics. `word` and `meaning` turn
 * short arguments into full records, the two lists use them, and wordTopics gathers the lists for
 * the lessons and for spokenWords.
 */
import { picture, voice } from './files.ts';

interface Meaning {
  translate: string;
  typeLabel: string;
  sentences: string[];
}

export interface Word {
  id: number;
  word: string;
  image: string;
  audio: string;
  /**
   * Pronunciation is one text or a list of them: tomato has two.
   */
  content: { vn: Meaning[]; grammar: { pronunciation: string | string[]; plural: string } }[];
}

/** How a file of the word is named: "sticky rice" is "sticky-rice", "don't" is "dont". */
export const fileName = (word: string) => word.toLowerCase().replaceAll(' ', '-').replaceAll("'", '');

/**
 * Picture and sound get the same name from `fileName`, so two texts that give one name would share
 * their files. Content has one entry, however many meanings the word has.
 */
export const word = (id: number, text: string, pronunciation: string | string[], vn: Meaning[], plural = ''): Word => ({
  id,
  word: text,
  image: picture(fileName(text)),
  audio: voice(fileName(text)),
  content: [{ vn, grammar: { pronunciation, plural } }],
});

/**
 * Takes the sentences as loose arguments, so a word with two meanings, like orange, stays short.
 */
const meaning = (translate: string, typeLabel: string, ...sentences: string[]): Meaning => ({ translate, typeLabel, sentences });

/** What the flashcards of the first lesson show. */
export const marketWords = [
  word(
    411,
    'market',
    ['ˈmɑːkɪt'],
    [meaning('chợ', 'noun', 'The market opens at six in the morning.', 'Grandma meets her friends at the market.')],
  ),
  word(412, 'basket', ['ˈbɑːskɪt'], [meaning('cái giỏ', 'noun', 'Put the eggs in the basket.', 'My basket is full of fruit.')]),
  word(
    413,
    'sticky rice',
    ['ˈstɪki raɪs'],
    [meaning('xôi', 'noun', 'Sticky rice is my favourite breakfast.', 'She wraps the sticky rice in a green leaf.')],
  ),
  word(
    414,
    'mango',
    ['ˈmæŋɡəʊ'],
    [meaning('quả xoài', 'noun', 'This mango smells sweet.', 'Can I have a mango, please?')],
    'mangoes',
  ),
  word(415, "don't", ['dəʊnt'], [meaning('đừng, không', 'verb', "Don't run near the stalls!", "I don't like onions.")]),
  word(
    416,
    'orange',
    ['ˈɒrɪndʒ'],
    [meaning('quả cam', 'noun', 'An orange is full of juice.'), meaning('màu cam', 'adjective', 'Her new umbrella is orange.')],
    'oranges',
  ),
];

/**
 * Not exported: other modules reach these words through wordTopics.
 */
const kitchenWords = [
  word(
    421,
    'apple',
    'ˈæpl',
    [meaning('quả táo', 'noun', 'Apples grow on trees. I like apples.', 'An apple fell on my head.')],
    'apples',
  ),
  word(422, 'apple pie', 'ˌæpl ˈpaɪ', [
    meaning('bánh táo', 'noun', 'The apple pie is still warm.', 'Mum bakes an apple pie on Sundays.'),
  ]),
  word(
    423,
    'tomato',
    ['təˈmɑːtəʊ', 'təˈmeɪtəʊ'],
    [meaning('quả cà chua', 'noun', 'Cut the tomato into four pieces.', 'A red tomato is a sweet tomato.')],
    'tomatoes',
  ),
  word(
    424,
    'bowl',
    'bəʊl',
    [meaning('cái bát', 'noun', 'Would you like a bowl of soup?', 'The cat sleeps in the big bowl.')],
    'bowls',
  ),
];

/**
 * Lessons choose topics by these ids in their extras, so a changed id must change there too, or
 * extraData drops the topic without an error. The order here is also the order in extraData.
 */
export const wordTopics = [
  {
    id: 41,
    name: 'At the market',
    description: 'Fruit, baskets and a good breakfast',
    image: picture('market'),
    words: marketWords,
  },
  {
    id: 42,
    name: 'In the kitchen',
    description: 'What cooks and hungry children need',
    image: picture('bowl'),
    words: kitchenWords,
  },
];
