import {
  BulletText,
  drawRuns,
  Examples,
  type Follow,
  inOrder,
  joined,
  Line,
  ListSection,
  labelsOf,
  number,
  type PhraseItem,
  present,
  type Sense,
} from '@/hosted/dictionary';
import styles from './entry.module.css';
import { bilingual, bracketed, commentRuns, own, phraseRuns } from './looks';
import { References } from './References';

interface PhraseSectionProps {
  data?: PhraseItem[];
  title: string;
  onTappedWord: Follow;
}

/** The phrasal verbs of a word, or its idioms. */
export const PhraseSection = ({ data, title, onTappedWord }: PhraseSectionProps) => (
  <ListSection title={title} data={data} draw={(item) => <Phrase item={item} onTappedWord={onTappedWord} />} />
);

const withContext = (text = '', context?: string): string => `${context ? `(${context})` : ''} ${text}`.trim();

function Phrase({ item, onTappedWord }: { item: PhraseItem; onTappedWord: Follow }) {
  const { Pv, Id, Registers = [], Cm = [], UsageE, UsageV, DcE, StrE, DcV, StrV } = item;
  const english = withContext(StrE, DcE);
  const vietnamese = withContext(StrV, DcV);
  return (
    <div className={styles.phrase}>
      <Line pieces={drawRuns(Cm, commentRuns).pieces} />
      <Line pieces={joined([present([[Pv || Id || '', own.phrase]]), ...Registers.map(bracketed)])} />
      {UsageE && UsageV && <Line pieces={bilingual(UsageE, UsageV)} />}
      {english && <Line pieces={[[english, own.english]]} />}
      {vietnamese && <BulletText text={vietnamese} />}
      <Examples list={item.Examples} rules={phraseRuns} />
      {inOrder(item.Meanings, (sense) => (
        <PhraseSense sense={sense} onTappedWord={onTappedWord} />
      ))}
      <References list={item.CrossRefs} onTappedWord={onTappedWord} />
    </div>
  );
}

function PhraseSense({ sense, onTappedWord }: { sense: Sense; onTappedWord: Follow }) {
  const { Variants = [], Geo, Registers = [], StrE, StrV } = sense;
  const registers = typeof Geo === 'string' && Geo ? [...Registers, Geo] : Registers;
  return (
    <div className={styles.phraseSense}>
      {inOrder(Variants, (variant) => typeof variant === 'string' && <Line pieces={bracketed(variant)} />)}
      <Line
        hang={number(sense) ? 1 : 0}
        pieces={present([
          number(sense),
          ...labelsOf({ ...sense, AltForms: [], Registers: registers }, ','),
          StrE && [StrE, own.english],
        ])}
      />
      <div className={styles.more}>
        {StrV?.trim() && <BulletText text={StrV} />}
        <Examples list={sense.Examples} rules={phraseRuns} />
        <References list={sense.CrossRefs} onTappedWord={onTappedWord} />
      </div>
    </div>
  );
}
