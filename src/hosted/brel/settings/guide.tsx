/*
 * Holds the whole text of the user guide as data, apart from the page that draws it. It has two
 * sections, one for the settings and one for the dictionary; a section has blocks, a block has
 * parts, and a part has pairs of English and Vietnamese text. The last block takes its twenty
 * parts from `entryContents`, which has to stand above `guide`, because a constant can't be read
 * before its own line has run. The help page walks through the levels from first to last, so the
 * order here is the order on the page.
 */
import type { ReactNode } from 'react';

/** One thing said in English, then in Vietnamese. */
type Pair = readonly [eng: ReactNode, vn: ReactNode];

/**
 * A run of texts below one optional heading. It comes in three forms: bare, as in “Text size”,
 * where the title of the block says enough; with a heading and indented, as the two parts of “How
 * to find a word”; and with a heading but not indented, as in `entryContents`. The type doesn't
 * tie the two optional fields together, so an indented part without a heading would pass as well.
 * The page draws one box for each part, with the heading first and the pairs below it.
 */
interface Part {
  /**
   * Both languages stand in one string with a bar between them, and the page prints it as it is.
   * The number belongs to the text too, so whoever puts a part in the middle has to renumber the
   * later ones by hand. The page also uses the title as the React key within the block, or an
   * empty string where there is none. Titles within a block must therefore differ, and no more
   * than one part may go without. An empty title counts as none: no heading is drawn for it.
   */
  title?: string;
  /**
   * Left out, it counts as false, and the box gets no class. When true, the class goes on the box
   * around the heading and its texts, so both are treated alike. It doesn't follow from the title:
   * the two parts of “How to find a word” have headings and set it, while the twenty of
   * `entryContents` have headings and don't. A part added beside those two needs it set by hand to
   * look like them.
   */
  isIndented?: boolean;
  /**
   * The page goes by place, not by content: the first of a pair is marked as English, the second
   * as Vietnamese. Both have the same type, so a swapped pair would compile and then be read out
   * in the wrong language. A plain string is enough unless something in it is bold, which takes a
   * fragment. In a string a backslash is written twice to appear once, as around the phonetic
   * signs; in a fragment, a line break with its indentation shrinks to one blank. Pairs are keyed
   * by their place, which suits a list that stays the same while the page is open.
   */
  texts: readonly Pair[];
}

/**
 * One topic of a section, drawn with its title around all its parts. Even a single text needs
 * every level: “Text size” is a block with one part, which holds one pair. The level of parts pays
 * where a topic has several headings, as in “How to find a word” with two and “Entry contents”
 * with twenty. The sections above the blocks have no named type; theirs is written out where
 * `guide` is declared.
 */
interface Block {
  /**
   * Required, unlike the title of a part, since it is both the heading and the React key. Keys
   * count among the blocks of one section, so the same title could stand in both sections but not
   * twice in one. Parts are on another level: “Pronunciation” here can't clash with “2.
   * Pronunciation” among the entry contents. Block titles carry no number, while those of the
   * sections do. None of them is looked up in the app's texts, so a new wording has to be given
   * here in both languages.
   */
  title: string;
  /**
   * `readonly` means that no part can be added or taken away through a block, yet a plain array
   * such as `entryContents` is still accepted. This is a matter of types: at run time the block
   * holds that very array and not a copy, so a change made through `entryContents` would reach the
   * guide too. Texts that belong under one heading go into one part as several pairs, as the two
   * in “What is in the dictionary?”; a new part is for a new heading. An empty list would leave a
   * block with nothing but its title.
   */
  parts: readonly Part[];
}

