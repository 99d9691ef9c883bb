import { Fragment } from 'react';
import { type ActivityRecord, formatText, JudgedGap, unaided } from '@/hosted/questions';
import type { LessonQuestionProps } from '../contract';
import type { Texts } from '../judge';
import styles from './typed.module.css';

interface GapTextProps extends Pick<LessonQuestionProps<Texts>, 'data' | 'answer' | 'setAnswer' | 'isResultAnswerView'> {
  keys: readonly string[];
  /** How many gaps there are; one for each marker, if not said. A sentence without any has its gap at the end. */
  count?: number;
  isRight(key: string, text: string | undefined): boolean;
  /** The pupil's own texts are shown, not the keys. */
  isOwn: boolean;
}

const sentenceOf = (record: ActivityRecord) => record.listContent?.[0]?.question ?? '';

/** The one blank that a text loses at its beginning. */
export const spaceBefore = (text = '') => (text.startsWith(' ') ? ' ' : '');

/** A sentence with gaps such as "%1%", to be typed into. They belong to the keys by their order. */
export function GapText({ data, answer = [], setAnswer, isResultAnswerView, keys, count, isRight, isOwn }: GapTextProps) {
  const pieces = sentenceOf(data).split(/%\d%/);
  const gaps = count ?? Math.max(1, pieces.length - 1);
  const write = (gap: number, text: string) =>
    setAnswer(
      Array.from({ length: Math.max(keys.length, pieces.length - 1) }, (_, each) => (each === gap ? text : answer[each])),
    );
  return (
    <p className={styles.sentence}>
      {pieces.map((piece, gap) => {
        const key = keys[gap] ?? '';
        const text = isOwn ? (answer[gap] ?? '') : key;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces never move
          <Fragment key={gap}>
            {formatText(piece, null, true)}
            {gap < gaps && (
              <>
                {isResultAnswerView ? (
                  <JudgedGap text={text} mark={!isOwn || isRight(key, answer[gap]) ? 'right' : 'wrong'} />
                ) : (
                  <input
                    aria-label={`Gap ${gap + 1}`}
                    {...unaided}
                    value={text}
                    style={{ width: `${text.length + 2}ch` }}
                    onChange={({ target }) => write(gap, target.value)}
                  />
                )}
                {spaceBefore(pieces[gap + 1])}
              </>
            )}
          </Fragment>
        );
      })}
    </p>
  );
}
