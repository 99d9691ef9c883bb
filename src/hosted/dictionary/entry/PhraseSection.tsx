/*
 * Draws a titled list of phrases, each with its meaning, examples, numbered senses and references.
 * An item with runs in `Cm` is drawn as a comment line in place of a phrase, so its other members
 * are passed over. A tap on a reference is handed up unchanged through `onTappedWord`.
 */
import type { PhraseItem, Sense } from '../entryTypes';
import { BulletText } from './BulletText';
import { Examples } from './Examples';
import { inOrder } from './inOrder';
import { looks } from './looks';
import styles from './PhraseSection.module.css';
import { Line, present } from './pieces';
import { type Follow, References } from './References';
import { drawRuns, isColored, spaced } from './runs';
import { Section } from './Section';
import { labelsOf, number } from './senseLabels';

interface PhraseSectionProps {
  data?: PhraseItem[];
  title: string;
  onTappedWord: Follow;
}

/** The phrasal verbs of a word, or its idioms. */
export const PhraseSection = ({ data, title, onTappedWord }: PhraseSectionProps) =>
  Array.isArray(data) &&
  data.length > 0 && (
    <Section title={title}>
      {inOrder(data, (item) =>
        item.Cm?.length ? (
          <Line className={styles.comment} pieces={drawRuns(item.Cm, comment).pieces} />
        ) : (
          <Phrase item={item} onTappedWord={onTappedWord} />
        ),
      )}
    </Section>
  );

/**
 * Read when a section is drawn, by which time the module has been run to its end, so it may stand
 * below its use.
 */
const comment = spaced('#000', isColored);

/**
 * "to leave" with the context "of a person" gives "(of a person) to leave". Without both it gives
 * an empty text, by which `Phrase` leaves the line out.
 */
const withContext = (text = '', context?: string): string => `${context ? `(${context})` : ''} ${text}`.trim();

function Phrase({ item, onTappedWord }: { item: PhraseItem; onTappedWord: Follow }) {
  // `Examples` gets another name here, since the component of that name is drawn below.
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

/**
 * Other forms are emptied in a copy of the sense, so `labelsOf` gets none to draw and the data
 * stays as it was. The line hangs by 1 where a number leads it, else by 0.
 */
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
