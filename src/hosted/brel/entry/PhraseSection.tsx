/*
 * Draws a titled list of phrases, either phrasal verbs or idioms. Above each phrase's meanings
 * stand its comment, the phrase with its registers, and its usage. The meanings are prepared here
 * and then left to PhraseBody, which also receives the look, the References component and the way
 * to draw variants.
 */
import {
  drawRuns,
  type Follow,
  inOrder,
  joined,
  Line,
  ListSection,
  PhraseBody,
  type PhraseItem,
  present,
  type Sense,
  textsOf,
} from '@/hosted/dictionary';
import { listOf } from '@/services';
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

/** Where a meaning is used counts among its registers. */
const withRegion = (sense: Sense): Sense => {
  const { Geo, Registers } = sense;
  // A sense with the register "informal" and the Geo "US" gets both, the region last. It is a
  // copy, so the entry's own data stays as it was and drawing again does not add the region twice.
  return typeof Geo === 'string' && Geo ? { ...sense, Registers: [...textsOf(Registers), Geo] } : sense;
};

const drawVariants = ({ Variants }: Sense) => inOrder(textsOf(Variants), (variant) => <Line pieces={bracketed(variant)} />);

function Phrase({ item, onTappedWord }: { item: PhraseItem; onTappedWord: Follow }) {
  // Both kinds of phrase share this component: Pv names a phrasal verb and wins over Id if both
  // are filled.
  const { Pv, Id, Registers, Cm, UsageE, UsageV } = item;
  // The usage line needs both languages, and with only one of them it is left out. The item is
  // copied with its new meanings, again without touching the original.
  return (
    <div className={styles.phrase}>
      <Line pieces={drawRuns(Cm, commentRuns).pieces} />
      <Line pieces={joined([present([[Pv || Id || '', own.phrase]]), ...textsOf(Registers).map(bracketed)])} />
      {UsageE && UsageV && <Line pieces={bilingual(UsageE, UsageV)} />}
      <PhraseBody
        item={{ ...item, Meanings: listOf(item.Meanings).map(withRegion) }}
        References={References}
        english={own.english}
        rules={phraseRuns}
        drawAbove={drawVariants}
        onTappedWord={onTappedWord}
      />
    </div>
  );
}
