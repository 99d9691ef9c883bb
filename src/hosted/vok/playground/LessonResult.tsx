import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LoadingIndicator } from '@/hosted/kit';
import { ScriptPopup, type ScriptPopupRef } from '@/hosted/questions';
import { ScaleButton } from '@/widgets';
import type { VideoActivityEntry, VideoPart, VideoReport } from '../records';
import { VideoReportPanel } from '../topic/VideoReportPanel';
import { vok } from '../vok';
import styles from './VLearningPlayGround.module.css';

interface LessonResultProps {
  data: VideoPart;
  entry: VideoActivityEntry | undefined;
  totalPoint: number;
  onReview(): void;
}

/** Sends the points of the lesson, and shows what the server says of them. */
export function LessonResult({ data, entry, totalPoint, onReview }: LessonResultProps) {
  const [report, setReport] = useState<VideoReport | 'sending' | 'unsent' | 'refused'>('sending');
  const transcript = useRef<ScriptPopupRef>(null);

  const submit = () => {
    setReport('sending');
    const receive = (body: unknown) => setReport(body as VideoReport);
    vok.actions.course.submit(totalPoint, entry?.id ?? '', receive, (message, isFinal) => {
      vok.errorHandler(message);
      setReport(isFinal ? 'refused' : 'unsent');
    });
  };
  const begin = useEffectEvent(submit);
  useEffect(() => begin(), []);

  if (report === 'sending') {
    return (
      <div className={styles.sending} role="status">
        <LoadingIndicator />
        <p>Your result is being sent.</p>
      </div>
    );
  }
  if (report === 'unsent' || report === 'refused') {
    return (
      <div className={styles.sending}>
        <p>
          {report === 'unsent'
            ? 'Your result could not be sent. It is kept on this device until it can.'
            : 'Your result was not accepted.'}
        </p>
        <ScaleButton className={styles.again} onPress={submit}>
          Try again
        </ScaleButton>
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
