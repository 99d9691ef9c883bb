/*
 * Turns a passage into a run of titles, texts and gaps, and lets the pupil type into the gaps.
 * `readPassage` cuts the passage up and numbers the gaps; that number then picks the key, the
 * stored answer and the slot that a change is written to. The same keys are read again by
 * `judgePassage`, so what is shown and what is scored can't drift apart.
 */
import { formatText } from '@/hosted/questions';
import { QuestionInstruction, QuestionPage, ReadingPanel, SoundBar, shownAnswer, withBreaks } from '../blocks';
import { changeSlot, type TestQuestion } from '../contract';
import { Gap } from './Gap';
import { answersOf, judgePassage, readPassage } from './judge';
import styles from './typed.module.css';
import { useTyping } from './typing';

/** Marks are read line by line, without the blanks and breaks around them. Beside a gap these matter. */
function Text({ text }: { text: string }) {
  // Splits off the blanks at both ends: " and " becomes " ", "and", " ". The `s` flag lets the
  // middle part run over line breaks. A text of nothing but blanks goes wholly into `before`.
  const [, before, marked, after] = /^(\s*)(.*?)(\s*)$/s.exec(text) ?? [];
  return (
    <>
      {before}
      {formatText(marked)}
      {after}
    </>
  );
}

/** A passage with gaps and titles, with or without a recording. */
export const listenAndType: TestQuestion<string> = {
  Widget(props) {
    const { data, answer, setAnswer, isResultAnswerView } = props;
    // Their count limits the gaps: with two keys a third mark in the passage is left out.
    const keys = answersOf(data);
    useTyping();
    return (
      <QuestionPage
        head={<QuestionInstruction instruction={data.instruction} />}
        sound={data.audioInstruction && <SoundBar {...props} />}
      >
        <ReadingPanel className={styles.passage}>
          {readPassage(withBreaks(data.question), keys.length).map((piece, index) =>
            piece.kind === 'gap' ? (
              <Gap
                key={`gap ${piece.slot}`}
                slot={piece.slot}
                {...shownAnswer(props, piece.slot, keys[piece.slot]?.answer)}
                isReadOnly={isResultAnswerView}
                onChange={(text) => setAnswer(changeSlot(answer, piece.slot, text))}
              />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: pieces never move
              <span key={index} className={styles[piece.kind]}>
                {piece.kind === 'title' ? piece.text : <Text text={piece.text} />}
              </span>
            ),
          )}
        </ReadingPanel>
      </QuestionPage>
    );
  },
  judge: judgePassage,
};
