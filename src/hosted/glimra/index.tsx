import { HostedApp } from '@/hosted/kit';
import { CommingSoon } from '@/widgets';
import { AudioProvider } from './AudioProvider';
import { isInstalled } from './constant';
import { glimra } from './glimra';
import { AboutUsScreen } from './screens/AboutUsScreen';
import { DictionaryScreen } from './screens/DictionaryScreen';
import { EnterNameScreen } from './screens/EnterNameScreen';
import { GamesScreen } from './screens/GamesScreen';
import { HelpScreen } from './screens/HelpScreen';
import { HomeScreen } from './screens/HomeScreen';
import { LoadGameScreen } from './screens/LoadGameScreen';

const routes = { EnterNameScreen, HomeScreen, GamesScreen, DictionaryScreen, AboutUsScreen, HelpScreen, LoadGameScreen };

/** The picture dictionary, for small children. */
export const GlimraScreen = () =>
  isInstalled() ? (
    <AudioProvider>
      <HostedApp app={glimra} routes={routes} />
    </AudioProvider>
  ) : (
    <CommingSoon />
  );
