import type { Sandbox, ServerName } from '../sandbox.ts';
import type { Service } from '../service.ts';
import { addCatalogue } from './catalogue.ts';
import { addClasses } from './classes.ts';
import { addContent } from './content.ts';
import { addDictionaries } from './dictionaries.ts';
import { addFarvanes } from './farvanes.ts';
import { addGame } from './game.ts';
import { addGlimra } from './glimra.ts';
import { addHosted } from './hosted.ts';
import { addLetters } from './letters.ts';
import { addLibrary } from './library.ts';
import { addLog } from './log.ts';
import { addMobileFiles } from './mobileFiles.ts';
import { addNotices } from './notices.ts';
import { addOthers } from './others.ts';
import { addPracticeTests } from './practiceTests.ts';
import { addProfile, addSignUp } from './profile.ts';
import { addProgress } from './progress.ts';
import { addSignIn } from './signIn.ts';
import { addSiteFiles } from './siteFiles.ts';
import { addStories } from './stories.ts';
import { addUsage } from './usage.ts';
import { addVideoLessons } from './videoLessons.ts';
import { addVok } from './vok.ts';

/** What the servers answer, one line a subject. */
export const answers: [ServerName, (service: Service, sandbox: Sandbox) => void][] = [
  ['main', addProfile],
  ['main', addSiteFiles],
  ['main', addLetters],
  ['mobile', addCatalogue],
  ['mobile', addLibrary],
  ['mobile', addProgress],
  ['mobile', addUsage],
  ['mobile', addStories],
  ['mobile', addVideoLessons],
  ['mobile', addNotices],
  ['mobile', addClasses],
  ['mobile', addSignUp],
  ['mobile', addDictionaries],
  ['mobile', addMobileFiles],
  ['account', addSignIn],
  ['content', addContent],
  ['content', addGlimra],
  ['content', addLetters],
  ['log', addLog],
  ['others', addOthers],
  ['others', addLetters],
  ['hosted', addHosted],
  ['hosted', addVok],
  ['hosted', addPracticeTests],
  ['hosted', addGame],
  ['farvanes', addFarvanes],
];
