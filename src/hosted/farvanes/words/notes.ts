import { defineSlice, makeStore } from '@/core';
import { inTurn } from '@/services';
import type { UnitVocab } from '../server/records';
import { server } from '../server/server';

/** What the user has added to a word. */
interface Note {
  isFavorite: boolean;
  memo: string;
}
type Notes = Partial<Record<number, Note>>;

const none: Note = { isFavorite: false, memo: '' };

/** Kept once for all lists and cards, by the ids of the words. */
const { actions, store, use } = makeStore(
  defineSlice({ notes: {} as Notes }, (on) => ({
    addNotes: on(
      'WORDS.ADD_NOTES',
      (added: Notes) => ({ added }),
      ({ notes }, { added }) => ({ notes: { ...notes, ...added } }),
    ),
  })),
);

const noteOf = (id: number): Note => store.getState().notes[id] ?? none;
const change = (id: number, changed: Partial<Note>) => actions.addNotes({ [id]: { ...noteOf(id), ...changed } });

export const useNote = (id: number): Note => use(({ notes }) => notes[id]) ?? none;
export const useNotes = (): Notes => use(({ notes }) => notes);

/** Words as the server has them for the user: what it says holds from now on. */
function learn(words: UnitVocab[]): UnitVocab[] {
  actions.addNotes(
    Object.fromEntries(words.map(({ id, is_favorite = false, memo = '' }) => [id, { isFavorite: is_favorite, memo }])),
  );
  return words;
}

export const loadWordsOfUnit = async (unitId: number) => learn(await server.wordsOfUnit(unitId));
export const loadFavorites = async () => learn(await server.favorites());
export const loadMemos = async () => learn(await server.memos());

/** The list of all words is the same for everybody, so the user's own words are loaded with it. */
export async function loadAllWords(): Promise<UnitVocab[]> {
  const [words, favorites, memos] = await Promise.all([server.words(), server.favorites(), server.memos()]);
  const own = new Map([...favorites, ...memos].map((word) => [word.id, word]));
  learn(words.map(({ id }) => own.get(id) ?? { id }));
  return words;
}

/** Taps on a heart reach the server one after another. */
const send = inTurn(async (id: number, isFavorite: boolean): Promise<boolean> => {
  if (!isFavorite) return server.removeFavorite(id);
  await server.addFavorite(id);
  return false;
});

/** The heart changes at once, whatever the server says. Answers whether the server has removed the word from the favourites. */
export function setFavorite(id: number, isFavorite: boolean): Promise<boolean> {
  change(id, { isFavorite });
  return send(id, isFavorite);
}

export async function saveMemo(id: number, memo: string): Promise<void> {
  await server.saveMemo(id, memo);
  change(id, { memo });
}

export async function deleteMemo(id: number): Promise<void> {
  await server.deleteMemo(id);
  change(id, { memo: '' });
}
