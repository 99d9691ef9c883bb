/*
 * Spells out the entries that need more than a row of words.ts can hold: several senses, idioms,
 * phrasal verbs, labels, cross-references and note boxes. The helpers of write.ts fill in the
 * repeated parts of senses, examples and references, so the literals show what differs. In a note
 * box the nesting runs from Examples to Sentences to Sentence, and that last one holds styled
 * runs, a table or references. Everything is built once, when the module loads, and reaches the
 * package through the list at the end, which entries.ts puts behind the short rows.
 */
import { type Entry, example, inColor, numbered, reference, sense } from './write.ts';

/** Entries in which every part of the dictionary's format can be seen. */

const bath: Entry = {
  head: 'bath',
  class: 'noun',
  vi: ['bồn tắm', 'việc tắm'],
  picture: 'bath.png',
  content: {
    Phonetic: ['bɑːθ', 'bæθ'],
    Geo: ['BrE'],
    Help: ['♦', 'The plural is said bɑːðz in British English.'],
    Meanings: numbered([
      sense(
        'a long container that you fill with water and sit in to wash your whole body',
        'bồn tắm',
        'The duck is swimming in the bath!',
        { Grammars: ['countable'] },
      ),
      sense('the act of washing your whole body in water', 'việc tắm, sự tắm rửa', 'Grandpa has a bath every evening.', {
        Grammars: ['countable', 'usually singular'],
      }),
    ]),
    CrossRefs: [reference('run', 'asee also', 'v'), reference('ice', undefined, 'n')],
    PhrasalVerb: [
      {
        Pv: 'bathe in something',
        StrE: 'to sit or lie in water or another liquid',
        StrV: 'ngâm mình trong cái gì',
        Examples: [example('The queen in the story bathes in milk.')],
      },
    ],
    Idioms: [
      {
        Id: 'an early bath',
        Registers: ['informal'],
        StrE: 'if a player takes an early bath, he or she has to leave the game before it ends',
        StrV: 'phải rời sân sớm',
        Examples: [example('Two yellow cards, and he took an early bath.')],
      },
    ],
    Derivatives: [{ Derivative: 'bathtub', Pos: 'noun', Grammar: 'C', Examples: [example('The cat sleeps in the bathtub.')] }],
  },
  box: [
    {
      TypeE: 'Which Word?',
      Title: 'bath X shower',
      TitleV: 'bồn tắm X vòi sen',
      Examples: [
        {
          Sentences: [
            { Sentence: { Txt: [inColor('■'), inColor('bath', { IsBold: 'True' }), inColor(' You sit in the water.')] } },
            { Sentence: { Txt: [{ Str: '♦ I read comics in the bath.', IsItalic: 'True' }] } },
          ],
        },
        {
          Sentences: [
            { Sentence: { Txt: [inColor('■'), inColor('shower', { IsBold: 'True' }), inColor(' You stand under the water.')] } },
            { Sentence: { Txt: [{ Str: '♦ A shower takes only five minutes.', IsItalic: 'True' }] } },
            { Sentence: { Refs: [{ RefWord: ['water'] }] } },
          ],
        },
      ],
    },
    {
      TypeE: 'Vocabulary Building',
      Title: 'In the bathroom',
      TitleV: 'Trong phòng tắm',
      Examples: [
        {
          Sentences: [
            {
              Sentence: {
                Table: [
                  {
                    Row: [
                      { Str: 'Thing', IsBold: 'True' },
                      { Str: 'Tiếng Việt', IsBold: 'True' },
                      { Str: 'Use', IsBold: 'True' },
                    ],
                  },
                  { Row: [{ Str: 'soap' }, { Str: 'xà phòng' }, { Str: 'to wash' }] },
                  { Row: [{ Str: 'towel' }, { Str: 'khăn tắm' }, { Str: 'to dry' }] },
                  { Row: [{ Str: 'mirror' }, { Str: 'gương' }, { Str: 'to look' }] },
                ],
              },
            },
          ],
        },
      ],
    },
    {
      TypeE: 'Collocations',
      Headword: 'bath',
      Title: 'Having a bath',
      TitleV: 'Đi tắm',
      Examples: [
        {
          Sentences: [
            { Sentence: { Txt: [inColor('Before and after', { FontSize: 16 })] } },
            {
              Sentence: {
                Table: [
                  { Row: [{ Str: 'run a bath' }, { Str: 'xả nước vào bồn' }] },
                  { Row: [{ Str: 'get out of the bath' }, { Str: 'ra khỏi bồn tắm' }] },
                ],
              },
            },
          ],
        },
      ],
      Refs: [{ RefNote: 'You also need ', RefWord: ['soap', 'towel'] }],
      Patterns: [
        { Txt: [{ Str: 'have', IsBold: 'True' }, { Str: ' a bath' }] },
        { Txt: [{ Str: 'a ' }, { Str: 'hot', IsItalic: 'True' }, { Str: ' bath' }] },
      ],
    },
    {
      TypeE: 'Language Bank',
      Title: 'Talking about washing',
      Examples: [{ Sentences: [{ Sentence: { Txt: [{ Str: 'It is time for a bath.' }] } }] }],
    },
  ],
};

