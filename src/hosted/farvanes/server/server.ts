import { judgeWork, RequestFailure } from '@/hosted/kit';
import type { WebAnswer } from '@/services';
import { readSettings } from '../farvanes';
import { HttpService } from './HttpService';
import type { ReviewQuestions, Unit, UnitReview, UnitVocab } from './records';
import { getUserId } from './user';

const END_POINT = {
  UNITS: '/units',
  UNITS_USER: '/units/user',
  REVIEWS: '/reviews',
  REVIEWS_PROGRESS: '/reviews/progress',
  REVIEW_UNIT: '/reviews/unit',
  VOCABS: '/vocabs',
  VOCABS_UNIT: '/vocabs/unit',
  FAVORITES: '/favorites',
  FAVORITES_USER: '/favorites/user',
  MEMOS: '/memos',
  MEMOS_USER: '/memos/user',
  CONTENTS: '/contents',
} as const;

/** Address of a picture or sound, whose path begins with a slash. Nothing for a record without one. */
export const contentOf = (path: string | undefined): string | undefined =>
  path ? `${readSettings().API_URL}${END_POINT.CONTENTS}${path}` : undefined;

/** The body of an answer. One that leaves a doubt is a failure, like a refusal. `isOpen`: anything but a web page will do. */
async function accepted(answer: Promise<WebAnswer>, isOpen = false): Promise<unknown> {
  const heard = await answer.catch((error) => {
    throw new RequestFailure(String(error), '');
  });
  const reply = judgeWork(heard, isOpen);
  if (reply.kind === 'done') return reply.body;
  const text = `The course's server answered with status ${heard.status}.`;
  throw new RequestFailure(text, text, reply.kind === 'refused');
}

const isRecord = (body: unknown): boolean => typeof body === 'object' && body !== null && !Array.isArray(body);

/** The body of an answer. One that isn't what was asked for is a failure too. */
async function ask<Body>(answer: Promise<WebAnswer>, isAsked: (body: unknown) => boolean): Promise<Body> {
  const body = await accepted(answer);
  if (!isAsked(body)) throw new RequestFailure("The course's server answered with something else.");
  return body as Body;
}

const list = async <Item>(path: string) => (await ask<Item[]>(HttpService.GET(path), Array.isArray)).filter(isRecord);

const ofUser = () => encodeURIComponent(getUserId());

const isReview = (body: unknown) => isRecord(body) && Array.isArray((body as ReviewQuestions).questions ?? []);

/** What the server can be asked for. Each fails when there is no answer, or none that could be used. */
export const server = {
  units: () => list<Unit>(END_POINT.UNITS),
  unitsOfUser: async () => list<Unit>(`${END_POINT.UNITS_USER}/${ofUser()}`),
  reviews: async (unitId: number) => list<UnitReview>(`${END_POINT.REVIEW_UNIT}/${unitId}/user/${ofUser()}`),
  questions: (reviewId: number) => ask<ReviewQuestions>(HttpService.GET(`${END_POINT.REVIEWS}/${reviewId}/questions`), isReview),
  saveProgress: (userId: string, reviewId: number, progress: number) =>
    accepted(HttpService.POST(END_POINT.REVIEWS_PROGRESS, { unit_review_id: reviewId, userId, progress })),

  words: () => list<UnitVocab>(END_POINT.VOCABS),
  wordsOfUnit: async (unitId: number) => list<UnitVocab>(`${END_POINT.VOCABS_UNIT}/${unitId}/user/${ofUser()}`),
  favorites: async () => list<UnitVocab>(`${END_POINT.FAVORITES_USER}/${ofUser()}`),
  memos: async () => list<UnitVocab>(`${END_POINT.MEMOS_USER}/${ofUser()}`),
  addFavorite: async (id: number) =>
    accepted(HttpService.POST(END_POINT.FAVORITES, { userId: getUserId(), unit_vocab_id: id }), true),
  /** Answers whether the server has removed it. */
  async removeFavorite(id: number): Promise<boolean> {
    const answer = HttpService.DELETE(END_POINT.FAVORITES, { userId: getUserId(), unit_vocab_id: id });
    return (await ask<{ isSuccess?: boolean }>(answer, isRecord)).isSuccess === true;
  },
  saveMemo: async (id: number, content: string) =>
    accepted(HttpService.POST(END_POINT.MEMOS, { userId: getUserId(), unit_vocab_id: id, content }), true),
  deleteMemo: async (id: number) => accepted(HttpService.DELETE(END_POINT.MEMOS, { userId: getUserId(), unit_vocab_id: id })),
};
