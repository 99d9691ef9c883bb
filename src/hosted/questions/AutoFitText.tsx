import { useLayoutEffect, useRef } from 'react';
import styles from './AutoFitText.module.css';

interface AutoFitTextProps {
  children?: string;
  className?: string;
  maxLines?: number;
}

/** Smaller letters couldn't be read. */
const leastSize = 10;

/** A text in letters that shrink until it stands in so many lines. They begin as large as its class says. */
export function AutoFitText({ children, className = '', maxLines = 4 }: AutoFitTextProps) {
  const text = useRef<HTMLSpanElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text may be longer
  useLayoutEffect(() => {
    const element = text.current;
    if (!element) return;
    element.style.fontSize = '';
    let size = Number.parseFloat(getComputedStyle(element).fontSize);
    while (size > leastSize && element.scrollHeight > element.clientHeight + 1) {
      size = Math.max(leastSize, size - 1);
      element.style.fontSize = `${size}px`;
    }
  }, [children, maxLines]);
  return (
    <span ref={text} className={`${styles.text} ${className}`} style={{ WebkitLineClamp: maxLines }}>
      {children}
    </span>
  );
}
