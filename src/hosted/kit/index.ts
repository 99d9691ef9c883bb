/** One kit for the apps inside the app: `makeHostedApp` gives each its own store, texts, screens and popups. */
export type { EffectTools } from './effects';
export type { HostedEvents } from './events';
export { HostedApp, makeHostedApp } from './makeHostedApp';
export { courseManners, dictionaryManners, type Manners } from './manners';
export type { Routes } from './navigation';
export type * from './overlays';
export type * from './popups';
export type { LanguageCode } from './texts';
