import { schoolgirl } from '../media/portraits.ts';

export interface Account {
  id: number;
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
];
