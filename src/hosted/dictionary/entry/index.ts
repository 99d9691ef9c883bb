/**
 * What the entries of both dictionaries are drawn with. A part of an entry is a component over `Line` and `Section`; what only
 * one of them draws stands in its own folder `entry`. Which runs of a text are drawn, and how, is a table of rules for `drawRuns`;
 * where the notes of the dictionaries differ, `notes/forms.ts` says how.
 */
export { BulletText } from './BulletText';
export { DerivedWord } from './DerivedWord';
export { EntryBody } from './EntryBody';
export { EntryScreen } from './EntryScreen';
export { Examples, withText } from './Examples';
export { emphasised } from './emphasised';
export { readHelpLines } from './helpLines';
export { ImageSection } from './ImageSection';
export { inOrder } from './inOrder';
export { looks, tones } from './looks';
export { MeaningList, type MeaningProps } from './MeaningList';
export { NoteBoxes } from './notes/NoteBoxes';
export { PhraseBody } from './PhraseBody';
export { joined, Line, type Piece, present } from './pieces';
export { type Follow, type ReferencesProps, withTypes } from './references';
export { drawRuns, type Face, hasText, isColored, lookOf, type RunRule, spaced } from './runs';
export { SearchMark } from './SearchMark';
export { ListSection, Section } from './Section';
export { SenseBlock } from './SenseBlock';
export { labelsOf, number } from './senseLabels';
export { UsageNote } from './UsageNote';
export { useEntryView } from './useEntryView';
export { wordClassOf } from './wordClasses';
