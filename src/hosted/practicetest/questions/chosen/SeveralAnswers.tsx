/*
 * Two question types share one set of buttons for picking several options but store the picks
 * differently. Picks works on a plain list of option indexes, which togglePick keeps sorted and
 * limits to totalQuestion. The honeycomb puts that list whole into the middle slot, while the list
 * type spreads it over the slots. Each type's reader and judge must match its way of storing.
 */
import { AutoFitText, Mark } from '@/hosted/questions';
import { ScaleButton } from '@/widgets';
import { markOf, QuestionInstruction, QuestionPage, SoundBar } from '../blocks';
import { inMiddle, type TestQuestion, type TestQuestionProps } from '../contract';
import { judgeList, judgeNodes, nodesOf, optionsOf, picksOf, togglePick } from './judge';
import styles from './SeveralAnswers.module.css';

interface PicksProps extends Pick<TestQuestionProps, 'data' | 'isResultAnswerView' | 'isViewYourAnswer'> {
  className?: string;
  /**
   * Indexes into the item's options. They say nothing about slots.
   */
  picks: readonly number[];
  /**
   * Gets the complete new list, not the one option that was pressed. When no more picks are
   * allowed, it gets the old list again.
   */
  onChange(picks: readonly number[]): void;
}

/** Options of which as many can be picked as the item has questions. */
const Picks = ({ data, className, picks, onChange, ...review }: PicksProps) => (
  <div className={className}>
    {optionsOf(data).map((option, index) => (
      <ScaleButton
        // biome-ignore lint/suspicious/noArrayIndexKey: options never move
        key={index}
        aria-pressed={review.isViewYourAnswer && picks.includes(index)}
        data-mark={markOf(option, picks.includes(index), review)}
        disabled={review.isResultAnswerView}
        onPress={() => onChange(togglePick(picks, index, data.totalQuestion))}
      >
        <AutoFitText maxLines={2}>{option.text}</AutoFitText>
        <Mark kind={markOf(option, picks.includes(index), review)} />
      </ScaleButton>
    ))}
  </div>
);

/** Short texts in a honeycomb. */
export const captcha: TestQuestion<readonly number[]> = {
  Widget: (props) => (
    <QuestionPage head={<QuestionInstruction instruction={props.data.instruction} />} sound={<SoundBar {...props} />}>
      <Picks
        {...props}
        className={styles.honeycomb}
        picks={nodesOf(props.data, props.answer)}
        onChange={(picks) => props.setAnswer(inMiddle<readonly number[] | null>(props.data, picks, null))}
      />
    </QuestionPage>
  ),
  judge: judgeNodes,
  // An item with leftIndex 4 and groupIndex 5 has its middle at slot 1. Only that slot can count
  // here, since the others stay null whatever is picked.
  seemsAnswered: ({ leftIndex, groupIndex }, slot, wasShown) => wasShown && slot === groupIndex - leftIndex,
};

/** Longer texts in a list. */
export const multiAnswerMultipleChoice: TestQuestion<number> = {
  // With three slots, picks 0 and 2 are stored as [0, 2, null]. Taking 0 back gives [2, null,
  // null]: later picks move up, so a slot is not tied to an option.
  Widget: (props) => (
    <QuestionPage
      head={<QuestionInstruction instruction={props.data.instruction} />}
      sound={props.data.audioInstruction && <SoundBar {...props} />}
    >
      <Picks
        {...props}
        className={styles.list}
        picks={picksOf(props.answer)}
        onChange={(picks) => props.setAnswer(props.answer.map((_, slot) => picks[slot] ?? null))}
      />
    </QuestionPage>
  ),
  judge: judgeList,
};
