/*
 * Shows one group of question numbers with arrows to the groups before and after it. The group
 * follows the current question, but the arrows can turn to another one without opening anything;
 * which numbers may be opened is decided by the caller's onOpen.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import { useState } from 'react';
import { useLanguage } from '@/core';
import styles from './CheckupSc.module.css';
import { words } from './words';

interface Props {
  count: number;
  current: number;
  /** The furthest question that was reached. */
  reached: number;
  onOpen(index: number): void;
}

const groupSize = 8;

/** The questions by their numbers, eight at a time. */
export function QuestionStrip({ count, current, reached, onOpen }: Props) {
  const language = useLanguage();
  // Question index 10 gives floor(10 / 8) = 1, the group with the numbers 9 to 16.
  const own = Math.floor(current / groupSize);
  // The question is kept together with the group, so a change of question can be told from a turn
  // of the arrows.
  const [shown, setShown] = useState({ group: own, current });
  // With each new question its own group comes back.
  if (shown.current !== current) setShown({ group: own, current });
  const { group } = shown;
  const turn = (by: number) => setShown({ group: group + by, current });
  // The last group may be shorter: with 20 questions, group 2 holds the indexes 16 to 19.
  const indexes = Array.from({ length: count }, (_, index) => index).slice(group * groupSize, (group + 1) * groupSize);
  return (
    <nav className={styles.strip}>
      {group > 0 && (
        <button type="button" aria-label={words.earlier[language]} onClick={() => turn(-1)}>
          <ChevronLeft />
        </button>
      )}
      {indexes.map((index) => (
        <button
          key={index}
          type="button"
          aria-current={index === current}
          data-reached={index <= reached}
          onClick={() => onOpen(index)}
        >
          {index + 1}
        </button>
      ))}
      {(group + 1) * groupSize < count && (
        <button type="button" aria-label={words.later[language]} onClick={() => turn(1)}>
          <ChevronRight />
        </button>
      )}
    </nav>
  );
}
