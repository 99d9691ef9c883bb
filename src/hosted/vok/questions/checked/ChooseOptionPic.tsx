/*
 * Shows a board of hanging pictures and asks for the word that fits them. The words and pictures
 * both come from wordsOf, the pick lives in the parent's answer through usePick, and
 * CheckedQuestion runs the check.
 */
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { judgePick, wordsOf } from '../judge';
import { CheckedQuestion, usePick } from './CheckedQuestion';
import { CheckedOptions } from './OptionButton';
import { PinnedPicture } from './PinnedPicture';
import styles from './pinned.module.css';

const optionsOf = (record: LessonQuestionProps['data']) => wordsOf(record)?.answer ?? [];
/**
 * Degrees by place, from the left; a fourth picture or later hangs straight at 0.
 */
const turns = [7, -10, 10];

function Widget(props: LessonQuestionProps<number>) {
  const { data } = props;
  const { pick, choose, isChecked, setChecked } = usePick(props);
  const check = () => {
    setChecked(true);
    return judge(data, pick).isCorrect;
  };
  // Swipes work before "Check" too. The pick was already handed to setAnswer when it was chosen,
  // so swiping on doesn't drop it.
  return (
    <CheckedQuestion {...props} isSwiped isChecked={isChecked} check={check}>
      <div className={styles.board}>
        {wordsOf(data)?.images?.map((image, index) => (
          <span key={image} className={styles.picture}>
            <span className={styles.hanging} style={{ rotate: `${turns[index] ?? 0}deg` }}>
              <PinnedPicture isSquare source={image} />
            </span>
          </span>
        ))}
      </div>
      <div className={styles.words}>
        <CheckedOptions options={optionsOf(data)} {...{ pick, isChecked, choose }} />
      </div>
    </CheckedQuestion>
  );
}

const judge: LessonQuestion<number>['judge'] = (record, pick) => judgePick(record, optionsOf(record), pick);

/** Three pictures: which word goes with them? */
export const chooseOptionPic: LessonQuestion<number> = { Widget, judge, hasContent: (record) => optionsOf(record).length > 0 };
