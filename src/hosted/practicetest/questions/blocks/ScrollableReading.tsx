import { ArrowDown } from 'lucide-react';
import { type ReactNode, useRef, useState } from 'react';
import { isCloseToBottomScrollView } from '@/hosted/kit';
import { formatText } from '@/hosted/questions';
import { ScaleButton } from '@/widgets';
import styles from './ScrollableReading.module.css';

/** So near to an end counts as being there. */
const nearness = 20;

interface ReadingPanelProps {
  /** Its height, if it isn't that of a passage. */
  className?: string;
  children: ReactNode;
}

/** A text that may be longer than its panel, with an arrow that leads to its end, and back to its top. */
export function ReadingPanel({ className = '', children }: ReadingPanelProps) {
  const area = useRef<HTMLDivElement>(null);
  const [isAtTop, setAtTop] = useState(true);
  /** Where the arrow leads at this moment: what lies on the way doesn't count. */
  const aim = useRef<'top' | 'end' | null>(null);

  const follow = (element: HTMLElement) => {
    const isNearEnd = isCloseToBottomScrollView(element, nearness);
    const isNearTop = element.scrollTop < nearness;
    if (aim.current === 'end' ? !isNearEnd : aim.current === 'top' && !isNearTop) return;
    aim.current = null;
    if (isNearEnd && isAtTop) setAtTop(false);
    else if (isNearTop && !isNearEnd) setAtTop(true);
  };
  const press = () => {
    const { current: element } = area;
    if (!element) return;
    aim.current = isAtTop ? 'end' : 'top';
    setAtTop(!isAtTop);
    element.scrollTo({ top: isAtTop ? element.scrollHeight : 0, behavior: 'smooth' });
  };

  return (
    <div className={`${styles.panel} ${className}`}>
      <div
        ref={area}
        className={styles.text}
        onScroll={({ currentTarget }) => follow(currentTarget)}
        onPointerDown={() => {
          aim.current = null;
        }}
      >
        {children}
      </div>
      <ScaleButton
        className={styles.arrow}
        aria-label={isAtTop ? 'To the end' : 'To the top'}
        data-up={!isAtTop || undefined}
        onPress={press}
      >
        <ArrowDown strokeWidth={2.5} />
      </ScaleButton>
    </div>
  );
}

export const ScrollableReading = ({ instruction = '' }: { instruction?: string }) => (
  <ReadingPanel>{formatText(instruction)}</ReadingPanel>
);
