/*
 * Draws one button for each tab with the caller's `draw` and reports the index pressed; the caller
 * keeps `current`, which marks the open page.
 */
import type { ReactNode } from 'react';
import styles from './BottomTabs.module.css';

interface Props<Tab> {
  /**
   * Titles must differ, as they are the React keys.
   */
  tabs: readonly Tab[];
  current: number;
  onChange(place: number): void;
  draw(tab: Tab, isCurrent: boolean): ReactNode;
  className: string | undefined;
}

/** The tabs of a screen, at its lower end. */
export const BottomTabs = <Tab extends { title: string }>({ tabs, current, onChange, draw, className }: Props<Tab>) => (
  <nav className={`${styles.bar} ${className}`}>
    {tabs.map((tab, place) => (
      <button key={tab.title} type="button" aria-current={place === current ? 'page' : undefined} onClick={() => onChange(place)}>
        {draw(tab, place === current)}
      </button>
    ))}
  </nav>
);
