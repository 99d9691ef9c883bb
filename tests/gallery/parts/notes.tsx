/*
 * Renders the notes of the sandbox's full entries twice, once under the provider of each
 * dictionary, and alerts a tapped word. An entry without a box counts as an empty list and adds
 * nothing.
 */
import {
  brelEdition,
  brelLook,
  brelWords,
  DictionaryProvider,
  makeDictionary,
  NoteBoxes,
  wordnookEdition,
  wordnookLook,
  wordnookWords,
} from '@/hosted/dictionary';
import { fullEntries } from '../../../sandbox/data/dictionary/fullEntries';

export const title = 'Notes of entries';

/**
 * The edition's name is the React key below, so two dictionaries must not share one.
 */
const dictionaries = [
  makeDictionary(wordnookEdition, wordnookWords, wordnookLook),
  makeDictionary(brelEdition, brelWords, brelLook),
];

/** In both dictionaries. */
export const Part = () =>
  dictionaries.map((dictionary) => (
    <DictionaryProvider key={dictionary.edition.name} dictionary={dictionary}>
      <NoteBoxes data={fullEntries.flatMap(({ box = [] }) => box)} onTappedWord={(word) => alert(word)} />
    </DictionaryProvider>
  ));