/**
 * The four phrasal verbs differ in shape on purpose of coverage: "take off" has numbered Meanings
 * of its own, "take after somebody" has one StrE and StrV with Examples, "take something back"
 * adds DcE and DcV to these, and "take up something" has nothing but Cm runs. Code that reads a
 * PhrasalVerb can't count on StrE, Meanings or Examples being there. Numbers start again inside a
 * phrasal verb: the entry's senses are "1" to "3", those of "take off" are "1" and "2". In
 * IrrFormGroup the written form stands between "#b-" and "-b#", with its pronunciation behind.
 */
const take: Entry = {
  head: 'take',
  class: 'verb',
  vi: ['mang theo', 'cầm, lấy', 'mất (thời gian)'],
  content: {
    Phonetic: ['teɪk'],
    IrrFormGroup: ['#b-took-b# tʊk', '#b-taken-b# ˈteɪkən'],
    Meanings: numbered([
      sense('to carry something with you from one place to another', 'mang theo', 'Take an umbrella: it looks like rain.', {
        ComplementFrame: '(~ something)',
      }),
      sense('to put your hands around something and hold it', 'cầm, lấy', 'She took my hand and we crossed the road.'),
      sense('to need a certain amount of time', 'mất (thời gian)', 'It takes ten minutes to walk to school.'),
    ]),
    Idioms: [
      {
        Id: 'take it easy',
        Registers: ['informal'],
        StrE: 'to relax and not work too hard',
        StrV: 'thư giãn, cứ từ từ',
        Examples: [example('The exams are over, so take it easy!')],
      },
      {
        Id: 'take turns',
        StrE: 'if people take turns, they do something one after the other',
        StrV: 'thay phiên nhau',
        Examples: [example('We have one bike, so we take turns.')],
      },
      {
        Id: 'take your time',
        StrE: 'to use as much time as you need',
        StrV: 'cứ thong thả',
        Examples: [example("Take your time. The bus isn't here yet.")],
      },
    ],
    PhrasalVerb: [
      {
        Pv: 'take off',
        Meanings: numbered([
          sense('(of a plane) to leave the ground', 'cất cánh', 'Our plane took off at sunrise.'),
          sense('to remove something that you wear', 'cởi ra, tháo ra', 'Please take off your shoes at the door.', {
            CrossRefs: [reference('hat', 'asee also', 'n')],
          }),
        ]),
      },
      {
        Pv: 'take after somebody',
        StrE: 'to look or behave like an older person in your family',
        StrV: 'giống ai (trong gia đình)',
        Examples: [example('Lan takes after her grandmother: they both sing all day.')],
      },
      {
        Pv: 'take something back',
        DcE: 'to a shop',
        StrE: 'to return something that you have bought',
        DcV: 'đến cửa hàng',
        StrV: 'trả lại hàng đã mua',
        Examples: [example('The torch was broken, so we took it back.')],
      },
      {
        Pv: 'take up something',
        Cm: [
          inColor('Take up', { IsBold: 'True' }),
          inColor('is used for hobbies: you can take up chess, drawing or the flute.', { IsItalic: 'True' }),
        ],
      },
    ],
  },
};

/**
 * A lone sense goes in without numbered(), so its DefNumber stays the empty string that sense()
 * sets. Its two references differ in Type: "dangerous" has "o", while "risky" has none and also
 * has no entry in the dictionary, so a reader of CrossRefs must cope with a missing Type and with
 * a target that leads nowhere. In the box, inColor colours just the "■" that begins a definition;
 * the runs after it carry no Color, unlike those of the first box of "bath", where the definition
 * is coloured too.
 */
const safe: Entry = {
  head: 'safe',
  class: 'adjective',
  vi: ['an toàn'],
  content: {
    Phonetic: ['seɪf'],
    Meanings: [
      sense('not in danger; not likely to hurt you', 'an toàn', 'The kitten is safe in its basket.', {
        CrossRefs: [reference('dangerous', 'o', 'adj'), reference('risky', undefined, 'adj')],
      }),
    ],
  },
  box: [
    {
      TypeE: 'Language Bank',
      Headword: 'safe',
      Title: 'Telling people to be careful',
      LgBSubheadE: 'On the road and at home',
      LgBSubheadV: 'Trên đường và ở nhà',
      Examples: [
        {
          Sentences: [
            { Sentence: { Txt: [inColor('■'), { Str: 'Look out!', IsBold: 'True' }, { Str: ' A motorbike is coming.' }] } },
            { Sentence: { Txt: [inColor('■'), { Str: 'Be careful', IsBold: 'True' }, { Str: ' with that knife.' }] } },
            { Sentence: { Txt: [inColor('■'), { Str: 'Mind', IsBold: 'True' }, { Str: ' the step.' }] } },
          ],
        },
      ],
      Refs: [{ RefNote: 'The opposite is ', RefWord: ['dangerous'] }],
    },
  ],
};

