/*
 * Draws the top bar of a class: a way back, two pills for the course, then the teacher and the
 * pupil. Its facts come from classInfo in the host store, so it takes no props and can stand in
 * CoursePage as well as in LostTab.
 */
import { ArrowLeft } from 'lucide-react';
import { NavigationService, UIStrings, useHost, useLanguage } from '@/core';
import { ColorIcon, LmsImages } from '@/img';
import { device } from '@/platform';
import { ScaleButton } from '@/widgets';
import styles from './LmsClassHeader.module.css';
import { classInfoH } from './sizes';

/** Names the open class, its teacher and the pupil, and leads out of it. */
export function LmsClassHeader() {
  const language = useLanguage();
  // This can be null, hence the optional reads below: without a class the header keeps its height
  // and its way back, with empty texts.
  const classInfo = useHost((state) => state.lmsApp.classInfo);
  // The height has to be classInfoH, because CoursePage pads its list by the same number and
  // passes it to slideHeader.
  return (
    <header className={styles.header} style={{ height: classInfoH }} data-notch={device.hasNotch || undefined}>
      <ScaleButton className={styles.back} aria-label={UIStrings.Back[language]} onPress={() => NavigationService.pop()}>
        <ArrowLeft />
      </ScaleButton>
      <div className={styles.facts}>
        {[classInfo?.CourseName, classInfo?.CourseSubject].map((name, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two fixed places
          <p key={place} className={styles.pill}>
            <img {...LmsImages.class} alt="" />
            <span>{name?.toUpperCase()}</span>
          </p>
        ))}
        <p className={styles.person}>
          <ColorIcon name="teacher" />
          <span>{classInfo?.NameTeacher?.toUpperCase()}</span>
        </p>
        <p className={styles.person}>
          <ColorIcon name="student" />
          <span>{classInfo?.Student?.Name?.toUpperCase()}</span>
        </p>
      </div>
    </header>
  );
}
