/*
 * Draws a note by reading its examples one at a time with `readGeneral`, so that a definition
 * begun in one example doesn't go on into the next. The flags of each line then decide its bullet,
 * hang and indent in `Sentence`. The note's own references and its patterns follow after all
 * examples.
 */
import type { NoteBox } from '../../entryTypes';
import { inOrder } from '../inOrder';
import { Line } from '../pieces';
import { Section } from '../Section';
import { NotePatterns, NoteTable, useNoteForm } from './NoteParts';
import styles from './notes.module.css';
import { type NoteLine, readGeneral, wordsOf } from './readSentences';

/** A note of any kind that has no form of its own. */
export function GeneralNoteBox({ item }: { item: NoteBox }) {
  const { TypeE = '', Title, TitleV, Subhead, Examples, Patterns } = item;
  const form = useNoteForm();
  // `TitleV` is taken where `Subhead` is empty or missing. Underscores go before the test below,
  // so a text of nothing but "_" draws no line.
  const subtitle = (Subhead || TitleV || '').replaceAll('_', '');
  return (
    <Section title={TypeE}>
      {Title && <Line pieces={form.title(Title)} />}
      {subtitle && <Line pieces={form.subtitle(subtitle)} />}
      {inOrder(Examples, (example) => {
        // An example can give no lines at all; the test on the length then keeps an empty box from
        // being drawn.
        const lines = readGeneral(example, TypeE, form.rules.general);
        return (
          lines.length > 0 && (
            <div className={styles.example}>
              {inOrder(lines, (line) => (
                <Sentence line={line} label={TypeE === 'Which Word?' ? 'see also ' : ''} />
              ))}
            </div>
          )
        );
      })}
      <Words list={wordsOf(item)} label={form.notedAt.includes(TypeE) ? 'note at ' : ''} />
      <NotePatterns list={Patterns} />
    </Section>
  );
}

/**
 * A definition gets its bullet here, while the sign of an example is already the first of its
 * pieces, put there by the rule for "♦". So both hang, but just one is given a further piece.
 */
function Sentence({ line, label }: { line: NoteLine; label: string }) {
  const { bullets } = useNoteForm();
  const { pieces, table, words, isDefinition, isExample, isIndented } = line;
  return (
    <div className={`${isIndented ? styles.indented : ''} ${isDefinition ? styles.definition : ''}`}>
      {pieces && (
        <Line hang={isDefinition ? 0.75 : isExample ? 1.1 : 0} pieces={isDefinition ? [bullets.definition, ...pieces] : pieces} />
      )}
      {table && <NoteTable rows={table} isTinted />}
      {words && <Words list={words} label={label} />}
    </div>
  );
}

/** Words that are only named. */
function Words({ list, label }: { list: readonly string[]; label: string }) {
  const { word } = useNoteForm();
  return inOrder(list, (text) => <Line pieces={[[label], [text, word]]} />);
}
