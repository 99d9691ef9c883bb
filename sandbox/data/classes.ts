interface SchoolClass {
  /** Of its app in the catalogue. */
  id: number;
  /** The class behind that app, with its reports. */
  course: number;
  name: string;
  subject: string;
  /** Account of the teacher. */
  teacher: number;
  /** Number with which a pupil signs in to join. */
  phone: string;
  /** Every account is a pupil of it. */
  isOpen: boolean;
}

export const classes: SchoolClass[] = [
  { id: 116, course: 3116, name: 'Lớp 3A', subject: 'Tiếng Anh', teacher: 1003, phone: '0912345678', isOpen: true },
  { id: 117, course: 3117, name: 'Lớp 3B', subject: 'Tiếng Anh', teacher: 1009, phone: '0987654321', isOpen: false },
];

/** What the members of 3A have done before the sample begins: stars, and minutes from Monday to Sunday. */
export const earlierWork: Record<number, { stars: number; minutes: number[] }> = {
  1001: { stars: 36, minutes: [15, 20, 0, 25, 10, 0, 0] },
  1004: { stars: 42, minutes: [25, 15, 20, 30, 20, 0, 0] },
  1005: { stars: 31, minutes: [20, 0, 20, 15, 15, 0, 0] },
  1006: { stars: 24, minutes: [0, 25, 0, 20, 10, 0, 0] },
  1007: { stars: 18, minutes: [10, 10, 0, 15, 0, 0, 0] },
  1008: { stars: 9, minutes: [0, 15, 0, 0, 5, 0, 0] },
};
/** Minutes a week. */
export const weeklyTarget = 120;

export interface Homework {
  id: number;
  class: number;
  app: number;
  /** Both 0 for a whole book, from its cover. */
  theme: number;
  lesson: number;
  /** Days from today, below 0 for days gone by. */
  given: number;
  due: number | null;
  /** How many of its games every pupil has done already. */
  done: number;
}

type Row = [id: number, app: number, theme: number, lesson: number, given: number, due: number | null, done?: number];

/** Lessons that the teacher of 3A has given. */
export const homework: Homework[] = (
  [
    [5001, 101, 1011, 10111, 0, 7],
    [5002, 101, 1012, 10121, -6, 1],
    [5003, 101, 1011, 10112, -2, 5],
    [5004, 102, 1021, 10211, -3, 4, 1],
    [5005, 102, 1021, 10212, -8, -1],
    [5006, 102, 1021, 10213, -3, null],
    [5007, 105, 0, 0, -4, 3],
    [5008, 106, 1062, 10621, -1, 6],
    [5009, 106, 1061, 10611, -5, 2],
    [5010, 104, 1041, 10411, -1, 9],
    [5011, 801, 8011, 80112, -1, 8],
    [5012, 801, 8011, 80113, -1, 10],
    [5013, 801, 8011, 80111, -10, -3, 2],
    [5014, 801, 8011, 80114, -9, -2, 2],
  ] satisfies Row[] as Row[]
).map(([id, app, theme, lesson, given, due, done = 0]) => ({ id, class: 116, app, theme, lesson, given, due, done }));

export interface HomeworkNotice {
  homework: number;
  /** The teacher reminds of it; otherwise it is new. */
  isRemind: boolean;
}

export const homeworkNotices: HomeworkNotice[] = [
  { homework: 5001, isRemind: false },
  { homework: 5002, isRemind: true },
];
