interface Group {
  /** Names its words, and the pictures that the app has for it. */
  key: string;
  /** Groups of the same name in a category are shown as one. */
  en: string;
  vi: string;
  /** Labels; several are separated by ";". */
  words: [en: string, vi: string][];
}

interface Category {
  en: string;
  vi: string;
  groups: Group[];
}

/** Words with their pictures. */
export const visualCategories: Category[] = [
  {
    en: 'At home',
    vi: 'Ở nhà',
    groups: [
      {
        key: 'V68',
        en: 'At home',
        vi: 'Ở nhà',
        words: [
          ['roof', 'mái nhà'],
          ['sofa;couch', 'ghế sô-pha'],
          ['lamp', 'đèn'],
        ],
      },
    ],
  },
  {
    en: 'Animals',
    vi: 'Động vật',
    groups: [
      {
        key: 'V2',
        en: 'On the farm',
        vi: 'Ở nông trại',
        words: [
          ['buffalo', 'con trâu'],
          ['duck', 'con vịt'],
        ],
      },
      {
        key: 'V3',
        en: 'In the wild',
        vi: 'Trong tự nhiên',
        words: [
          ['tiger', 'con hổ'],
          ['elephant', 'con voi'],
        ],
      },
    ],
  },
];
