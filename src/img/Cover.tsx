import { AppType } from '@/core';
import { ColorIcon, type ColorIconName } from './ColorIcon';
import styles from './Cover.module.css';

const icons: Record<number, ColorIconName> = {
  [AppType.ReadAlong]: 'audio',
  [AppType.PageBook]: 'book',
  [AppType.Lessons]: 'game',
  [AppType.Content]: 'puzzle',
  [AppType.SlideBook]: 'slides',
  [AppType.Workbook]: 'pencil',
  [AppType.StudentBook]: 'student',
  [AppType.ClassCD]: 'cd',
  [AppType.Hosted]: 'alphabet',
  [AppType.Files]: 'files',
  [AppType.VideoLessons]: 'video',
  [AppType.CourseNotice]: 'calendar',
  [AppType.Classes]: 'teacher',
  [AppType.Class]: 'classroom',
};

const grounds = ['#d5f2fa', '#ffeec4', '#d8f3df', '#ffe0d7', '#e6defb'];

/** Stands in for the cover of an app or book whose picture is missing. Fills its box; the same title always looks the same. */
export function Cover({ title, type }: { title: string; type?: number }) {
  const sum = Array.from(title).reduce((total, letter) => total + (letter.codePointAt(0) ?? 0), 0);
  return (
    <div className={styles.cover} style={{ background: grounds[sum % grounds.length] }} aria-hidden="true">
      <ColorIcon name={icons[type ?? 0] ?? 'book'} />
      <span>{title}</span>
    </div>
  );
}