/**
 * This entry has no Meanings at its top level: its senses sit in the Definitions of two Shortcuts
 * groups, so code that reads Meanings alone finds nothing here. The numbers run on across the
 * groups, and that is done by hand. The first group gets "1" and "2" from numbered(), and the
 * second passes 3 as its start, so its sense gets String(3 + 0), "3". Whoever adds a sense to the
 * first group must raise that 3 to 4, or two senses share a number. The second item of
 * IrrFormGroup has no pronunciation behind its marked form.
 */
const runVerb: Entry = {
  head: 'run',
  class: 'verb',
  vi: ['chạy', 'điều hành'],
  content: {
    Phonetic: ['rʌn'],
    IrrFormGroup: ['#b-ran-b# ræn', '#b-run-b#'],
    Shortcuts: [
      {
        Definitions: numbered([
          sense('to move quickly on your feet', 'chạy', 'I run every day', { Grammars: ['intransitive'] }),
          sense('(of water) to flow', 'chảy', 'The tap is on: the water runs and runs.', {
            UsageE: 'also used for noses',
            UsageV: 'cũng dùng cho mũi',
          }),
        ]),
      },
      {
        Definitions: numbered(
          [
            sense('to look after a business or a club', 'điều hành, quản lý', 'My aunt runs a noodle shop.', {
              Grammars: ['transitive'],
            }),
          ],
          3,
        ),
      },
    ],
    PhrasalVerb: [
      {
        Pv: 'run out',
        StrE: 'if something runs out, there is no more of it',
        StrV: 'hết, cạn',
        Examples: [example('We ran out of milk this morning.')],
      },
      {
        Pv: 'run into somebody',
        Registers: ['informal'],
        StrE: 'to meet somebody by chance',
        StrV: 'tình cờ gặp ai',
        Examples: [example('We ran into our teacher at the zoo.')],
      },
    ],
    CrossRefs: [reference('hand', 'asee also', 'n')],
  },
};

/**
 * The reference to "arm" belongs to the sense, not to the entry as in "run", where CrossRefs
 * stands directly in content. It takes the place of the empty list that sense() sets, because the
 * extra fields are spread last there; a second reference must therefore go into this same array.
 * With one sense and no numbered(), DefNumber stays empty.
 */
const hand: Entry = {
  head: 'hand',
  class: 'noun',
  vi: ['bàn tay'],
  content: {
    Phonetic: ['hænd'],
    Meanings: [
      sense(
        'the part of your body at the end of your arm, with four fingers and a thumb',
        'bàn tay',
        'Put up your hand if you know.',
        {
          CrossRefs: [reference('arm', 'asee also', 'n')],
        },
      ),
    ],
  },
};

/**
 * Geo and Registers stand in content here, so they label the whole word; in "bath" and "take" the
 * register stands on a single idiom instead. The sense passes no extra fields, so it keeps the
 * defaults of sense(): an empty DefNumber and Subject and an empty CrossRefs list.
 */
const telly: Entry = {
  head: 'telly',
  class: 'noun',
  vi: ['ti vi'],
  content: {
    Phonetic: ['ˈteli'],
    Geo: ['BrE'],
    Registers: ['informal'],
    Meanings: [sense('a television', 'ti vi', "What's on telly tonight?")],
  },
};

/**
 * Phonetic keeps the British form first and the American one second, the same order that simple()
 * gets by splitting a row at "|". The American spelling is just marked text inside Variant:
 * neither list has an entry with the head word "color", so a lookup by that head word finds none.
 * The recording follows the head word and is "colour.mp3".
 */
const colour: Entry = {
  head: 'colour',
  class: 'noun',
  vi: ['màu sắc'],
  content: {
    Phonetic: ['ˈkʌlə', 'ˈkʌlər'],
    Variant: ['American English #b-color-b#'],
    Meanings: [sense('red, blue, green and so on', 'màu sắc', 'What colour is your kite?')],
  },
};

/**
 * The order here decides ids. Nine short rows come first, so "bath" is word 10, "take" is 11, and
 * "colour" is 16. A new entry at the end leaves those ids alone, while one put in between moves
 * all that follow. Each entry also needs its recording among the kept files, named by soundOf, and
 * its drawing if it has a picture, because both are read when the records are made and a missing
 * file throws.
 */
export const fullEntries: Entry[] = [bath, take, safe, runVerb, hand, telly, colour];
