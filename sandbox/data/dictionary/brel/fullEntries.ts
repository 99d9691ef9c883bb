/*
 * Holds the entries written out by hand for the Brel dictionary, with a few short ones that their
 * references lead to. meaning and phrase put the repeated parts of a definition, an idiom or a
 * phrasal verb around the helpers of write.ts, and each large entry is a constant made with them.
 * The short entries are rows that simple turns into the same shape. Everything meets in
 * brelEntries, which the dictionary puts before its other entries, so a word and class written
 * here take the place of the shared entry for them.
 */
import type { PhraseItem, Sense } from '../../../../src/hosted/dictionary/entryTypes.ts';
import { type Entry, example, inColor, numbered, sense, simple, type WordRow } from '../write.ts';

/** Entries in which every part of the advanced dictionary can be seen. */

/** A definition in which the words between asterisks can be looked up. */
const meaning = (text: string, vietnamese: string, sentence: string, more: Partial<Sense> = {}): Sense =>
  sense(text.replaceAll('*', ''), vietnamese, sentence, {
    TxtE: text
      .split('*')
      .map((part, place) => ({ Str: part.trim(), ...(place % 2 && { Color: '#FF007CC5' }) }))
      .filter(({ Str }) => Str),
    ...more,
  });

/**
 * Makes an idiom or a phrasal verb with one meaning and one example; name picks the key that holds
 * the title, so 'Pv' and 'run out' give { Pv: 'run out' }. more is spread last and replaces whole
 * fields: CrossRefs given there take the place of the empty list, and Examples given there would
 * drop the one made from text. A verb with several meanings, such as "take off" below, is written
 * out by hand, because its texts belong in Meanings and not in a single StrE.
 */
const phrase = (
  name: 'Id' | 'Pv',
  title: string,
  StrE: string,
  StrV: string,
  text: string,
  more: PhraseItem = {},
): PhraseItem => ({
  [name]: title,
  StrE,
  StrV,
  Examples: [example(text)],
  CrossRefs: [],
  ...more,
});

/**
 * The four definitions are numbered by hand, 1 to 4, straight through the Shortcuts, so putting
 * one in between means changing the DefNumber of those after it. In IrrFormGroup each group pairs
 * a form after v_ with its pronunciation after p_, as v_took with p_tʊk. The box compares three
 * words: Title, TitleV and the three groups of Examples name them in the same order, take, bring,
 * fetch, and have to be changed together. Pieces of text in the box carry their own blanks, while
 * those that meaning makes are trimmed.
 */
