import { Tab, UIStrings, useHost, useLanguage } from '@/core';
import { ColorIcon } from '@/img';
import { badgeText } from './badgeText';
import { MainTabs } from './MainTabs';
import styles from './TabBar.module.css';

export function TabBar({ current, onChange }: { current: number; onChange(index: number): void }) {
  const language = useLanguage();
  const unread = Number(useHost((state) => state.notification.num));
  return (
    <nav className={styles.bar}>
      {MainTabs.map(({ title, icon }, index) => (
        <button key={title} type="button" aria-current={index === current ? 'page' : undefined} onClick={() => onChange(index)}>
          <span className={styles.icon}>
            <ColorIcon name={icon} />
            {index === Tab.Notifications && <b>{badgeText(unread)}</b>}
          </span>
          <span className={styles.title}>{UIStrings[title][language]}</span>
        </button>
      ))}
    </nav>
  );
}
