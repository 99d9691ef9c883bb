/*
 * Leads a pupil through the numbered stages of a lesson, from the part that was started to the
 * result. The stage number decides everything else: which part's content is loaded, which view
 * draws it, and which entry hears of the progress. When a stage ends, a popup asks how to go on,
 * and the choice moves the stage, restarts it or leaves. Answers are held here, above the stages,
 * so that they outlive each view and can be counted and reviewed at the end.
 */
import { useRoute } from '@react-navigation/core';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Page } from '@/hosted/course';
import { CloseIcon, GradientHeader, SlideUpPopup, useLoad, Waiting } from '@/hosted/kit';
import { useBackHandler } from '@/platform';
import { listOf } from '@/services';
import { answerTo } from '../answerTo';
import type { GrammarPart, VideoActivityEntry, VideoPart } from '../records';
import { isOffered } from '../topic/parts';
import { vok } from '../vok';
import type { Way } from './closings';
import { LessonResult } from './LessonResult';
import { milestones, tellProgress } from './progress';
import { StagePopup } from './StagePopup';
import { LessonStage, type LessonStageId } from './stages';
import { stageViews } from './stageViews';
import { type Answers, totalOf } from './total';
import styles from './VLearningPlayGround.module.css';

interface Parameters {
  /** The part that was started: 0 vocabulary, 1 grammar, 2 video. */
  buttonState?: number;
  /**
   * Indexed by the same numbers as buttonState. A lesson may lack an entry, so a lookup can give
   * undefined.
   */
  videoActivities?: VideoActivityEntry[];
  /** Shows the topic below anew. */
  fetchData?(): void;
}

/**
 * Keyed by buttonState. Any other number, 0 included, starts with the flashcards.
 */
const firstStages: Record<number, LessonStageId> = { 1: LessonStage.grammar, 2: LessonStage.beforeWatching };

interface Ending {
  stage: LessonStageId;
  /** Of the grammar film. */
  name?: string;
  /**
   * Decides whether the popup offers to go on or just to leave.
   */
  hasNextPart: boolean;
}

/** Number of the lesson's part that a stage belongs to. */
const partOf = (stage: LessonStageId): number => Math.min(2, Math.max(0, stage - 1));

/** With it a part without a film is done, and the server hears so. */
const endsPart = (stage: LessonStageId): boolean => stage === LessonStage.vocabulary || stage === LessonStage.grammar;

