/*
 * Lists phrasal verbs or idioms under the given title. An item that has comment runs in Cm is
 * drawn as that comment alone; the others get a title line and a body, whose references lead on
 * through onTappedWord.
 */
import {
  drawRuns,
  type Follow,
  isColored,
  Line,
  ListSection,
  looks,
  PhraseBody,
  type PhraseItem,
  present,
  spaced,
  textsOf,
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
        <>
          <Line className={styles.title} pieces={titleOf(item)} />
          <PhraseBody item={item} References={References} onTappedWord={onTappedWord} />
        </>
      )
    }
  />
);

const comment = spaced('#000', isColored);

/**
 * An empty Pv falls through to Id. Registers "a" and "b" are added as " (a, b)".
 */
function titleOf({ Pv, Id, Registers }: PhraseItem) {
  const registers = textsOf(Registers).join(', ');
  return present([[Pv || Id || '', looks.emphasis], registers && [` (${registers})`, looks.english]]);
}
