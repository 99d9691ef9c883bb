/*
 * Holds the picture vocabulary as a tree: categories contain groups, groups contain pictures, and
 * pictures contain words with their labels in two languages. The tree is plain data, written out
 * once and read in two ways: by category for the list of topics, and flattened to groups for the
 * words themselves. Positions matter at each level, since categories and words are numbered by
 * their place. The names of backgrounds and things are checked against the types of the picture
 * settings, so a misspelt one doesn't compile.
 */
import type { Setting } from '../../../media/vocabularyPictures.ts';

/** Labels, of which several are separated by ";", and what stands for the word in the picture. */
type Word = [en: string, vi: string, thing?: Setting['things'][number]];

/**
 * A group is the unit to which words belong: its key is the category of each of its word records.
 * The same word may stand in several groups, as "drum" does in V8 and V69, and then gives a record
 * in each. A key used twice would mix the words of two groups, and their numbers, which start at 1
 * in each, would clash.
 */
interface Group {
  /** Names its words, and the pictures that the app has for it. */
  key: string;
  /** Groups of the same name in a category are shown as one. */
  en: string;
  /**
   * Both titles of a group reach the list only where its category has several groups, as with V3
   * and V4. A group that stands alone is listed with the titles of its category.
   */
  vi: string;
  /** The words of each picture. Without a ground there is none. */
  pictures: { ground?: Setting['ground']; words: Word[] }[];
}

/**
 * One topic of the list. Its position gives the sequence number, so moving a category renumbers
 * the topics around it but leaves the numbers of the words within their groups alone.
 */
interface Category {
  /**
   * The English title of the topic. For Animals it belongs to the joint row, while "On the farm"
   * and "In the forest" describe the rows of the two groups.
   */
  en: string;
  /**
   * The Vietnamese counterpart of the title, handed on together with it.
   */
  vi: string;
  /**
   * At least one group is expected. The order counts where there are several, because their keys
   * are joined into the name of the topic: V3 before V4 gives V3_V4, and the other way round it
   * would be V4_V3, which is another name.
   */
  groups: Group[];
}

/**
 * Shorthand for the usual case of one group with one picture, in which category and group have the
 * same titles. A topic with several groups, such as Animals, or with several pictures, such as V68
 * with its four rooms, has to be written out. The ground must be passed even where there is none,
 * so Weather says undefined outright and its words name no thing. The body and the face have a
 * ground but no things either: there the words are parts of the background itself.
 */
const single = (key: string, en: string, vi: string, ground: Setting['ground'] | undefined, words: Word[]): Category => ({
  en,
  vi,
  groups: [{ key, en, vi, pictures: [{ ground, words }] }],
});

