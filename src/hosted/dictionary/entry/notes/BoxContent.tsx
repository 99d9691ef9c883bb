/*
 * Draws a note whose sentences are sorted into lines by rules from the dictionary's note form. The
 * headings come first, then the examples, the references and the grammar patterns. `TypeE` decides
 * whether `readCollocations` or `readLanguageBank` turns the examples into lines, and the matching
 * body puts the bullets before them. A tapped word leaves through `handleWordRefTapped`.
 */
import { listOf } from '@/services';
import { useDictionary } from '../../DictionaryProvider';
import type { CrossRef, NoteBox } from '../../entryTypes';
import { inOrder } from '../inOrder';
import { looks } from '../looks';
import { Line } from '../pieces';
import type { Follow } from '../references';
import { SearchMark } from '../SearchMark';
import { Section } from '../Section';
import { NotePatterns, NoteTable, useNoteForm } from './NoteParts';
import styles from './notes.module.css';
import { readCollocations, readLanguageBank } from './readSentences';

interface BoxContentProps {
  data: NoteBox;
  /**
   * Without it the words are still drawn as buttons, but a press does nothing.
   */
  handleWordRefTapped?: Follow;
}

const black = { color: '#000' };
/** Keeps a line for a sentence of which nothing is drawn. */
const emptyLine = ['\u200b'] as const;

/** "Language Bank" and "Collocations", whose references can be followed. */
export function BoxContent({ data, handleWordRefTapped }: BoxContentProps) {
  const { TypeE = '', Headword, Title, Subhead, LgBSubheadE, LgBSubheadV, TitleV, Examples, Refs, Patterns } = data;
  // A note without a head word draws nothing, even if it has examples or references.
  if (!Headword) return null;
  const vietnamese = LgBSubheadV || TitleV;
  // Whatever isn't "Collocations" is read as a language bank, so a further type sent here would
  // get those rules and bullets.
  const Body = TypeE === 'Collocations' ? CollocationExamples : LanguageBankExamples;
  return (
    <Section title={TypeE}>
      {Title && <Line pieces={[[Title, looks.emphasis]]} />}
      {Subhead && <Line className={styles.heading} pieces={[[Subhead, looks.vietnamese]]} />}
      {LgBSubheadE && <Line className={styles.heading} pieces={[[LgBSubheadE, black]]} />}
      {vietnamese && <Line className={styles.heading} pieces={[[vietnamese, looks.vietnamese]]} />}
      <Body data={listOf(Examples)} />
      {inOrder(Refs, (reference) => (
        <NoteReference reference={reference} onTappedWord={handleWordRefTapped} />
      ))}
      <NotePatterns list={Patterns} />
    </Section>
  );
}

type Examples = readonly NonNullable<NoteBox['Examples']>[number][];

/**
 * The bullet is added here for each sentence, so `Line` has a piece to draw even where the rules
 * have drawn none of the runs.
 */
function LanguageBankExamples({ data }: { data: Examples }) {
  const { rules, bullets } = useNoteForm();
  return inOrder(readLanguageBank(data, rules.languageBank), (pieces) => (
    <Line className={styles.sentence} hang={0.85} pieces={[bullets.languageBank, ...pieces]} />
  ));
}

function CollocationExamples({ data }: { data: Examples }) {
  const { rules, bullets } = useNoteForm();
  return inOrder(readCollocations(data, rules.collocations), ({ pieces, table, marks }) => {
    if (table) return <NoteTable rows={table} />;
    // The "■" itself isn't drawn: its rule leaves the mark `definition`, which brings the bullet,
    // the hanging indent and the space above. A large run without a colour leaves `spaceAbove` and
    // gets the same space without a bullet.
    const hasBullet = marks.has('definition');
    const space = 'calc(10 * var(--px))';
    const marginTop = hasBullet || marks.has('spaceAbove') ? space : 0;
    return (
      <div style={{ marginTop, marginBottom: marks.has('spaceBelow') ? space : 0 }}>
        <Line hang={hasBullet ? 0.75 : 0} pieces={[hasBullet ? bullets.collocation : emptyLine, ...(pieces ?? [])]} />
      </div>
    );
  });
}

/** A line for each word, all with the label of their reference. */
function NoteReference({ reference, onTappedWord }: { reference: CrossRef; onTappedWord?: Follow }) {
  const { arrow, word } = useNoteForm();
  // Where capitals count, small letters are tried first and the written form second: "Polish" asks
  // for "polish", and the `follow` of `useEntryView` goes on to "Polish" if no entry was chosen
  // for that.
  const { ignoresCapitals } = useDictionary().edition;
  // Notes write words as their sentence needs them.
  const follow = (text: string) =>
    ignoresCapitals ? onTappedWord?.(text) : onTappedWord?.(text.toLowerCase(), undefined, [text]);
  return inOrder(reference.RefWord, (text) => (
    <div className={styles.reference}>
      <Line pieces={[...(arrow ? [arrow] : []), [reference.RefNote ?? '', black]]} />
      <button type="button" onClick={() => follow(text)}>
        <Line pieces={[[text, { ...word, fontFamily: 'var(--medium)' }]]} />
        {!arrow && <SearchMark />}
      </button>
    </div>
  ));
}
