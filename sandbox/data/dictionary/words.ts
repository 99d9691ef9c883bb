import type { WordRow } from './write.ts';

/** Entries with one meaning and an example. Those with the same head word are shown in this order. */
// biome-ignore format: a row for each entry
export const words: WordRow[] = [
  ['arm', 'noun', 'ɑːm|ɑːrm', 'cánh tay', 'the part of your body between your shoulder and your hand', 'The monkey has very long arms.'],
  ['and', 'conjunction', 'ənd', 'và', 'used to join two words or parts of a sentence', 'We had rice and fish for lunch.'],
  ['dangerous', 'adjective', 'ˈdeɪndʒərəs', 'nguy hiểm', 'likely to hurt you', 'It is dangerous to swim in a storm.'],
  ['ice', 'noun', 'aɪs', 'nước đá', 'water that is so cold that it is hard', 'There is ice in my lemonade.'],
  ['ice', 'verb', 'aɪs', 'phủ kem', 'to cover a cake with something sweet', 'Dad iced the cake in pink and blue.'],
  ['OK', '', 'əʊˈkeɪ|oʊˈkeɪ', 'được rồi', 'used to say yes', 'OK, let us go!'],
  ['ok', 'adjective', 'əʊˈkeɪ|oʊˈkeɪ', 'ổn', 'all right; not ill or sad', 'Are you ok after your fall?'],
  ['soap', 'noun', 'səʊp|soʊp', 'xà phòng', 'something that you use with water to wash', 'This soap smells of oranges.'],
  ['towel', 'noun', 'ˈtaʊəl', 'khăn tắm', 'a piece of cloth for drying your body', 'Wrap the baby in a soft towel.'],
];
