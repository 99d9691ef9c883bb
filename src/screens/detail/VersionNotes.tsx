/*
 * Shows the notes of a version in a paragraph that starts folded, with a button to unfold it if
 * the text doesn't fit. The fit is measured on the drawn paragraph in a layout effect, so the
 * button is there before the browser paints. The effect depends on the notes alone, so unfolding
 * doesn't measure again and the button stays for folding back.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { UIStrings, useLanguage } from '@/core';
import detail from './AppDetail.module.css';
import styles from './VersionNotes.module.css';
import { fixedWords } from './words';

/** What is new in this version; long notes unfold. */
export function VersionNotes({ version, notes }: { version: string; notes: string }) {
  const language = useLanguage();
  const text = useRef<HTMLParagraphElement>(null);
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other notes are measured anew
  useLayoutEffect(() => {
    const element = text.current;
    setOpen(false);
    // One pixel of excess is tolerated, since both heights are rounded to whole numbers: a text of
    // 61 in a box of 60 counts as short, one of 62 as long.
    if (element) setLong(element.scrollHeight > element.clientHeight + 1);
  }, [notes]);

  return (
    <section>
      <div className={detail.heading}>
        <h2>{UIStrings.New_Feature[language]}</h2>
      </div>
      <div className={styles.box}>
        <p className={styles.version}>
          {UIStrings.Version[language]}
          <strong>{version}</strong>
        </p>
        <div className={styles.notes}>
          <p ref={text} className={isOpen ? undefined : styles.short}>
            {notes}
          </p>
          {isLong && (
            <button type="button" className={styles.fold} onClick={() => setOpen(!isOpen)}>
              {isOpen ? fixedWords.less : fixedWords.more}
            </button>
          )}
        </div>
      </div>
    </section>
  );
}
