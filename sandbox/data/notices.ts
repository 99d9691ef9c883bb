/*
 * Holds sample notices in Vietnamese and English about apps, homework and a class. A reader needs
 * `kind` to understand `reference`, as the number alone doesn't say what it belongs to: 101 is a
 * lesson app, 5001 a piece of homework. Nothing here checks the list, so ids and references are
 * kept right by hand.
 */
import type { Words } from './catalogue.ts';

export interface Notice {
  id: number;
  /**
   * A closed set: a notice with another number doesn't compile until it is added here. In the
   * samples 2 and 3 announce something new, 5 tells of changes, 7 asks for a rating, 12 and 13
   * concern homework, and 14 a class post.
   */
  kind: 2 | 3 | 5 | 7 | 12 | 13 | 14;
  /** The app or the homework that it is about. */
  reference: number;
  title: Words;
  /** HTML. */
  text: Words;
  /** Shown before a rating request opens its app. */
  message?: Words;
}

/**
 * Notice 9007 refers to 116, the number that the posts of class 3A carry in `class`.
 */
export const notices: Notice[] = [
  {
    id: 9001,
    kind: 2,
    reference: 33,
    title: { vi: 'Bộ sách mới: Little Stars', en: 'New series: Little Stars' },
    text: {
      vi: 'Sách kỹ năng cho những <b>ngôi sao nhỏ</b> đã lên kệ.',
      en: 'Skills books for <b>little stars</b> are on the shelf.',
    },
  },
  {
    id: 9002,
    kind: 3,
    reference: 101,
    title: { vi: 'Ứng dụng mới: Trò chơi Sunny Road', en: 'New app: Sunny Road Games' },
    text: {
      vi: 'Mỗi bài học một <b>trò chơi nhỏ</b>. Em thử ngay nhé!',
      en: 'One <b>little game</b> for every lesson. Try it now!',
    },
  },
  {
    id: 9003,
    kind: 5,
    reference: 101,
    title: { vi: 'Trò chơi Sunny Road có gì mới?', en: 'What’s new in Sunny Road Games?' },
    text: {
      vi: 'Thêm bài <b>2A</b> với ba trò chơi về đồ vật trong lớp.',
      en: 'Lesson <b>2A</b> brings three games about the classroom.',
    },
  },
  {
    id: 9004,
    kind: 7,
    reference: 108,
    title: { vi: 'Em thấy tập bản đồ thế nào?', en: 'How do you like the atlas?' },
    text: { vi: 'Hãy chấm sao cho <b>Tập bản đồ đầu tiên</b>.', en: 'Give <b>My First Atlas</b> your stars.' },
    message: {
      vi: 'Cảm ơn em đã đọc! Hãy mở sách và chấm sao nhé.',
      en: 'Thank you for reading! Open the book and give it your stars.',
    },
  },
  {
    id: 9005,
    kind: 12,
    reference: 5001,
    title: { vi: 'Bài tập mới của cô Lan', en: 'New homework from Ms Lan' },
    text: { vi: 'Em có một tuần để làm bài <b>1A</b>.', en: 'You have a week for lesson <b>1A</b>.' },
  },
  {
    id: 9006,
    kind: 13,
    reference: 5002,
    title: { vi: 'Cô Lan nhắc bài', en: 'A reminder from Ms Lan' },
    text: { vi: 'Bài <b>2A</b> của em hết hạn vào tối mai.', en: 'Lesson <b>2A</b> is due tomorrow evening.' },
  },
  {
    id: 9007,
    kind: 14,
    reference: 116,
    title: { vi: 'Lớp 3A có bài đăng mới', en: 'News in class 3A' },
    text: { vi: 'Cô Lan vừa đăng <b>ảnh buổi học</b> hôm nay.', en: 'Ms Lan has shared <b>pictures</b> of today’s lesson.' },
  },
];
