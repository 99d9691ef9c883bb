import { type DataSeriesHistory, Tab } from '@/core';
import { keyValue, network } from '@/platform';
import { isOnline, loadFacts } from '@/services';
import { loadBanners, loadCategories, loadSuggestions } from './catalogue';
import { isSamePosition, readPosition } from './position';

/** What the store shows of one place of the catalogue: all of it is asked for at once. */
const askFor = (place: DataSeriesHistory) => ({
  apps: Promise.all([loadFacts(place), loadCategories(place)]),
  banners: loadBanners('HomePage', place),
  suggestions: loadSuggestions(place),
});

/** The chosen place, and the content of the one that was chosen the last time: mostly they are the same. */
const ask = (last: DataSeriesHistory | null) => ({
  position: readPosition(Tab.Store, true),
  last,
  content: last && askFor(last),
});

const lastPlaceKey = 'LAST_STORE_PLACE';
let ahead: ReturnType<typeof ask> | null = null;

/** On a new device nothing was chosen, as far as it knows: the question for a series comes next. */
export const isFirstPlace = (): boolean => keyValue.get(lastPlaceKey) === null;

/** Asks while the app still starts, so that the answers are there when the store is. The home screen waits for the first one. */
export function askAhead(): void {
  if (!network.isConnected()) return;
  void isOnline();
  ahead = ask(JSON.parse(keyValue.get(lastPlaceKey) ?? 'null'));
}

/** Asks for the content of a choice beside storing it. Once that is done, the answer hands both to the store. */
export function askForChoice(place: DataSeriesHistory): () => void {
  const content = askFor(place);
  return () => {
    ahead = { position: Promise.resolve(place), last: place, content };
  };
}

/** What was asked ahead is true for the first screen only. */
export function forgetAhead(): void {
  ahead = null;
}

/** The place that was chosen last, with its content on the way; null without a choice, undefined when nobody knows. */
export async function loadPlace() {
  const { position: answer, last, content } = ahead ?? ask(null);
  forgetAhead();
  const position = await answer;
  if (!position) return position;
  keyValue.set(lastPlaceKey, JSON.stringify(position));
  return { position, content: content && last && isSamePosition(position, last) ? content : askFor(position) };
}
