/*
 * Measures the computed padding of a probe element and hands the four numbers to its parent.
 */
import { useEffect, useRef } from 'react';
import type { Insets } from '@/core';
import styles from './PelorinMainSc.module.css';

/** Tells what the device keeps free at the edges of the screen. */
export function SafeAreaProbe({ onInsets }: { onInsets(insets: Insets): void }) {
  const probe = useRef<HTMLDivElement>(null);
  // Without a dependency list this runs after every render, so an onInsets that renders the probe
  // anew each time would never come to rest.
  useEffect(() => {
    if (!probe.current) return;
    const { paddingTop, paddingBottom, paddingLeft, paddingRight } = getComputedStyle(probe.current);
    const [top = 0, bottom, left, right] = [paddingTop, paddingBottom, paddingLeft, paddingRight].map(Number.parseFloat);
    onInsets({ top, bottom, left, right });
  });
  return <div className={styles.probe} ref={probe} />;
}
