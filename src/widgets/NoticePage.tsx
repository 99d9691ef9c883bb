import { UIStrings, useLanguage } from '@/core';
import { Mascot, type MascotPose } from '@/img';
import styles from './NoticePage.module.css';
import { ScaleButton } from './ScaleButton';

/** A whole screen with one sentence and a way back, for what is not there. */
export function NoticePage({ picture, text, onLeave }: { picture: MascotPose; text: string; onLeave?(): void }) {
  const language = useLanguage();
  return (
    <main className={styles.page}>
      <Mascot pose={picture} className={styles.picture} />
      <p>{text}</p>
      {onLeave && (
        <ScaleButton className={styles.button} onPress={onLeave}>
          {UIStrings.Close[language]}
        </ScaleButton>
      )}
    </main>
  );
}
