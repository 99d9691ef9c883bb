import { defineSlice } from '../defineSlice';

/** Colours of the bars around a notch. Nothing draws them yet. */
export const notchBar = defineSlice({ TopBarColor: '#FFFFFF', BottomBarColor: '#FFFFFF' }, (on) => ({
  updateNotchTopBarColor: on(
    'UPDATE_TOPBARCOLOR',
    (topBarColor: string) => ({ topBarColor }),
    (state, { topBarColor }) => ({ ...state, TopBarColor: topBarColor }),
  ),
  updateNotchBottomBarColor: on(
    'UPDATE_BOTTOMBARCOLOR',
    (bottomBarColor: string) => ({ bottomBarColor }),
    (state, { bottomBarColor }) => ({ ...state, BottomBarColor: bottomBarColor }),
  ),
}));
