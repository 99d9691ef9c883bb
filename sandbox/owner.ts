import { type Fields, text } from './form.ts';
import type { Sandbox } from './sandbox.ts';

export interface Position {
  IdGrade: number;
  IdSubject: number;
  IdSeries: number;
  IdSupplement: number;
}

/** One visited page, question, slide, lesson or track of an app. */
export interface Visit {
  IdBook: number;
  IdThemeServer: number | null;
  IdLessonServer: number | null;
  IdPage: number | null;
  IdQuestion: number | null;
  IdSlideServer: number | null;
  IdClassCD: number | null;
}

/** One finished activity of a lesson app. */
export interface ActivityScore {
  IdApplicationMg: number;
  IdLevel: number;
  IdTheme: number;
  IdLesson: number;
  IdActivity: number;
  Total: number;
  Maxscore: number;
  Score: number;
  RightAnswer: number;
}

/** One finished check-up of a read-along book. */
export interface CheckUp {
  IdBook: number;
  IdLevel: number;
  Total: number;
  RightAnswer: number;
  PlayTime: number;
  Create_Date: string;
  Details: { IdQuestion: number; IdAnswer: number; IsCorrect: boolean }[];
}

export interface Rating {
  Name: string;
  Title: string;
  Description: string;
  StarScore: number;
  Created_Date: string;
}

/** All that the services remember of one account, or of one device without an account. */
export interface Owner {
  library: (Position & { IdTheme: number })[];
  /** The catalogue position last chosen in the store (0) and in the library (1). */
  positions: Record<string, Position>;
  visits: Visit[];
  activityScores: ActivityScore[];
  checkUps: CheckUp[];
  /** Uses of each app, and whether its user may still be asked for a rating. */
  uses: Record<string, { times: number; mayAsk: boolean }>;
  ratings: Record<string, Rating>;
  /** Milliseconds watched of each video. */
  watched: Record<string, number>;
  loadedNotices: number[];
  openedNotices: number[];
  pushToken: string | null;
}

const newOwner = (): Owner => ({
  library: [{ IdGrade: 3, IdSubject: 1, IdSeries: 31, IdSupplement: 0, IdTheme: 116 }],
  positions: {},
  visits: [],
  activityScores: [],
  checkUps: [],
  uses: { 108: { times: 1, mayAsk: true } },
  ratings: {},
  watched: {},
  loadedNotices: [],
  openedNotices: [],
  pushToken: null,
});

/** Requests name their owner as an account or as a device, by two spellings. */
function ownerKey(fields: Fields): string {
  const account = text(fields.AccountId) || text(fields.IdAccount);
  return account ? `account ${account}` : `device ${text(fields.DeviceId) || text(fields.IdDevice)}`;
}

export function ownerOf(sandbox: Sandbox, fields: Fields): Owner {
  const { owners } = sandbox.memory.data;
  const key = ownerKey(fields);
  owners[key] ??= newOwner();
  return owners[key];
}

/** The same page, question or track counts once, however often it was opened. */
export function addVisit(owner: Owner, visit: Visit): void {
  const keys = Object.keys(visit) as (keyof Visit)[];
  if (!owner.visits.some((other) => keys.every((key) => other[key] === visit[key]))) owner.visits.push(visit);
}

/** Joins what a device gathered before the sign-in to the account; the device starts anew. */
export function joinDevice(sandbox: Sandbox, account: number, device: string): void {
  const { owners } = sandbox.memory.data;
  const gathered = owners[`device ${device}`];
  if (!gathered) return;
  const owner = ownerOf(sandbox, { AccountId: String(account) });
  for (const entry of gathered.library) {
    if (!owner.library.some((own) => own.IdTheme === entry.IdTheme && own.IdSeries === entry.IdSeries)) owner.library.push(entry);
  }
  owner.positions = { ...gathered.positions, ...owner.positions };
  for (const visit of gathered.visits) addVisit(owner, visit);
  owner.activityScores.push(...gathered.activityScores);
  owner.checkUps.push(...gathered.checkUps);
  for (const [app, use] of Object.entries(gathered.uses)) {
    const own = owner.uses[app];
    // Both sides begin with the same sample use of one app, which must not count twice.
    const sample = newOwner().uses[app]?.times ?? 0;
    owner.uses[app] = own ? { times: own.times + use.times - sample, mayAsk: own.mayAsk && use.mayAsk } : use;
  }
  owner.ratings = { ...gathered.ratings, ...owner.ratings };
  for (const [video, time] of Object.entries(gathered.watched)) owner.watched[video] = Math.max(time, owner.watched[video] ?? 0);
  for (const seen of ['loadedNotices', 'openedNotices'] as const) owner[seen] = [...new Set([...owner[seen], ...gathered[seen]])];
  delete owners[`device ${device}`];
}
