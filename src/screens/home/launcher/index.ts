/** Opens the apps whose content is pages, tracks or files, and lays that content out for their viewers. */
export { type ContentApp, handleTouchApp, type OpenSettings, openContent, setThat } from './ContentLauncher';
