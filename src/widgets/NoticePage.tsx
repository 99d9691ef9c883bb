import { type TextKey, UIStrings, useLanguage } from '@/core';
import { Mascot, type MascotPose } from '@/img';
import styles from './NoticePage.module.css';
import { ScaleButton } from './ScaleButton';

interface Props {
  picture: MascotPose;
  text: string;
  /** What the button says; it closes the page, if not said. */
  button?: TextKey;
  onLeave?(): void;
}

/** A whole screen, or a whole tab, with one sentence and a way on, for what is not there. */
export function NoticePage({ picture, text, button = 'Close', onLeave }: Props) {
  const language = useLanguage();
  return (
    <main className={styles.page} lang={language === 1 ? 'vi' : 'en'}>
      <Mascot pose={picture} className={styles.picture} />
      <p>{text}</p>
      {onLeave && (
        <ScaleButton className={styles.button} onPress={onLeave}>
          {UIStrings[button][language]}
        </ScaleButton>
      )}
    </main>
  );
}
