/*
 * The picture dictionary, for small children. Its books and games are pages of the content server; what they may say to the app
 * stands in `bridge.ts`.
 *
 * A device begins with the catalogue in `data/shipped.ts` and follows the server's from then on (`databaseServices.ts`). Sizes are
 * those of one canvas, and fitted to the screen by `sizes.ts`.
 */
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
