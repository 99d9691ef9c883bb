/*
 * Draws the questions that take a single pick, and leaves their worth to judgePick. The answer has
 * one slot, which holds the index of the picked option, or null as long as there is none. Each
 * layout reads that slot for AnswerList and stores a new one-slot answer on a pick, so none of
 * them keeps state of its own. The two types differ in what stands above the options and in how an
 * option's text is drawn.
 */
import {
  AnswerList,
  QuestionDescription,
  QuestionInstruction,
  QuestionPage,
  QuestionPicture,
  ScrollableReading,
} from '../blocks';
import type { TestQuestion, TestQuestionProps } from '../contract';
import styles from './chosen.module.css';
import { judgePick, optionsOf } from './judge';

/**
 * Every "%s%" becomes a line of underscores, and a missing question gives an empty text instead of
 * failing.
 */
const withBlanks = (question = '') => question.replaceAll('%s%', ' _____ ');

function ChooseAnswerText(props: TestQuestionProps<number>) {
  const { data, answer, setAnswer, isResultAnswerView } = props;
  return (
    <QuestionPage>
      <div className={isResultAnswerView ? undefined : styles.pinned}>
        <QuestionInstruction instruction={data.instruction} />
      </div>
      {data.questionInstruction && <ScrollableReading instruction={data.questionInstruction} />}
      <QuestionDescription description={withBlanks(data.question)} />
      <AnswerList {...props} options={optionsOf(data)} picked={answer[0] ?? null} onPick={(option) => setAnswer([option])} />
    </QuestionPage>
  );
}

function ChooseAnswerPicture(props: TestQuestionProps<number>) {
  const { data, answer, setAnswer, setZoomedQuestion } = props;
  // The enlarged element lies above the whole page, so it has to bring the question's text along
  // with the picture.
  const zoom = () =>
    setZoomedQuestion(
      <div className={styles.zoomed}>
        <QuestionPicture address={data.imageInstruction} className={styles.square} />
        <p>{data.question}</p>
      </div>,
    );
  return (
    <QuestionPage>
      <QuestionInstruction instruction={data.instruction} />
      <button type="button" className={styles.picture} aria-label={`Enlarge: ${data.question ?? ''}`} onClick={zoom}>
        <QuestionPicture address={data.imageInstruction} />
        <span>{data.question}</span>
      </button>
      <AnswerList
        {...props}
        isBoxed
        options={optionsOf(data)}
        picked={answer[0] ?? null}
        onPick={(option) => setAnswer([option])}
      />
    </QuestionPage>
  );
}

/** One answer to a sentence, a passage or a picture. */
export const chooseAnswer: TestQuestion<number> = {
  // The item's content decides the layout, not its type: without a picture address it is drawn as
  // text.
  Widget: (props) => (props.data.imageInstruction ? <ChooseAnswerPicture {...props} /> : <ChooseAnswerText {...props} />),
  judge: judgePick,
};

/** The part between the first two "%" is underlined. */
function Underlined({ text }: { text: string }) {
  // "h%ou%se" splits into "h", "ou" and "se", and "ou" gets the line. A text without "%" lands
  // whole in `before`; the other two are undefined then and draw nothing.
  const [before, marked, after] = text.split('%');
  return (
    <span className={styles.word}>
      {before}
      {marked && <u>{marked}</u>}
      {after}
    </span>
  );
}

/** A word of which some letters matter. */
export const chooseAnswerPlain: TestQuestion<number> = {
  Widget(props) {
    const { data, answer, setAnswer } = props;
    return (
      <QuestionPage>
        <QuestionInstruction instruction={data.instruction} />
        <QuestionDescription className={styles.prompt} description={data.questionInstruction} />
        <AnswerList
          {...props}
          options={optionsOf(data)}
          picked={answer[0] ?? null}
          onPick={(option) => setAnswer([option])}
          render={(text) => <Underlined text={text} />}
        />
      </QuestionPage>
    );
  },
  judge: judgePick,
};