/** What an entry holds, one thing after the other. */
const entryContents: Part[] = [
  {
    title: '1. Headwords and derivatives | Từ đầu mục và từ phái sinh',
    texts: [
      [
        'The word you look up stands at the top of its entry in large letters: it is the headword. Words that are made from it, such as “happily” from “happy”, come at the end of the entry under “Derivatives”.',
        'Từ bạn tra nằm ở đầu mục từ, viết bằng chữ lớn: đó là từ đầu mục. Những từ được tạo ra từ nó, chẳng hạn “happily” từ “happy”, nằm ở cuối mục từ, dưới tiêu đề “Derivatives”.',
      ],
    ],
  },
  {
    title: '2. Pronunciation | Phiên âm',
    texts: [
      [
        'The signs between two slanting lines show how a word is said. If you don’t know a sign yet, open “Appendixes” and then “Phonetic symbols”: there you can hear each of them.',
        'Các ký hiệu nằm giữa hai vạch chéo cho biết cách đọc của từ. Nếu chưa biết một ký hiệu nào đó, bạn hãy mở “Phụ lục” rồi chọn “Bảng phiên âm quốc tế (IPA)” để nghe từng âm.',
      ],
    ],
  },
  {
    title: '3. Stress | Dấu nhấn',
    texts: [
      [
        'The small mark ˈ stands before the syllable that you say most strongly: \\bəˈnɑːnə\\. In a long word the low mark ˌ shows a second, weaker stress: \\ˌedʒuˈkeɪʃn\\.',
        'Dấu ˈ đứng trước âm tiết được đọc mạnh nhất: \\bəˈnɑːnə\\. Trong một từ dài, dấu ˌ ở phía dưới cho biết trọng âm phụ, đọc nhẹ hơn: \\ˌedʒuˈkeɪʃn\\.',
      ],
    ],
  },
  {
    title: '4. Definition | Định nghĩa',
    texts: [
      [
        'A word with several meanings has a number for each. First you read the meaning in easy English, then in Vietnamese. Try to understand the English one before you look at the other.',
        'Từ có nhiều nghĩa thì mỗi nghĩa được đánh một số. Nghĩa tiếng Anh viết bằng lời dễ hiểu đứng trước, nghĩa tiếng Việt theo sau. Bạn hãy thử hiểu phần tiếng Anh trước khi xem phần tiếng Việt nhé.',
      ],
    ],
  },
  {
    title: '5. Idioms | Thành ngữ',
    texts: [
      [
        'An idiom is a group of words that means something new: a thing that is “a piece of cake” is simply very easy. Idioms stand in a part of their own, and can also be searched for.',
        'Thành ngữ là một nhóm từ mang nghĩa mới: việc gì là “a piece of cake” thì đơn giản là rất dễ. Các thành ngữ được xếp thành một phần riêng trong mục từ, và bạn cũng có thể tìm chúng trực tiếp.',
      ],
    ],
  },
  {
    title: '6. Phrasal verbs | Cụm động từ',
    texts: [
      [
        'A verb and a small word such as “off” or “up” can have a meaning of their own: a plane “takes off”. You find phrasal verbs below the idioms of their verb.',
        'Một động từ đi với một từ ngắn như “off” hay “up” có thể mang nghĩa riêng: máy bay “takes off”, tức là cất cánh. Các cụm động từ nằm bên dưới phần thành ngữ của động từ đó.',
      ],
    ],
  },
  {
    title: '7. Abbreviations | Từ viết tắt',
    texts: [
      [
        'Short forms have entries as well. Write them with the same capital letters as you see them in a text: “Mr”, “UN”, “km”.',
        'Các dạng viết tắt cũng có mục từ riêng. Khi viết, bạn hãy dùng đúng chữ hoa, chữ thường như trong bài đọc: “Mr”, “UN”, “km”.',
      ],
    ],
  },
  {
    title: '8. Geographical names | Tên địa lý',
    texts: [
      [
        'Names of countries, cities, rivers and mountains begin with a capital letter, and so do the words for people and languages: “Vietnam”, “Vietnamese”.',
        'Tên nước, thành phố, sông và núi bắt đầu bằng chữ hoa; các từ chỉ người và ngôn ngữ cũng vậy: “Vietnam”, “Vietnamese”.',
      ],
    ],
  },
  {
    title: '9. Examples | Ví dụ',
    texts: [
      [
        'Under a meaning there are sentences that show the word at work. Read them aloud, and borrow them for your own writing. To find a word in all examples, search in “Words in context”.',
        'Dưới mỗi nghĩa có các câu cho thấy từ được dùng ra sao. Bạn hãy đọc to các câu ấy và vận dụng khi viết bài. Muốn tìm một từ trong tất cả các ví dụ, hãy chọn “Từ trong ngữ cảnh” khi tìm kiếm.',
      ],
    ],
  },
  {
    title: '10.Scope of vocabulary | Phạm vi từ vựng',
    texts: [
      [
        'A word in small letters before a meaning tells where it is used: “formal” in a letter to your head teacher, “informal” among friends, “music” or “sport” when people talk about these things.',
        'Từ viết nhỏ đứng trước một nghĩa cho biết nghĩa đó được dùng ở đâu: “formal” (trang trọng) như trong thư gửi thầy hiệu trưởng, “informal” (thân mật) giữa bạn bè, “music” hay “sport” khi nói về âm nhạc hoặc thể thao.',
      ],
    ],
  },
  {
    title: '11. Irregular forms | Dạng bất quy tắc',
    texts: [
      [
        'If a form doesn’t follow the usual rule, the entry gives it: one “child”, two “children”; “good”, “better”, “best”.',
        'Khi một dạng của từ không theo quy tắc thông thường, mục từ sẽ ghi rõ dạng đó: một “child”, hai “children”; “good”, “better”, “best”.',
      ],
    ],
  },
  {
    title: '12. Nouns | Danh từ',
    texts: [
      [
        'A noun marked “countable” can be counted: one apple, two apples. A noun marked “uncountable” can’t: we say “some water”, not “two waters”.',
        'Danh từ ghi “countable” là danh từ đếm được: one apple, two apples. Danh từ ghi “uncountable” là danh từ không đếm được: ta nói “some water”, không nói “two waters”.',
      ],
    ],
  },
  {
    title: '13. Irregular verbs | Động từ bất quy tắc',
    texts: [
      [
        <>
          Most verbs simply take <b>-ing</b> and <b>-ed</b>: “play”, “playing”, “played”. For all others the entry shows the
          forms. The whole table is in “Appendixes”, under “Irregular verbs”.
        </>,
        <>
          Phần lớn động từ chỉ cần thêm <b>-ing</b> và <b>-ed</b>: “play”, “playing”, “played”. Với những động từ còn lại, mục từ
          ghi đủ các dạng. Bạn có thể xem toàn bộ bảng trong “Phụ lục”, mục “Bảng động từ bất quy tắc”.
        </>,
      ],
    ],
  },
  {
    title: '14. Adjectives and adverbs | Tính từ và trạng từ',
    texts: [
      [
        'When you compare things, short adjectives take -er and -est: “taller”, “tallest”. Long ones take “more” and “most”. The entry tells you when the spelling changes, as in “big”, “bigger”.',
        'Khi so sánh, tính từ ngắn thêm -er và -est: “taller”, “tallest”; tính từ dài dùng với “more” và “most”. Mục từ cho biết khi nào cách viết thay đổi, như “big”, “bigger”.',
      ],
    ],
  },
  {
    title: '15. Grammar patterns | Mẫu ngữ pháp',
    texts: [
      [
        'A pattern such as “~ sb to do sth” shows what can follow a word. The sign ~ stands for the word itself, sb for somebody, sth for something: “ask sb to do sth” gives “She asked me to help.”',
        'Một mẫu như “~ sb to do sth” cho biết từ nào có thể theo sau. Dấu ~ thay cho chính từ đó, sb là “ai đó”, sth là “điều gì đó”: từ “ask sb to do sth”, ta có câu “She asked me to help.”',
      ],
    ],
  },
  {
    title: '16. Synonyms and opposites | Đồng nghĩa và phản nghĩa',
    texts: [
      [
        'The sign = stands before a word that means nearly the same, the sign ≠ before one that means the opposite. Tap the word to read its own entry.',
        'Dấu = đứng trước một từ gần nghĩa, dấu ≠ đứng trước một từ trái nghĩa. Hãy chạm vào từ đó để đọc mục từ của nó.',
      ],
    ],
  },
  {
    title: '17. Notes | Ghi chú',
    texts: [
      [
        'Coloured boxes answer questions that many learners ask: which of two words is right, which words go together, what to watch out for. Tap the title of a box to close it, and once more to open it.',
        'Các khung màu giải đáp những điều nhiều người học thắc mắc: nên dùng từ nào trong hai từ, những từ nào thường đi với nhau, lỗi nào cần tránh. Chạm vào tiêu đề để đóng khung, chạm lần nữa để mở.',
      ],
    ],
  },
  {
    title: '18. British and American English - Vocabulary | Tiếng Anh và tiếng Mỹ - Từ vựng',
    texts: [
      [
        'Some things have two names. BrE marks the British word, NAmE the American one: a “lift” in London is an “elevator” in New York.',
        'Một số sự vật có hai tên gọi. BrE chỉ từ dùng ở Anh, NAmE chỉ từ dùng ở Mỹ: thang máy ở London là “lift”, còn ở New York là “elevator”.',
      ],
    ],
  },
  {
    title: '19. British and American English - Spelling | Đánh vần Anh - Mỹ và Anh - Anh',
    texts: [
      [
        'Both spellings are right: “colour” and “centre” are British, “color” and “center” American. Choose one way and keep to it through the whole of your text.',
        'Cả hai cách viết đều đúng: “colour” và “centre” là cách viết của người Anh, “color” và “center” là của người Mỹ. Bạn hãy chọn một cách và dùng thống nhất trong cả bài.',
      ],
    ],
  },
  {
    title: '20. British and American English - Pronunciation | Phát âm Anh - Mỹ và Anh - Anh',
    texts: [
      [
        'If a word is said in two ways, the British one comes first and the American one after it: “tomato” is \\təˈmɑːtəʊ\\ and \\təˈmeɪtoʊ\\.',
        'Nếu một từ có hai cách đọc, cách đọc của người Anh đứng trước, của người Mỹ đứng sau: “tomato” đọc là \\təˈmɑːtəʊ\\ và \\təˈmeɪtoʊ\\.',
      ],
    ],
  },
];

