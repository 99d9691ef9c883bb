import { RefreshCw } from 'lucide-react';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import styles from './PullToRefresh.module.css';
import { useDrag } from './useDrag';

interface Props {
  onRefresh(): void;
  className?: string;
  /** Something covers the page. */
  inert?: boolean;
  /** The element that scrolls. */
  ref?: Ref<HTMLDivElement>;
  children: ReactNode;
}

const enough = 70;

/** A page that scrolls, and asks for fresh content when it is pulled down from its top. */
export function PullToRefresh({ onRefresh, className = '', inert, ref, children }: Props) {
  const sign = useRef<HTMLSpanElement>(null);
  const page = useRef<HTMLDivElement>(null);
  const pulled = useRef(0);
  useImperativeHandle(ref, () => page.current as HTMLDivElement);

  // Written straight to the page: a finger's every move would draw the whole content anew.
  const show = (length: number) => {
    pulled.current = length;
    if (!sign.current) return;
    sign.current.style.transform = `translateY(${Math.min(length, enough * 1.3)}px) rotate(${length * 3}deg)`;
    sign.current.style.opacity = String(Math.min(1, length / enough));
  };
  useDrag(page, {
    isFollowed: ({ pointerType }) => pointerType === 'touch' && (page.current?.scrollTop ?? 0) <= 0,
    isMeant: ({ x, y }) => y > Math.abs(x),
    // Half of the finger's way, so that the pull feels its weight.
    onMove: ({ way }) => show(Math.max(0, way.y / 2)),
    onDrop(_, isLost) {
      if (pulled.current >= enough && !isLost) onRefresh();
      show(0);
    },
  });

  return (
    <div className={`${styles.frame} ${className}`} inert={inert}>
      <span ref={sign} className={styles.sign} aria-hidden="true">
        <RefreshCw />
      </span>
      <div ref={page} className={styles.page}>
        {children}
      </div>
    </div>
  );
}
