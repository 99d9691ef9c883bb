/*
 * Builds a wide maths book of three chapters from plain lists: a cover and seven inner pages, with
 * slides, a review game and teacher's notes. The callback given to pages picks a chapter by page
 * index, and slidesOf turns short slide plans into page items with running numbers. The chapter
 * pairs at the top feed both, as well as the review and the notes. Page numbers count from the
 * cover at 0, so moving an inner page also means changing the slidesOf calls and the limits in the
 * callback.
 */
import { clocks, countRows, sums } from '../../media/numberBlocks.ts';
import type { Ground } from '../../media/scenes.ts';
import { ask, pictures, type SchoolPage, scene } from '../../media/schoolPage.ts';
import type { Thing } from '../../media/things.ts';
import { empty, type LeveledBook, type PageItem, pages, type SlideTask } from './kit.ts';

/**
 * A lesson id is its theme id with a 1 added at the end: 1091 and 10911. The themes and lessons of
 * the book write the same numbers out again, so a change here must be made there too. With as
 * const the pairs have literal types, and slidesOf takes no other pair.
 */
const chapters = [
  { theme: 1091, lesson: 10911 },
  { theme: 1092, lesson: 10921 },
  { theme: 1093, lesson: 10931 },
] as const;
/**
 * Bound by position, so the order of chapters decides which ids each name carries.
 */
const [counting, adding, telling] = chapters;

/** How often each thing stands on a slide. */
const times = (...list: [Thing, number][]): Thing[] => list.flatMap(([thing, count]) => Array<Thing>(count).fill(thing));

/**
 * A slide in short form, which slidesOf widens into a page item. A thing that stands several times
 * on the slide is repeated in things, which is what times is for. The last member adds slide
 * fields that few plans need; when it is left out, spreading it adds nothing.
 */
type SlidePlan = [name: string, task: string, things: Thing[], ground: Ground, more?: Pick<SlideTask, 'first' | 'isInBasket'>];

/**
 * Nine plans, which take the slide numbers 1 to 9. Five of the amounts come back in the rows of
 * the first inner page: 7 ducks, 5 apples, 8 fish, 4 frogs and 9 kites. Change both together.
 */
const counts: SlidePlan[] = [
  ['Đếm vịt', 'Trên ao có mấy con vịt? Chạm vào từng con và đếm to.', times(['duck', 7]), 'pond'],
  ['Đếm táo', 'Trong rổ có mấy quả táo?', times(['apple', 5]), 'garden', { isInBasket: true }],
  ['Đếm cá', 'Mấy chú cá đang bơi? Cả lớp cùng đếm.', times(['fish', 8]), 'reef'],
  ['Đếm sao', 'Đêm nay em thấy mấy ngôi sao?', times(['star', 10]), 'night'],
  ['Đếm bóng', 'Có mấy quả bóng? Thêm một quả nữa là mấy?', times(['ball', 4]), 'hills'],
  ['Đếm hoa', 'Đếm hoa trong vườn, rồi vỗ tay bấy nhiêu cái.', times(['flower', 6]), 'garden'],
  ['Đếm thuyền', 'Mấy chiếc thuyền ra khơi?', times(['boat', 3]), 'sea'],
  ['Đếm ếch', 'Có mấy chú ếch? Nhảy bấy nhiêu cái nhé!', times(['frog', 4]), 'pond'],
  ['Đếm diều', 'Trên trời có mấy con diều?', times(['kite', 9]), 'fields'],
];
/**
 * The things add up to the sum, and first holds the part before the plus: 2 + 3 has five mangoes
 * with first 2. The name, the task, the total and first must agree, as nothing here works one out
 * from another. The first five sums also stand on the inner page Cộng thật nhanh.
 */
