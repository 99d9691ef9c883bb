/*
 * Lets words be dragged or tapped below pictures, checks them once, then shows the solution. Slots
 * hold word numbers while the pupil works; the stored answer holds texts, and slotsOf turns these
 * back into numbers when the question is shown again. The phase goes from open to checked by the
 * check, and on to revealed by a timer, and words can be dragged only while it is open.
 */
import { useEffect, useState } from 'react';
import { LoadingImage, shuffle } from '@/hosted/kit';
import { Mark } from '@/hosted/questions';
import { DropField } from '@/widgets';
import { CheckedQuestion } from '../checked/CheckedQuestion';
import type { LessonQuestion, LessonQuestionProps } from '../contract';
import { judgeLabels, labelledOf } from '../judge';
import styles from './LearnVocabMatching.module.css';
import { dropWord, exchangeWords, type Slots, slotsOf, tapWord } from './slots';

/**
 * One entry for each picture, null where its slot is empty.
 */
type Texts = readonly (string | null)[];

/** Milliseconds for which right and wrong are shown before every word goes to its picture. */
const pause = 1000;

function Widget(props: LessonQuestionProps<Texts>) {
  const { data, answer, setAnswer, onBackButtonPressed } = props;
  const pairs = labelledOf(data);
  // Shuffled once when mounted, so each word keeps its home below the pictures through later
  // renders.
  const [words] = useState(() => shuffle(pairs.map((_, index) => index)));
  const [slots, setSlots] = useState<Slots>(() => slotsOf(pairs, answer));
  const [phase, setPhase] = useState<'open' | 'checked' | 'revealed'>('open');
  // Checked without a single word placed: there is nothing to mark, so the solution comes without
  // the pause.
  const wasEmpty = phase !== 'open' && slots.every((word) => word === null);

  // Runs on after a check only. The cleanup stops the timer if the question is left during the
  // pause.
  useEffect(() => {
    if (phase !== 'checked') return;
    const timer = setTimeout(() => setPhase('revealed'), wasEmpty ? 0 : pause);
    return () => clearTimeout(timer);
  }, [phase, wasEmpty]);

  // Compares with null and undefined and doesn't test for truth, because 0 is the number of a real
  // word.
  const textOf = (word: number | null | undefined) => (word === null || word === undefined ? null : (pairs[word]?.text ?? null));
  const keep = () => setAnswer(slots.map(textOf));
  const check = () => {
    keep();
    setPhase('checked');
    // Judged from the slots themselves: the answer in these props is still that of the last
    // render, whatever keep has just stored.
    return judgeLabels(data, slots.map(textOf)).isCorrect;
  };
  // Revealing changes only what is drawn. The slots and the stored answer keep what the pupil did.
  const shown: Slots = phase === 'revealed' ? pairs.map((_, index) => index) : slots;
  const draw = (word: number, look?: string) => (
    <button
      key={word}
      type="button"
      className={styles.word}
      data-piece={word}
      data-look={look}
      onClick={() => setSlots(tapWord(slots, word))}
    >
      {textOf(word)}
    </button>
  );

  return (
    <CheckedQuestion
      {...props}
      isChecked={phase !== 'open'}
      cover={phase === 'revealed' ? 'open' : 'waiting'}
      check={check}
      onBack={() => {
        // After a check the answer is already stored, so only an open question has to keep its
        // words here.
        if (phase === 'open') keep();
        onBackButtonPressed();
      }}
    >
      <DropField
        className={styles.field}
        isDisabled={phase !== 'open'}
        onOver={(word, target) => setSlots((now) => exchangeWords(now, Number(word), target))}
        onDrop={(word, target) => setSlots((now) => dropWord(now, Number(word), target))}
      >
        <div className={styles.pictures}>
          {pairs.map(({ image, text }, index) => {
            const word = shown[index];
            // Compared by text, not by number: with the texts a, b, a, word 2 below picture 0 is
            // right as well.
            const isRight = textOf(word) === text;
            // False while the question is open and for an empty slot, so neither gets a mark.
            const mark = phase !== 'open' && typeof word === 'number' && (isRight ? 'right' : 'wrong');
            // Right and wrong colour the words during the pause only; afterwards they look chosen,
            // or plain if no word had been placed.
            const look = phase === 'checked' && mark ? mark : wasEmpty ? undefined : 'chosen';
            return (
              <div key={image} className={styles.pair} data-target={`picture ${index}`}>
                <span className={styles.picture}>
                  <LoadingImage address={image} resizeMode="contain" />
                  {mark && <Mark kind={mark} className={styles.mark} />}
                </span>
                <span className={styles.slot} data-target={`slot ${index}`}>
                  {typeof word === 'number' && draw(word, look)}
                </span>
              </div>
            );
          })}
        </div>
        <div className={styles.words}>
          {words.map((word) => (
            <span key={word} className={styles.home}>
              {!shown.includes(word) && draw(word)}
            </span>
          ))}
        </div>
      </DropField>
    </CheckedQuestion>
  );
}

/** Each word is dragged or sent below its picture. */
export const learnVocabMatching: LessonQuestion<Texts> = {
  Widget,
  judge: judgeLabels,
  hasContent: (record) => labelledOf(record).length > 0,
};
