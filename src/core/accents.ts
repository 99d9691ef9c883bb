/** For Node too, which makes the dictionaries: it imports nothing. */

const accented = /[àáạảãâầấậẩẫăằắặẳẵèéẹẻẽêềếệểễìíịỉĩòóọỏõôồốộổỗơờớợởỡùúụủũưừứựửữỳýỵỷỹđ]/gi;

/** Accents that stand as characters of their own. The combining circumflex is not among them on purpose: only its modifier form. */
const marks = /\u02C6|[\u0300\u0301\u0303\u0306\u0309\u031B\u0323]/g;

/** Every Vietnamese letter as its plain Latin one. An accent that stands as a character of its own stays. */
export const plainLetters = (text: string): string =>
  text.replace(accented, (letter) => {
    if (letter === 'đ') return 'd';
    return letter === 'Đ' ? 'D' : letter.normalize('NFD').charAt(0);
  });

/** Phones type a curved one by themselves, iPhones also one that is turned round before a word. */
export const plainApostrophes = (text: string): string => text.replace(/[‘’]/g, "'");

/** A text as it is typed without accents. */
export const withoutAccents = (text: string): string => plainLetters(text).replace(marks, '');
