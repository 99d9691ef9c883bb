import { useLayoutEffect, useRef } from 'react';
import styles from './AutoFitText.module.css';

interface AutoFitTextProps {
  children?: string;
  className?: string;
  maxLines?: number;
}

/** Smaller letters couldn't be read. */
const leastSize = 10;

/**
 * A text in letters that shrink until all of it stands in so many lines and in its frame, and no word is broken. They begin as
 * large as its class says.
 */
export function AutoFitText({ children, className = '', maxLines = 4 }: AutoFitTextProps) {
  const text = useRef<HTMLSpanElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text may be longer
  useLayoutEffect(() => {
    const element = text.current;
    if (!element) return;
    element.style.fontSize = '';
    element.style.webkitLineClamp = `${maxLines}`;
    element.style.overflowWrap = 'normal';
    const isCut = () => element.scrollHeight > element.clientHeight + 1 || element.scrollWidth > element.clientWidth;
    let size = Number.parseFloat(getComputedStyle(element).fontSize);
    while (size > leastSize && isCut()) {
      size = Math.max(leastSize, size - 1);
      element.style.fontSize = `${size}px`;
    }
    element.style.overflowWrap = '';
    // Better a line more than a text without its end.
    if (isCut()) element.style.webkitLineClamp = 'none';
  }, [children, maxLines]);
  return (
    <span ref={text} className={`${styles.text} ${className}`}>
      {children}
    </span>
  );
}
