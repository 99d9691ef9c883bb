/*
 * Lets the pupil pick one of several hanging pictures for a spoken word. The pick stays in local
 * state until "Check" hands it to setAnswer, while a ref remembers which pictures have been
 * touched, so that the swing and the resting angle agree.
 */
import { useRef, useState } from 'react';
import { answersOf } from '@/hosted/questions';
import { moveTime } from '@/platform';
import { ScaleButton } from '@/widgets';
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { judgePick } from '../judge';
import { CheckedQuestion } from './CheckedQuestion';
import { ListeningButton } from './ListeningButton';
import { PinnedPicture } from './PinnedPicture';
import styles from './pinned.module.css';

const picturesOf = (record: LessonQuestionProps['data']) => answersOf<{ image: string; isCorrect: boolean }[]>(record) ?? [];

/** How a picture hangs, from left to right. */
const turns = [-10, -10, 10];

/** A picture that is touched swings about its pin: first it comes to hang straight, later it swings out and back. */
function swing(element: Element | null, turn: number, isFirst: boolean): void {
  // The first swing dies down from the hanging angle: a turn of -10 gives -10, 6, -3.5, 1.5, 0.
  // Later ones start from 0, as the picture is straight by then.
  const way = isFirst ? [turn, -turn * 0.6, turn * 0.35, -turn * 0.15, 0] : [0, 7, -4, 2, 0];
  element?.animate({ rotate: way.map((degrees) => `${degrees}deg`) }, { duration: moveTime(900), easing: 'ease-in-out' });
}

function Widget(props: LessonQuestionProps<number>) {
  const { data, answer, setAnswer } = props;
  /** Kept with "Check" only: who swipes on without it has not answered. */
  const [pick, choose] = useState(answer ?? -1);
  const [isChecked, setChecked] = useState(false);
  // A ref, since a change here needs no render of its own. It starts empty with each mount, so a
  // picture chosen earlier hangs askew again until it is touched.
  const straightened = useRef(new Set<number>());
  const check = () => {
    setChecked(true);
    setAnswer(pick);
    return judge(data, pick).isCorrect;
  };
  return (
    <CheckedQuestion {...props} isSwiped isChecked={isChecked} check={check}>
      <div className={styles.board} data-order="spoken">
        {picturesOf(data).map(({ image, isCorrect }, index) => {
          // After the check the right picture is marked even if another was picked: with 1 right
          // and 2 picked, 1 gets 'right', 2 gets 'wrong', 0 nothing.
          const mark = isChecked ? (isCorrect ? 'right' : index === pick && 'wrong') : undefined;
          // With nothing picked the look stays off after the check, though the right picture still
          // has its mark.
          const look = isChecked ? (pick < 0 ? undefined : mark) : index === pick && 'chosen';
          const turn = turns[index] ?? 0;
          return (
            <ScaleButton
              key={image}
              className={styles.picture}
              data-marked={Boolean(mark) || undefined}
              aria-label={`Picture ${index + 1}`}
              aria-pressed={index === pick}
              delayTime={0}
              onPress={({ currentTarget }) => {
                const hanging = currentTarget.firstElementChild as HTMLElement;
                // Ask the set before adding to it, or the first touch would count as a later one.
                swing(hanging, turn, !straightened.current.has(index));
                straightened.current.add(index);
                // The animation doesn't hold its last frame, so the style itself must become
                // straight. Touching the picture that is already picked may bring no render to do
                // it.
                hanging.style.rotate = '0deg';
                choose(index);
              }}
            >
              <span className={styles.hanging} style={{ rotate: `${straightened.current.has(index) ? 0 : turn}deg` }}>
                <PinnedPicture isSquare source={image} look={look || undefined} mark={mark || undefined} />
              </span>
            </ScaleButton>
          );
        })}
      </div>
      <ListeningButton address={data.audioInstruction} />
    </CheckedQuestion>
  );
}

const judge: LessonQuestion<number>['judge'] = (record, pick) => judgePick(record, picturesOf(record), pick);

/** A word is said: which picture shows it? */
export const choosePic: LessonQuestion<number> = { Widget, judge, hasContent: (record) => picturesOf(record).length > 0 };
