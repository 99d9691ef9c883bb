import type { ComponentProps } from 'react';
import { SkyScreen } from '@/hosted/course';
import { vok } from '../vok';

/** The first screen leads back to the host, the others to the one below them. */
function goBack(): void {
  if (vok.OrvoRootNavigation.getLastRoute()?.routeName === 'Videos') vok.OrvoRootNavigation.leave();
  else vok.OrvoRootNavigation.pop();
}

export const CourseScreenFrame = (props: Omit<ComponentProps<typeof SkyScreen>, 'onBack'>) => (
  <SkyScreen {...props} onBack={goBack} />
);
