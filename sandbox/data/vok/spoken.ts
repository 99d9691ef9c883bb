/** A line of a film with its seconds, in English and in Vietnamese. */
export type SpokenLine = [from: number, to: number, english: string, vietnamese: string];

/** What the films of lessons say, in paragraphs. */
export const spoken = {
  market: [
    [
      [2, 6, 'Good morning! Today is market day.', 'Chào buổi sáng! Hôm nay là ngày họp chợ.'],
      [7, 11, 'Grandma takes her big basket.', 'Bà mang theo chiếc giỏ lớn.'],
      [12, 17, 'We buy mangoes and sticky rice.', 'Hai bà cháu mua xoài và xôi.'],
    ],
    [
      [20, 27, "This mango is sweet, but don't eat it yet!", 'Quả xoài này ngọt lắm, nhưng đừng ăn vội nhé!'],
      [30, 37, 'At home we peel an orange for the baby.', 'Về nhà, hai bà cháu bóc cam cho em bé.'],
      [40, 48, 'Now the whole family eats together.', 'Giờ thì cả nhà cùng ăn.'],
    ],
  ],
  school: [
    [
      [0.4, 2.8, 'The sun is up, and so is Nam.', 'Mặt trời lên rồi, Nam cũng dậy rồi.'],
      [3, 6, 'He packs his bag.', 'Bạn ấy soạn cặp sách.'],
    ],
    [
      [9, 12, 'The bell rings.', 'Chuông reo rồi.'],
      [13, 17, 'Good morning, class!', 'Chào cả lớp!'],
    ],
  ],
  journey: [
    [
      [1, 4.5, 'The little boat turns round.', 'Chiếc thuyền nhỏ quay mũi.'],
      [5.5, 9, 'The wind is its friend.', 'Gió là bạn của thuyền.'],
    ],
    [
      [10.5, 13.5, 'Here is the river,', 'Dòng sông đây rồi,'],
      [14, 18, 'and there is home.', 'và kia là nhà.'],
    ],
  ],
} satisfies Record<string, SpokenLine[][]>;

/** What the films about grammar say, and show in large letters: the words between stars are those that matter. */
export const explained = {
  articles: [
    [0.5, 5, 'One mango: *a* mango.'],
    [5.5, 10, 'One orange: *an* orange.'],
    [10.5, 15, 'Many apples: *some* apples.'],
    [15.5, 19.5, 'And rice? *Some* rice!'],
  ],
  questions: [
    [0.5, 5, 'The shop *is* open.'],
    [5.5, 10, '*Is* the shop open?'],
    [10.5, 15, 'You like mangoes.'],
    [15.5, 19.5, '*Do* you like mangoes?'],
  ],
} satisfies Record<string, [from: number, to: number, text: string][]>;

export const withoutStars = (text: string) => text.replaceAll('*', '');
