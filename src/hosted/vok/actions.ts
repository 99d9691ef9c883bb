import { defineSlice, unchanged } from '@/core';
import type { Outcome } from '@/hosted/course';

export type Receive = (body: unknown) => void;
export type Refuse = (message?: string) => void;
/** Why the server doesn't have a pupil's work. */
export type Undelivered = Exclude<Outcome, { kind: 'taken' }>;

const ask = (successCallback?: Receive, errorHandler?: Refuse, asker?: string) => ({ successCallback, errorHandler, asker });
const askFor = (id: number | string, successCallback?: Receive, errorHandler?: Refuse, asker?: string) => ({
  id,
  ...ask(successCallback, errorHandler, asker),
});

/** Of parts of lessons, by their ids: what the server was told since the pupil signed in, and hasn't refused, in whole percents. */
export type Reached = Readonly<Record<number | string, readonly number[]>>;

const part = (id: number | string, percent: number) => ({ id, percent });

/**
 * What the course asks its server for. Screens keep the answers themselves. Two that lie open at once and ask for the same
 * name themselves as `asker`, or the older one would wait for ever.
 */
export const course = defineSlice({ reached: {} as Reached }, (on) => ({
  signedIn: on('VOK.SIGNED_IN', () => ({ reached: {} })),
  reach: on('VOK.REACH', part, ({ reached }, { id, percent }) => ({
    reached: { ...reached, [id]: [...new Set(reached[id]).add(percent)] },
  })),
  takeBack: on('VOK.TAKE_BACK', part, ({ reached }, { id, percent }) => ({
    reached: { ...reached, [id]: (reached[id] ?? []).filter((each) => each !== percent) },
  })),
  fetchVOKTopic: on('VOK.FETCH_TOPIC', ask, unchanged),
  fetchExtension: on('VOK.FETCH_EXTENSION', askFor, unchanged),
  fetchAllWord: on('VOK.FETCH_ALL_WORD', ask, unchanged),
  fetchVocabulary: on('VOK.FETCH_VOCABULARY', askFor, unchanged),
  fetchDetail: on('VOK.FETCH_DETAIL', askFor, unchanged),
  fetchVideoActivity: on('VOK.FETCH_VIDEO_ACTIVITY', askFor, unchanged),
  fetchVideoActivityList: on('VOK.FETCH_VIDEO_ACTIVITY_LIST', askFor, unchanged),
  /** `progress` runs from 0 to 1. */
  updateProgress: on(
    'VOK.UPDATE_PROGRESS',
    (progress: number, id: number | string, successCallback?: Receive, errorHandler?: Refuse) => ({
      progress,
      ...askFor(id, successCallback, errorHandler),
    }),
    unchanged,
  ),
  submit: on(
    'VOK.SUBMIT',
    (
      totalPoint: number,
      videoActivityId: number | string,
      successCallback?: Receive,
      errorHandler?: (why: Undelivered) => void,
    ) => ({ totalPoint, videoActivityId, successCallback, errorHandler }),
    unchanged,
  ),
  searchWord: on(
    'SEARCH_WORD',
    (word: string, successCallback?: Receive, errorHandler?: Refuse) => ({ word, ...ask(successCallback, errorHandler) }),
    unchanged,
  ),
}));
