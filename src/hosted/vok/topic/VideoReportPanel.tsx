/*
 * Draws the outcome of a lesson from its report: the verdict with a picture, both scores, and the
 * ways on to extra topics, the transcript and the quiz. It keeps no state and leaves the
 * transcript and the quiz to its caller's handlers, while the extra buttons navigate by
 * themselves. Those buttons are exported too, for use without a report.
 */
import { ScaleButton } from '@/widgets';
import { Medal, Oops } from '../pictures';
import type { VideoReport } from '../records';
import { ConfettiEmitters } from './ConfettiEmitters';
import { openExtraGrammar, openExtraVocabulary } from './extras';
import styles from './VideoReportPanel.module.css';

interface VideoReportPanelProps {
  report: VideoReport;
  onPressVideoScript(): void;
  /** Only where the answers of the lesson are still there. */
  onPressReviewQuiz?(): void;
  /**
   * Asks for confetti, which still flies only for a passed lesson.
   */
  isAnimated?: boolean;
}

/** Whether a lesson is passed, with the ways on. */
export function VideoReportPanel({ report, onPressVideoScript, onPressReviewQuiz, isAnimated }: VideoReportPanelProps) {
  // A report that doesn't say counts as passed.
  const { isPassed = true, passedScoreMessage, yourScoreMessage, extraData } = report;
  const Picture = isPassed ? Medal : Oops;
  return (
    <section className={styles.panel} data-passed={isPassed}>
      {isAnimated && isPassed && <ConfettiEmitters />}
      <Picture className={styles.picture} />
      <h2>{isPassed ? 'Congratulations!' : 'Oops!'}</h2>
      <p>{isPassed ? 'You have completed the video lessons.' : 'You haven’t completed the video lessons yet.'}</p>
      <dl>
        <ScoreRow left="Passing score" right={passedScoreMessage} />
        <ScoreRow left="Your score" right={yourScoreMessage} />
      </dl>
      <ExtraButtons extraData={extraData} />
      <div className={styles.ways}>
        <ScaleButton onPress={onPressVideoScript}>Video Transcript</ScaleButton>
        {onPressReviewQuiz && <ScaleButton onPress={onPressReviewQuiz}>Review Quiz</ScaleButton>}
      </div>
    </section>
  );
}

/** The share in brackets stands out: "7/10 (70%)". A server may also send a plain number. */
function ScoreRow({ left, right = '' }: { left: string; right?: string }) {
  // "7/10 (70%)" gives "7/10 " and "70%)", so only the opening bracket has to be put back. Without
  // a bracket there is no share and nothing in bold.
  const [points, share] = String(right).split('(');
  return (
    <div className={styles.score}>
      <dt>{left}</dt>
      <dd>
        {points} {share && <b>({share}</b>}
      </dd>
    </div>
  );
}

export const ExtraButtons = ({ extraData }: Pick<VideoReport, 'extraData'>) => (
  <div className={styles.extras}>
    <ScaleButton onPress={() => openExtraVocabulary(extraData)}>Extra Vocabulary</ScaleButton>
    <ScaleButton onPress={() => openExtraGrammar(extraData)}>Extra Grammar</ScaleButton>
  </div>
);
