import {
  BulletText,
  drawRuns,
  Examples,
  type Follow,
  inOrder,
  isColored,
  Line,
  ListSection,
  labelsOf,
  looks,
  number,
  type PhraseItem,
  present,
  type Sense,
  spaced,
} from '@/hosted/dictionary';
import styles from './PhraseSection.module.css';
import { References } from './References';

interface PhraseSectionProps {
  data?: PhraseItem[];
  title: string;
  onTappedWord: Follow;
}

/** The phrasal verbs of a word, or its idioms. */
export const PhraseSection = ({ data, title, onTappedWord }: PhraseSectionProps) => (
  <ListSection
    title={title}
    data={data}
    draw={(item) =>
      item.Cm?.length ? (
        <Line className={styles.comment} pieces={drawRuns(item.Cm, comment).pieces} />
      ) : (
        <Phrase item={item} onTappedWord={onTappedWord} />
      )
    }
  />
);

const comment = spaced('#000', isColored);

const withContext = (text = '', context?: string): string => `${context ? `(${context})` : ''} ${text}`.trim();

function Phrase({ item, onTappedWord }: { item: PhraseItem; onTappedWord: Follow }) {
  const { Pv, Id, Registers, DcE, StrE, DcV, StrV, Examples: examples, Meanings, CrossRefs } = item;
  const english = withContext(StrE, DcE);
  const vietnamese = withContext(StrV, DcV);
  return (
    <>
      <Line
        className={styles.title}
        pieces={present([
          [Pv || Id || '', looks.emphasis],
          Registers?.length ? [` (${Registers.join(', ')})`, looks.english] : null,
        ])}
      />
      {english && <Line pieces={[[english, looks.english]]} />}
      {vietnamese && <BulletText text={vietnamese} />}
      <Examples list={examples} />
      {inOrder(Meanings, (sense) => (
        <PhraseSense sense={sense} onTappedWord={onTappedWord} />
      ))}
      <References list={CrossRefs} onTappedWord={onTappedWord} />
    </>
  );
}

const PhraseSense = ({ sense, onTappedWord }: { sense: Sense; onTappedWord: Follow }) => (
  <div className={styles.sense}>
    <Line
      hang={number(sense) ? 1 : 0}
      pieces={present([number(sense), ...labelsOf({ ...sense, AltForms: [] }, ','), sense.StrE && [sense.StrE, looks.english]])}
    />
    <div className={styles.more}>
      {sense.StrV?.trim() && <BulletText text={sense.StrV} />}
      <Examples list={sense.Examples} />
      <References list={sense.CrossRefs} onTappedWord={onTappedWord} />
    </div>
  </div>
);
