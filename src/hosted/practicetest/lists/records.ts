/**
 * What the lists read of the server's records, where an id is a number or a string and a name may
 * be missing.
 */
interface Named {
  id: number | string;
  name?: string;
}

export type GradeRecord = Named;

export interface PracticeTestRecord extends Named {
  description?: string;
}

export interface UnitTestRecord extends Named {
  /** Minutes. */
  time?: number;
}

/**
 * Has no id: the page numbers a part by its place, the first as Part 1.
 */
export interface UnitTestPart {
  name?: string;
  totalPoint?: number;
}
