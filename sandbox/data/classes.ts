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
  /** Days from today, below 0 for days gone by. */
  given: number;
  due: number;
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
    given: 0,
    due: 7,
  },
  {
    id: 5002,
    class: 116,
    isRemind: true,
    app: 101,
    theme: 1012,
    lesson: 10121,
    given: -6,
    due: 1,
  },
];
