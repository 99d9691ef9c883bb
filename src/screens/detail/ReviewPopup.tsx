import { X } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { useLanguage } from '@/app';
import { ColorIcon, Stars } from '@/img';
import { addBackHandler } from '@/platform';
import { helper } from '@/services';
import styles from './ReviewPopup.module.css';
import { type Review, scoreColor } from './reviews';
import { words } from './words';

/** One review, whole. */
export function ReviewPopup({ review, onClose }: { review: Review; onClose(): void }) {
  const language = useLanguage();
  const close = useRef(onClose);
  close.current = onClose;
  useEffect(
    () =>
      addBackHandler(() => {
        close.current();
        return true;
      }),
    [],
  );

  const { Name, Title, Description, StarScore, Created_Date } = review;
  return (
    <div className={styles.dim} onPointerUp={(event) => event.target === event.currentTarget && onClose()}>
      <article className={styles.card} role="dialog" aria-modal="true" aria-label={Title}>
        <button type="button" className={styles.close} aria-label={words.close[language]} onClick={onClose}>
          <X />
        </button>
        <h2>{Title}</h2>
        <Stars
          value={StarScore}
          of={5}
          color={scoreColor(StarScore)}
          role="img"
          aria-hidden={false}
          aria-label={`${StarScore} / 5`}
        />
        {Description && <p className={styles.text}>{Description}</p>}
        <footer>
          <ColorIcon name="me" />
          <span>
            <strong>{Name}</strong>
            {helper.FormatDate(Created_Date)}
          </span>
        </footer>
      </article>
    </div>
  );
}
