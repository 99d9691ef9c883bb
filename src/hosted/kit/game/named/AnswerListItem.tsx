/*
 * Draws one row of the answer list: a sticker with the answer's number, coloured by whether it was
 * right, and the answer beside it. A matching game's answer is a set of pairs, drawn by Pairs as
 * words or as pictures depending on the kind of play; other answers are written out as text.
 */
import type { CSSProperties } from 'react';
import { listOf } from '@/services';
import { LoadingImage } from '../../widgets/LoadingImage';
import { getSizeImageInstruction } from '../MatchingGameUtils';
import { Constants } from '../results';
import styles from './AnswerListItem.module.css';
import { type AnswerRecord, isMatching, writeAnswer } from './answers';

interface AnswerListItemProps {
  item: Partial<AnswerRecord>;
  /** From 0. */
  index: number;
  /** The kind of the result. */
  typeSkill: string | number | undefined;
  /**
   * May be missing; the custom property then stays unset for right answers.
   */
  colorStickerIndex: string | undefined;
  colorWrong: string;
}

/** One answer of a game, on a numbered sticker that says whether it was right. */
export const AnswerListItem = ({ item, index, typeSkill, colorStickerIndex, colorWrong }: AnswerListItemProps) => (
  <li className={styles.row}>
    <b style={{ '--sticker': item.isCorrect ? colorStickerIndex : colorWrong } as CSSProperties}>{index + 1}</b>
    <div className={styles.content}>
      {isMatching(item) ? <Pairs answers={item.answers} isGrammar={typeSkill === Constants.Skills.GRAMMAR} /> : writeAnswer(item)}
    </div>
  </li>
);

/**
 * Grammar pairs join two words, while the others set a picture beside its answer.
 */
function Pairs({ answers, isGrammar }: { answers: AnswerRecord['answers'] | undefined; isGrammar: boolean }) {
  // Worked out once, so that all pictures of the row share one square.
  const side = getSizeImageInstruction(96, 'result').deviceSize;
  return listOf(answers).map(({ left, right, image, answer }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a pair may come twice
    <div key={index} className={styles.pair}>
      {isGrammar ? (
        <>
          <i>⬤</i> {left} {right}
        </>
      ) : (
        <>
          <span style={{ width: side, height: side }}>
            <LoadingImage address={image} isRetried={false} />
          </span>
          {answer}
        </>
      )}
    </div>
  ));
}
