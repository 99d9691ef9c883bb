import type { WordRow } from '../write.ts';

interface Subject {
  /** As it is listed. Its thumbnail has this name. */
  name: string;
  vi: string;
  /** Of its words, which begins with its name in small letters. */
  code: string;
  words: WordRow[];
}

/** Specialised words. */
// biome-ignore format: a row for each word
export const subjects: Subject[] = [
  {
    name: 'Music',
    vi: 'Âm nhạc',
    code: 'music',
    words: [
      ['chord', 'noun', 'kɔːd|kɔːrd', 'hợp âm', 'three or more notes that are played together', 'She played a soft chord on the guitar.'],
      ['melody', 'noun', 'ˈmelədi', 'giai điệu', 'the notes of a song, one after the other', 'I know the melody, but not the words.'],
      ['rhythm', 'noun', 'ˈrɪðəm', 'nhịp điệu', 'a strong pattern of sounds that comes again and again', 'Clap your hands to the rhythm of the drum.'],
    ],
  },
];
