import { device } from '@/platform';

/** Addresses, keys and accounts of one installation: the settings file that the app reads at start. */
export interface Settings {
  /** Origin of the frames that run lesson games and other content. */
  contentOrigin: string;
  BaseUrlPelorin: string;
  BaseUrlVerizizAzirivApi: string;
  AccmgrUrl: string;
  BaseLogUrl: string;
  BaseIP_ApiUrl: string;
  AuthorizeAPI: string;
  AuthorizeLogAPI: string;
  ShortLink: { VideoLesson: string };
  /** Asked now and then to learn whether the internet is reachable. */
  probeAddress: string;
  /** Answers { version } of the newest published app. */
  storeVersionAddress: string;
  /** Page that the update button opens. */
  storePage: string;
  /** Stream of push messages. */
  pushAddress: string;
  /** Page of a public map, shown in a frame. */
  mapAddress: string;
  /** Named under an app that has no author of its own. */
  publisher: string;
}

/** What is the same in every installation. */
const builtIn = {
  scheme: 'verizizaziriv',
  VersionApp: device.system === 'ios' ? '2.11' : '2.72',
  IdPlatform: device.system === 'ios' ? 4 : 3,
  TimeSkipUpdate: 5,
  TimeOutAPI: 30000,
  EReaderIdApplicationMg: 3,
  Labels: { RudoZara: 2, Sample: 5 },
};

export const config = { ...builtIn } as typeof builtIn & Readonly<Settings>;

/** Apps that the lists of the store leave out, for each system. */
export const ListAppNoLoad: Record<'android' | 'ios', readonly number[]> = { android: [], ios: [] };

const texts = [
  'contentOrigin',
  'BaseUrlPelorin',
  'BaseUrlVerizizAzirivApi',
  'AccmgrUrl',
  'BaseLogUrl',
  'BaseIP_ApiUrl',
  'AuthorizeAPI',
  'AuthorizeLogAPI',
  'probeAddress',
  'storeVersionAddress',
  'storePage',
  'pushAddress',
  'mapAddress',
  'publisher',
] as const;

/** Takes over the settings; says in one sentence what is wrong with them. */
export function applySettings(settings: Partial<Settings>): void {
  const missing = texts.find((name) => typeof settings[name] !== 'string');
  if (missing) throw new Error(`The settings file lacks the text "${missing}".`);
  if (typeof settings.ShortLink?.VideoLesson !== 'string')
    throw new Error('The settings file lacks the text "ShortLink.VideoLesson".');
  Object.assign(config, settings);
}
