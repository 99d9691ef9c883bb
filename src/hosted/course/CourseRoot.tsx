import { type ReactNode, useEffect } from 'react';
import type { DataApp } from '@/core';
import { settingsOf } from '@/hosted/kit';
import { showRating } from '@/viewers/scores';
import { CommingSoon } from '@/widgets';
import type { CourseApp } from './authentication';
import { readHandOff } from './handOff';

interface CourseRootProps {
  app: Pick<CourseApp, 'name' | 'NetworkMonitor' | 'HttpRequest' | 'OrvoRootNavigation'>;
  /** The record by which the host opened the app. */
  dataApp: DataApp;
  children: ReactNode;
}

/** Around the screens of a course: counts its use, which may ask for a rating, and follows the network. */
export function CourseRoot({ app, dataApp, children }: CourseRootProps) {
  const { API_URL, SECRET_KEY } = settingsOf(app.name);
  const isReady = Boolean(API_URL && SECRET_KEY);
  useEffect(() => {
    if (!isReady) return;
    const { AppId } = readHandOff();
    const isAtStart = () => app.OrvoRootNavigation.getStackLength() <= 1;
    if (AppId) void showRating(AppId, dataApp, { refreshesAfter: true, isAtStart });
    app.NetworkMonitor.addListenerNetworkChange();
    app.HttpRequest.initial();
  }, [app, dataApp, isReady]);
  return isReady ? children : <CommingSoon />;
}
