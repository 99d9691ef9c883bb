/*
 * Draws a button for each title and reports the index of a pressed one; the parent holds the
 * active index, so a press shows once that comes back.
 */
import styles from './WordListTabs.module.css';

interface WordListTabsProps {
  tabsData: { title: string }[];
  activeIndex: number;
  onChangeTab(index: number): void;
}

/**
 * Titles are also the keys, so no two may be equal.
 */
export const WordListTabs = ({ tabsData, activeIndex, onChangeTab }: WordListTabsProps) => (
  <div className={styles.tabs} role="tablist">
    {tabsData.map(({ title }, index) => (
      <button key={title} type="button" role="tab" aria-selected={index === activeIndex} onClick={() => onChangeTab(index)}>
        {title}
      </button>
    ))}
  </div>
);
