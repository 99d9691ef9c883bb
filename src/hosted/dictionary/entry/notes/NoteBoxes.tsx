/*
 * Sends each note to one of two components by its `TypeE`. Only `BoxContent` is given
 * `onTappedWord`: the references of a general note are shown, but can't be tapped.
 */
import type { NoteBox } from '../../entryTypes';
import { inOrder } from '../inOrder';
import type { Follow } from '../references';
import { BoxContent } from './BoxContent';
import { GeneralNoteBox } from './GeneralNoteBox';

interface NoteBoxesProps {
  data?: NoteBox[] | null;
  onTappedWord: Follow;
}

/** The notes of an entry. */
export const NoteBoxes = ({ data, onTappedWord }: NoteBoxesProps) =>
  inOrder(data, (box) =>
    box.TypeE === 'Language Bank' || box.TypeE === 'Collocations' ? (
      <BoxContent data={box} handleWordRefTapped={onTappedWord} />
    ) : (
      <GeneralNoteBox item={box} />
    ),
  );
