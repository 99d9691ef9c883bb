/*
 * Shows the thanks after a rating, as a page without state whose Ok button calls onClose.
 */
import { Check } from 'lucide-react';
import { UIStrings, useLanguage } from '@/core';
import { Backdrop, Candy, Mascot } from '@/img';
import { ScaleButton } from '@/widgets';
import styles from './ThankYouCard.module.css';

/**
 * The card does not hide itself, so onClose has to take it away. The name and the Ok are fixed,
 * while the other texts follow the language.
 */
export function ThankYouCard({ onClose }: { onClose(): void }) {
  const language = useLanguage();
  return (
    <main className={styles.page}>
      <Backdrop scene="plain" className={styles.backdrop} />
      <section className={styles.card}>
        <Mascot className={styles.mascot} pose="cheer" />
        <h1>{UIStrings.RatingSuccess[language]}</h1>
        <Candy className={styles.check} icon={Check} color="leaf" />
        <p>
          {UIStrings.thanksAfterRating[language]}
          <strong> Zor.</strong>
        </p>
        <ScaleButton className={styles.button} onPress={onClose}>
          Ok
        </ScaleButton>
      </section>
    </main>
  );
}
