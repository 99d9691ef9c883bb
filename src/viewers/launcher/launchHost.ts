import { type DataApp, hostActions, hostStore, type LaunchHost } from '@/core';

interface Tab {
  readonly Path: string;
  readonly dataApp: DataApp | null;
  readonly props: { setLandscape(on: boolean): void };
}

/** A tab as the content launcher sees it. Everything is read at the moment of use. */
export const launchHost = (tab: Tab): LaunchHost => ({
  showLoading: (isShown) => hostActions.showLoading(isShown),
  messageLoading: (text) => hostActions.messageLoading(text),
  showLoadingDownload: (isShown) => hostActions.showLoadingDownload(isShown),
  setLandscape: (on) => tab.props.setLandscape(on),
  get language() {
    return hostStore.getState().language;
  },
  get appDetail() {
    return hostStore.getState().appDetail.detail;
  },
  get Path() {
    return tab.Path;
  },
  get dataApp() {
    return tab.dataApp;
  },
});
