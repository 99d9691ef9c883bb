/*
 * Sends the total as soon as it is mounted, then shows one of three views: a failure with a button
 * to try again, a notice while the result is on its way, or the report. Which one appears follows
 * from two states, and the failure is looked at first. The button runs the same submit as the
 * start does.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LoadingIndicator } from '@/hosted/kit';
import { ScriptPopup, type ScriptPopupRef } from '@/hosted/questions';
import { ScaleButton } from '@/widgets';
import type { Undelivered } from '../actions';
import type { VideoActivityEntry, VideoPart, VideoReport } from '../records';
import { VideoReportPanel } from '../topic/VideoReportPanel';
import { vok } from '../vok';
import styles from './VLearningPlayGround.module.css';

/**
 * The entry can be missing when the lesson has no such part; the points are sent all the same.
 */
interface LessonResultProps {
  data: VideoPart;
  entry: VideoActivityEntry | undefined;
  totalPoint: number;
  onReview(): void;
}

/** What the pupil reads in place of a report. */
const reasons: Record<Undelivered['kind'], string> = {
  kept: 'Your result could not be sent. It is saved on this device and will be sent later.',
  gone: 'Your result could not be sent.',
  refused: 'Your result was not accepted.',
};

/** Sends the points of the lesson, and shows what the server says of them. */
export function LessonResult({ data, entry, totalPoint, onReview }: LessonResultProps) {
  const [report, setReport] = useState<VideoReport>();
  const [failure, setFailure] = useState<Undelivered>();
  const transcript = useRef<ScriptPopupRef>(null);

  const submit = () => {
    // Brings back the notice that the result is being sent. An old failure left standing would
    // hide even a report that arrives later.
    setFailure(undefined);
    // The listener calls exactly one of the two: the report on success, or setFailure with the
    // outcome, whose kind picks the sentence to show.
    vok.actions.course.submit(totalPoint, entry?.id ?? '', (body) => setReport(body as VideoReport), setFailure);
  };
  // As an effect event it can stay out of the dependencies, so the effect runs on mounting and a
  // later change of totalPoint sends nothing by itself.
  const begin = useEffectEvent(submit);
  useEffect(() => begin(), []);
  // Whoever has left meanwhile isn't told: the result is kept.
  useEffect(() => {
    // Each failed try brings a new outcome, so the popup can appear again after another press of
    // the button.
    if (failure?.kind === 'kept' && failure.isLost) vok.PopupManager.showConnectionErrorPopup();
  }, [failure]);

  if (failure) {
    return (
      <div className={styles.sending}>
        <p>{reasons[failure.kind]}</p>
        <ScaleButton className={styles.again} onPress={submit}>
          Try again
        </ScaleButton>
      </div>
    );
  }
  if (!report) {
    return (
      <div className={styles.sending} role="status">
        <LoadingIndicator />
        <p>Your result is being sent.</p>
      </div>
    );
  }
  return (
    <div className={styles.result}>
      <VideoReportPanel
        isAnimated
        report={report}
        onPressVideoScript={() => transcript.current?.showPopup()}
        onPressReviewQuiz={onReview}
      />
      <ScriptPopup ref={transcript} script={data[0]?.transcript} />
    </div>
  );
}
