/*
 * Runs one practice test from loading to review. The reply is flattened into slots for each part;
 * usePlace says which slot is shown, useAnswers keeps what was entered, and the phase decides
 * whether it may still change. The sheet and the clock both end the test through submit, which
 * adds up the scores, sends the points and brings the result. From there the pupil leaves or walks
 * through the same items again.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { Page } from '@/hosted/course';
import { KeyboardHelper, useLoad, Waiting } from '@/hosted/kit';
import { QuestionIndexBar } from '@/hosted/questions';
import { logger, useBackHandler } from '@/platform';
import { practiceTest } from '../practiceTest';
import { QuestionView } from '../questions/QuestionView';
import { ArrowButtons } from './ArrowButtons';
import { flatten, partsOf } from './flatten';
import { firstPlace, placeOf } from './moves';
import { PartDrawer } from './PartDrawer';
import { SubmitConfirmSheet } from './SubmitConfirmSheet';
import type { TestSums } from './sums';
import { TestHeader } from './TestHeader';
import styles from './TestPlayGround.module.css';
import { TestResultPopup } from './TestResultPopup';
import { useAnswers } from './useAnswers';
import { usePlace } from './usePlace';

const { OrvoRootNavigation, actions } = practiceTest;
const { getQuestions, sendResult } = actions.practiceTest;

interface Parameters {
  id: number | string;
  /** Minutes. */
  time?: number;
}

/** `answering` until the pupil hands in, or the time is up; then comes the `result`, and from there a `review`. */
type Phase = 'answering' | 'result' | 'review';

/** One test against the clock. Back leads nowhere once it has begun. */
export function TestPlayGround() {
  // Read once, at mount. Without a time the header is given NaN, and TimerBar falls back to its
  // usual 330 seconds.
  const [{ id = '', time }] = useState(() => OrvoRootNavigation.getParams<Partial<Parameters>>('TestPlayGround') ?? {});
  const loading = useLoad(() => new Promise<unknown>((receive, refuse) => getQuestions(id, receive, refuse)));
  // Memoised because items are compared by reference: the set of seen questions and the effect
  // below would take newly flattened ones for other questions.
  const test = useMemo(() => flatten(loading.data) ?? [], [loading.data]);
  // Names and slots both come from partsOf, so an index means the same part in either.
  const names = partsOf(loading.data).map(({ name }) => name ?? '');
  const [wasMissing, setMissing] = useState(false);
  // Not set back later, so a failure is still known while another attempt loads.
  if (loading.isFailed && !wasMissing) setMissing(true);
  const [phase, setPhase] = useState<Phase>('answering');
  const [sums, setSums] = useState<TestSums | null>(null);
  const [secondsLeft, setSecondsLeft] = useState<number | null>(null);
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  const answers = useAnswers(test);
  const { place, turn, isMoving, goTo } = usePlace(test);

  useBackHandler(() => true, { isOn: place !== null });

  const item = place && test[place.part]?.[place.slot];
  // The effect below calls this for a new item and when a move begins or ends, so a question
  // counts as seen only once the move to it is over.
  const see = useEffectEvent(() => {
    if (item && !isMoving && phase === 'answering') answers.see(item);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each question that is shown
  useEffect(() => see(), [item, isMoving]);

  const submit = () => {
    // The sheet and the clock can both get here. Once the phase has moved on, a further call
    // neither sends nor adds up again.
    if (phase !== 'answering') return;
    const result = answers.sumUp();
    KeyboardHelper.dismiss();
    sendResult(id, result.point, () => logger.info('Send result success'));
    setSums(result);
    setPhase('result');
    setSecondsLeft(null);
    setDrawerOpen(false);
  };
  /** Past the test's details, or back to them before there was anything to answer. */
  const leave = () => OrvoRootNavigation.pop(place ? 2 : 1);

  // Questions that couldn't be had cost no time: the clock begins anew with them.
  const isStopped = phase !== 'answering' || (wasMissing && !place);
  return (
    <Page>
      <TestHeader
        title={place ? `Part ${place.part + 1}: ${names[place.part]}` : ''}
        time={60 * Number(time)}
        state={isStopped ? 'stopped' : place ? 'running' : 'waiting'}
        isViewAnswer={phase === 'review'}
        isDrawerOpen={isDrawerOpen}
        onMenuPressed={() => {
          KeyboardHelper.dismiss();
          setDrawerOpen(!isDrawerOpen);
        }}
        onClosePressed={!place || phase === 'review' ? leave : undefined}
        onSubmitPressed={(seconds) => {
          KeyboardHelper.dismiss();
          // Before there is a question nothing can be handed in, so the press only puts the
          // keyboard away.
          if (place) setSecondsLeft(seconds);
        }}
        onTimesUp={submit}
      />
      <PartDrawer
        names={names}
        current={place?.part ?? 0}
        isOpen={isDrawerOpen}
        canOpen={(part) => placeOf(test, part) !== null}
        onChoose={(part) => {
          setDrawerOpen(false);
          goTo(placeOf(test, part));
        }}
        onClose={() => setDrawerOpen(false)}
      />
      {place && (
        <QuestionIndexBar
          key={place.part}
          data={test[place.part]}
          questionIndex={place.slot}
          chosenQuestionsIndex={answers.marksOf(place.part)}
          isActive={(slot) => test[place.part]?.[slot] === item}
          onPress={(slot) => {
            // The target is the middle slot of the tapped item. For an item on slots 1 to 3 each
            // of its marks leads to 2, so a tap within it moves nothing. A current item with a
            // single slot is opened anew by its own mark.
            const target = placeOf(test, place.part, slot);
            if (item?.totalQuestion === 1 || target?.slot !== place.slot) goTo(target);
          }}
        />
      )}
      {item && !isMoving ? (
        <QuestionView
          key={`${turn} ${phase}`}
          item={item}
          answer={answers.answerOf(item, place.part)}
          setAnswer={(answer) => phase === 'answering' && answers.answer(item, place.part, answer)}
          isResultAnswerView={phase === 'review'}
          wasShown={phase === 'answering' || answers.wasSeen(item)}
        />
      ) : (
        <div className={styles.waiting}>
          <Waiting loading={loading} />
        </div>
      )}
      {place && <ArrowButtons test={test} place={place} goTo={goTo} />}
      <SubmitConfirmSheet secondsLeft={secondsLeft} onCancel={() => setSecondsLeft(null)} onSubmit={submit} />
      <TestResultPopup
        sums={phase === 'result' ? sums : null}
        onClose={leave}
        onViewAnswer={() => {
          // The phase is part of QuestionView's key, so the review mounts a new view even for the
          // question that was shown last.
          setPhase('review');
          goTo(firstPlace(test));
        }}
      />
    </Page>
  );
}
