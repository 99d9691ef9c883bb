import type { ActivityRecord } from '@/hosted/questions';

/** One element of an activity: a question, or several that stand in one text, list or table. */
export interface TestContent {
  question?: string;
  /** Their shape depends on the type. */
  answers?: unknown;
  /** The key of a question that has just one. */
  answer?: string;
  questionsGroup?: unknown;
}

export interface TestActivity extends Omit<ActivityRecord, 'listContent'> {
  /** A passage to read, or a second line of the instruction. */
  questionInstruction?: string;
  /** What is said in the recording. */
  audioScript?: string;
  /** How many questions its elements hold together. */
  totalQuestion?: number;
  /** The skill that its points count for, by `SkillCode`. */
  skill?: number;
  listContent?: TestContent[];
}

/** A test as the server sends it: parts, their sections, and the activities of these. */
export interface PracticeTestPart {
  name?: string;
  list?: { pointOnceQuestion?: number; list?: TestActivity[] }[];
}

export const SkillCode = { speaking: 2, writing: 3, listening: 4, reading: 5, vocabulary: 6 } as const;

/**
 * What is shown at a time. Every question in it has a number in the strip, an answer and a score of its own: these are its
 * slots, `leftIndex` to `rightIndex` of its part. Most items have one.
 */
export interface TestQuestionItem extends Omit<TestActivity, 'listContent'>, TestContent {
  /** How many slots it has. */
  totalQuestion: number;
  pointPerQuestion: number;
  leftIndex: number;
  rightIndex: number;
  /** The middle slot, where every move onto the item leads. */
  groupIndex: number;
}

/** The slots of each part. Those of one item hold the same record. */
export type TestSlots = readonly (readonly TestQuestionItem[])[];
