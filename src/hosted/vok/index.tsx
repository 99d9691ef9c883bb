import type { ScreenProps } from '@/core';
import { CourseRoot, LoadingScreen } from '@/hosted/course';
import { HostedApp, WebViewScreen } from '@/hosted/kit';
import { GrammarExtension, SubExtensionGrammar, Vocabulary, VocabularyExtension } from './bank/extraScreens';
import { Videos } from './home/Videos';
import { VLearningPlayGround } from './playground/VLearningPlayGround';
import { VLearningDetail } from './topic/VLearningDetail';
import { delivery, vok } from './vok';

/** What was done without a connection goes out now. */
function enter(): void {
  vok.actions.course.signedIn();
  vok.OrvoRootNavigation.reset('Videos');
  void delivery.sendWaiting();
}

const routes = {
  LoadingScreen: () => <LoadingScreen app={vok} onSignedIn={enter} />,
  WebView: () => <WebViewScreen navigation={vok.OrvoRootNavigation} />,
  Videos,
  VLearningDetail,
  VLearningPlayGround,
  Vocabulary,
  SubExtensionGrammar,
  VocabularyExtension,
  GrammarExtension,
};

/** The course in short films. */
export const VokScreen = ({ route }: ScreenProps<'VOK_Screen'>) => (
  <CourseRoot app={vok} dataApp={route.params.dataApp}>
    <HostedApp app={vok} routes={routes} />
  </CourseRoot>
);
