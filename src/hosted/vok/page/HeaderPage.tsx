import type { ReactNode } from 'react';
import { HeaderScreen } from '@/hosted/course';
import { vok } from '../vok';

/** A screen with a plain head, from which one goes back to the screen below. */
export const HeaderPage = (props: { title: string; children: ReactNode }) => (
  <HeaderScreen {...props} onBack={() => vok.OrvoRootNavigation.pop()} />
);
