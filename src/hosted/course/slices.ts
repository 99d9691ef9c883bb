/*
 * Holds the state that each course app starts with: the user, the catalogue of topics and the
 * language of the menus. `makeCourseApp` spreads these slices before the app's own, so an app's
 * slice of the same name takes the place of one here. `getTopics` changes nothing by itself; its
 * answer comes in through `getTopicsSuccess`.
 */
import { defineSlice, unchanged } from '@/core';
import { type MenuStrings, menuStrings } from '@/hosted/kit';
import { auth } from './account';

interface Home {
  categories: unknown[];
  topicData: unknown;
  threeDayCheckIn: unknown[] | null;
}

/**
 * The server's spelling, `threeDayCheckin`, differs from the state's `threeDayCheckIn`. A field
 * that is null counts as lacking, so it can't clear what is stored, but an empty list replaces it.
 */
export interface HomeData {
  appCategories?: unknown[] | null;
  topicData?: unknown;
  threeDayCheckin?: unknown[] | null;
}

const nothing: Home = { categories: [], topicData: null, threeDayCheckIn: null };

/** The catalogue of topics. What an answer lacks stays. */
const home = defineSlice(nothing, (on) => ({
  getDataSuccess: on(
    'HOME.GET_DATA_SUCCESS',
    (data?: HomeData) => ({ data }),
    (state, { data }) => ({
      categories: data?.appCategories ?? state.categories,
      topicData: data?.topicData ?? state.topicData,
      threeDayCheckIn: data?.threeDayCheckin ?? state.threeDayCheckIn,
    }),
  ),
  getTopics: on('HOME.GET_TOPICS', (showLoading = false, callback?: () => void) => ({ showLoading, callback }), unchanged),
  getTopicsSuccess: on(
    'HOME.GET_TOPICS_SUCCESS',
    (data: unknown) => ({ data }),
    (state, { data }) => ({ ...state, topicData: data }),
  ),
}));

/**
 * The two can differ: for a code other than 'en' and 'vi', `languageId` changes while the labels
 * stay as they were.
 */
interface Language {
  languageId: string | null;
  language: MenuStrings;
}

const english: Language = { languageId: null, language: menuStrings.en };

/** The labels of the menus, in the chosen language. */
const language = defineSlice(english, (on) => ({
  changeLanguage: on(
    'CHANGE_LANGUAGE',
    (language: string) => ({ language }),
    (state, { language: code }) => ({
      languageId: code,
      language: code === 'en' || code === 'vi' ? menuStrings[code] : state.language,
    }),
  ),
}));

/** What courses and practice tests both keep in their stores. */
export const courseSlices = { auth, home, language };