const take: Entry = {
  head: 'take',
  class: 'verb',
  vi: ['mang theo', 'cầm, lấy', 'tháo ra', 'mất (thời gian)', 'chụp (ảnh)'],
  content: {
    Phonetic: ['teɪk', 'teɪk'],
    IrrFormGroup: [{ Elements: ['v_took', 'p_tʊk'] }, { Elements: ['v_taken', 'p_ˈteɪkən'] }],
    Shortcuts: [
      {
        Sd: 'carry or lead',
        Definitions: [
          meaning(
            'to carry something or go with somebody from one place to *another*',
            'mang theo, đưa đi',
            'Take an umbrella with you.',
            {
              DefNumber: '1',
              Grammars: ['transitive'],
              ComplementFrame: '(~ something with you)',
              CrossRefs: [{ Type: 'acompare', Txt: ['bring'], TxtPos: 'verb', Comment: 'towards the person who speaks' }],
            },
          ),
        ],
      },
      {
        Sd: 'reach and hold',
        Definitions: [
          meaning('to put your *hand* around something and hold it', 'cầm, lấy', 'She took my hand and we crossed the road.', {
            DefNumber: '2',
            Examples: [
              example('She took my hand and we crossed the road.'),
              { ComplementFrame: '~ something from somebody', ...example('Can you take that basket from Grandma?') },
            ],
          }),
        ],
      },
      {
        Sd: 'time',
        Definitions: [
          meaning('to need a certain amount of time', 'mất (thời gian)', 'It takes ten minutes to walk to school.', {
            DefNumber: '3',
            UsageE: 'usually with it',
            UsageV: 'thường đi với it',
          }),
        ],
      },
      {
        Sd: 'photograph',
        Definitions: [
          meaning('to make a picture with a camera', 'chụp (ảnh)', 'Nam takes photographs of birds.', {
            DefNumber: '4',
            Examples: [
              {
                Registers: ['informal'],
                Txt: [{ Str: 'Take' }, { Str: 'one more', IsItalic: 'True' }, { Str: 'of me and the duck!' }],
              },
            ],
          }),
        ],
      },
    ],
    Help: [
      '♦',
      'You take something away from here; you bring something here.',
      'wx_Take your book here, please',
      'x_Bring your book here, please',
    ],
    Origin: [{ Item2: 'Old English tacan “to get hold of”, from Old Norse taka.' }],
    Idioms: [
      phrase(
        'Id',
        'take it easy',
        'to relax and not work too hard',
        'thư giãn, cứ từ từ',
        'The exams are over, so take it easy!',
        {
          Registers: ['informal'],
        },
      ),
      phrase(
        'Id',
        'take turns',
        'to do something one after the other',
        'thay phiên nhau',
        'We have one bike, so we take turns.',
        {
          UsageE: 'also take it in turns',
          UsageV: 'cũng nói take it in turns',
        },
      ),
      phrase(
        'Id',
        'take your time',
        'to use as much time as you need',
        'cứ thong thả',
        "Take your time. The bus isn't here yet.",
      ),
      phrase(
        'Id',
        "take somebody's breath away",
        'to be so beautiful that you can only look',
        'khiến ai sững sờ',
        'The bay at sunrise took my breath away.',
      ),
    ],
    PhrasalVerb: [
      {
        Pv: 'take after somebody',
        Cm: [inColor('No passive:', { IsBold: 'True' }), inColor('it is always about a family.', { IsItalic: 'True' })],
        StrE: 'to look or behave like an older person in your family',
        StrV: 'giống ai (trong gia đình)',
        Examples: [example('Lan takes after her grandmother: they both sing all day.')],
      },
      {
        Pv: 'take off',
        Meanings: numbered([
          sense('to leave the ground', 'cất cánh', 'Our plane took off at sunrise.', {
            Registers: ['of a plane'],
            Variants: ['lift off'],
          }),
          sense('to remove something that you wear', 'cởi ra, tháo ra', 'Please take off your shoes at the door.', {
            CrossRefs: [{ Type: 'o', Txt: ['put on'] }],
          }),
        ]),
      },
      phrase(
        'Pv',
        'take something back',
        'to return something that you have bought',
        'trả lại hàng đã mua',
        'The torch was broken, so we took it back.',
        {
          DcE: 'to a shop',
          DcV: 'đến cửa hàng',
        },
      ),
      phrase('Pv', 'take up something', 'to begin a hobby', 'bắt đầu (một thú vui)', 'My uncle has taken up the flute.'),
    ],
    Derivatives: [
      {
        Derivative: 'taker',
        Pos: 'noun',
        Grammar: 'countable',
        PhoneticNAmE: 'ˈteɪkər',
        Examples: [example('Any takers for the last cake?')],
        CrossRefs: [{ Type: 'acompare', Txt: ['customer'], TxtPos: 'noun' }],
      },
    ],
    CrossRefs: [{ Type: 'asee also', Txt: ['taken'], TxtPos: 'adjective' }],
  },
  box: [
    {
      TypeE: 'Which Word?',
      Title: 'take X bring X fetch',
      TitleV: 'mang đi X mang đến X đi lấy về',
      Examples: [
        {
          Sentences: [
            {
              Sentence: {
                Txt: [inColor('■'), inColor('take', { IsBold: 'True' }), inColor(' away from the place where you are')],
              },
            },
            { Sentence: { Txt: [{ Str: '♦ Take your hat: the sun is strong.' }] } },
          ],
        },
        {
          Sentences: [
            { Sentence: { Txt: [inColor('■'), inColor('bring', { IsBold: 'True' }), inColor(' to the place where you are')] } },
            { Sentence: { Txt: [{ Str: '♦ Bring your friends to the party.' }] } },
          ],
        },
        {
          Sentences: [
            {
              Sentence: {
                Txt: [
                  inColor('■'),
                  inColor('fetch', { IsBold: 'True' }),
                  inColor(' to go somewhere and come back with something'),
                ],
              },
            },
            { Sentence: { Txt: [{ Str: '♦ Can you fetch my hat?' }] } },
          ],
        },
      ],
      Refs: [{ RefWord: ['carry'] }],
    },
  ],
};

