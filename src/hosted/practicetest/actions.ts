/*
 * Declares the actions of the practice tests and the state and actions of a catalogue of studies.
 * Many of the actions only carry an id and callbacks and leave the state as it is. In the
 * catalogue, replies worth keeping come back as success actions of their own, whose reducers store
 * them.
 */
import { defineSlice, unchanged } from '@/core';
import { type Receive, testCatalogue } from '@/hosted/course';

type Id = number | string;

/**
 * The payload of the requests that need an id and one callback.
 */
const ask = (id: Id, callback: Receive) => ({ id, callback });

/**
 * Lends only its actions, which are merged into practiceTest below. Its state is empty, and its
 * reducer isn't used there.
 */
const test = defineSlice({}, (on) => ({
  getQuestions: on(
    'PRACTICE_TEST.GET_QUESTIONS',
    (id: Id, successCallback: (reply: unknown) => void, errorHandler?: (message: string) => void) => ({
      id,
      successCallback,
      errorHandler,
    }),
    unchanged,
  ),
  sendResult: on(
    'PRACTICE_TEST.SEND_ACADEMY_RESULT',
    (id: Id, point: number, successCallback?: () => void) => ({ id, point, successCallback }),
    unchanged,
  ),
}));

/** What the screens of the tests ask the server for. */
export const practiceTest = {
  reducer: testCatalogue.reducer,
  actions: { ...testCatalogue.actions, ...test.actions },
};

/**
 * Both fields may be missing, so the reducer that joins pages checks for the list first.
 */
interface PagedList {
  list?: unknown[];
  /** Further pages exist. */
  more?: boolean;
}

interface Academy {
  studiesData: unknown;
  gradeList: PagedList | null;
}

/** The catalogue of studies. No screen shows it yet. */
export const academy = defineSlice({ studiesData: null, gradeList: null } as Academy, (on) => ({
  /** The first page begins the list anew. */
  getGradeList: on(
    'ACADEMY.GET_GRADE_LIST',
    (maxId: number, row = 20) => ({ maxId, row }),
    (state, { maxId }) => (maxId === 0 ? { ...state, gradeList: null } : state),
  ),
  getGradeListSuccess: on(
    'ACADEMY.GET_GRADE_LIST_SUCCESS',
    (data: PagedList) => ({ data }),
    (state, { data }) => {
      const { gradeList } = state;
      // A request with maxId 0 has set the list to null, so the next reply becomes the list as it
      // is.
      if (!gradeList) return { ...state, gradeList: data };
      // What is held has no rows to append to, so the new page is dropped.
      if (!gradeList.list) return state;
      // With 20 rows held and 20 received there are 40 after it; a row in both pages stands twice.
      // A page without a list adds none, but its `more` still replaces the old one.
      return { ...state, gradeList: { ...gradeList, list: [...gradeList.list, ...(data.list ?? [])], more: data.more } };
    },
  ),
  getStudies: on('ACADEMY.GET_STUDY_LIST', (callback?: Receive) => ({ callback }), unchanged),
  getStudiesSuccess: on(
    'ACADEMY.GET_STUDY_LIST_SUCCESS',
    (data: unknown) => ({ data }),
    (state, { data }) => ({ ...state, studiesData: data }),
  ),
  getDataItemList: on('ACADEMY.GET_DATA_ITEM_LIST', ask, unchanged),
  getDetailLesson: on('ACADEMY.GET_DETAIL_LESSON', ask, unchanged),
  getData: on('ACADEMY.GET_DATA', (callback: Receive, gradeId: Id) => ({ callback, gradeId }), unchanged),
  getDataDetail: on('ACADEMY.GET_DATA_DETAIL', ask, unchanged),
  getDataSuccess: on('ACADEMY.GET_DATA_SUCCESS', (data: unknown) => ({ data }), unchanged),
}));
