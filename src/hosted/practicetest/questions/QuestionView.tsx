/*
 * Draws one item of a test with the widget of its type, and in a review also the switch between
 * the pupil's answers and the right ones. The parent holds the answers: a change from the widget
 * or the sheet goes through `store` up to setAnswer and comes back as `answer`. Sheet, script and
 * enlarged element stand beside the question, and the widget opens them by callbacks, so their
 * state is kept here.
 */
import { type ReactNode, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { leaveField } from '@/hosted/kit';
import { MenuViewAnswer, ScriptPopup, type ScriptPopupRef } from '@/hosted/questions';
import { keyboard } from '@/platform';
import { ScreenBoundary, takeFocus } from '@/widgets';
import type { TestQuestionItem } from '../records';
import { changeSlot, type Slots } from './contract';
import { DropDownOptionSheet } from './DropDownOptionSheet';
import { optionsOf } from './dropDown';
import styles from './QuestionView.module.css';
import { isRight, questionTypes, scoresOf } from './types';
import { ZoomOverlay } from './ZoomOverlay';

interface QuestionViewProps {
  item: TestQuestionItem;
  answer: Slots;
  setAnswer(answer: Slots): void;
  /** The pupil looks at his answers, and can't change them. */
  isResultAnswerView: boolean;
  /** Before the pupil handed his answers in. */
  wasShown: boolean;
}

/**
 * One item of a test, with everything that comes up over it. Made anew, it has closed all of that, ended its sound, and is said
 * to those who listen.
 */
export function QuestionView({ item, answer, setAnswer, isResultAnswerView, wasShown }: QuestionViewProps) {
  // This and the states below outlive a change of `item`. To show another one, the parent has to
  // mount the view anew, for example by a key.
  const [isViewYourAnswer, setViewYourAnswer] = useState(true);
  const [openSlot, setOpenSlot] = useState(0);
  const [isDropDownShow, setIsDropDownShow] = useState(false);
  const [zoomedQuestion, setZoomedQuestion] = useState<ReactNode>(null);
  // Follows the keyboard's height. The section gets it as its lower margin, so that it ends above
  // the keyboard.
  const covered = useSyncExternalStore(keyboard.subscribe, keyboard.height);
  const script = useRef<ScriptPopupRef>(null);
  const question = useRef<HTMLElement>(null);
  // Runs once for each mount, before the browser paints. The section can take the focus only
  // because of its tabIndex of -1.
  useLayoutEffect(() => {
    if (question.current) takeFocus(question.current);
  }, []);
  // Worked out at each drawing from the current answer, so the verdict in the menu and the widget
  // go by the same scores.
  const scores = scoresOf(item, answer, wasShown);
  // Undefined for a type that has no row in the table; the section then stays empty, while the
  // rest is still drawn.
  const type = questionTypes[item.activityType];
  // Widget and sheet both write through here, so this one check keeps a review from changing the
  // answers, even if a widget calls it.
  const store = (next: Slots) => {
    if (!isResultAnswerView) setAnswer(next);
  };

  return (
    <>
      {isResultAnswerView && (
        <MenuViewAnswer
          isUserCorrect={isRight(item, scores)}
          isViewYourAnswer={isViewYourAnswer}
          onPressViewAnswer={setViewYourAnswer}
        />
      )}
      <section
        ref={question}
        tabIndex={-1}
        className={styles.question}
        data-typing={covered > 0 || undefined}
        style={{ marginBottom: covered }}
        onPointerUp={leaveField}
      >
        <ScreenBoundary isPart>
          {type && (
            <type.Widget
              data={item}
              questionIndex={item.leftIndex}
              answer={answer}
              setAnswer={store}
              scores={scores}
              isResultAnswerView={isResultAnswerView}
              isViewYourAnswer={isViewYourAnswer}
              openDropDown={(slot) => {
                // The slot is kept when the sheet closes, so the options stay those of the last
                // gap opened.
                setOpenSlot(slot);
                setIsDropDownShow(true);
              }}
              openScript={() => script.current?.showPopup()}
              setZoomedQuestion={setZoomedQuestion}
            />
          )}
        </ScreenBoundary>
      </section>
      <DropDownOptionSheet
        options={optionsOf(item, openSlot)}
        isShown={isDropDownShow}
        onChoose={(option) => {
          setIsDropDownShow(false);
          // The sheet hands back only the text of the option; which gap it belongs to is known
          // from openSlot.
          store(changeSlot(answer, openSlot, option));
        }}
        onClose={() => setIsDropDownShow(false)}
      />
      {isResultAnswerView && <ScriptPopup ref={script} script={item.audioScript} back="stays" />}
      <ZoomOverlay ZoomedQuestionComponent={zoomedQuestion} onClose={() => setZoomedQuestion(null)} />
    </>
  );
}
