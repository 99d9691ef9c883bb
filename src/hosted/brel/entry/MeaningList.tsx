/*
 * Draws all senses of an entry in order, then the references that belong to the word as a whole.
 * sensesOf turns the content into senses, each with its heading and whether it is grouped, and
 * these are spread into Meaning. Taps on references, within a sense or below them all, go to the
 * same handler.
 */
import {
  BulletText,
  type EntryContent,
  Examples,
  type Follow,
  type FoundSense,
  inOrder,
  number,
  SenseBlock,
  sensesOf,
  UsageNote,
} from '@/hosted/dictionary';
import styles from './entry.module.css';
import { exampleRuns, registersOf } from './looks';
import { References } from './References';
import { definitionOf, headingOf, labelsOfSense } from './senses';

interface MeaningListProps {
  content: EntryContent;
  onWordRefTapped: Follow;
}

/** The senses of a word, and what it refers to as a whole. */
export const MeaningList = ({ content, onWordRefTapped }: MeaningListProps) => (
  <>
    {inOrder(sensesOf(content), (sense) => (
      <Meaning {...sense} onWordRefTapped={onWordRefTapped} />
    ))}
    <div className={styles.references}>
      <References list={content.CrossRefs} onTappedWord={onWordRefTapped} />
    </div>
  </>
);

/**
 * Built on FoundSense so that what sensesOf yields can be spread in unchanged. Only the handler is
 * added.
 */
type MeaningProps = FoundSense & Pick<MeaningListProps, 'onWordRefTapped'>;

/**
 * Draws a sense just as the Meaning of Meaning.tsx does, but is a component of its own: a change
 * to one does not reach the other.
 */
const Meaning = ({ sense, heading, isGrouped, onWordRefTapped }: MeaningProps) => (
  <SenseBlock
    number={number(sense)}
    heading={headingOf(heading)}
    labels={labelsOfSense(sense, isGrouped)}
    definition={definitionOf(sense, isGrouped, onWordRefTapped)}
  >
    {sense.StrV?.trim() && <BulletText text={sense.StrV} />}
    {isGrouped && <UsageNote en={sense.UsageE} vi={sense.UsageV} />}
    <Examples list={sense.Examples} rules={exampleRuns} labels={registersOf} />
    <References list={sense.CrossRefs} onTappedWord={onWordRefTapped} />
  </SenseBlock>
);
