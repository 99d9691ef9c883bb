import type { CheckupList } from '@/core';
import { starsOf } from '@/services';

export interface Question {
  Id: number;
  Question: string;
  /** The text "null" when there is no picture. */
  ImageName: string | null;
  /** 2 is asked by a page of its own. */
  TypeQuestion: number;
  FolderName: string | null;
  /** The right answer. */
  IdAnswer: number | null;
  answers: { Id: number; Answer: string }[];
}

/** The chosen answer with its place, or what a page posted. */
export type Given = { Id: number; place: number } | { right: number; total: number };

export const isGame = ({ TypeQuestion }: Question): boolean => TypeQuestion === 2;

export function questionsOf(lists: readonly CheckupList[] | undefined): Question[] {
  const [list] = lists ?? [];
  const answers = (list?.Answer ?? []) as { Id: number; IdQuestion: number; Answer: string }[];
  return ((list?.Questions ?? []) as unknown as Omit<Question, 'answers'>[]).map((question) => ({
    ...question,
    answers: answers.filter(({ IdQuestion }) => IdQuestion === question.Id),
  }));
}

function isRight(question: Question, given: Given): boolean {
  if ('Id' in given) return given.Id === question.IdAnswer;
  return given.total > 0 ? given.right / given.total >= 0.5 : given.right > 0;
}

/** The answers as they are kept and sent, and what they earn. */
export function judge(questions: readonly Question[], given: readonly Given[]) {
  const results = questions.flatMap((question, index) => {
    const answer = given[index];
    if (!answer) return [];
    const check = isRight(question, answer);
    return {
      answer: 'Id' in answer ? answer.place + 1 : `${answer.right}/${answer.total}`,
      check,
      IdQuestion: question.Id,
      IdAnswer: question.IdAnswer,
      IsCorrect: check,
    };
  });
  const right = results.filter(({ check }) => check).length;
  return { results, right, stars: starsOf(right, questions.length) };
}

export type Judgement = ReturnType<typeof judge>;
