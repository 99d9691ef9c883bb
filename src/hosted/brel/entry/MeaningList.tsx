import {
  BulletText,
  type EntryContent,
  Examples,
  type Follow,
  inOrder,
  number,
  type Sense,
  SenseBlock,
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

/** The senses of a word. Where they are grouped, the others don't count. */
export const MeaningList = ({ content: { Shortcuts, Meanings, CrossRefs }, onWordRefTapped }: MeaningListProps) => (
  <>
    {Shortcuts?.length
      ? inOrder(Shortcuts, ({ Sd, Definitions }) =>
          inOrder(Definitions, (sense) => <Meaning sense={sense} heading={Sd} isGrouped onWordRefTapped={onWordRefTapped} />),
        )
      : inOrder(Meanings, (sense) => <Meaning sense={sense} heading={sense.Sd} onWordRefTapped={onWordRefTapped} />)}
    {CrossRefs && (
      <div className={styles.references}>
        <References list={CrossRefs} onTappedWord={onWordRefTapped} />
      </div>
    )}
  </>
);

interface MeaningProps extends Pick<MeaningListProps, 'onWordRefTapped'> {
  sense: Sense;
  heading?: string;
  isGrouped?: boolean;
}

const Meaning = ({ sense, heading, isGrouped = false, onWordRefTapped }: MeaningProps) => (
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
