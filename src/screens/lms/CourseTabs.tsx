/*
 * Draws the bottom bar of the class, a picture and a title for each tab. It keeps no state: the
 * parent passes the current place and hears of a new one through onChange.
 */
import { UIStrings, useLanguage } from '@/core';
import { LmsImages } from '@/img';
import { BottomTabs } from '@/widgets';
import styles from './CourseTabs.module.css';

/**
 * The order must match the tab components in LmsOnlineCourseScreen, as only the place links them:
 * 1 is homework in both.
 */
const tabs = [
  { title: 'bulletin', icon: LmsImages.newsfeed, restingIcon: LmsImages.newsfeedInactive },
  { title: 'Notification_Homework', icon: LmsImages.homework, restingIcon: LmsImages.homeworkInactive },
  { title: 'lms_report', icon: LmsImages.report, restingIcon: LmsImages.reportInactive },
] as const;

export function CourseTabs({ current, onChange }: { current: number; onChange(place: number): void }) {
  const language = useLanguage();
  return (
    <BottomTabs
      tabs={tabs}
      current={current}
      onChange={onChange}
      className={styles.bar}
      draw={({ title, icon, restingIcon }, isCurrent) => (
        <>
          <img src={(isCurrent ? icon : restingIcon).src} alt="" />
          {UIStrings[title][language]}
        </>
      )}
    />
  );
}
