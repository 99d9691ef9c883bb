/*
 * Loads the lesson of the topic that came with the navigation and shows its picture, status and
 * progress. Two sheets can rise over it, the choice of parts and the report. Status and progress
 * bars join the server's numbers with those in the app's store, so they can move on without a new
 * answer. Choosing a part opens the playground, which also gets the means to load this lesson
 * again. The transcript is asked for apart from the lesson, and only where there is a report that
 * can open it.
 */
import { FileText } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { PlaceholderImage, SlideUpPopup, useLoad, Waiting } from '@/hosted/kit';
import { ScriptPopup, type ScriptPopupRef } from '@/hosted/questions';
import { listOf } from '@/services';
import { ScaleButton } from '@/widgets';
import { answerTo } from '../answerTo';
import { CourseScreenFrame } from '../page/CourseScreenFrame';
import type { LessonRecord, TopicItem, VideoPart } from '../records';
import { vok } from '../vok';
import { offeredParts, percentReached, statusOf } from './parts';
import { ExtraButtons, VideoReportPanel } from './VideoReportPanel';
import styles from './VLearningDetail.module.css';

/** A topic's lesson: what it is about, how far the pupil is in each part, and the way into them. */
export function VLearningDetail() {
  // Read once, when the screen is mounted; later parameters don't change the topic.
  const [topic] = useState(() => vok.OrvoRootNavigation.getParams<{ data: TopicItem }>('VLearningDetail')?.data);
  // The answer is a list, of which only the first lesson is used.
  const loading = useLoad(() =>
    answerTo(
      (...answer) => vok.actions.course.fetchDetail(topic?.id ?? '', ...answer),
      (body) => listOf(body as LessonRecord[])[0],
    ),
  );
  const lesson = loading.data;
  // One value for both sheets, so that opening one closes the other.
  const [shown, show] = useState<'menu' | 'report' | null>(null);
  // Empty until a transcript has arrived and ScriptPopup is mounted; before that the report's
  // button does nothing.
  const transcript = useRef<ScriptPopupRef>(null);
  const script = useTranscript(lesson);

  // `part` is the place in videoActivity, not in the menu: if the vocabulary entry has no
  // activities, the menu begins with Learn Grammar, which still starts part 1. The sheet is closed
  // first, so that it doesn't stay open behind the playground.
  const start = (part: number) => {
    show(null);
    vok.OrvoRootNavigation.push('VLearningPlayGround', {
      buttonState: part,
      videoActivities: lesson?.videoActivity,
      fetchData: loading.retry,
    });
  };

  return (
    <CourseScreenFrame title={topic?.description ?? ''}>
      {lesson ? (
        <>
          <PlaceholderImage source={lesson.imageThumbnail} imageStyle={pictureStyle} />
          <Lesson lesson={lesson} onReport={() => show('report')} />
          <div className={styles.foot}>
            <ExtraButtons extraData={lesson.extraData} />
            <ScaleButton className={styles.start} onPress={() => show('menu')}>
              Start
            </ScaleButton>
          </div>
          <SlideUpPopup
            aria-label="Start"
            isShow={shown === 'menu'}
            setIsShow={() => show(null)}
            PopupComponent={
              <div className={styles.menu}>
                {offeredParts(lesson).map(({ title, index }) => (
                  <ScaleButton key={title} className={styles.start} onPress={() => start(index)}>
                    {title}
                  </ScaleButton>
                ))}
              </div>
            }
          />
          {lesson.report && (
            <SlideUpPopup
              aria-label="Video Report"
              isShow={shown === 'report'}
              setIsShow={() => show(null)}
              PopupComponent={
                <VideoReportPanel
                  report={{ ...lesson.report, extraData: lesson.extraData }}
                  onPressVideoScript={() => transcript.current?.showPopup()}
                />
              }
            />
          )}
          {script && <ScriptPopup ref={transcript} script={script} />}
        </>
      ) : (
        <Waiting loading={loading} color="#fff" />
      )}
    </CourseScreenFrame>
  );
}

/**
 * The height follows from the width, 350 wide making 200 high, but stops at 0.36 of --upright.
 */
const pictureStyle = {
  flex: 'none',
  width: '100%',
  height: 'auto',
  aspectRatio: '7 / 4',
  maxHeight: 'calc(var(--upright) * 0.36)',
  borderRadius: 14,
};

function Lesson({ lesson, onReport }: { lesson: LessonRecord; onReport(): void }) {
  // Subscribed to, so a part's new progress is drawn at once: with 40 from the server and 60
  // reached here, the row shows 60%.
  const reached = vok.use((state) => state.course.reached);
  const { text, colour } = statusOf(lesson, reached);
  return (
    <div className={styles.lesson}>
      <h2>{lesson.name}</h2>
      <p>{lesson.description}</p>
      <hr />
      <p>
        Status: <b style={{ color: colour }}>{text}</b>
      </p>
      {offeredParts(lesson).map(({ title, colour: fill, entry }) => (
        <ProgressRow key={title} title={title} point={percentReached(entry, reached)} colour={fill} />
      ))}
      {lesson.report && (
        <ScaleButton className={styles.report} onPress={onReport}>
          <FileText size={20} /> View Video Report
        </ScaleButton>
      )}
    </div>
  );
}

/**
 * `point` runs from 0 to 100 and serves unchanged as the text, the width of the bar and the value
 * for screen readers, whose default range is the same.
 */
const ProgressRow = ({ title, point, colour }: { title: string; point: number; colour: string }) => (
  <div className={styles.progress} role="progressbar" aria-label={title} aria-valuenow={point}>
    <span>{title}</span>
    <span>{point}%</span>
    <i>
      <i style={{ width: `${point}%`, background: colour }} />
    </i>
  </div>
);

/** Of the lesson's film. The report leads to it, so it is asked for as soon as there is one. */
function useTranscript(lesson: LessonRecord | null): string | undefined {
  const [script, setScript] = useState<string>();
  // Without a report nothing opens the transcript, so no entry is looked for and nothing is
  // fetched.
  const entry = lesson?.report ? lesson.videoActivity?.find(({ type }) => type === 1) : undefined;
  // An effect event, so that it reads the entry of the current lesson although the effect below
  // depends on the lesson alone.
  const load = useEffectEvent(() => {
    if (!entry?.activities?.length) return;
    // Takes the transcript from the first item of the answer. An earlier transcript stays in use
    // until this one arrives.
    const receive = (body: unknown) => setScript((body as { data?: VideoPart }).data?.[0]?.transcript);
    vok.actions.course.fetchVideoActivityList(entry.id, receive, undefined, 'topic');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each new answer of the server
  useEffect(() => load(), [lesson]);
  return script;
}
