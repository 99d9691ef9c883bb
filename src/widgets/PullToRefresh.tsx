import { RefreshCw } from 'lucide-react';
import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import { stageScale } from '@/platform';
import styles from './PullToRefresh.module.css';

interface Props {
  onRefresh(): void;
  className?: string;
  /** The element that scrolls. */
  ref?: Ref<HTMLDivElement>;
  children: ReactNode;
}

const enough = 70;

/** A page that scrolls, and asks for fresh content when it is pulled down from its top. */
export function PullToRefresh({ onRefresh, className = '', ref, children }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const latest = useRef(onRefresh);
  latest.current = onRefresh;

  useEffect(() => {
    const page = frame.current?.lastElementChild;
    const sign = frame.current?.firstElementChild;
    if (!(page instanceof HTMLElement) || !(sign instanceof HTMLElement)) return;
    let from: number | null = null;
    let way = 0;

    // Written straight to the page: a finger's every move would draw the whole content anew.
    const show = (length: number) => {
      way = length;
      sign.style.transform = `translateY(${Math.min(length, enough * 1.3)}px) rotate(${length * 3}deg)`;
      sign.style.opacity = String(Math.min(1, length / enough));
    };
    const start = ({ touches }: TouchEvent) => {
      from = page.scrollTop <= 0 && touches.length === 1 ? (touches[0]?.clientY ?? null) : null;
    };
    const move = ({ touches }: TouchEvent) => {
      if (from === null) return;
      if (page.scrollTop > 0) from = null;
      // Half of the finger's way, so that the pull feels its weight.
      show(from === null ? 0 : Math.max(0, ((touches[0]?.clientY ?? from) - from) / stageScale() / 2));
    };
    const end = () => {
      if (way >= enough) latest.current();
      from = null;
      show(0);
    };
    const events = new AbortController();
    const options = { passive: true, signal: events.signal };
    page.addEventListener('touchstart', start, options);
    page.addEventListener('touchmove', move, options);
    page.addEventListener('touchend', end, options);
    page.addEventListener('touchcancel', end, options);
    return () => events.abort();
  }, []);

  return (
    <div ref={frame} className={`${styles.frame} ${className}`}>
      <span className={styles.sign} aria-hidden="true">
        <RefreshCw />
      </span>
      <div ref={ref} className={styles.page}>
        {children}
      </div>
    </div>
  );
}
