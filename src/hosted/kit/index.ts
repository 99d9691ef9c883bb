/** One kit for the apps inside the app: `makeHostedApp` gives each its own store, texts, screens and popups. */

export { appStrings, type MenuStrings, menuStrings } from './appStrings';
export { downloadAndStoreFile, getDeviceInfo, getFullDeviceInfo } from './deviceInfo';
export type { EffectTools } from './effects';
export type { HostedEvents } from './events';
export { makeFaces } from './faces';
export { Fonts } from './fonts';
export * from './format';
export { makeNotices } from './game/notices';
export * from './game/types';
export { RequestFailure } from './http';
export { KeyboardConstants, KeyboardHelper } from './KeyboardHelper';
export * from './lists';
export { HostedApp, type HostedSlices, makeHostedApp } from './makeHostedApp';
export { courseManners, dictionaryManners, type Manners } from './manners';
export type { Routes } from './navigation';
export * from './overlays';
export * from './popups';
export { StyledTextBuilder } from './StyledTextBuilder';
export { type HostedSettings, settingsOf } from './settings';
export { sizeStyle } from './sizeStyle';
export { type DeviceUtils, LayoutConstants } from './sizes';
export * from './sounds';
export { getURLAppStore, openAppStore } from './storePage';
export * from './strings';
export type { LanguageCode, TextTables } from './texts';
export * from './webPage';
export * from './widgets';
