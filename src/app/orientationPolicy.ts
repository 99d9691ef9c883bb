import { AppGlobals, hostStore, type RouteName, ScreenVerticals } from '@/core';
import { device, lockLandscape, lockLandscapeLeft, lockPortrait } from '@/platform';

type Lock = 'portrait' | 'landscape';

/** What is shown above or inside the top route when the app comes back to the front. */
export interface ShownParts {
  /** The media preview of the home screen. */
  preview: boolean;
  /** A video of the online course, over the whole screen. */
  courseVideo: boolean;
  /** The workbook viewer shows one page at a time, upright. */
  onePageWorkbook: boolean;
  slidePlayer: boolean;
  reviewGame: boolean;
  videoLesson: boolean;
}

const lockOfRoute = (route: RouteName): Lock => (ScreenVerticals.includes(route) ? 'portrait' : 'landscape');

/** A screen may have turned itself; coming back must not undo that. */
export function lockOnReturn(route: RouteName, shown: ShownParts): Lock {
  if (lockOfRoute(route) === 'portrait') return shown.preview || shown.courseVideo ? 'landscape' : 'portrait';
  const isUprightWorkbook = route === 'eWBSc' && shown.onePageWorkbook;
  return isUprightWorkbook && !shown.slidePlayer && !shown.reviewGame && !shown.videoLesson ? 'portrait' : 'landscape';
}

export function applyLock(lock: Lock): void {
  if (lock === 'portrait') lockPortrait();
  else if (device.system === 'ios' && AppGlobals.HasNotch && !device.isTablet) lockLandscapeLeft();
  else lockLandscape();
}

export function readShownParts(): ShownParts {
  const { PelorinMainSc, FullScreenManagement, EWBSC, VideoLessonFrame } = AppGlobals.Ref;
  return {
    preview: Boolean(PelorinMainSc) && hostStore.getState().previewComponent.isShow,
    courseVideo: FullScreenManagement?.state.isShow === true && FullScreenManagement.state.Type === 3,
    onePageWorkbook: EWBSC?.isUpright === true,
    slidePlayer: EWBSC?.refMEVSlide?.state.isVisible === true,
    reviewGame: EWBSC?.refReviewGame?.state.isShow === true,
    videoLesson: VideoLessonFrame?.state.isShow === true,
  };
}
