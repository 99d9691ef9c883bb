import { combineReducers, legacy_createStore } from 'redux';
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

export const hostRootReducer = combineReducers({
  appStoreData: appStoreData.reducer,
  starInfo: starInfo.reducer,
  loading: loading.reducer,
  loadingDownload: loadingDownload.reducer,
  themes: themes.reducer,
  gradeMap: gradeMap.reducer,
  notification: notification.reducer,
  navigation: navigation.reducer,
  avatar: avatar.reducer,
  chat: chat.reducer,
  lesson: lesson.reducer,
  dataPage: dataPage.reducer,
  bookToday: bookToday.reducer,
  generalInfo: generalInfo.reducer,
  previewComponent: previewComponent.reducer,
  appProcess: appProcess.reducer,
  cDRom: cDRom.reducer,
  appDetail: appDetail.reducer,
  notchBar: notchBar.reducer,
  suggestions: suggestions.reducer,
  AppVersion: AppVersion.reducer,
  seriesColors: seriesColors.reducer,
  language: language.reducer,
  SafeAreaInsets: SafeAreaInsets.reducer,
  lmsApp: lmsApp.reducer,
});

/** Creators whose actions no slice answers yet. */
const unanswered = {
  addSticker: (sticker: unknown) => ({ type: 'ADD_STICKER', sticker }),
  changeCurrentActivityIndex: (index: number) => ({ type: 'CHANGE_CURRENT_ACTIVITY_INDEX', index }),
  setSeries: (isSeries: boolean) => ({ type: 'SET_SERIES_DIALOG', isSeries }),
  updateActivity: (item: unknown) => ({ type: 'UPDATE_ACTIVITY', item }),
  updateListActivities: (list: unknown[] = []) => ({ type: 'UPDATE_LIST_ACTIVITIES', list }),
  updateSticker: (list: unknown[]) => ({ type: 'UPDATE_STICKER', list }),
};

/** Every action of the host store, as plain functions from their parameters to the action. */
export const Actions = {
  ...appStoreData.actions,
  ...starInfo.actions,
  ...loading.actions,
  ...loadingDownload.actions,
  ...themes.actions,
  ...gradeMap.actions,
  ...notification.actions,
  ...navigation.actions,
  ...avatar.actions,
  ...chat.actions,
  ...lesson.actions,
  ...dataPage.actions,
  ...bookToday.actions,
  ...generalInfo.actions,
  ...previewComponent.actions,
  ...appProcess.actions,
  ...cDRom.actions,
  ...appDetail.actions,
  ...notchBar.actions,
  ...suggestions.actions,
  ...AppVersion.actions,
  ...seriesColors.actions,
  ...language.actions,
  ...SafeAreaInsets.actions,
  ...lmsApp.actions,
  ...unanswered,
};

/** State that several host screens share. Nothing of it is stored. */
export const hostStore = legacy_createStore(hostRootReducer);

export type HostState = ReturnType<typeof hostStore.getState>;
