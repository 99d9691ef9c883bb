/*
 * Draws a table as reading matter and, below it, one numbered text field for each slot of the
 * answer. The table's texts, column widths and keys come from one record, which the widget and the
 * judge both read through `tableOf`. Typing replaces one slot through `setAnswer`, and
 * `shownAnswer` decides which text and mark a field shows.
 */
import { endTyping } from '@/hosted/kit';
import { Mark, unaided } from '@/hosted/questions';
import { QuestionInstruction, QuestionPage, SoundBar, shownAnswer, ZoomablePicture } from '../blocks';
import { changeSlot, type TestQuestion } from '../contract';
import styles from './CompleteTable.module.css';
import { judgeTable, type Table, tableOf } from './judge';
import { useTyping } from './typing';

/**
 * Draws nothing unless at least one header has text, so rows without headers don't appear either.
 * The defaults let an empty record pass. Widths are matched to headers by index, so `ratio` has to
 * run in the same order.
 */
const Cells = ({ headers = [], questions = [], ratio = [] }: Table) =>
  headers.some(Boolean) && (
    <table className={styles.table}>
      <thead>
        <tr>
          {headers.map((header, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: columns never move
            <th key={column} style={{ width: `${ratio[column]}%` }}>
              {header}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {questions.map((cells, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: rows never move
          <tr key={row}>
            {cells.map((cell, column) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: columns never move
              <td key={column}>{cell}</td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  );

/** The blanks of a table have the numbers that their questions have in the part. */
export const completeTable: TestQuestion<string> = {
  // The number beside a blank goes on from `questionIndex`: with 4 there, slots 0 and 1 read ( 5 )
  // and ( 6 ).
  Widget(props) {
    const { data, questionIndex, answer, setAnswer, isResultAnswerView } = props;
    const table = tableOf(data);
    useTyping();
    return (
      <QuestionPage sound={<SoundBar {...props} />}>
        <QuestionInstruction instruction={data.instruction} />
        <Cells {...table} />
        <ZoomablePicture {...props} address={data.imageInstruction} />
        {answer.map((_, slot) => {
          // The key is taken by the same slot number as in `judgeTable`, so `answers` has to
          // follow the order of the blanks.
          const { text, mark } = shownAnswer(props, slot, table.answers?.[slot]);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: blanks never move
            <label key={slot} className={styles.blank} data-mark={mark}>
              {`( ${questionIndex + slot + 1} )`}
              <textarea
                rows={1}
                {...unaided}
                enterKeyHint="done"
                value={text}
                readOnly={isResultAnswerView}
                onChange={({ target }) => setAnswer(changeSlot(answer, slot, target.value))}
                onKeyDown={endTyping}
              />
              <Mark kind={mark} at="corner" />
            </label>
          );
        })}
      </QuestionPage>
    );
  },
  judge: judgeTable,
};
