/*
 * Offers the topics, lessons and exams of the game for unlocking, and tries the notices for a
 * balance that is too small. A press opens the sheet with the price; after a confirmation the
 * purchase goes to the server, the new balance goes to the store and the sheet gets a notice. The
 * topics come from the store, so the buttons appear once they are loaded.
 */
import { appStrings, Constants, EventsPopup, LayoutConstants, type Price } from '@/hosted/kit';
import { apps } from '../apps';
import { notices } from '../PlayerBar';

export const title = 'Unlocking';
export const only = 'Game';

const { Game } = apps;
const { HttpRequest, PopupManager, actions } = Game;

interface Offer extends Price {
  id: number;
  name: string;
}

/**
 * Lessons and exams are offers too, so one function can unlock any of the three.
 */
interface Topic extends Offer {
  lessons: Offer[];
  exams: Offer[];
}

/**
 * Read as partial and possibly null below, so no field may be counted on before success is
 * checked.
 */
interface Receipt {
  success: boolean;
  message: string;
  /** What the player has left. */
  diamond: number;
  point: number;
}

/**
 * The type tells the sheet what is being unlocked, and the path tells the server. They are
 * separate because exams are bought under the path of lessons: lessons use type 1 and exams type
 * 2, both with 'lesson'.
 */
const unlock = (type: number, path: string, { id, name, diamond, point }: Offer) =>
  PopupManager.showBottomSheetUnlockLevel(
    { type, topicName: name, data: { id, diamond, point } },
    async (answer, data, handleConfirmCallback) => {
      // Closing or any other answer ends here, before anything is sent.
      if (answer !== 'confirm') return;
      const tell = (isSuccess: boolean, message?: string) =>
        handleConfirmCallback?.(EventsPopup.SHOW_NOTIFY, data, notices.buildDataBottomSheetNotify(isSuccess, message));
      const refuse = (message?: string) => tell(false, message || appStrings.common_message_error_not_know);
      try {
        // Awaited inside the try, so that a failed request ends in the same refusal as a negative
        // reply.
        const reply = (await HttpRequest.POST(`${path}/purchase`, { id }, false, false, false)) as Partial<Receipt> | null;
        // A null reply counts as a refusal too, and having no message it gets the general text.
        if (!reply?.success) return refuse(reply?.message);
        // Assigns the balances from the server rather than subtracting the price here, and does so
        // before the sheet hears of the success.
        actions.auth.updateCoin('assign', { diamond: reply.diamond, point: reply.point });
        tell(true);
      } catch (error) {
        refuse((error as Error).message);
      }
    },
  );

/**
 * Picks the constants whose name contains _Type_ and makes a caption of the rest:
 * Some_Type_Own_Lesson becomes "Own Lesson". Other names are dropped by the empty list. The pair
 * sits in a second array because flatMap takes off one level.
 */
const shortages = Object.entries(Constants.Common).flatMap(([name, kind]) => {
  const what = name.split('_Type_')[1];
  return what ? [[what.replace('_', ' '), kind] as const] : [];
});

export function Part() {
  // Undefined until the topics are loaded, so the lists below are skipped while the buttons for
  // shortages already show.
  const topics = Game.use((state) => (state.home.topicData as { data: Topic[] } | null)?.data);
  // Those buttons ask for a price of a million diamonds, which is meant to be more than the player
  // has.
  return (
    <>
      {topics?.map((topic) => (
        <button key={topic.id} type="button" onClick={() => unlock(3, 'topic', topic)}>
          Topic: {topic.name}
        </button>
      ))}
      {topics
        ?.flatMap(({ lessons }) => lessons)
        .map((lesson) => (
          <button key={lesson.id} type="button" onClick={() => unlock(1, 'lesson', lesson)}>
            Lesson: {lesson.name}
          </button>
        ))}
      {topics
        ?.flatMap(({ exams }) => exams)
        .map((exam) => (
          <button key={exam.id} type="button" onClick={() => unlock(2, 'lesson', exam)}>
            Exam: {exam.name}
          </button>
        ))}
      {shortages.map(([name, kind]) => (
        <button
          key={kind}
          type="button"
          onClick={() => Game.isAvailableToPurchase(kind, 1_000_000, LayoutConstants.currencyType.diamond)}
        >
          Short: {name}
        </button>
      ))}
    </>
  );
}
