export interface Account {
  id: number;
  phone: string;
  name: string;
  email: string;
  /** Id of one of the roles. */
  role: number;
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

export const accounts: Account[] = [
  {
    id: 1001,
    phone: '0912345678',
    name: 'Nguyễn Minh Anh',
    email: 'minhanh@example.com',
    role: 5,
    password: '',
    modified: '2026-01-05T08:30:00',
  },
];
