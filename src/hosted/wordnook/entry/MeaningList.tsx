/*
 * Draws the senses found in an entry's content one after another, then the references that belong
 * to the word as a whole. Taps on either kind of reference go through the same onWordRefTapped.
 */
import {
  BulletText,
  type EntryContent,
  Examples,
  type Follow,
  type FoundSense,
  inOrder,
  labelsOf,
  looks,
  number,
  present,
  SenseBlock,
  sensesOf,
  UsageNote,
} from '@/hosted/dictionary';
import styles from './entry.module.css';
import { References } from './References';
import { WordFormList } from './WordFormList';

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
 * FoundSense brings sense and isGrouped, which the list spreads into the component.
 */
type MeaningProps = FoundSense & Pick<MeaningListProps, 'onWordRefTapped'>;

function Meaning({ sense, isGrouped, onWordRefTapped }: MeaningProps) {
  // Each part is guarded by its own text, so a sense with only StrE shows just that, without
  // brackets.
  const definition = present([
    sense.ComplementCollocate && [`[${sense.ComplementCollocate}] `, looks.grammar],
    sense.DefinitionCollocateE && [`(${sense.DefinitionCollocateE}) `, looks.grammar],
    sense.StrE && [sense.StrE, looks.english],
  ]);
  // Grouping changes two things: labels are joined by a comma without a space, and the sense shows
  // its own usage note.
  return (
    <SenseBlock number={number(sense)} labels={labelsOf(sense, isGrouped ? ',' : ', ')} definition={definition}>
      <WordFormList data={sense.Variants} />
      {sense.StrV && <BulletText text={sense.StrV} />}
      {isGrouped && <UsageNote en={sense.UsageE} vi={sense.UsageV} />}
      <Examples list={sense.Examples} />
      <References list={sense.CrossRefs} onTappedWord={onWordRefTapped} />
    </SenseBlock>
  );
}
