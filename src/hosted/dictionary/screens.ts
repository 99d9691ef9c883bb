import type { FavoriteTopic, WordEntryModel } from './records';

/** What the screens of a dictionary give each other. */

/** From the home screen to each of its tabs. A screen that was opened by its route has none of them. */
export interface TabProps {
  /** Room that the device needs below the content. */
  paddingBottomView?: number;
  /** True keeps the tabs from being pressed until it is called with false. */
  onDisblePressMenu?(isDisabled: boolean): void;
  /** False takes the tab bar away, as while an entry is shown. */
  setVisibleMenu?(isVisible: boolean): void;
}

/** An entry, in place of the list from which it was opened. */
export interface WordDetailProps<Shown = WordEntryModel> {
  data: Shown;
  /** Brel: the name of the folder in which the word was found. */
  notLeftHeadWord?: string;
  /** Back was pressed. */
  onShowWordList?(): void;
}

/** By the `ref` of an entry. */
export interface WordDetailRef {
  /** One step back among the references that were followed; true when there is none, and the list is to be shown again. */
  onBack(): boolean;
}

/** The sheet in which a place for a word is chosen; `showBottomSheet` shows it. */
export interface AddToFolderSheetProps {
  /** Told when it closes: the folder, or the top, whose `id` is 0. */
  callback(destination: Pick<FavoriteTopic, 'id'>): void;
  /** A folder was made. */
  updateFavoriteList?(): void;
}
