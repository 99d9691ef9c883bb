/*
 * The course in short films. `playground/stages.ts` names the steps of a lesson, `stageViews.ts` there draws them.
 *
 * A type of question stands in four places: its number in `ActivityType` of `src/hosted/questions`, what an answer is worth in
 * `questions/judge.ts`, its widget in a file below `questions/`, and in `questions/kinds.ts` a row for each stage that has it.
 * The sandbox counts full marks by rules of its own, in `sandbox/data/vok/lessons.ts`.
 */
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
