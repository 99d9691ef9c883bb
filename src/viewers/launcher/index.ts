/**
 * Opens apps by their kind. Those whose content is pages, tracks or files go through the content launcher, which lays that
 * content out for their viewers.
 */
export { handleTouchApp } from './ContentLauncher';
export { enterApp, toDataApp } from './enterApp';
export { openApp } from './openApp';
export { restoreTopBar } from './restoreTopBar';
