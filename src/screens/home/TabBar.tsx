/*
 * Draws the bar of the main tabs, with titles in the display language and the unread count on the
 * notifications tab. It holds no selection of its own: current and onChange pass straight between
 * the parent and BottomTabs.
 */
import { Tab, UIStrings, useHost, useLanguage } from '@/core';
import { ColorIcon } from '@/img';
import { BottomTabs } from '@/widgets';
import { badgeText } from './badgeText';
import { MainTabs } from './MainTabs';
import styles from './TabBar.module.css';

export function TabBar({ current, onChange }: { current: number; onChange(index: number): void }) {
  const language = useLanguage();
  // A count that is no number becomes NaN here, which badgeText shows as 0.
  const unread = Number(useHost((state) => state.notification.num));
  return (
    <BottomTabs
      tabs={MainTabs}
      current={current}
      onChange={onChange}
      className={styles.bar}
      draw={({ title, icon }) => (
        <>
          <span className={styles.icon}>
            <ColorIcon name={icon} />
            {title === MainTabs[Tab.Notifications].title && <b>{badgeText(unread)}</b>}
          </span>
          <span className={styles.title}>{UIStrings[title][language]}</span>
        </>
      )}
    />
  );
}
