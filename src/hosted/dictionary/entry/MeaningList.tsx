import type { ComponentType } from 'react';
import type { EntryContent } from '../entryTypes';
import { inOrder } from './inOrder';
import type { Follow, ReferencesProps } from './references';
import { type FoundSense, sensesOf } from './senseLabels';
import styles from './texts.module.css';

export interface MeaningProps extends FoundSense {
  onWordRefTapped: Follow;
}

interface MeaningListProps extends Pick<MeaningProps, 'onWordRefTapped'> {
  content: EntryContent;
  /** How the dictionary draws one sense, and references. */
  Meaning: ComponentType<MeaningProps>;
  References: ComponentType<ReferencesProps>;
}

/** The senses of a word, and what it refers to as a whole. */
export const MeaningList = ({ content, Meaning, References, onWordRefTapped }: MeaningListProps) => (
  <>
    {inOrder(sensesOf(content), (sense) => (
      <Meaning {...sense} onWordRefTapped={onWordRefTapped} />
    ))}
    <div className={styles.references}>
      <References list={content.CrossRefs} onTappedWord={onWordRefTapped} />
    </div>
  </>
);
