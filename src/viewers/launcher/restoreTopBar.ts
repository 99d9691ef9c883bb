import { AppGlobals, hostActions, hostStore } from '@/core';

/** For a viewer that closes: the library below has the colour of its series around the notch. */
export function restoreTopBar(): void {
  const { AppStore, MyAppTab } = AppGlobals.Ref;
  if (AppStore || MyAppTab) hostActions.updateNotchTopBarColor(hostStore.getState().seriesColors.ColorBg);
}
