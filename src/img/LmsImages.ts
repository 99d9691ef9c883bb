import { config } from '@/core';
import type { Picture } from '@/img/AppStore';
import background from './lms/background.svg';

/** Below `Content/images/Mobile/` of the mobile API, whose address is known once the app has started. */
const remote = (path: string, width: number, height = width): Picture => ({
  get src() {
    return `${config.BaseUrlVerizizAzirivApi}Content/images/Mobile/${path}.png`;
  },
  width,
  height,
});

/** Pictures of the online course. Its plain signs come from the icon set, coloured things from `ColorIcon`. */
export const LmsImages = {
  newsfeed: remote('LmsOnlineCourse/newsFeed', 45),
  newsfeedInactive: remote('LmsOnlineCourse/newsFeedInactive', 45),
  homework: remote('LmsOnlineCourse/homeWork', 55),
  homeworkInactive: remote('LmsOnlineCourse/homeWorkInactive', 55),
  report: remote('LmsOnlineCourse/report', 45),
  reportInactive: remote('LmsOnlineCourse/reportInactive', 45),
  class: remote('LmsOnlineCourse/class', 50),
  teacherIcon: remote('LmsOnlineCourse/teachericon', 20, 26),
  /** Lies behind every tab, as wide as the screen; below it goes on in #056295. */
  background: { src: background, width: 300, height: 536 },
  link: remote('LmsOnlineCourse/Link', 50),
  assign: remote('LmsOnlineCourse/icon-assign', 100),
  reminder: remote('LmsOnlineCourse/icon-reminder', 100),
  landing: remote('LmsOnlineCourse/bglms', 1444, 1324),
  logo: remote('LmsOnlineCourse/lms-logo', 295, 144),
} satisfies Record<string, Picture>;

/** Signs on what hangs on a post, and on an empty list. */
export const LmsMediaIcons = {
  icon_play: remote('icon_play', 50),
  icon_fullScreen: remote('icon_fullScreen', 50),
  icon_download: remote('LmsOnlineCourse/icon_download', 50),
  icon_file: remote('LmsOnlineCourse/icon_file', 66, 86),
  icon_x: remote('icon-x', 50),
  bgTitleSearchNoData: remote('LmsOnlineCourse/bgTitleSearchNoData', 345, 60),
  iconSearchNoData: remote('LmsOnlineCourse/iconSearchNoData', 100),
} satisfies Record<string, Picture>;
