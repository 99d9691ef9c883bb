import type { Manners } from '@/hosted/kit';
import { brelConstants, wordnookConstants } from './constants';

/** What tells one dictionary from the other, where both do the same. */
export interface Edition {
  /** Names the app among the installation's settings, and its files on the device. */
  name: 'wordnook' | 'brel';
  constants: typeof wordnookConstants | typeof brelConstants;
  /** Where it leaves those of dictionaries. */
  manners?: Partial<Manners>;
  /** Version that a package must have. */
  schemVersion: number;
  /** By which the host knows the package. */
  appKey: string;
  /** Below the address of the mobile services, which ends with a slash. */
  packagePath: string;
  /** Needed before a first download, in GB. */
  freeSpace: number;
  /** Texts of the host that tell of a missing network: title and message. */
  offline: readonly ['Alert', 'Check_Network'] | readonly ['Warning', 'Warning_Offline'];
  /** Of the alerts that tell of a failed download, in any language. Without it they have the host's. */
  failureTitle?: string;
  /** How long the start screen stays once the dictionary is open, in milliseconds. */
  startPause: number;
  /** Head words are found by later words too, and behind a mark such as an apostrophe. */
  findsLaterWords: boolean;
  /** "March" finds "march" when it is looked up. */
  ignoresCapitals: boolean;
  /** Vietnamese texts are rows of their own, and found without accents too. Otherwise each entry has one. */
  hasVietnameseIndex: boolean;
  /** Searched for while nothing is typed. */
  keyWhenEmpty: string;
  /** Saved words carry their sound. */
  keepsSounds: boolean;
  /** The arrow in a title bar always leads back to the host; what goes back inside has a way of its own. */
  arrowLeaves: boolean;
  /** At which the recording of a word is played; 1 is as it was spoken. */
  soundSpeed: number;
}

export const wordnookEdition: Edition = {
  name: 'wordnook',
  constants: wordnookConstants,
  schemVersion: 5,
  appKey: 'default',
  // The servers know it by an address with two slashes.
  packagePath: '/Content/DataThirdPartyApp/Mobile/Wordnook_Lexicon/DUZ.zip',
  freeSpace: 0.4,
  offline: ['Alert', 'Check_Network'],
  startPause: 500,
  findsLaterWords: true,
  ignoresCapitals: true,
  hasVietnameseIndex: true,
  keyWhenEmpty: '',
  keepsSounds: false,
  arrowLeaves: false,
  soundSpeed: 0.75,
};

export const brelEdition: Edition = {
  name: 'brel',
  constants: brelConstants,
  manners: { transition: 'rise', spinnerColor: '#0E58FF' },
  schemVersion: 28,
  appKey: 'brel',
  packagePath: 'Content/DataThirdPartyApp/Mobile/BREL/DUZ_brel.zip',
  freeSpace: 2.75,
  offline: ['Warning', 'Warning_Offline'],
  failureTitle: 'Thông báo',
  startPause: 0,
  findsLaterWords: false,
  ignoresCapitals: false,
  hasVietnameseIndex: false,
  keyWhenEmpty: 'a',
  keepsSounds: true,
  arrowLeaves: true,
  soundSpeed: 1,
};