/**
 * An entry of its own, apart from the form v_taken that "take" lists, because entries are told
 * apart by word and class together. The two refer to each other, so renaming one or changing its
 * class means changing TxtPos or Txt in the other. Its definition has no asterisks: split then
 * gives a single part at place 0, and TxtE is one piece without colour. As there is only one
 * meaning, the list isn't passed through numbered.
 */
const taken: Entry = {
  head: 'taken',
  class: 'adjective',
  vi: ['đã có người'],
  content: {
    Phonetic: ['ˈteɪkən', 'ˈteɪkən'],
    Meanings: [
      meaning('already being used by somebody', 'đã có người', 'Is this seat taken?', {
        DefinitionCollocateE: 'of a seat',
        DefinitionCollocateV: 'chỗ ngồi',
      }),
    ],
    Idioms: [
      phrase(
        'Id',
        'be taken with somebody/something',
        'to like somebody or something very much, often at first sight',
        'rất thích ai/cái gì, thường là ngay từ lần gặp đầu',
        'Mai was so taken with the kitten that she forgot her ice cream.',
      ),
    ],
    CrossRefs: [{ Type: 'asee also', Txt: ['take'], TxtPos: 'verb' }],
  },
};

/**
 * Shows how meaning cuts a text. 'the land beside a *river*' splits into 'the land beside a ',
 * 'river' and an empty end; the first is trimmed, the second has the odd place 1 and gets the
 * colour, and the empty one is filtered out. Asterisks must therefore come in pairs, or the colour
 * would run on to the end. The plain definition is the same text with the asterisks removed. A
 * reference may name two words in one string with a slash, as 'shore/coast' does; both have a row
 * in words below.
 */
const bank: Entry = {
  head: 'bank',
  class: 'noun',
  vi: ['ngân hàng', 'bờ sông', 'kho dự trữ'],
  content: {
    Phonetic: ['bæŋk', 'bæŋk'],
    Grammars: ['countable'],
    Meanings: numbered([
      meaning(
        'a business that keeps your *money* safe and lends some of it to others',
        'ngân hàng',
        'Dad keeps his money in the bank.',
        {
          Subject: 'finance \u009ftài',
          CrossRefs: [{ Type: 'asee also', Txt: ['piggy bank/money'], TxtPos: 'noun' }],
        },
      ),
      meaning('the land beside a *river*', 'bờ sông', 'The buffaloes rest on the bank.', {
        DefinitionCollocateE: 'of a river or canal',
        DefinitionCollocateV: 'sông, kênh',
        CrossRefs: [{ Type: 'acompare', Txt: ['shore/coast'], TxtPos: 'noun', Comment: 'beside the sea' }],
      }),
      meaning('a store of things that are kept for later', 'kho dự trữ', 'Our school has a bank of old exam questions.', {
        Sd: 'store',
        Registers: ['especially in compounds'],
      }),
    ]),
    Origin: [{ Item2: 'From Italian banca “bench”: the first bankers sat at a bench in the market.' }],
    Idioms: [
      phrase(
        'Id',
        "it won't break the bank",
        "it doesn't cost much",
        'không tốn bao nhiêu',
        "One ice cream won't break the bank.",
        {
          Registers: ['informal', 'humorous'],
        },
      ),
    ],
    CrossRefs: [{ Type: 'asee also', Txt: ['river'], TxtPos: 'noun' }],
  },
  box: [
    {
      TypeE: 'Collocations',
      Headword: 'bank',
      Title: 'Money and banks',
      TitleV: 'Tiền và ngân hàng',
      Examples: [
        {
          Sentences: [
            { Sentence: { Txt: [inColor('With an account', { FontSize: 16 })] } },
            {
              Sentence: {
                Txt: [
                  inColor('■'),
                  { Str: 'open', IsBold: 'True' },
                  { Str: ' or ' },
                  { Str: 'close', IsBold: 'True' },
                  { Str: ' an account' },
                ],
              },
            },
            {
              Sentence: {
                Txt: [inColor('■'), { Str: 'save', IsBold: 'True' }, { Str: ' money every month' }, { Str: ' ♦ for a new bike' }],
              },
            },
          ],
        },
      ],
      Refs: [{ RefNote: 'People pay with dong in ', RefWord: ['Vietnam'] }],
      Patterns: [{ Txt: [{ Str: 'in', IsBold: 'True' }, { Str: ' the bank' }] }],
    },
  ],
};

