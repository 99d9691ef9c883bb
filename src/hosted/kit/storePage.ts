import { config } from '@/core';
import { openOutside } from '@/platform';
import { settingsOf } from './settings';

/** Where an app is found in the store: with the host, unless it has a page of its own. */
export const getURLAppStore = (app: string): string => settingsOf(app).storePage || config.storePage;

export const openAppStore = (app: string): boolean => openOutside(getURLAppStore(app));