const additions: SlidePlan[] = [
  ['2 + 3', 'Hai quả xoài thêm ba quả nữa là mấy?', times(['mango', 5]), 'market', { first: 2 }],
  ['1 + 4', 'Một con thỏ thêm bốn con nữa là mấy?', times(['rabbit', 5]), 'hills', { first: 1 }],
  ['3 + 3', 'Mỗi tay cầm ba cái bút chì. Có tất cả mấy cái?', times(['pencil', 6]), 'room', { first: 3 }],
  ['4 + 2', 'Bốn cái trống thêm hai cái nữa là mấy?', times(['drum', 6]), 'party', { first: 4 }],
  ['5 + 1', 'Năm con chim, một con nữa bay đến. Có mấy con?', times(['bird', 6]), 'fields', { first: 5 }],
  ['2 + 2', 'Hai cái đèn lồng thêm hai cái nữa là mấy?', times(['lantern', 4]), 'evening', { first: 2 }],
  ['4 + 4', 'Mỗi nải bốn quả chuối. Hai nải có mấy quả?', times(['banana', 8]), 'market', { first: 4 }],
];
/**
 * The things show the amount before any are taken away: 5 − 2 has five chickens, and the answer 3
 * is left to the class. The same four sums stand on the inner page Trừ thật khéo, which adds 3 −
 * 3.
 */
const subtractions: SlidePlan[] = [
  ['5 − 2', 'Có năm con gà, hai con chạy đi. Còn mấy con?', times(['chicken', 5]), 'fields'],
  ['6 − 1', 'Có sáu quyển sách, em cho bạn một quyển. Còn mấy?', times(['book', 6]), 'room'],
  ['4 − 3', 'Bến có bốn xe buýt, ba xe đã chạy. Còn mấy xe?', times(['bus', 4]), 'street'],
  ['6 − 4', 'Sáu con mèo, bốn con ngủ. Mấy con còn thức?', times(['cat', 6]), 'room'],
];

/**
 * The running number, first + index, ends the id, names the folder and serves as the icon: first
 * 10 with index 2 gives id 109112, folder slide-12 and icon 12. A null page makes an item that
 * belongs to a chapter but to no page. The extras are spread last, so they add to the slide fields
 * set before them.
 */
const slidesOf = (page: number | null, place: (typeof chapters)[number], first: number, list: SlidePlan[]): PageItem[] =>
  list.map(([name, task, things, ground, more], index) => ({
    id: 109100 + first + index,
    page,
    name,
    folder: `slide-${first + index}`,
    left: 0,
    top: 0,
    ...place,
    icon: first + index,
    slide: { task, things, ground, isCounted: true, ...more },
  }));

/**
 * These pages follow the cover, so the entry at position 0 has page index 1. Indexes 1 and 2
 * belong to counting, 3 to 5 to adding, 6 and 7 to telling; the clocks page, for example, is index
 * 6, where the slide Mấy giờ rồi? is placed.
 */
const inner: SchoolPage[] = [
  {
    title: 'Đếm cùng em',
    blocks: [
      ask(1, 'Có bao nhiêu? Đếm rồi viết số vào ô.'),
      countRows(
        [
          ['duck', 7],
          ['apple', 5],
          ['fish', 8],
          ['frog', 4],
          ['kite', 9],
        ],
        58,
      ),
    ],
  },
  {
    title: 'Nhiều hơn, ít hơn',
    blocks: [
      ask(1, 'Bên nào nhiều hơn? Viết >, < hoặc = vào ô.'),
      sums(
        [
          ['apple', 3, '?', 2],
          ['flower', 4, '?', 6],
          ['hat', 5, '?', 5],
          ['fish', 2, '?', 4],
          ['star', 6, '?', 3],
        ],
        46,
      ),
    ],
  },
  {
    title: 'Cộng thật nhanh',
    blocks: [
      ask(1, 'Có tất cả bao nhiêu?'),
      sums([
        ['mango', 2, '+', 3],
        ['rabbit', 1, '+', 4],
        ['pencil', 3, '+', 3],
        ['drum', 4, '+', 2],
        ['bird', 5, '+', 1],
      ]),
    ],
  },
  {
    title: 'Trừ thật khéo',
    blocks: [
      ask(1, 'Bớt đi thì còn mấy?'),
      sums([
        ['chicken', 5, '−', 2],
        ['book', 6, '−', 1],
        ['bus', 4, '−', 3],
        ['cat', 6, '−', 4],
        ['ball', 3, '−', 3],
      ]),
    ],
  },
  {
    title: 'Chia đều nhé',
    blocks: [
      scene(
        'garden',
        [
          ['mai', 0.2, 0.72, 120],
          ['nam', 0.5, 0.72, 120],
          ['lan', 0.8, 0.72, 120],
        ],
        [['Mỗi bạn được mấy quả?', 0.5, 0.42]],
        180,
      ),
      ask(1, 'Chia đều cho ba bạn. Viết số vào ô.'),
      countRows(
        [
          ['mango', 6],
          ['banana', 9],
        ],
        54,
      ),
    ],
  },
  {
    title: 'Xem đồng hồ',
    blocks: [
      ask(1, 'Bây giờ là mấy giờ?'),
      clocks([
        [7, 0],
        [9, 30],
        [11, 0],
        [4, 30],
      ]),
      ask(2, 'Giờ nào em làm việc này?'),
      pictures(
        [
          ['sun', 'thức dậy'],
          ['school', 'đi học'],
          ['rice', 'ăn trưa'],
          ['moon', 'đi ngủ'],
        ],
        { size: 84 },
      ),
    ],
  },
  {
    title: 'Em làm được rồi!',
    blocks: [
      scene(
        'night',
        [
          ['owl', 0.14, 0.62, 130],
          ['rocket', 0.86, 0.5, 120],
        ],
        [['Giỏi lắm! Em đã học xong ba chương.', 0.5, 0.84]],
        170,
      ),
      ask(1, 'Tô màu một ngôi sao cho mỗi việc em làm được.'),
      pictures(
        [
          ['emptyStar', 'đếm'],
          ['emptyStar', 'so sánh'],
          ['emptyStar', 'cộng'],
          ['emptyStar', 'trừ'],
          ['emptyStar', 'xem giờ'],
        ],
        { size: 140 },
      ),
    ],
  },
];

