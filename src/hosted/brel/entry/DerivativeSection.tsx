/*
 * Draws the words derived from the entry's head word. For each one come the word with its American
 * sound, its examples and its cross references, and a tapped reference goes back to the caller
 * through onTappedWord. Examples pass through withText first and follow the runs for derivatives.
 */
import { type DerivativeItem, DerivedWord, Examples, type Follow, ListSection, looks, withText } from '@/hosted/dictionary';
import styles from './entry.module.css';
import { derivativeRuns } from './looks';
import { References } from './References';

interface DerivativeSectionProps {
  data?: DerivativeItem[];
  onTappedWord: Follow;
}

/** Words that are made of the head word. */
export const DerivativeSection = ({ data, onTappedWord }: DerivativeSectionProps) => (
  <ListSection
    title="Derivatives"
    data={data}
    draw={(item) => (
      <div className={styles.phrase}>
        <DerivedWord item={item} look={{ color: looks.emphasis.color }} phonetic={item.PhoneticNAmE} />
        <Examples list={withText(item.Examples)} rules={derivativeRuns} />
        <References list={item.CrossRefs} onTappedWord={onTappedWord} />
      </div>
    )}
  />
);
