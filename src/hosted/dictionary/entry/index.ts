/** What the entries of both dictionaries are drawn with. */
export { BulletText } from './BulletText';
export { DerivativeSection } from './DerivativeSection';
export { EntryBody } from './EntryBody';
export { EntryScreen } from './EntryScreen';
export { Examples } from './Examples';
export { emphasised } from './emphasised';
export { ImageSection } from './ImageSection';
export { inOrder } from './inOrder';
export { looks, tones } from './looks';
export { NoteBoxes } from './notes/NoteBoxes';
export { PhraseSection } from './PhraseSection';
export { Line, type Piece, present } from './pieces';
export { type Follow, References } from './References';
export { labelsOf, number } from './senseLabels';
export { UsageNote } from './UsageNote';
export { useEntryView } from './useEntryView';