/**
 * Slide numbers run on without a gap: counts take 1 to 9, additions 10 to 16, subtractions 17 to
 * 20, then come 21 and 22. A new plan in an earlier list means raising the later start numbers: a
 * tenth count would get id 109110, which the first addition has already. In the review game the
 * offered numbers must include the size of the group, here 7. The notes write the signs for more
 * and less as HTML entities, the ask text on page 2 as plain characters.
 */
export const numberFun: LeveledBook = {
  ...empty,
  isWide: true,
  pages: pages(
    109,
    [
      {
        title: 'Vui cùng con số',
        subtitle: 'Ba chương toán thật vui',
        ground: 'party',
        // The lower half stays calm: the chapters are listed over it.
        figures: [
          ['elephant', 0.1, 0.34, 130],
          ['ball', 0.24, 0.4, 70],
          ['kite', 0.9, 0.34, 120],
          ['star', 0.76, 0.4, 70],
        ],
      },
      ...inner,
    ],
    (index) => (index === 0 ? { theme: 0, lesson: 0 } : index < 3 ? counting : index < 6 ? adding : telling),
    { cover: 'Bìa', page: 'Trang' },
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
    ...slidesOf(1, counting, 1, counts),
    ...slidesOf(3, adding, 10, additions),
    ...slidesOf(4, adding, 17, subtractions),
    ...slidesOf(null, adding, 21, [
      ['Vở bài tập', 'Mở vở ra và làm bài 1, bài 2. Ai xong thì giúp bạn nhé!', ['book', 'pencil', 'ruler'], 'room'],
    ]),
    ...slidesOf(6, telling, 22, [['Mấy giờ rồi?', 'Đồng hồ chỉ mấy giờ? Giờ này em thường làm gì?', ['clock'], 'room']]),
  ],
  reviews: [
    {
      ...counting,
      folder: 'review',
      game: {
        count: { text: 'Có mấy quả táo?', group: ['apple', 7], offered: [6, 7, 8] },
        compare: {
          text: 'Vịt hay voi nhiều hơn?',
          groups: [
            ['duck', 6],
            ['elephant', 5],
          ],
        },
        ground: 'hills',
      },
    },
  ],
  notes: [
    {
      ...counting,
      folder: 'teacher-notes',
      texts: [
        'Úp vài hạt đậu dưới chiếc nón lá. Nhấc nón lên ba giây rồi úp lại: cả lớp đoán xem có mấy hạt.',
        'Đếm lại để kiểm tra. Xếp hạt thành từng hàng năm thì đếm nhanh mà không sót.',
        'So sánh hai nhóm mà không cần đếm: ghép từng đôi, bên nào còn thừa là bên đó nhiều hơn.',
        'Sau cùng mới viết dấu &gt; hoặc &lt;: đầu mở của dấu luôn quay về số lớn hơn.',
      ],
    },
  ],
};
