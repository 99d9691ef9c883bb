export interface Account {
  id: number;
  phone: string;
  name: string;
  email: string;
  /** Id of one of the roles. */
  role: number;
  /** Hash of the password that all phone accounts share; it is a setting of the app. */
  password: string;
  /** Set once the user has sent a picture: its type and its bytes in Base64. */
  picture?: { type: string; content: string };
  modified: string;
}

export const roles = [
  { Id: 3, Name: 'Parents' },
  { Id: 4, Name: 'Teachers' },
  { Id: 5, Name: 'Students' },
];

const shared = 'pelorin:87277b04b59f8ed8d0728bc57a3a8077b6bce39fae5b182bef3adaa4ddaf8102';

export const accounts: Account[] = [
  {
    id: 1001,
    phone: '0912345678',
    name: 'Nguyễn Minh Anh',
    email: 'minhanh@example.com',
    role: 5,
    password: shared,
    modified: '2026-01-05T08:30:00',
  },
  // The account behind the app's test sign-in.
  {
    id: 1002,
    phone: '09817263540',
    name: 'Lê Thử Nghiệm',
    email: 'test@example.com',
    role: 4,
    password: shared,
    modified: '2026-01-05T08:30:00',
  },
];
