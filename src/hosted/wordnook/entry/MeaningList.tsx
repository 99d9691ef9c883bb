import {
  BulletText,
  type EntryContent,
  Examples,
  type Follow,
  inOrder,
  labelsOf,
  looks,
  number,
  present,
  type Sense,
  SenseBlock,
  UsageNote,
} from '@/hosted/dictionary';
import styles from './entry.module.css';
import { References } from './References';
import { WordFormList } from './WordFormList';

interface MeaningListProps {
  content: EntryContent;
  onWordRefTapped: Follow;
}

/** The senses of a word. Where they are grouped, the others don't count. */
export const MeaningList = ({ content: { Shortcuts, Meanings, CrossRefs }, onWordRefTapped }: MeaningListProps) => (
  <>
    {Shortcuts?.length
      ? inOrder(
          Shortcuts.flatMap(({ Definitions = [] }) => Definitions),
          (sense) => <Meaning sense={sense} isGrouped onWordRefTapped={onWordRefTapped} />,
        )
      : inOrder(Meanings, (sense) => <Meaning sense={sense} onWordRefTapped={onWordRefTapped} />)}
    {CrossRefs && (
      <div className={styles.references}>
        <References list={CrossRefs} onTappedWord={onWordRefTapped} />
      </div>
    )}
  </>
);

interface MeaningProps extends Pick<MeaningListProps, 'onWordRefTapped'> {
  sense: Sense;
  isGrouped?: boolean;
}

function Meaning({ sense, isGrouped = false, onWordRefTapped }: MeaningProps) {
  const definition = present([
    sense.ComplementCollocate && [`[${sense.ComplementCollocate}] `, looks.grammar],
    sense.DefinitionCollocateE && [`(${sense.DefinitionCollocateE}) `, looks.grammar],
    sense.StrE && [sense.StrE, looks.english],
  ]);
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
