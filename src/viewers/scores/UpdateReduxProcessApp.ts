import { AppGlobals, type DataApp, hostActions, hostStore, whileBusy } from '@/core';
import { logger, type NetworkState } from '@/platform';
import {
  ApiService,
  briefly,
  DatabaseService,
  isUsable,
  NetworkStatus,
  ownerKey,
  percentOf,
  Runs,
  starsOf,
  storedOwner,
} from '@/services';

/** How much the open app holds, where only its viewer knows. */
export interface Sizes {
  pages?: number;
  questions?: number;
  tracks?: number;
  /** What a check-up has just earned. */
  stars?: number;
}

interface Rule {
  /** Sends the results of activities first, and covers the screen for that moment. */
  sendsResults?: boolean;
  /** Has the library build its list again from the tables, in place of changing the app's own entry. */
  rebuildsLibrary?: boolean;
  /** An app that was removed from the device since stays out of the list. */
  needsMaterial?: boolean;
  marksReady?: boolean;
  /** The app's new percent; undefined leaves it. */
  percent?(IdBook: number, sizes: Sizes, isOnline: boolean): Promise<number | undefined>;
  /** The app's new stars, where this device reckons them. */
  stars?(IdBook: number, sizes: Sizes): Promise<number>;
  /** The percent is counted from the tables, which may lack what was done on other devices, and is kept there. */
  countsHistory?: boolean;
}

async function countVisits(IdBook: number, counted: string): Promise<number> {
  const { column, value } = ownerKey(storedOwner());
  const [row] = await DatabaseService.GetDataByQuery<{ count: number }>(
    `SELECT COUNT(DISTINCT NULLIF(${counted}, 0)) AS count FROM AccountUsageHistory WHERE IdBook = ? AND ${column} = ?`,
    [IdBook, value],
  );
  return row?.count ?? 0;
}

/** A book that is read aloud: its pages make up 70 percent, its questions the rest. */
async function readPercent(IdBook: number, { pages = 0, questions = 0 }: Sizes): Promise<number> {
  const read = await countVisits(IdBook, 'IdPage');
  const answered = await countVisits(IdBook, 'IdQuestion');
  const share = (done: number, total: number) => (total > 0 ? done / total : 0);
  return percentOf(share(read, pages) * 0.7 + share(answered, questions) * 0.3, 1, { most: 100 });
}

const rules = {
  /** A result of the activity player. */
  activity: { sendsResults: true, rebuildsLibrary: true },
  /** A newly visited lesson of a content app, reached inside the activity player. */
  visitedLessons: {
    countsHistory: true,
    async percent(IdBook) {
      const [lessons] = await DatabaseService.GetDataByQuery<{ count: number }>(
        'SELECT COUNT(*) AS count FROM MaterialLesson WHERE IdBook = ?',
        [IdBook],
      );
      return percentOf(await countVisits(IdBook, 'IdLesson'), lessons?.count ?? 0);
    },
  },
  /** One opened from the lesson tab. */
  lessonTab: { rebuildsLibrary: true },
  /** An app that was opened, a lesson app with a theme that is ready. What counts visits fetches the history itself. */
  home: { needsMaterial: true, marksReady: true },
  /** A page book that is closed. */
  pageBook: {
    countsHistory: true,
    needsMaterial: true,
    percent: async (IdBook, { pages = 0 }) => percentOf(await countVisits(IdBook, 'IdPage'), pages, { most: 100 }),
  },
  /** A read-along book that is closed. */
  readAlong: { countsHistory: true, needsMaterial: true, percent: readPercent },
  /** Its check-up has been finished. A worse one takes no stars away. */
  checkUp: {
    countsHistory: true,
    needsMaterial: true,
    percent: readPercent,
    async stars(IdBook, { stars = 0 }) {
      const [best] = await DatabaseService.GetDataByQuery<{ StarPoint: number | null }>(
        'SELECT MAX(StarPoint) AS StarPoint FROM MaterialStarProcess WHERE IdBook = ?',
        [IdBook],
      );
      return Math.max(stars, best?.StarPoint ?? 0);
    },
  },
  /** A newly played track of a class CD. */
  classCD: {
    countsHistory: true,
    needsMaterial: true,
    marksReady: true,
    percent: async (IdBook, { tracks = 0 }) => percentOf(await countVisits(IdBook, 'IdClassCD'), tracks, { most: 100 }),
    stars: async (IdBook, { tracks = 0 }) => starsOf(await countVisits(IdBook, 'IdClassCD'), tracks),
  },
  /** A video lesson watched to its end: the server counts. */
  videoLessons: {
    async percent(IdBook, _, isOnline) {
      const themes = isOnline ? ((await ApiService.GetThemesVideoLesson(IdBook)) ?? []) : [];
      if (themes.length === 0) return undefined;
      return percentOf(themes.filter(({ Progress }) => Progress === 100).length, themes.length);
    },
  },
} as const satisfies Record<string, Rule>;

