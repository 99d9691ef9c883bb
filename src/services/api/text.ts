import dayjs from 'dayjs';

/** Local time, as 05/03/2024 07:04:09. */
export const formatDate = (date: Date | string | number): string => dayjs(date).format('DD/MM/YYYY HH:mm:ss');

const families = {
  a: 'àáạảãâầấậẩẫăằắặẳẵ',
  e: 'èéẹẻẽêềếệểễ',
  i: 'ìíịỉĩ',
  o: 'òóọỏõôồốộổỗơờớợởỡ',
  u: 'ùúụủũưừứựửữ',
  y: 'ỳýỵỷỹ',
  d: 'đ',
};

const baseLetters = new Map(Object.entries(families).flatMap(([base, letters]) => [...letters].map((letter) => [letter, base])));

/** Marks of decomposed text. The combining circumflex (U+0302) is not among them on purpose: only its modifier form goes. */
const marks = /\u02C6|[\u0300\u0301\u0303\u0309\u0323\u0306\u031B]/gu;

/** The accent-free form by which texts are searched. */
export const convertVietnameseToEnglish = (text: string): string =>
  Array.from(text.toLowerCase(), (letter) => baseLetters.get(letter) ?? letter)
    .join('')
    .replace(marks, '');
