import type { ScreenProps } from '@/core';
import { CourseRoot, LoadingScreen } from '@/hosted/course';
import { HostedApp } from '@/hosted/kit';
import { CommingSoon } from '@/screens/CommingSoon';
import { vok } from './vok';

const routes = {
  LoadingScreen: () => <LoadingScreen app={vok} onSignedIn={() => vok.OrvoRootNavigation.reset('Videos')} />,
  Videos: CommingSoon,
};

/** The course in short films. */
export const VokScreen = ({ route }: ScreenProps<'VOK_Screen'>) => (
  <CourseRoot app={vok} dataApp={route.params.dataApp}>
    <HostedApp app={vok} routes={routes} />
  </CourseRoot>
);
