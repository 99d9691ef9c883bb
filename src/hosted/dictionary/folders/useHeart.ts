import { useRef } from 'react';
import type { SheetProps } from '@/hosted/kit';
import { useDictionary } from '../DictionaryProvider';
import type { WordName } from '../records';
import { tellFailure } from '../tellFailure';
import { AddToFolderSheet } from './AddToFolderSheet';

/**
 * Answers what a heart does: it asks where to save a word, or takes a saved one out. `onStored` is told whether the word is
 * saved then. One word at a time.
 */
export function useHeart(sheet?: SheetProps) {
  const dictionary = useDictionary();
  const { actions, PopupManager } = dictionary;
  const isBusy = useRef(false);

  return (word: WordName, isSaved: boolean, onStored: (isSaved: boolean) => void): void => {
    if (isBusy.current) return;
    isBusy.current = true;
    const end = (isDone: boolean) => {
      isBusy.current = false;
      if (!isDone) tellFailure(dictionary);
      onStored(isDone ? !isSaved : isSaved);
    };
    const { head_word, word_class } = word;
    if (isSaved) {
      actions.favorite.removeFavoriteWord({ head_word, word_class }, end);
      return;
    }
    let isTold = false;
    PopupManager.showBottomSheet(AddToFolderSheet, {
      ...sheet,
      callback({ id }) {
        if (isTold) return;
        isTold = true;
        actions.favorite.addFavoriteWord({ head_word, word_class, topic_id: id }, end);
      },
    });
  };
}
