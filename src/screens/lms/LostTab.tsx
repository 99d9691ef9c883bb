import { AppGlobals, hostStore } from '@/core';
import { NoAnswer } from '@/widgets';
import styles from './CoursePage.module.css';
import { LmsClassHeader } from './LmsClassHeader';

/** In place of a tab whose content could not be loaded. */
export function LostTab({ onTryAgain }: { onTryAgain(): void }) {
  const tryAgain = () => {
    // Without the class itself nothing of it can be asked for.
    if (hostStore.getState().lmsApp.classInfo) onTryAgain();
    else void AppGlobals.Ref.LmsOnlineCourseScreen?.load();
  };
  return (
    <div className={styles.view}>
      <NoAnswer onTryAgain={tryAgain} />
      <div className={styles.header}>
        <LmsClassHeader />
      </div>
    </div>
  );
}
