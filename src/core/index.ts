/** What every folder above the device uses: the store, the shared types, the registry of screens, routes, texts and the busy card. */

export { AppGlobals, type OpenedApp } from './AppGlobals';
export { plainApostrophes, plainLetters, withoutAccents } from './accents';
export { backPatience, busy, uncover, whenRested, whileBusy } from './busy';
export { applySettings, config, ListAppNoLoad, type Settings } from './config';
export { findNoDatabase, watchDatabase } from './databaseTrouble';
export { describeError } from './describeError';
export { NavigationService } from './NavigationService';
export type * from './Ref';
export { leaveRegistry, whenThere } from './registry';
export * from './routes';
export { chooseLanguage, setLanguage } from './setLanguage';
export * from './store';
export { tellText, tellUser, textOf } from './tellUser';
export type * from './types';
export { AppType, LmsFileType, Tab } from './types';
export * from './UIStrings';
export { wantedLanguage } from './wantedLanguage';