/** One lesson, stage after stage. What was answered stays until the pupil leaves it. */
export function VLearningPlayGround() {
  // Read once, when the screen mounts, so the lesson keeps its parts while other screens are
  // opened above it.
  const [{ buttonState = 0, videoActivities = [], fetchData }] = useState(
    () => vok.OrvoRootNavigation.getParams<Parameters>('VLearningPlayGround') ?? {},
  );
  const [stage, setStage] = useState<LessonStageId>(firstStages[buttonState] ?? LessonStage.flashcards);
  // Kept by stage, then by the index of the question.
  const [answers, setAnswers] = useState<Answers>({});
  // Set by the review and not unset here: from then on the stages run without popups.
  const [isResultAnswerView, setIsResultAnswerView] = useState(false);
  /** What ended last: its popup keeps its words while it leaves. */
  const [closing, setClosing] = useState<Ending>();
  const [isClosingShown, setClosingShown] = useState(false);
  // A counter rather than a flag, so that each new wish to repeat is a change the stage can
  // notice.
  const [restarts, setRestarts] = useState(0);

  // Names this very screen, so that leaving closes it even if another one lies on top.
  const { key } = useRoute();
  // Stages 0 and 1 belong to part 0, stage 2 to part 1, and those from 3 on to part 2.
  const part = partOf(stage);
  const entry = videoActivities[part];
  // A stage without a view of its own is the result, which is drawn by LessonResult below.
  const { title, Stage } = stageViews[stage];

  // An effect event sees the current entry, though the effect runs for a new stage alone. A stage
  // without a milestone tells 0.
  const tellMilestone = useEffectEvent(() => tellProgress(entry, milestones[stage] ?? 0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each new stage
  useEffect(() => tellMilestone(), [stage]);

  // Relies on the stages being numbered without gaps, in the order they are played.
  const goOn = () => setStage((stage + 1) as LessonStageId);
  const leave = () => {
    // The screen goes first; then the topic below is asked to load anew, so that it can show what
    // was just done.
    vok.OrvoRootNavigation.close(key);
    fetchData?.();
  };
  // During a review the close button leads back to the result, not out of the lesson. Otherwise
  // leaving passes through the confirmation, whose flag is true on the result page, or where a
  // part's last stage has already ended once and nothing in it is unfinished.
  const close = () => {
    const isLookingBack = isResultAnswerView && stage !== LessonStage.result;
    if (isLookingBack) setStage(LessonStage.result);
    else vok.backFromGameConfirmation(leave, stage === LessonStage.result || (endsPart(stage) && closing?.stage === stage));
  };
  useBackHandler(() => {
    close();
    return true;
  });

  const end = (data: unknown) => {
    // A review changes nothing that was achieved, so it neither tells progress nor asks how to go
    // on.
    if (isResultAnswerView) return goOn();
    // Told before the popup opens, so the part counts as done whichever way the pupil then
    // chooses.
    if (endsPart(stage)) tellProgress(entry, 1);
    // The data has the grammar shape in that stage alone, which is why the cast waits for the
    // check.
    const name = stage === LessonStage.grammar ? (data as GrammarPart)[0]?.name : undefined;
    // Inside a part there is a next stage in any case. At the end of part 0 entry 1 must be on
    // offer, and at the end of part 1 entry 2.
    setClosing({ stage, name, hasNextPart: !endsPart(stage) || isOffered(videoActivities[part + 1]) });
    setClosingShown(true);
  };
  // Hides the popup for every way, but leaves closing in place, so its words last until it is
  // gone. Choosing 'again' keeps the answers given so far.
  const choose = (way: Way) => {
    setClosingShown(false);
    if (way === 'next') goOn();
    if (way === 'again') setRestarts(restarts + 1);
    if (way === 'leave') leave();
  };

  return (
    <Page className={stage === LessonStage.result ? styles.celebration : ''}>
      <GradientHeader
        title={title}
        isTransparent={stage === LessonStage.result}
        backIcon={<CloseIcon width={24} height={24} />}
        onBack={close}
      />
      <LessonPart key={part} entry={entry}>
        {(data) =>
          Stage ? (
            <Stage
              key={stage}
              data={data}
              answers={answers[stage] ?? []}
              setAnswer={(index, answer) => {
                // Works on the latest state and copies the list, so answers given in quick
                // succession don't overwrite each other. An answer to index 2 in an empty list
                // leaves 0 and 1 as gaps, so readers must expect missing answers.
                setAnswers((all) => {
                  const ofStage = [...(all[stage] ?? [])];
                  ofStage[index] = answer;
                  return { ...all, [stage]: ofStage };
                });
              }}
              isResultAnswerView={isResultAnswerView}
              onEnd={() => end(data)}
              onProgress={(value) => tellProgress(entry, value)}
              restarts={restarts}
            />
          ) : (
            <LessonResult
              data={data as VideoPart}
              entry={entry}
              totalPoint={totalOf(data as VideoPart, answers)}
              onReview={() => {
                // The review starts with the video part, whose content is already loaded, and
                // needs the flag set so that the stages show answers instead of asking.
                setIsResultAnswerView(true);
                setStage(LessonStage.beforeWatching);
              }}
            />
          )
        }
      </LessonPart>
      <SlideUpPopup
        isShow={isClosingShown}
        setIsShow={setClosingShown}
        PopupComponent={closing && <StagePopup {...closing} onChoose={choose} onClose={() => setClosingShown(false)} />}
      />
    </Page>
  );
}

interface LessonPartProps {
  entry: VideoActivityEntry | undefined;
  /**
   * Called once there is content, so a stage never has to deal with missing data.
   */
  children(data: unknown): ReactNode;
}

/** What belongs to a part of the lesson, with whole lists wherever they belong. */
function contentOf(body: unknown) {
  // A null body, or one whose data is no array, gives undefined. LessonPart then has nothing to
  // draw and stays with the waiting view, while an empty array does count as content.
  const contents = (body as { data?: { data?: unknown[] }[] } | null)?.data;
  return Array.isArray(contents) ? contents.map((each) => ({ ...each, data: listOf(each?.data) })) : undefined;
}

/** Draws a part of the lesson as soon as the server has sent it. */
function LessonPart({ entry, children }: LessonPartProps) {
  // The parent keys this component by part. Stages of one part thus share what was loaded, as
  // flashcards and vocabulary do, and a new part mounts a fresh one with its own request.
  const loading = useLoad(() =>
    answerTo((...answer) => vok.actions.course.fetchVideoActivityList(entry?.id ?? '', ...answer, 'playground'), contentOf),
  );
  return <div className={styles.stage}>{loading.data ? children(loading.data) : <Waiting loading={loading} />}</div>;
}
