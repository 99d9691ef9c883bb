import type { Events } from './events';
import type { GameParts } from './game/types';
import type { Manners } from './manners';
import type { Navigation } from './navigation';
import type { NetworkMonitor } from './network';
import type { PlayerReader } from './player';
import type { DeviceUtils } from './sizes';
import type { Texts } from './texts';

/** What the larger parts of one app's kit stand on. */
export interface Foundation {
  /** Names the app among the installation's settings. */
  name: string;
  manners: Manners;
  events: Events;
  OrvoRootNavigation: Navigation;
  NetworkMonitor: NetworkMonitor;
  DeviceUtils: DeviceUtils;
  I18n: Texts;
  player: PlayerReader;
  game: GameParts;
  /** Signs out and starts the app again. */
  signOut(): void;
  /** Answers what tells later whether the app has been left since. */
  watchOpening(): () => boolean;
}
