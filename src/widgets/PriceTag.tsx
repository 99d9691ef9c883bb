import { config, type Label, UIStrings, useLanguage } from '@/core';
import styles from './PriceTag.module.css';

const { RudoZara, Sample } = config.Labels;

/** What an app costs, as its labels say; free wins over sample. */
export const priceOf = (labels?: readonly Label[] | null): 'Free' | 'Sample' | null =>
  labels?.some(({ Id }) => Id === RudoZara) ? 'Free' : labels?.some(({ Id }) => Id === Sample) ? 'Sample' : null;

/** The price on a green tag; nothing for an app whose price needs no word. */
export function PriceTag({ labels }: { labels?: readonly Label[] | null }) {
  const language = useLanguage();
  const price = priceOf(labels);
  return price && <b className={styles.tag}>{UIStrings[price][language]}</b>;
}