/** Words with their pictures. The app has a picture for these keys and no others. */
export const visualCategories: Category[] = [
  single('V2', 'Fruit', 'Trái cây', 'party', [
    ['mango', 'quả xoài', 'mango'],
    ['banana', 'quả chuối', 'banana'],
    ['papaya;pawpaw', 'quả đu đủ', 'papaya'],
    ['orange', 'quả cam', 'orange'],
    ['dragon fruit', 'quả thanh long', 'dragonFruit'],
    ['watermelon', 'quả dưa hấu', 'watermelon'],
  ]),
  {
    en: 'Animals',
    vi: 'Động vật',
    groups: [
      {
        key: 'V3',
        en: 'On the farm',
        vi: 'Ở nông trại',
        pictures: [
          {
            ground: 'fields',
            words: [
              ['buffalo', 'con trâu', 'buffalo'],
              ['pig', 'con lợn', 'pig'],
              ['duck', 'con vịt', 'duck'],
              ['hen', 'con gà mái', 'chicken'],
            ],
          },
        ],
      },
      {
        key: 'V4',
        en: 'In the forest',
        vi: 'Trong rừng',
        pictures: [
          {
            ground: 'forest',
            words: [
              ['tiger', 'con hổ', 'tiger'],
              ['elephant', 'con voi', 'elephant'],
              ['monkey', 'con khỉ', 'monkey'],
              ['owl', 'con cú', 'owl'],
            ],
          },
        ],
      },
    ],
  },
  single('V5', 'In the sea', 'Dưới biển', 'reef', [
    ['whale', 'cá voi', 'whale'],
    ['jellyfish', 'con sứa', 'jellyfish'],
    ['turtle', 'con rùa', 'turtle'],
    ['octopus', 'con bạch tuộc', 'octopus'],
    ['crab', 'con cua', 'crab'],
  ]),
  single('V6', 'Vegetables', 'Rau củ', 'party', [
    ['carrot', 'củ cà rốt', 'carrot'],
    ['tomato', 'quả cà chua', 'tomato'],
    ['sweetcorn;corn', 'bắp ngô', 'corn'],
    ['chilli', 'quả ớt', 'chilli'],
  ]),
  single('V7', 'What we eat', 'Món ăn', 'party', [
    ['noodle soup', 'phở', 'noodleSoup'],
    ['spring rolls', 'chả giò', 'springRolls'],
    ['filled baguette', 'bánh mì', 'filledBread'],
    ['sticky rice', 'xôi', 'stickyRice'],
  ]),
  single('V8', 'Musical instruments', 'Nhạc cụ', 'party', [
    ['guitar', 'đàn ghi ta', 'guitar'],
    ['drum', 'cái trống', 'drum'],
    ['trumpet', 'kèn trumpet', 'trumpet'],
    ['flute', 'cây sáo', 'flute'],
  ]),
  single('V9', 'Toys', 'Đồ chơi', 'room', [
    ['ball', 'quả bóng', 'ball'],
    ['building blocks', 'khối xếp hình', 'blocks'],
    ['toy boat', 'thuyền đồ chơi', 'paperBoat'],
  ]),
  single('V10', 'Weather', 'Thời tiết', undefined, [
    ['sunny', 'có nắng'],
    ['rainy', 'có mưa'],
    ['windy', 'có gió'],
    ['cloudy', 'nhiều mây'],
    ['stormy', 'có bão'],
  ]),
  single('V22', 'The sun', 'Mặt trời', 'dawn', [['the sun', 'mặt trời', 'sun']]),
  single('V24', 'In space', 'Trong vũ trụ', 'universe', [
    ['planet', 'hành tinh', 'planet'],
    ['comet', 'sao chổi', 'comet'],
    ['moon', 'mặt trăng', 'moon'],
    ['rocket', 'tên lửa', 'rocket'],
    ['star', 'ngôi sao', 'star'],
  ]),
  single('V26', 'On the road', 'Trên đường', 'road', [
    ['bus', 'xe buýt', 'bus'],
    ['traffic lights', 'đèn giao thông', 'trafficLight'],
    ['car', 'ô tô', 'car'],
    ['motorbike', 'xe máy', 'motorbike'],
    ['bicycle;bike', 'xe đạp', 'bicycle'],
  ]),
  single('V27', 'In the sky', 'Trên bầu trời', 'sky', [
    ['kite', 'con diều', 'kite'],
    ['cloud', 'đám mây', 'cloud'],
    ['bird', 'con chim', 'bird'],
  ]),
  single('V28', 'In the classroom', 'Trong lớp học', 'room', [
    ['globe', 'quả địa cầu', 'globe'],
    ['blackboard;board', 'bảng đen', 'board'],
    ['clock', 'đồng hồ', 'clock'],
    ['chair', 'cái ghế', 'chair'],
  ]),
  single('V29', 'For school', 'Đồ dùng học tập', 'party', [
    ['school bag', 'cặp sách', 'bag'],
    ['book', 'quyển sách', 'book'],
    ['pencil', 'bút chì', 'pencil'],
    ['ruler', 'thước kẻ', 'ruler'],
  ]),
  single('V30', 'Clothes', 'Quần áo', 'party', [
    ['shirt', 'áo sơ mi', 'shirt'],
    ['trousers', 'quần dài', 'trousers'],
    ['ao dai', 'áo dài', 'aoDai'],
    ['shoes', 'đôi giày', 'shoes'],
    ['conical hat', 'nón lá', 'hat'],
  ]),
  single('V58', 'The body', 'Cơ thể', 'body', [
    ['head', 'đầu'],
    ['arm', 'cánh tay'],
    ['hand', 'bàn tay'],
    ['leg', 'chân'],
    ['foot', 'bàn chân'],
  ]),
  single('V59', 'The face', 'Khuôn mặt', 'face', [
    ['hair', 'tóc'],
    ['eye', 'mắt'],
    ['ear', 'tai'],
    ['nose', 'mũi'],
    ['mouth', 'miệng'],
  ]),
  single('V60', 'Shapes', 'Hình dạng', 'party', [
    ['circle', 'hình tròn', 'roundShape'],
    ['square', 'hình vuông', 'squareShape'],
    ['triangle', 'hình tam giác', 'triangleShape'],
    ['heart', 'hình trái tim', 'heartShape'],
  ]),
  {
    en: 'At home',
    vi: 'Trong nhà',
    groups: [
      {
        key: 'V68',
        en: 'At home',
        vi: 'Trong nhà',
        pictures: [
          {
            ground: 'livingRoom',
            words: [
              ['sofa;couch', 'ghế sô-pha', 'sofa'],
              ['television;TV', 'ti vi', 'television'],
            ],
          },
          {
            ground: 'kitchen',
            words: [
              ['fridge', 'tủ lạnh', 'fridge'],
              ['cooker;stove', 'bếp', 'cooker'],
            ],
          },
          {
            ground: 'bathroom',
            words: [
              ['bath;bathtub', 'bồn tắm', 'bathtub'],
              ['mirror', 'cái gương', 'mirror'],
            ],
          },
          {
            ground: 'bedroom',
            words: [
              ['bed', 'cái giường', 'bed'],
              ['lamp', 'đèn', 'lamp'],
            ],
          },
        ],
      },
    ],
  },
  {
    en: 'Festivals',
    vi: 'Lễ hội',
    groups: [
      {
        key: 'V69',
        en: 'Festivals',
        vi: 'Lễ hội',
        pictures: [
          {
            ground: 'party',
            words: [
              ['peach blossom', 'hoa đào', 'peachBlossom'],
              ['lucky money', 'lì xì', 'luckyMoney'],
            ],
          },
          {
            ground: 'night',
            words: [
              ['lantern', 'đèn lồng', 'lantern'],
              ['mooncake', 'bánh trung thu', 'mooncake'],
              ['drum', 'cái trống', 'drum'],
            ],
          },
        ],
      },
    ],
  },
  single('V80', 'In the garden', 'Trong vườn', 'garden', [
    ['tree', 'cái cây', 'tree'],
    ['watering can', 'bình tưới', 'can'],
    ['flower', 'bông hoa', 'flower'],
    ['pot plant', 'chậu cây', 'pot'],
  ]),
  single('V82', 'Jobs', 'Nghề nghiệp', 'party', [
    ['doctor', 'bác sĩ', 'doctor'],
    ['cook', 'đầu bếp', 'cook'],
    ['farmer', 'nông dân', 'farmer'],
    ['teacher', 'giáo viên', 'teacher'],
  ]),
  single('V88', 'My family', 'Gia đình em', 'party', [
    ['grandmother', 'bà', 'grandma'],
    ['father', 'bố', 'father'],
    ['mother', 'mẹ', 'mother'],
    ['brother', 'anh trai', 'nam'],
    ['sister', 'em gái', 'mai'],
  ]),
  single('V89', 'Tools', 'Dụng cụ', 'party', [
    ['hammer', 'cái búa', 'hammer'],
    ['saw', 'cái cưa', 'saw'],
    ['screwdriver', 'tua vít', 'screwdriver'],
    ['spanner;wrench', 'cờ lê', 'spanner'],
  ]),
  single('V90', 'Insects', 'Côn trùng', 'meadow', [
    ['butterfly', 'con bướm', 'butterfly'],
    ['bee', 'con ong', 'bee'],
    ['dragonfly', 'con chuồn chuồn', 'dragonfly'],
    ['ladybird;ladybug', 'con bọ rùa', 'ladybird'],
  ]),
  single('V91', 'In our town', 'Trong thị trấn', 'road', [
    ['school', 'trường học', 'school'],
    ['pagoda', 'chùa', 'pagoda'],
    ['market stall', 'sạp hàng', 'stall'],
    ['house', 'ngôi nhà', 'house'],
  ]),
];

/**
 * The same group objects in the order of their categories, not copies. Positions in the two lists
 * drift apart after the first category with several groups: "In the sea" is at index 2 among the
 * categories, but its group V5 is at index 3 here, because Animals brings two. So a topic's
 * sequence number can't be taken from this list.
 */
export const visualGroups: Group[] = visualCategories.flatMap(({ groups }) => groups);
