interface SchoolClass {
  id: number;
  name: string;
  teacher: string;
  /** Number with which a pupil signs in to join. */
  phone: string;
}

export const classes: SchoolClass[] = [
  { id: 116, name: 'Lớp 3A', teacher: 'Phạm Ngọc Lan', phone: '0912345678' },
  { id: 117, name: 'Lớp 3B', teacher: 'Trần Hoài Nam', phone: '0987654321' },
];

export interface Homework {
  id: number;
  class: number;
  isRemind: boolean;
  app: number;
  theme: number;
  lesson: number;
  created: string;
  expires: string;
}

/** Lessons that a teacher has given; a reminder is a notice of its own. */
export const homework: Homework[] = [
  {
    id: 5001,
    class: 116,
    isRemind: false,
    app: 101,
    theme: 1011,
    lesson: 10111,
    created: '2026-03-02T07:30:00',
    expires: '2030-03-09T21:00:00',
  },
  {
    id: 5002,
    class: 116,
    isRemind: true,
    app: 101,
    theme: 1012,
    lesson: 10121,
    created: '2026-02-23T07:30:00',
    expires: '2030-03-05T21:00:00',
  },
];
