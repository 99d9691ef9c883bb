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
    code: 'music \u009fnhạc',
    words: [
      ['chord', 'noun', 'kɔːd|kɔːrd', 'hợp âm', 'three or more notes that are played together', 'Press three keys and you hear a chord.'],
      ['flute', 'noun', 'fluːt', 'sáo', 'a thin instrument that you hold to the side and blow', 'A flute can sound like a bird.'],
      ['guitar', 'noun', 'ɡɪˈtɑː|ɡɪˈtɑːr', 'đàn ghi ta', 'an instrument with six strings', 'He plays the guitar by the fire.'],
      ['melody', 'noun', 'ˈmelədi', 'giai điệu', 'the notes of a song, one after the other', 'I know the melody but not the words.'],
      ['orchestra', 'noun', 'ˈɔːkɪstrə|ˈɔːrkɪstrə', 'dàn nhạc', 'a large group of people who play together', 'Sixty people play in the orchestra.'],
      ['rhythm', 'noun', 'ˈrɪðəm', 'nhịp điệu', 'a regular pattern of strong and weak sounds', 'Clap your hands to the rhythm.'],
      ['violin', 'noun', 'ˌvaɪəˈlɪn', 'đàn vĩ cầm', 'a small instrument that you hold under your chin', 'Her violin is older than her teacher.'],
    ],
  },
  {
    name: 'Biology',
    vi: 'Sinh học',
    code: 'biology \u009fsinh',
    words: [
      ['cell', 'noun', 'sel', 'tế bào', 'the smallest part of a living thing', 'Your body is made of cells.'],
      ['root', 'noun', 'ruːt', 'rễ', 'the part of a plant that grows under the ground', 'Roots drink the rain.'],
      ['seed', 'noun', 'siːd', 'hạt giống', 'a small hard thing from which a plant grows', 'We put a seed into wet cotton.'],
    ],
  },
  {
    name: 'Mathematics',
    vi: 'Toán học',
    code: 'mathematics \u009ftoán',
    words: [
      ['angle', 'noun', 'ˈæŋɡl', 'góc', 'the space between two lines that meet', 'A square has four equal angles.'],
      ['fraction', 'noun', 'ˈfrækʃn', 'phân số', 'a part of a whole number, such as a half', 'A quarter is a fraction.'],
      ['triangle', 'noun', 'ˈtraɪæŋɡl', 'tam giác', 'a shape with three sides', 'Fold the paper into a triangle.'],
    ],
  },
  {
    name: 'Astronomy',
    vi: 'Thiên văn học',
    code: 'astronomy \u009fthiên',
    words: [
      ['comet', 'noun', 'ˈkɒmɪt|ˈkɑːmɪt', 'sao chổi', 'a ball of ice that flies around the sun with a bright tail', 'The comet comes back in seventy years.'],
      ['orbit', 'noun', 'ˈɔːbɪt|ˈɔːrbɪt', 'quỹ đạo', 'the way of a planet around the sun', 'The moon stays in its orbit.'],
      ['planet', 'noun', 'ˈplænɪt', 'hành tinh', 'a large round thing that moves around a star', 'We live on a blue planet.'],
    ],
  },
  {
    name: 'Sport',
    vi: 'Thể thao',
    code: 'sport \u009fthể',
    words: [
      ['goalkeeper', 'noun', 'ˈɡəʊlkiːpə|ˈɡoʊlkiːpər', 'thủ môn', 'the player who stops the ball in front of the goal', 'Our goalkeeper wears yellow gloves.'],
      ['referee', 'noun', 'ˌrefəˈriː', 'trọng tài', 'the person who sees that players keep the rules', 'The referee blew her whistle.'],
      ['team', 'noun', 'tiːm', 'đội', 'a group of people who play on the same side', 'There are eleven of us in the team.'],
    ],
  },
];
