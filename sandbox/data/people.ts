import { schoolgirl } from '../media/portraits.ts';

export interface Account {
  id: number;
  /** Empty for those who never sign in here. */
  phone: string;
  name: string;
  email: string;
  /** Id of one of the roles. */
  role: number;
  /** Hash of the account's own password. Nobody but the test account signs in with it. */
  password: string;
  /** A picture that the user has sent: its type and its bytes in Base64. */
  picture?: { type: string; content: string };
  modified: string;
}

export const roles = [
  { Id: 1, Name: 'Members' },
  { Id: 3, Name: 'Parents' },
  { Id: 4, Name: 'Teachers' },
  { Id: 5, Name: 'Students' },
];

const drawn = (picture: string) => ({ type: 'image/svg+xml', content: Buffer.from(picture).toString('base64') });

export const accounts: Account[] = [
  {
    id: 1001,
    phone: '0912345678',
    name: 'Nguyễn Minh Anh',
    email: 'minhanh@example.com',
    role: 5,
    password: 'minhanh:ac4065bdf7607e40fc7585a445f94af352300b93a84be55c85a69eaeda8fff0c',
    picture: drawn(schoolgirl),
    modified: '2026-01-05T08:30:00',
  },
  // The account behind the app's test sign-in, whose settings name the password.
  {
    id: 1002,
    phone: '09817263540',
    name: 'Lê Thử Nghiệm',
    email: 'test@example.com',
    role: 4,
    password: 'pelorin:87277b04b59f8ed8d0728bc57a3a8077b6bce39fae5b182bef3adaa4ddaf8102',
    modified: '2026-01-05T08:30:00',
  },
  ...(
    [
      [1003, '', 'Phạm Ngọc Lan', 'ngoclan', 4, '6e145864cafc2c3f79f5cf23ce9868a3c259dd22f5c50cdd5604e43de9326418'],
      [1004, '0901234567', 'Trần Gia Bảo', 'giabao', 5, '55b90aa6b93f4824b565d45237408eae1371bcace8cfc5267a4c0030811ef40d'],
      [1005, '', 'Lê Bảo Ngọc', 'baongoc', 5, 'a198964d12c54f072cdd52b7801ec3f61d51115cfa77c1cae2f83b218cd8d1c3'],
      [1006, '', 'Phạm Đức Huy', 'duchuy', 5, '324747394067b1bc92303a9b547bf7dc2a524fae67874ad10be4a97f2562d3e7'],
      [1007, '', 'Võ Thanh Trúc', 'thanhtruc', 5, 'e1f04606bc9648e872f7b96d4e967afdd1984556efe902bd59e0b0a5325a57bf'],
      [1008, '', 'Đỗ Quốc Khánh', 'quockhanh', 5, '0499ad3959528704a02775c6bfb90fdafc618b3a24fb9cc522f2f1e66f16f75b'],
      [1009, '', 'Trần Hoài Nam', 'hoainam', 4, 'e4a4fce0c696dffbd4e7e3c5034c6e434c22f028fb142de25fd5e22c0e6dd8fa'],
    ] as const
  ).map(([id, phone, name, word, role, hash]) => ({
    id,
    phone,
    name,
    email: `${word}@example.com`,
    role,
    password: `${word}:${hash}`,
    modified: '2026-01-05T08:30:00',
  })),
];
