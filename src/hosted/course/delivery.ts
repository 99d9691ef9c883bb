import { type Choice, type ServerReply, unknownError } from '@/hosted/kit';
import { logger, sleep } from '@/platform';
import { inTurn, storedOwner, watchOwner } from '@/services';
import type { CourseApp } from './authentication';

/** How a delivery ended for whoever waits for it. */
export type Outcome =
  | { kind: 'taken'; body: unknown }
  /** It stays on the device, and goes out later. `isLost`: there was no connection to the service. */
  | { kind: 'kept'; isLost: boolean }
  /** It will never arrive: the server says no, or it wasn't reached and the device is full. The pupil has been told. */
  | { kind: 'refused' | 'gone' };

interface DeliveryRules<Work> {
  /** Ends with nothing where no answer comes. */
  post(work: Work): Promise<ServerReply | null>;
  /** Work on the same part goes one piece after another. */
  partOf(work: Work): string;
  choice?: Choice<Work>;
}

/** Milliseconds that anybody waits at most. */
const patience = 30_000;

/** The server has read it: it won't be sent again. */
const isSettled = (reply: ServerReply | null) => reply?.kind === 'done' || reply?.kind === 'refused';

/** Brings a pupil's work to the server, now or after a later sign-in, and says nothing unless it will never arrive. */
export function makeDelivery<Work extends object>(
  { unsentWork, errorHandler }: Pick<CourseApp, 'unsentWork' | 'errorHandler'>,
  { post, partOf, choice }: DeliveryRules<Work>,
) {
  type Journey = Promise<ServerReply | null>;
  /** Of kept pieces, by their ids. One that arrived stays here, since a full device can't forget it. */
  const journeys = new Map<number, Journey>();
  const turns = new Map<string, (bring: () => Journey) => Journey>();

  async function bring(work: Work, isOver: () => boolean): Journey {
    // By now the app may speak for the next user.
    if (isOver()) return null;
    const reply = await post(work);
    if (reply?.kind === 'refused' && !isOver()) errorHandler(reply.message);
    return reply;
  }

  /** Those who ask for the same piece share one journey. */
  function send({ id, part, work }: { id: number; part: string; work: object }, isOver: () => boolean): Journey {
    const turn = turns.get(part) ?? inTurn((start) => start());
    turns.set(part, turn);
    const journey =
      journeys.get(id) ??
      turn(async () => {
        const isGuest = !storedOwner().IdAccount;
        const reply = await bring(work as Work, isOver);
        // For a guest who has signed in meanwhile it may have come too late to join his account: it goes there once more.
        if (isSettled(reply) && !(isGuest && isOver())) {
          const isTaken = reply?.kind === 'done';
          await unsentWork.remove(id, isTaken).catch((error) => logger.error('Sent work stays on the device:', error));
        } else journeys.delete(id);
        return reply;
      });
    journeys.set(id, journey);
    return journey;
  }

  /** Oldest first, of one part or of all. Ends with what was said of the last piece. */
  async function sendAll(isOver: () => boolean, part?: string): Journey {
    let reply: ServerReply | null = null;
    let last = 0;
    for (;;) {
      const piece = await unsentWork.next(last, part);
      if (!piece || isOver()) return reply;
      last = piece.id;
      reply = await send(piece, isOver);
      // Without a server the rest can wait too; a server in trouble with this one may take the next.
      if (!reply) return null;
    }
  }

  const sendInTurn = inTurn(async (isOver: () => boolean) => void (await sendAll(isOver)));
  const sendWaiting = (): Promise<void> => sendInTurn(watchOwner());

  return {
    /** Sends a piece before all that waits on other parts, which follows once the server answers. */
    async deliver(work: Work): Promise<Outcome> {
      const isOver = watchOwner();
      const part = partOf(work);
      const isKept = await unsentWork.keep(work, part, choice as Choice<object>).then(
        () => true,
        () => false,
      );
      // What isn't kept comes after what waits on its part, or that would take its place.
      const waiting = sendAll(isOver, part);
      const sent = isKept ? waiting : waiting.catch(() => {}).then(() => bring(work, isOver));
      const reply = await Promise.race([sent, sleep(patience).then(() => null)]);
      if (isSettled(reply)) void sendWaiting();
      if (reply?.kind === 'done') return { kind: 'taken', body: reply.body };
      if (reply?.kind === 'refused') return { kind: 'refused' };
      if (isKept) return { kind: 'kept', isLost: reply?.kind !== 'unclear' };
      errorHandler(unknownError);
      return { kind: 'gone' };
    },
    sendWaiting,
  };
}

export type Delivery<Work extends object> = ReturnType<typeof makeDelivery<Work>>;
