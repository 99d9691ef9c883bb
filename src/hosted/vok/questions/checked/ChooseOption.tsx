/*
 * Builds two question kinds from one widget: a sentence or instruction with options, and a picture
 * shown either pinned or wide. A pick goes through usePick straight to the parent's answer;
 * "Check" then reveals the verdict, and CheckedQuestion plays the sound and leads on.
 */
import { LoadingImage } from '@/hosted/kit';
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { judgePick, optionsOf } from '../judge';
import { CheckedQuestion, usePick } from './CheckedQuestion';
import styles from './ChooseOption.module.css';
import { GapSentence } from './GapSentence';
import { CheckedOptions } from './OptionButton';
import { PinnedPicture } from './PinnedPicture';

const judge = (...[record, pick]: Parameters<LessonQuestion<number>['judge']>) => judgePick(record, optionsOf(record), pick);

interface Settings {
  /** A wide picture that lies straight, with room for it also when it is missing. */
  isPictureWide?: boolean;
}

/**
 * Before a choice pick is -1, so options[pick] is undefined and the gap gets no word.
 */
function Question({ isPictureWide = false, ...props }: LessonQuestionProps<number> & Settings) {
  const { data } = props;
  const { pick, choose, isChecked, setChecked } = usePick(props);
  const options = optionsOf(data);
  // Worked out again at each render from the current pick, so the mark in the sentence and the
  // result that check returns come from one value.
  const { isCorrect } = judge(data, pick);
  const sentence = data.listContent?.[0]?.question;
  const check = () => {
    setChecked(true);
    return isCorrect;
  };
  // On the first question a tap on the cover leads only onward, matching the disabled back button:
  // index 0 gives 'onward', index 1 gives 'open'.
  return (
    <CheckedQuestion {...props} cover={props.questionIndex > 0 ? 'open' : 'onward'} isChecked={isChecked} check={check}>
      {isPictureWide && (
        <div className={styles.wide}>
          <LoadingImage address={data.imageInstruction} resizeMode="contain" />
        </div>
      )}
      {!isPictureWide && data.imageInstruction && (
        <div className={styles.pinned}>
          <PinnedPicture source={data.imageInstruction} />
        </div>
      )}
      {sentence && (
        <GapSentence
          text={sentence}
          underlineText={options[pick]?.text}
          mark={isChecked ? (isCorrect ? 'right' : 'wrong') : undefined}
        />
      )}
      <div className={styles.options}>
        <CheckedOptions {...{ options, pick, isChecked, choose }} />
      </div>
    </CheckedQuestion>
  );
}

const hasContent: LessonQuestion['hasContent'] = (record) => optionsOf(record).length > 0;

/** The word for a gap, or the answer to an instruction. */
export const chooseOption: LessonQuestion<number> = { Widget: Question, judge, hasContent };

export const chooseOptionImage: LessonQuestion<number> = {
  Widget: (props) => <Question {...props} isPictureWide />,
  judge,
  hasContent,
};
