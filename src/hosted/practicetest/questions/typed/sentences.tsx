/*
 * Builds two question types from one sentence with a gap in it: a single sentence with a clue
 * above, and a list of sentences with a recording. `Sentence` gets the whole props of the widget,
 * so it can look up its own text and mark and write its own slot. The position in the list is the
 * slot number, by which `judgeSentences` finds the key as well.
 */
import { QuestionInstruction, QuestionPage, QuestionPicture, ReadingPanel, SoundBar, shownAnswer } from '../blocks';
import { changeSlot, type TestQuestion, type TestQuestionProps } from '../contract';
import { FadingInstruction } from './FadingInstruction';
import { Gap } from './Gap';
import { answersOf, judgeSentence, judgeSentences } from './judge';
import styles from './typed.module.css';
import { useSight, useTyping } from './typing';

interface SentenceProps extends TestQuestionProps<string> {
  sentence?: string;
  slot: number;
  /**
   * Only for what is shown: the judges read the key from the item themselves.
   */
  answerKey?: string;
}

/** One without "%s%" has its gap at the end. */
function Sentence({ sentence = '', slot, answerKey, ...props }: SentenceProps) {
  // "I %s% home" gives "I " and " home" around the gap. Without the mark `after` is undefined and
  // draws nothing. There is room for one gap: text behind a second mark would not be shown.
  const [before, after] = sentence.split('%s%');
  return (
    <p className={styles.sentence}>
      {before}
      <Gap
        slot={slot}
        {...shownAnswer(props, slot, answerKey)}
        isReadOnly={props.isResultAnswerView}
        onChange={(text) => props.setAnswer(changeSlot(props.answer, slot, text))}
      />
      {after}
    </p>
  );
}

/** One word is missing, which is described above. */
export const typeInGaps: TestQuestion<string> = {
  Widget(props) {
    // Clue and key come from the first entry, but the sentence itself is the item's `question`.
    const [{ word, answerList } = {}] = answersOf(props.data);
    // Unlike `useTyping`, this adds no listener for the keyboard's going; it only scrolls.
    useSight();
    return (
      <QuestionPage>
        <FadingInstruction instruction={props.data.instruction} />
        <p className={styles.clue}>{word}</p>
        <div className={styles.alone}>
          <Sentence {...props} sentence={props.data.question} slot={0} answerKey={answerList} />
        </div>
      </QuestionPage>
    );
  },
  judge: judgeSentence,
};

/** What was heard, sentence by sentence. */
export const listenFillGapsPicture: TestQuestion<string> = {
  Widget(props) {
    useTyping();
    return (
      <QuestionPage head={<QuestionInstruction instruction={props.data.instruction} />} sound={<SoundBar {...props} />}>
        <ReadingPanel className={styles.sentences}>
          {props.data.imageInstruction && <QuestionPicture address={props.data.imageInstruction} />}
          {answersOf(props.data).map(({ question, answer }, slot) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: sentences never move
            <Sentence key={slot} {...props} sentence={question} slot={slot} answerKey={answer} />
          ))}
        </ReadingPanel>
      </QuestionPage>
    );
  },
  judge: judgeSentences,
};
