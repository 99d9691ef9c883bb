interface FirstName {
  name: string;
  /** Several forms are separated by ";". */
  phonetic?: string;
  variants?: [name: string, phonetic: string][];
  note?: string;
}

export const femaleNames: FirstName[] = [
  { name: 'Alice', phonetic: 'ˈælɪs' },
  {
    name: 'Catherine',
    phonetic: 'ˈkæθrɪn',
    variants: [
      ['Kate', 'keɪt'],
      ['Cathy', 'ˈkæθi'],
    ],
  },
];

export const maleNames: FirstName[] = [
  { name: 'Adam', phonetic: 'ˈædəm' },
  { name: 'Thomas', phonetic: 'ˈtɒməs', variants: [['Tom', 'tɒm']] },
];