/**
 * Has the same head as the entry above; only the class keeps "bank verb" and "bank noun" apart
 * when the dictionary compares entries, so the head alone must not be used as a key. The CrossRefs
 * given to phrase replace its empty list and lead to "rely on", which has its row in words. The
 * definition becomes three pieces, 'to put', 'money' and 'into an account', with colour on the
 * middle one.
 */
const bankVerb: Entry = {
  head: 'bank',
  class: 'verb',
  vi: ['gửi (tiền) vào ngân hàng'],
  content: {
    Phonetic: ['bæŋk', 'bæŋk'],
    Meanings: [
      meaning('to put *money* into an account', 'gửi (tiền) vào ngân hàng', 'She banks half of what she earns.', {
        Grammars: ['transitive'],
      }),
    ],
    PhrasalVerb: [
      phrase(
        'Pv',
        'bank on somebody/something',
        'to be sure that somebody will help or that something will happen',
        'trông cậy vào ai/điều gì',
        'You can bank on me.',
        {
          CrossRefs: [{ Type: 's', Txt: ['rely on'] }],
        },
      ),
    ],
  },
};

/**
 * The coloured word in both entries for "bank" and a reference of the noun name this word. Subject
 * stands on the content here, beside Grammars, while "bank" has it on its first meaning, so code
 * that reads entries has to expect it at either level. The meaning is made without more, which
 * then defaults to an empty object and adds nothing to TxtE. In Registers the marks #b- and -b#
 * enclose the label and belong together.
 */
const money: Entry = {
  head: 'money',
  class: 'noun',
  vi: ['tiền'],
  content: {
    Phonetic: ['ˈmʌni', 'ˈmʌni'],
    Grammars: ['uncountable'],
    Subject: 'finance \u009ftài',
    Meanings: [meaning('coins and notes that you pay with', 'tiền', 'How much money is in your piggy bank?')],
    Idioms: [
      phrase(
        'Id',
        'money for old rope',
        'money that is easy to earn',
        'tiền kiếm được dễ dàng',
        'Watching the cat for a day was money for old rope.',
        {
          Registers: ['#b-BrE-b#', 'informal'],
        },
      ),
    ],
  },
};

/**
 * The numbers run on from one Shortcut to the next: the first holds two definitions, so the second
 * is numbered from 3. A third definition under "move" would call for 4 there. The examples of the
 * first definition differ in capitals and in the closing stop, and tidying them would take those
 * cases out of the data. They go through map with example itself, which also passes the place and
 * the list, so a second parameter added to example would be filled with the place here.
 */
const run: Entry = {
  head: 'run',
  class: 'verb',
  vi: ['chạy', 'điều hành'],
  content: {
    Phonetic: ['rʌn', 'rʌn'],
    IrrFormGroup: [{ Elements: ['v_ran', 'p_ræn'] }, { Elements: ['v_run', 'p_rʌn'] }],
    Shortcuts: [
      {
        Sd: 'move',
        Definitions: numbered([
          meaning('to move quickly on your feet', 'chạy', 'I run every day', {
            Grammars: ['intransitive'],
            Subject: 'sport \u009fthể',
            Examples: ['I run every day', 'they run', 'we run.', 'Run fast'].map(example),
          }),
          meaning('to travel on time, early or late', 'chạy đúng giờ, sớm hay trễ', 'running late', {
            DefinitionCollocateE: 'of a bus or train',
            DefinitionCollocateV: 'xe buýt, tàu hoả',
          }),
        ]),
      },
      {
        Sd: 'manage',
        Definitions: numbered(
          [
            meaning('to look after a business or a club', 'điều hành, quản lý', 'My aunt runs a noodle shop.', {
              Grammars: ['transitive'],
            }),
          ],
          3,
        ),
      },
    ],
    Idioms: [
      phrase(
        'Id',
        'run wild',
        'to grow or behave without any control',
        'mọc um tùm, nghịch phá',
        'In summer the garden runs wild.',
      ),
    ],
    PhrasalVerb: [
      phrase('Pv', 'run out', 'if something runs out, there is no more of it', 'hết, cạn', 'We ran out of milk this morning.'),
      phrase('Pv', 'run into somebody', 'to meet somebody by chance', 'tình cờ gặp ai', 'We ran into our teacher at the zoo.', {
        Registers: ['informal'],
      }),
    ],
    CrossRefs: [
      { Type: 'ssee', Txt: ['march'], TxtPos: 'verb' },
      { Type: 'asee also', Txt: ['hop'], TxtPos: 'verb' },
      { Type: 'asee also', Txt: ['hand'], TxtPos: 'noun' },
    ],
  },
};

