/** Opens the apps whose content is pages, tracks or files, and lays that content out for their viewers. */
export { handleTouchApp, openContent, setThat } from './ContentLauncher';
export { launchHost } from './launchHost';
