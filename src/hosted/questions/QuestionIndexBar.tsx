import { useLayoutEffect, useRef } from 'react';
import { smooth } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './QuestionIndexBar.module.css';

interface QuestionIndexItemProps {
  index: number;
  isActive: boolean;
  isChosen?: boolean;
}

/** One number in a strip, with two digits. */
const QuestionIndexItem = ({ index, isActive, isChosen = false }: QuestionIndexItemProps) => (
  <span
    className={styles.item}
    data-look={isActive ? 'active' : isChosen ? 'chosen' : undefined}
    aria-current={isActive || undefined}
  >
    {`0${index + 1}`.slice(-2)}
  </span>
);

interface QuestionIndexBarProps {
  /** Only its length matters. */
  data?: readonly unknown[];
  questionIndex?: number;
  /** Answered questions have something at their place. */
  chosenQuestionsIndex?: readonly unknown[];
  /** Which numbers belong to what is shown, where that holds several questions. */
  isActive?(index: number): boolean;
  /** The numbers lead to their questions. */
  onPress?(index: number): void;
}

/** The numbers of all questions. A few fill the strip. */
export function QuestionIndexBar({
  data = [],
  questionIndex = 0,
  chosenQuestionsIndex = [],
  isActive = (index) => index === questionIndex,
  onPress,
}: QuestionIndexBarProps) {
  const strip = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const row = strip.current;
    const cell = row?.children[0] as HTMLElement | undefined;
    // From the fourth on, the current number stands behind two and a half others.
    if (row && cell) row.scrollTo({ left: cell.offsetWidth * (questionIndex - 2.5), behavior: smooth() });
  }, [questionIndex]);

  return (
    <div ref={strip} className={styles.strip} data-pressable={onPress && true}>
      {data.map((_, index) => {
        const number = (
          <QuestionIndexItem
            // biome-ignore lint/suspicious/noArrayIndexKey: numbers never move
            key={index}
            index={index}
            isActive={isActive(index)}
            isChosen={Boolean(chosenQuestionsIndex[index] ?? false) || chosenQuestionsIndex[index] === 0}
          />
        );
        return onPress ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          <ScaleButton key={index} className={styles.button} onPress={() => onPress(index)}>
            {number}
          </ScaleButton>
        ) : (
          number
        );
      })}
    </div>
  );
}
