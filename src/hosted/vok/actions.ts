import { defineSlice, unchanged } from '@/core';

export type Receive = (body: unknown) => void;
/** `isFinal`: the server won't take it, however often it is asked. */
export type Refuse = (message?: string, isFinal?: boolean) => void;

const ask = (successCallback?: Receive, errorHandler?: Refuse, asker?: string) => ({ successCallback, errorHandler, asker });
const askFor = (id: number | string, successCallback?: Receive, errorHandler?: Refuse, asker?: string) => ({
  id,
  ...ask(successCallback, errorHandler, asker),
});

/**
 * What the course asks its server for. Screens keep the answers themselves. Two that lie open at once and ask for the same
 * name themselves as `asker`, or the older one would wait for ever.
 */
export const course = defineSlice({}, (on) => ({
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
    (totalPoint: number, videoActivityId: number | string, successCallback?: Receive, errorHandler?: Refuse) => ({
      totalPoint,
      videoActivityId,
      ...ask(successCallback, errorHandler),
    }),
    unchanged,
  ),
  searchWord: on(
    'SEARCH_WORD',
    (word: string, successCallback?: Receive, errorHandler?: Refuse) => ({ word, ...ask(successCallback, errorHandler) }),
    unchanged,
  ),
}));
