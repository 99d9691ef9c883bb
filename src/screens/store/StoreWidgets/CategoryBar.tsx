import { useLayoutEffect, useRef } from 'react';
import { smooth } from '@/platform';
import { ScaleButton, useRowDrag } from '@/widgets';
import styles from './CategoryBar.module.css';

interface Props {
  className?: string;
  names: readonly string[];
  /** -1 for none. */
  current: number;
  onPress(index: number): void;
}

/** Categories, or grades, as a row of pills. The current one moves into view. */
export function CategoryBar({ className = '', names, current, onPress }: Props) {
  const bar = useRef<HTMLDivElement>(null);
  useRowDrag(bar);
  useLayoutEffect(() => {
    const pill = bar.current?.children[current];
    if (!(pill instanceof HTMLElement)) return;
    // Half of the pill before stays in sight, so that the way back is seen.
    bar.current?.scrollTo({ left: pill.offsetLeft - pill.offsetWidth / 2, behavior: smooth() });
  }, [current]);

  return (
    <div ref={bar} className={`${styles.bar} ${className}`} role="tablist">
      {names.map((name, index) => (
        <ScaleButton
          // biome-ignore lint/suspicious/noArrayIndexKey: two categories may share a name
          key={index}
          role="tab"
          aria-selected={index === current}
          className={styles.pill}
          onPress={() => onPress(index)}
        >
          <span className={styles.name}>{name}</span>
        </ScaleButton>
      ))}
    </div>
  );
}
