/*
 * Shows a single review in a popup that also takes the review's title as its accessible name. The
 * close button and the popup itself both end in onClose, and no state is kept here, so whoever
 * mounts the popup decides when it goes.
 */
import { X } from 'lucide-react';
import { UIStrings, useLanguage } from '@/core';
import { ColorIcon } from '@/img';
import { Popup } from '@/platform';
import { helper } from '@/services';
import styles from './ReviewPopup.module.css';
import type { Review } from './reviews';
import { Score } from './Score';

/**
 * Read once when the module loads, so the card's width doesn't follow a later change of the
 * screen. For 400 by 800, 800 is not below 644 and the card gets 0.8 * 400 = 320; for 768 by 1024,
 * 1024 is below 1236.48 and it gets 0.8 * 576 = 460.8.
 */
const { width: short, height: long } = helper.getDimensionScreen();
/** On a screen that is nearly square the card is as wide as on a phone of the same height. */
const width = 0.8 * (long < 1.61 * short ? (9 / 16) * long : short);

/** One review, whole. */
export function ReviewPopup({ review, onClose }: { review: Review; onClose(): void }) {
  const language = useLanguage();
  const { Name, Title, Description, StarScore, Created_Date } = review;
  return (
    <Popup
      closable="beside"
      onClose={onClose}
      ground={styles.ground}
      className={styles.card}
      style={{ width }}
      aria-label={Title}
    >
      <button type="button" className={styles.close} aria-label={UIStrings.Close[language]} onClick={onClose}>
        <X />
      </button>
      <h2>{Title}</h2>
      <Score score={StarScore} />
      {Description && <p className={styles.text}>{Description}</p>}
      <footer>
        <ColorIcon name="me" />
        <span>
          <strong>{Name}</strong>
          {Created_Date && helper.FormatDate(Created_Date)}
        </span>
      </footer>
    </Popup>
  );
}
