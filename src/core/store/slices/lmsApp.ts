import type { ClassInfo, DataAssign, LmsHomework, LmsPost, LmsReport } from '../../types';
import { defineSlice, setData } from '../defineSlice';

interface LmsAppState {
  classInfo: ClassInfo | null;
  /** The posts on screen. */
  newsFeedInfo: LmsPost[] | null;
  /** The homework on screen. */
  homeworkInfo: { data: LmsHomework[] } | null;
  reportInfo: LmsReport | null;
  /** Notices of homework that the pupil has not opened since. */
  dataNotifications: DataAssign[];
}

const { reducer, actions } = defineSlice(
  { classInfo: null, newsFeedInfo: null, homeworkInfo: null, reportInfo: null, dataNotifications: [] } as LmsAppState,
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
    updateLmsAppclassInfo: on('UPDATE_lmsAppclassInfo', (data: LmsAppState['classInfo']) => ({ data }), setData('classInfo')),
    updateLmsAppNewsFeed: on('UPDATE_lmsAppNewsFeed', (data: LmsAppState['newsFeedInfo']) => ({ data }), setData('newsFeedInfo')),
    updateLmsAppHomework: on('UPDATE_lmsAppHomework', (data: LmsAppState['homeworkInfo']) => ({ data }), setData('homeworkInfo')),
    updateLmsAppReport: on('UPDATE_lmsAppReport', (data: LmsAppState['reportInfo']) => ({ data }), setData('reportInfo')),
    updateLmsDataNotifications: on(
      'UPDATE_lmsAppDataNotifications',
      (data: DataAssign[]) => ({ data }),
      setData('dataNotifications'),
    ),
  }),
);

// The whole slice at once is set by its action's type alone.
const { init: _, ...creators } = actions;

/** The open online course. Its records are null while no class is open. */
export const lmsApp = { reducer, actions: creators };
