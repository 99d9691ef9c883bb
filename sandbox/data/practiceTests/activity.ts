import { fileMark } from '../fileMark.ts';
import { type Recording, transcript } from './spoken.ts';

const folder = `${fileMark}PracticeTests/`;

export const picture = (name: string) => ({ imageInstruction: `${folder}pictures/${name}.svg` });

export const recording = (name: Recording) => ({
  audioInstruction: `${folder}voices/${name}.mp3`,
  audioScript: transcript(name),
});

export interface Activity {
  activityType: number;
  instruction: string;
  totalQuestion: number;
  skill?: number;
  listContent: object[];
}

export interface Part {
  name: string;
  list: { pointOnceQuestion: number; list: Activity[] }[];
}

/** Without a count, each of its elements is one question. */
export const activity = (
  activityType: number,
  instruction: string,
  listContent: object[],
  { questions = listContent.length, ...more }: { questions?: number; skill?: number; [field: string]: unknown } = {},
): Activity => ({ activityType, instruction, totalQuestion: questions, ...more, listContent });

/** Its activities count for this skill, where they don't name another. */
export const part = (name: string, pointOnceQuestion: number, skill: number, list: Activity[]): Part => ({
  name,
  list: [
    { pointOnceQuestion, list: list.map((each) => ({ skill, totalPoint: pointOnceQuestion * each.totalQuestion, ...each })) },
  ],
});

/** Options, the right one between stars. */
export const options = (...texts: string[]) =>
  texts.map((text) => ({ text: text.replaceAll('*', ''), isCorrect: text.startsWith('*') }));

export const choice = (question: string, ...texts: string[]) => ({ question, answers: options(...texts) });

/** A drop-down with its options, the right one between stars. */
export const dropDown = (list: string, text?: string) => ({
  text,
  answerList: list.replaceAll('*', ''),
  answer: list
    .split('/')
    .find((option) => option.startsWith('*'))
    ?.replaceAll('*', ''),
});
