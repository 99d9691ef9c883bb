import { listOf } from '@/services';
import { Constants } from '../results';

export interface AnswerRecord {
  isCorrect: boolean;
  /** The number of a game: it says which of the fields are there. */
  activityType: number;
  answer: string;
  /** A sentence with "%s" at each gap. */
  instruction: string;
  answers: readonly { position?: number; text?: string; left?: string; right?: string; image?: string; answer?: string }[];
  answerOfUser: readonly unknown[];
  data: readonly { text: string }[];
}

const { CAPTCHAs, MATCHINGs, CHOOSE_THE_RIGHT_WORDs } = Constants.ACTIVITY_TYPES;
const isOne = (types: readonly number[], type: number | undefined) => types.some((other) => other === type);

export const isMatching = ({ activityType }: Partial<AnswerRecord>): boolean => isOne(MATCHINGs, activityType);

/** What an answer says in one text; empty where what it needs is missing. */
export function writeAnswer({
  activityType,
  answer = '',
  instruction,
  answers,
  answerOfUser,
  data,
}: Partial<AnswerRecord>): string {
  if (isOne(CHOOSE_THE_RIGHT_WORDs, activityType)) {
    if (!Array.isArray(answerOfUser) || !instruction) return '';
    const words = listOf(answers);
    const pieces = instruction.split('%s');
    const wordAt = (gap: number) => words.find(({ position }) => position === gap)?.text ?? '';
    return pieces.map((piece, gap) => (gap < pieces.length - 1 ? piece + wordAt(gap) : piece)).join('');
  }
  if (isOne(CAPTCHAs, activityType)) {
    return listOf(data)
      .map(({ text }) => text)
      .join(', ');
  }
  return answer;
}