export type ProgressRule = keyof typeof rules;

/** Lays the fields over the library's entry of the app, the first one if it is listed more than once. */
function changeEntry(IdBook: number, fields: Partial<DataApp>): void {
  const categories = hostStore.getState().appProcess.AppProcess;
  const category = categories.find(({ Apps }) => Apps.some((app) => app.IdBook === IdBook));
  const entry = category?.Apps.find((app) => app.IdBook === IdBook);
  if (!category || !entry) return;
  const Apps = category.Apps.map((app) => (app === entry ? { ...app, ...fields } : app));
  hostActions.updateAppProcess(categories.map((each) => (each === category ? { ...each, Apps } : each)));
}

const isListed = () => hostStore.getState().appProcess.AppProcess.length > 0;

/** Fetches what the server knows of the app. The results of this device go first: the queue keeps the order. */
async function fetchHistory(IdBook: number, { sendsResults }: Rule, network: NetworkState): Promise<void> {
  if (sendsResults ? !network.isConnected : !isUsable(network)) return;
  if (sendsResults) void ApiService.SendScoreRUX();
  await ApiService.GetScoreApp([IdBook]);
}

/** While the library is closed the device learns what the server counts: it may be opened next without network. */
async function renewProgress(IdBook: number, network: NetworkState): Promise<void> {
  if (!isUsable(network)) return;
  const known = 'SELECT IdBook FROM MaterialStarProcess UNION SELECT ?';
  const apps = await DatabaseService.GetDataByQuery<{ IdBook: number }>(known, [IdBook]);
  await ApiService.GetProcessApp(apps.map((app) => app.IdBook));
}

const rebuilds = new Runs();

/** The library counts by what the server answers, so that has to come first. Of several results at once the last one does it. */
async function rebuildLibrary(IdBook: number, rule: Rule, network: NetworkState): Promise<void> {
  const isOld = rebuilds.begin();
  await fetchHistory(IdBook, rule, network);
  if (isOld()) return;
  if (isListed()) await AppGlobals.Ref.MyAppTab?.GetListAppCategory();
  else await renewProgress(IdBook, network);
}

async function refresh(IdBook: number, rule: Rule, sizes: Sizes): Promise<void> {
  const network = await NetworkStatus.getNetInfoCustom();
  if (rule.rebuildsLibrary) return rebuildLibrary(IdBook, rule, network);
  if (rule.countsHistory) await briefly(fetchHistory(IdBook, rule, network));

  if (rule.needsMaterial) {
    const [material] = await DatabaseService.GetDataByQuery('SELECT Id FROM Material WHERE IdBook = ? LIMIT 1', [IdBook]);
    if (!material) return;
  }
  if (rule.marksReady) await DatabaseService.UpdateDataByQuery('UPDATE Material SET HasData = 1 WHERE IdBook = ?', [IdBook]);
  if (!isListed()) return rule.percent && renewProgress(IdBook, network);
  if (!rule.percent) {
    changeEntry(IdBook, { HasData: 1 });
    return;
  }
  const Percent = await rule.percent(IdBook, sizes, isUsable(network));
  if (Percent === undefined) return;
  const StarScore = await rule.stars?.(IdBook, sizes);
  if (rule.countsHistory) {
    await DatabaseService.UpdateDataByQuery(
      'UPDATE MaterialStarProcess SET Process = ?, StarPoint = ifnull(?, StarPoint) WHERE IdBook = ?',
      [Percent, StarScore ?? null, IdBook],
    );
  }
  changeEntry(IdBook, { HasData: 1, Percent, ...(StarScore !== undefined && { StarScore }) });
}

/**
 * Brings scores and the library's entry of an app up to date. The rule says for which viewer, and after what.
 * Ends after 2 s at the latest: a slow server is waited for behind the pupil.
 */
export async function UpdateReduxProcessApp(IdBook: number, rule: ProgressRule, sizes: Sizes = {}): Promise<void> {
  const { sendsResults }: Rule = rules[rule];
  const work = refresh(IdBook, rules[rule], sizes).catch((error) =>
    logger.error('Error in function UpdateReduxProcessApp: ', error),
  );
  await (sendsResults ? whileBusy(() => briefly(work), { passesBack: true }) : briefly(work));
}
