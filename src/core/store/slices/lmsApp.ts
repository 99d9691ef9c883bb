import { defineSlice, setData } from '../defineSlice';

type Info = Record<string, unknown>;

interface LmsAppState {
  classInfo: Info;
  newsFeedInfo: Info;
  homeworkInfo: Info;
  reportInfo: Info;
  dataNotifications: unknown[];
}

const { reducer, actions } = defineSlice(
  { classInfo: {}, newsFeedInfo: {}, homeworkInfo: {}, reportInfo: {}, dataNotifications: [] } as LmsAppState,
  (on) => ({
    init: on(
      'INIT_lmsAppInfo',
      (data: LmsAppState) => ({ data }),
      (_, { data: { classInfo, newsFeedInfo, homeworkInfo, reportInfo, dataNotifications } }) => ({
        classInfo,
        newsFeedInfo,
        homeworkInfo,
        reportInfo,
        dataNotifications,
      }),
    ),
    updateLmsAppclassInfo: on('UPDATE_lmsAppclassInfo', (data: Info) => ({ data }), setData('classInfo')),
    updateLmsAppNewsFeed: on('UPDATE_lmsAppNewsFeed', (data: Info) => ({ data }), setData('newsFeedInfo')),
    updateLmsAppHomework: on('UPDATE_lmsAppHomework', (data: Info) => ({ data }), setData('homeworkInfo')),
    updateLmsAppReport: on('UPDATE_lmsAppReport', (data: Info) => ({ data }), setData('reportInfo')),
    updateLmsDataNotifications: on(
      'UPDATE_lmsAppDataNotifications',
      (data: unknown[]) => ({ data }),
      setData('dataNotifications'),
    ),
  }),
);

// The whole slice at once is set by its action's type alone.
const { init: _, ...creators } = actions;

/** The open online course. */
export const lmsApp = { reducer, actions: creators };
