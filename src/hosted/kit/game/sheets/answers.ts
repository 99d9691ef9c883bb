import { EventsPopup, type HandleConfirm, type SheetContent } from '../types';

/** Milliseconds until an answer takes effect, and that a result stays. */
const answerTime = 1000;
const resultTime = 2200;

interface Sheet {
  startWaiting(): void;
  close(): void;
  /** New questions in place of the first one. */
  update?(data: unknown, content: SheetContent): void;
  /** Calls back once the result is to be seen. */
  showResult(content: SheetContent, whenShown: () => void): void;
  finish(content: SheetContent): void;
}

/**
 * How a sheet follows what its caller tells of the user's decision. The sheet is read when the answer takes effect: it may have
 * changed since the caller was asked.
 */
export const followAnswers =
  (read: () => Sheet): HandleConfirm =>
  (event, data, content = {}) => {
    setTimeout(() => {
      const sheet = read();
      if (event === EventsPopup.SHOW_LOADING) sheet.startWaiting();
      else if (event === EventsPopup.UPDATE_DATA) sheet.update?.(data, content);
      else if (event === EventsPopup.DISMISS || (event === EventsPopup.SHOW_NOTIFY && !content.message)) sheet.close();
      else if (event === EventsPopup.SHOW_NOTIFY) {
        sheet.showResult(content, () =>
          setTimeout(() => {
            read().close();
            read().finish(content);
          }, resultTime),
        );
      }
    }, answerTime);
  };
