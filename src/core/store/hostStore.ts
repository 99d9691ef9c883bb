/*
 * Joins the slices into one reducer and one table of action creators, and makes the shared host
 * store from them. An action sent through `hostActions` passes every slice, and the ones that know
 * its type answer; `useHost` and `connectHost` then redraw the components whose picked part has
 * changed. The key of a slice in the table is also its field in the state. Creator names must
 * differ across slices, or `joinSlices` throws as soon as this module loads.
 */
import { joinSlices } from './defineSlice';
import { makeStore } from './makeStore';
import { AppVersion } from './slices/AppVersion';
import { appDetail } from './slices/appDetail';
import { appProcess } from './slices/appProcess';
import { appStoreData } from './slices/appStoreData';
import { avatar } from './slices/avatar';
import { bookToday } from './slices/bookToday';
import { cDRom } from './slices/cDRom';
import { chat } from './slices/chat';
import { dataPage } from './slices/dataPage';
import { generalInfo } from './slices/generalInfo';
import { gradeMap } from './slices/gradeMap';
import { language } from './slices/language';
import { lesson } from './slices/lesson';
import { lmsApp } from './slices/lmsApp';
import { loading } from './slices/loading';
import { loadingDownload } from './slices/loadingDownload';
import { navigation } from './slices/navigation';
import { notchBar } from './slices/notchBar';
import { notification } from './slices/notification';
import { previewComponent } from './slices/previewComponent';
import { SafeAreaInsets } from './slices/SafeAreaInsets';
import { seriesColors } from './slices/seriesColors';
import { starInfo } from './slices/starInfo';
import { suggestions } from './slices/suggestions';
import { themes } from './slices/themes';

/** Nobody reads `starInfo`, `gradeMap`, `navigation`, `chat`, `dataPage`, `bookToday`, `notchBar` and `AppVersion` yet. */
const slices = joinSlices({
  appStoreData,
  starInfo,
  loading,
  loadingDownload,
  themes,
  gradeMap,
  notification,
  navigation,
  avatar,
  chat,
  lesson,
  dataPage,
  bookToday,
  generalInfo,
  previewComponent,
  appProcess,
  cDRom,
  appDetail,
  notchBar,
  suggestions,
  AppVersion,
  seriesColors,
  language,
  SafeAreaInsets,
  lmsApp,
});

/** Creators whose actions no slice answers. */
const unanswered = {
  // These are plain functions without the `type` and `match` that a slice's creators carry. They
  // also bypass the name check of `joinSlices`: spread last into `Actions`, one with the name of a
  // slice's creator would silently replace it.
  addSticker: (sticker: unknown) => ({ type: 'ADD_STICKER', sticker }),
  changeCurrentActivityIndex: (index: number) => ({ type: 'CHANGE_CURRENT_ACTIVITY_INDEX', index }),
  // Dispatching it leaves the state the same object, which the reducer test relies on.
  setSeries: (isSeries: boolean) => ({ type: 'SET_SERIES_DIALOG', isSeries }),
  updateActivity: (item: unknown) => ({ type: 'UPDATE_ACTIVITY', item }),
  // The empty list stands in for a missing argument only; a null would go into the action as it
  // is.
  updateListActivities: (list: unknown[] = []) => ({ type: 'UPDATE_LIST_ACTIVITIES', list }),
  updateSticker: (list: unknown[]) => ({ type: 'UPDATE_STICKER', list }),
};

/** Every action of the host store, as plain functions from their parameters to the action. */
export const Actions = { ...slices.actions, ...unanswered };
/**
 * Exported apart from the store, so that it can be run on a state of its own.
 */
export const hostRootReducer = slices.reducer;

/** State that several host screens share. Nothing of it is stored. */
export const {
  store: hostStore,
  actions: hostActions,
  use: useHost,
  connect: connectHost,
} = makeStore({ reducer: hostRootReducer, actions: Actions });

/**
 * Derived from the store, so a slice added to the table above appears here by itself.
 */
export type HostState = ReturnType<typeof hostStore.getState>;

/** The display language, 0 English or 1 Vietnamese: `UIStrings.Close[useLanguage()]`. */
export const useLanguage = () => useHost((state) => state.language.languageCode);
