/*
 * Opens the feedback sheet for a question and sends what was written to the server. The sheet
 * stays in charge of its own look: it hands over a callback, through which the outcome of the
 * request goes back as a notice. The output tells whether the sheet was finished or cancelled.
 */
import { useState } from 'react';
import { appStrings, EventsPopup, FeedbackUtils } from '@/hosted/kit';
import { apps } from '../apps';
import { notices } from '../PlayerBar';

export const title = 'Report';
export const only = 'Game';

const { HttpRequest, PopupManager } = apps.Game;

export function Part() {
  const [told, tell] = useState('');
  const report = () =>
    PopupManager.showBottomSheetFeedback(
      {
        type: FeedbackUtils.TypesScreen.feedback,
        title: appStrings.feedback_feature_title,
        placeHolderText: appStrings.feedback_feature_placeholder,
      },
      async (answer, content, handleConfirmCallback) => {
        // Finishing sends nothing; any other answer is taken as a wish to send.
        if (answer === 'finish') return tell('finished');
        const notify = (isSuccess: boolean, message?: string) =>
          handleConfirmCallback?.(EventsPopup.SHOW_NOTIFY, null, notices.buildDataBottomSheetNotify(isSuccess, message, 1));
        try {
          // Awaited inside the try, so a rejected request reaches the catch and the sheet gets its
          // answer either way.
          await HttpRequest.POST('feedback/inform', { content, questionId: 7 }, false, false, false);
          notify(true);
        } catch (error) {
          // An empty message falls back to the general text as well, since || is used and not ??.
          notify(false, (error as Error).message || appStrings.common_message_error_not_know);
        }
      },
      () => tell('cancelled'),
    );
  return (
    <>
      <button type="button" onClick={report}>
        Report a question
      </button>
      <output>{told}</output>
    </>
  );
}
