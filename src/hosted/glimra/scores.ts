import { judgeWork } from '@/hosted/kit';
import { device, keyValue, logger, network } from '@/platform';
import { inTurn } from '@/services';
import { apis, type ScoreRecord } from './apis';
import { baseQuery } from './data/baseQuery';

/** Two scores of one level may come one right after the other: each finds what the one before has left. */
const alone = inTurn((change: () => Promise<void>) => change());

async function storeBest({ IdGame, IdLevel, Score }: ScoreRecord): Promise<void> {
  keyValue.set(`${IdGame}-${IdLevel}`, JSON.stringify(Score));
  await baseQuery.addHighScore(IdGame, IdLevel, Score);
}

const bestOf = async ({ IdGame, IdLevel }: ScoreRecord) => (await baseQuery.getHighScore(IdGame, IdLevel))[0]?.Score;

/** Sends what the server has not accepted yet, oldest first. Without a server the rest can wait too. */
export const sendWaiting = inTurn(async (): Promise<void> => {
  if ((await network.fetch()).type === 'none') return;
  for (const { Id, strSendScore } of await baseQuery.getSendScores()) {
    const answer = await apis.sendScoreApi(strSendScore);
    if (!answer) return;
    const { kind } = judgeWork(answer, true);
    if (kind === 'done' || kind === 'refused') await baseQuery.removeSendScore(Id);
    else logger.warn('Score stays unsent:', answer.status);
  }
});

/** What a page passes may be a number or its text. */
export function readNumber(value: unknown): number | null {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : null;
}

/** Keeps a score on the device first, and sends it behind. */
export async function sendScore(id: number, idlevel: unknown, value: unknown): Promise<void> {
  const [level, score] = [readNumber(idlevel), readNumber(value)];
  if (level === null || score === null) return;
  const form = String(
    new URLSearchParams({ idgame: `${id}`, IdDevice: device.uniqueId, idlevel: `${level}`, score: `${score}` }),
  );
  const record = { IdGame: id, IdLevel: level, Score: score };
  try {
    await alone(async () => {
      await baseQuery.addSendScore(id, level, score, form);
      if (((await bestOf(record)) ?? Number.NEGATIVE_INFINITY) < score) await storeBest(record);
    });
    await sendWaiting();
  } catch (error) {
    logger.error('A score can not be stored:', error);
    // The device may be full; the server may still take it.
    await apis.sendScoreApi(form);
  }
}

/**
 * The server's score takes the place of the device's, also when it is lower. Only a level of which the server didn't know
 * every score when it was asked is not lowered.
 */
export const takeScore = (record: ScoreRecord, isAhead: boolean): Promise<void> =>
  alone(async () => {
    if (!isAhead || ((await bestOf(record)) ?? Number.NEGATIVE_INFINITY) < record.Score) await storeBest(record);
  });
