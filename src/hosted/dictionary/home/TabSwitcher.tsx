/*
 * Draws a row of tab buttons and the content of the chosen one, starting with the first. The
 * content is keyed by the index, so a change of tab mounts it anew and what it held in state is
 * lost.
 */
import { type CSSProperties, type ReactNode, useState } from 'react';
import styles from './TabSwitcher.module.css';

interface TabSwitcherProps {
  /**
   * Titles serve as keys, so no two may be the same.
   */
  tabs: readonly { title: string }[];
  renderTab(index: number): ReactNode;
  contentStyle?: CSSProperties;
  onTabChanged?(index: number): void;
}

/** Two tabs over one card. */
export function TabSwitcher({ tabs, renderTab, contentStyle, onTabChanged }: TabSwitcherProps) {
  const [selected, setSelected] = useState(0);
  return (
    <div className={styles.switcher}>
      <div className={styles.tabs} role="tablist">
        {tabs.map(({ title }, index) => (
          <button
            key={title}
            type="button"
            role="tab"
            aria-selected={index === selected}
            onClick={() => {
              // A press on the chosen tab ends here, so `onTabChanged` hears of real changes only,
              // and not of the first tab at the start.
              if (index === selected) return;
              setSelected(index);
              onTabChanged?.(index);
            }}
          >
            {title}
          </button>
        ))}
      </div>
      <div key={selected} className={styles.content} role="tabpanel" style={contentStyle}>
        {renderTab(selected)}
      </div>
    </div>
  );
}
