export { AppGlobals, leaveRegistry, type OpenedApp } from './AppGlobals';
export { applySettings, config, ListAppNoLoad, type Settings } from './config';
export { NavigationService } from './NavigationService';
export type * from './Ref';
export * from './routes';
export { setLanguage } from './setLanguage';
export * from './store';
export type * from './types';
export { AppType } from './types';
