import { UIStrings, useLanguage } from '@/core';
import { LmsImages } from '@/img';
import styles from './CourseTabs.module.css';

const tabs = [
  { title: 'bulletin', icon: LmsImages.newsfeed, restingIcon: LmsImages.newsfeedInactive },
  { title: 'Notification_Homework', icon: LmsImages.homework, restingIcon: LmsImages.homeworkInactive },
  { title: 'lms_report', icon: LmsImages.report, restingIcon: LmsImages.reportInactive },
] as const;

export function CourseTabs({ current, onChange }: { current: number; onChange(place: number): void }) {
  const language = useLanguage();
  return (
    <nav className={styles.bar}>
      {tabs.map(({ title, icon, restingIcon }, place) => (
        <button key={title} type="button" aria-current={place === current ? 'page' : undefined} onClick={() => onChange(place)}>
          <img src={(place === current ? icon : restingIcon).src} alt="" />
          {UIStrings[title][language]}
        </button>
      ))}
    </nav>
  );
}
