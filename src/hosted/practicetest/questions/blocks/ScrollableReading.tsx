import { ArrowDown } from 'lucide-react';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { formatText } from '@/hosted/questions';
import { smooth } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './ScrollableReading.module.css';

interface ReadingPanelProps {
  /** Its height, if it isn't that of a passage. */
  className?: string;
  children: ReactNode;
}

/** A text that may be longer than its panel. As long as more of it lies below, an arrow says so, and leads there. */
export function ReadingPanel({ className = '', children }: ReadingPanelProps) {
  const area = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLElement>(null);
  const [hasMore, setMore] = useState(false);
  // It also grows with what is typed into it, and shrinks above the keyboard.
  useEffect(() => {
    const observer = new IntersectionObserver((changes) => setMore(!changes.at(-1)?.isIntersecting), { root: area.current });
    if (end.current) observer.observe(end.current);
    return () => observer.disconnect();
  }, []);

  return (
    <div className={`${styles.panel} ${className}`}>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls it */}
      <div ref={area} className={styles.text} tabIndex={0}>
        {children}
        <i ref={end} className={styles.end} />
      </div>
      {hasMore && (
        <ScaleButton
          className={styles.arrow}
          aria-label="To the end"
          onPress={() => area.current?.scrollTo({ top: area.current.scrollHeight, behavior: smooth() })}
        >
          <ArrowDown strokeWidth={2.5} />
        </ScaleButton>
      )}
    </div>
  );
}

export const ScrollableReading = ({ instruction = '' }: { instruction?: string }) => (
  <ReadingPanel>{formatText(instruction)}</ReadingPanel>
);