/**
 * Phonetic has four items where the other large entries have two: the weak form ənd and the strong
 * form ænd, then the same pair again. Code that reads Phonetic therefore can't count on exactly
 * two. The entry has no Grammars, idioms or references, so it also shows how little content an
 * entry may have beside its phonetics and one meaning.
 */
const and: Entry = {
  head: 'and',
  class: 'conjunction',
  vi: ['và'],
  content: {
    Phonetic: ['ənd', 'ænd', 'ənd', 'ænd'],
    Meanings: [meaning('used to join two words or two parts of a sentence', 'và', 'We had noodles and tea.')],
  },
};

/**
 * The two phonetics differ here, the British one first and the American one with its final r
 * second; the rows of words keep the same order around "|". Variant puts the other spelling after
 * the closing -b#, whereas Geo has only the marked label. The comma stays with the text before the
 * coloured word: the pieces are 'what makes a thing look red,', 'yellow' and 'or blue'. References
 * hang on the meaning and not on the content as in "take", and the one to "illustrate" has no
 * TxtPos.
 */
const colour: Entry = {
  head: 'colour',
  class: 'noun',
  vi: ['màu sắc'],
  content: {
    Phonetic: ['ˈkʌlə', 'ˈkʌlər'],
    Geo: ['#b-BrE-b#'],
    Variant: ['#b-NAmE-b# color'],
    Grammars: ['countable', 'uncountable'],
    Subject: 'art \u009fnghệ',
    Meanings: [
      meaning('what makes a thing look red, *yellow* or blue', 'màu sắc', 'What colour is your kite?', {
        CrossRefs: [
          { Type: 'alanguage bank at', Txt: ['illustrate'] },
          { Type: 'asee also', Txt: ['yellow'], TxtPos: 'adjective' },
        ],
      }),
    ],
    UsageE: 'used for paint, light and cloth',
    UsageV: 'dùng cho sơn, ánh sáng và vải',
  },
};

/** Where references of these entries lead. */
// biome-ignore format: a row for each word
const words: WordRow[] = [
  ['hop', 'verb', 'hɒp|hɑːp', 'nhảy lò cò', 'to jump on one foot', 'We hop/skip/jump home.'],
  ['shore', 'noun', 'ʃɔː|ʃɔːr', 'bờ (biển, hồ)', 'the land along the edge of the sea or a lake', 'We found a bottle with a letter on the shore.'],
  ['coast', 'noun', 'kəʊst|koʊst', 'bờ biển, vùng ven biển', 'the part of a country that is beside the sea', 'Nha Trang is a city on the coast.'],
  ['put on', 'phrasal verb', 'ˌpʊt ˈɒn|ˌpʊt ˈɑːn', 'mặc (quần áo), đội (mũ), đi (giày)', 'to begin to wear something', 'Put on your boots: there are puddles everywhere.'],
  ['rely on', 'phrasal verb', 'rɪˈlaɪ ɒn|rɪˈlaɪ ɑːn', 'trông cậy vào', 'to be sure that somebody will help or that something will work', 'You can rely on Minh: he never breaks a promise.'],
  ['bring', 'verb', 'brɪŋ', 'mang đến', 'to come to a place with somebody or something', 'Bring your friends to the party.'],
  ['carry', 'verb', 'ˈkæri', 'mang, vác', 'to hold something while you go somewhere', 'The ant carries a leaf.'],
  ['piggy bank', 'noun', 'ˈpɪɡi bæŋk', 'lợn đất', 'a small pig with a slot in its back, in which children save coins', 'My piggy bank is nearly full.'],
];

/**
 * A new constant above counts only once it is named here, while a new row in words comes in by
 * itself. Each word and class in this list shuts out the shared entry with the same pair: "bank
 * noun" and "bank verb" replace one each, if there are such, and leave other classes of "bank"
 * alone. Only shared entries are filtered that way, so a pair written twice in this list would
 * appear twice in the dictionary. simple is passed to map directly and thus also receives the
 * place of the row as a second argument.
 */
export const brelEntries: Entry[] = [take, taken, bank, bankVerb, money, run, and, colour, ...words.map(simple)];