/** The user guide. Titles hold both languages. */
export const guide: { title: string; blocks: readonly Block[] }[] = [
  {
    title: '1. Settings | Thiết lập',
    blocks: [
      {
        title: 'Text size | Cỡ chữ',
        parts: [
          {
            texts: [
              [
                'Are the letters too small? Open “Settings”, tap “Text size” and drag the slider. There are three sizes, and the dictionary remembers yours.',
                'Chữ nhỏ quá, khó đọc? Bạn hãy mở “Cài đặt”, chọn “Cỡ chữ” rồi kéo thanh trượt. Có ba cỡ chữ, và từ điển sẽ ghi nhớ cỡ bạn đã chọn.',
              ],
            ],
          },
        ],
      },
    ],
  },
  {
    title: '2. Dictionary | Từ điển',
    blocks: [
      {
        title: 'What is in the dictionary? | Từ điển này có những gì?',
        parts: [
          {
            texts: [
              [
                <>
                  The <b>Dictionary</b> explains English words in English and in Vietnamese. It shows how they are written, said
                  and used. It needs a network to open, and then goes on without one.
                </>,
                <>
                  <b>Từ điển</b> giải thích từ tiếng Anh bằng cả tiếng Anh lẫn tiếng Việt, cho biết cách viết, cách đọc và cách
                  dùng. Bạn cần có mạng để mở từ điển; khi đã mở rồi thì mất mạng vẫn dùng được.
                </>,
              ],
              [
                'Besides the entries there are words for school subjects, words with pictures, and four appendixes: phonetic symbols, irregular verbs, a writing tutor and common first names.',
                'Ngoài các mục từ còn có từ chuyên ngành, từ điển hình ảnh và bốn phụ lục: bảng phiên âm, bảng động từ bất quy tắc, hướng dẫn cách viết và những tên thông thường.',
              ],
            ],
          },
        ],
      },
      {
        title: 'How to find a word | Cách tìm một từ',
        parts: [
          {
            title: '1. Simple search | Tìm kiếm đơn giản',
            isIndented: true,
            texts: [
              [
                <>
                  Tap <b>Search</b> in the bar at the bottom and type the beginning of the word. The list grows shorter with every
                  letter.
                </>,
                <>
                  Chạm vào <b>Tìm kiếm</b> ở thanh dưới cùng rồi gõ phần đầu của từ. Cứ thêm một chữ cái, danh sách lại ngắn hơn.
                </>,
              ],
              [
                <>
                  Tap a word in the list, and the <b>Dictionary</b> opens its entry. The arrow beside the headword, or a swipe to
                  the right, leads back to the list. The arrow at the top of the screen leaves the dictionary.
                </>,
                <>
                  Chạm vào một từ trong danh sách, <b>Từ điển</b> sẽ mở mục từ đó. Để trở về danh sách, hãy chạm vào mũi tên bên
                  cạnh từ đầu mục hoặc vuốt sang phải. Mũi tên ở trên cùng màn hình dùng để thoát khỏi từ điển.
                </>,
              ],
              [
                'The button beside the search field lets you choose what you look for: headwords, idioms, phrasal verbs or words in context.',
                'Nút bên cạnh ô tìm kiếm cho phép bạn chọn loại nội dung cần tìm: từ đầu mục, thành ngữ, cụm động từ hoặc từ trong ngữ cảnh.',
              ],
            ],
          },
          {
            title: '2. Cross-references | Tra chéo',
            isIndented: true,
            texts: [
              [
                'Is an English word in an explanation blue? Tap it, and its own entry opens. Going back takes you through all the entries you came from, one by one.',
                'Trong lời giải thích có từ tiếng Anh màu xanh? Hãy chạm vào từ đó để mở mục từ của nó. Khi quay lại, bạn sẽ lần lượt trở về từng mục từ đã xem.',
              ],
            ],
          },
        ],
      },
      {
        title: 'Topics | Chủ đề',
        parts: [
          {
            texts: [
              [
                'Under “Collection” you find the words of a subject, such as music or sport, and pictures with the names of what they show. Tap the bookmark of a word to keep it in a folder of your own.',
                'Trong mục “Sưu tập” có từ vựng theo từng lĩnh vực như âm nhạc, thể thao, và các hình ảnh kèm tên gọi. Chạm vào dấu trang của một từ để lưu từ đó vào thư mục của riêng bạn.',
              ],
            ],
          },
        ],
      },
      {
        title: 'Synonyms | Từ đồng nghĩa',
        parts: [
          {
            texts: [
              [
                'Do you use “nice” in every sentence? Many entries have a box with other words of nearly the same meaning, and explain how they differ.',
                'Câu nào bạn cũng dùng “nice”? Nhiều mục từ có khung liệt kê những từ gần nghĩa và giải thích chúng khác nhau ở điểm nào.',
              ],
            ],
          },
        ],
      },
      {
        title: 'Pronunciation | Phát âm',
        parts: [
          {
            texts: [
              [
                'Tap the speaker to hear a word. Listen first, then say it yourself, then listen again. It also works without a network.',
                'Chạm vào biểu tượng loa để nghe cách đọc. Bạn hãy nghe trước, tự đọc theo, rồi nghe lại lần nữa. Không có mạng vẫn nghe được.',
              ],
            ],
          },
        ],
      },
      { title: 'Entry contents | Nội dung mục từ', parts: entryContents },
    ],
  },
];
