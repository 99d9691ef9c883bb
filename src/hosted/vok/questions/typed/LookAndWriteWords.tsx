import { unaided } from '@/hosted/questions';
import type { LessonQuestion } from '../contract';
import { judgeLabelTexts, labelsOf, piecesOf, type Texts, variantsOf } from '../judge';
import { QuestionFrame, useReview } from '../QuestionFrame';
import { ZoomedPicture } from '../ZoomedPicture';
import styles from './typed.module.css';

/** Beside a picture, whole texts are written of which only parts are given. */
export const lookAndWriteWords: LessonQuestion<Texts> = {
  Widget(props) {
    const { data, answer = [], setAnswer, isResultAnswerView } = props;
    const labels = labelsOf(data);
    const [review, isOwn] = useReview(props, judgeLabelTexts);
    return (
      <QuestionFrame review={review} instruction={data.instruction}>
        {data.imageInstruction && <ZoomedPicture address={data.imageInstruction} />}
        <ol className={styles.labels}>
          {labels.map((label, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: labels never move, and several may be a gap alone
            <li key={index}>
              <span className={styles.number}>{index + 1}</span>
              <span className={styles.field}>
                <input
                  aria-label={label.label.replace(/%\d+%/g, '…')}
                  {...unaided}
                  // Without it the browser knows no field that shows its placeholder.
                  placeholder=" "
                  value={isOwn ? (answer[index] ?? '') : variantsOf(label)[0]}
                  readOnly={isResultAnswerView}
                  onChange={({ target }) => setAnswer(labels.map((_, each) => (each === index ? target.value : answer[each])))}
                />
                <span className={styles.given} aria-hidden="true">
                  {piecesOf(label.label).map((piece, place) =>
                    // biome-ignore lint/suspicious/noArrayIndexKey: pieces never move
                    piece ? <b key={place}>{piece}</b> : <span key={place}>_______</span>,
                  )}
                </span>
              </span>
            </li>
          ))}
        </ol>
      </QuestionFrame>
    );
  },
  judge: judgeLabelTexts,
  hasContent: (record) => labelsOf(record).length > 0,
};
