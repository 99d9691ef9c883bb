/**
 * One kit for the apps inside the app: `makeHostedApp` gives each its own store, texts, screens and popups. Its `use` and
 * `connect` read that store, wherever they are drawn.
 *
 * An app's addresses and keys stand below `hostedApps` in `settings.json`. In the sandbox its services answer on the server
 * `hosted`. What stands in a popup closes it by `usePopup().close()`. The gallery shows all of this in two apps, one for each
 * kind of manners.
 */

export { appStrings, type MenuStrings, menuStrings } from './appStrings';
export { Constants } from './constants';
export { downloadAndStoreFile, getDeviceInfo, getFullDeviceInfo } from './deviceInfo';
export type { EffectTools } from './effects';
export type { HostedEvents } from './events';
export { makeFaces } from './faces';
export { Fonts } from './fonts';
export * from './format';
export { FeedbackUtils } from './game/feedback';
export * as MatchingGameUtils from './game/MatchingGameUtils';
export { makeNotices } from './game/notices';
export * as PuzzleGameUtils from './game/PuzzleGameUtils';
export { Island } from './game/pictures';
export * as TopicUtils from './game/topics';
export * from './game/types';
export { RequestFailure } from './http';
export { judgeWork, type ServerReply, unknownError } from './judge';
export { endTyping, KeyboardConstants, KeyboardHelper, keepField, leaveField } from './KeyboardHelper';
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
export type { Choice } from './unsent';
export { type Loading, useLoad, useLoadWhenShown } from './useLoad';
export * from './webPage';
export * from './widgets';
