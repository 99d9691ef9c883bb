/*
 * Connects the actions that screens send with the database, the recent words and the stored
 * language. `serve` makes the helpers once and registers a listener for each action; a listener
 * runs its helper and passes the result to the callback, if there is one. Database work goes
 * through `orElse`, so a failure is logged and the screen still gets an answer: an empty list,
 * null or false. Changes go through `report`, which tells only whether they succeeded.
 */
import type { makeHostedApp } from '@/hosted/kit';
import { logger } from '@/platform';
import { type dictionarySlices, extra, favorite, type IrregularVerb, instruction, type ReceiveSuccess, word } from '../actions';
import type { Edition } from '../editions';
import { storedLanguage, storeLanguage } from '../language';
import type { AppendixRecord, ExtraRecord, PhoneticContent } from '../records';
import { makeAppendices } from './appendices';
import type { DictionaryDatabase } from './database';
import { readExtra } from './extraData';
import { makeFavorites } from './favorites';
import { lookUp } from './lookUp';
import { storeSounds } from './phonetics';
import { makeRecentWords } from './recentWords';
import { searchEnglish, searchVietnamese } from './search';
import { searchByType } from './typedSearch';

type App = Pick<ReturnType<typeof makeHostedApp<typeof dictionarySlices, string>>, 'listen'>;

/** What the work answers, or what stands for its failure, which is logged. */
async function orElse<Result>(work: Promise<Result>, otherwise: Result): Promise<Result> {
  // The `await` matters: without it the promise would leave the block before it fails, and the
  // catch would never see the error.
  try {
    return await work;
  } catch (error) {
    logger.error('Dictionary:', error);
    return otherwise;
  }
}

/** What only Brel's screens ask for. */
function serveAppendices({ listen }: App, database: DictionaryDatabase, { marked }: ReturnType<typeof makeFavorites>): void {
  // Takes `marked` from the favorites that `serve` has made, to flag the saved words of a subject.
  const { discoveries, mergedGroups, picturedWords, wordsOfSubject } = makeAppendices(database);
  // Marking is part of the guarded work, so if it fails the list is empty too, not merely
  // unmarked.
  listen(word.actions.getSubject, async ({ data, callback }, { wait }) =>
    callback?.(await wait(orElse(wordsOfSubject(data.subject).then(marked), []))),
  );
  listen(word.actions.getVisualVocabWords, async ({ data, callback }, { wait }) =>
    callback?.(await wait(orElse(picturedWords(data.name), []))),
  );
  listen(extra.actions.getDataImportantWords, async ({ callback }, { wait }) =>
    callback?.(await wait(orElse(readExtra<AppendixRecord<{ url?: string }[]>>(database, 'category_important_word'), []))),
  );
  // Here the action's data is itself the category to read.
  listen(extra.actions.getExtraDataByType, async ({ data, callback }, { wait }) =>
    callback?.(await wait(orElse(readExtra<AppendixRecord>(database, data), []))),
  );
  listen(extra.actions.getDataCommonFirstName, async ({ data, callback }, { wait }) =>
    callback?.(await wait(orElse(discoveries(data), []))),
  );
  listen(extra.actions.getMergeVocab, async ({ data, callback }, { wait }) =>
    callback?.(await wait(orElse(mergedGroups(data), { final: [], title: [] }))),
  );
}

/** Does what screens ask for. */
export function serve({ listen }: App, edition: Edition, database: DictionaryDatabase): void {
  const { entry, homographs } = lookUp(database, edition);
  const favorites = makeFavorites(database);
  const recentWords = makeRecentWords(edition);

  // Both searches take a key, a start and a limit, so one listener can serve them.
  const searches = [
    [word.actions.searchWordEn, searchEnglish(database, edition)],
    [word.actions.searchWordVi, searchVietnamese(database, edition)],
  ] as const;
  for (const [creator, search] of searches) {
    // The cast lets one handler serve both actions, typed as the Vietnamese one.
    listen(creator as typeof word.actions.searchWordVi, async ({ data, callback }, { wait }) => {
      const start = performance.now();
      const { searchCondition, startId, limit } = data;
      // An empty key is replaced by the edition's own. `startId` is no id but the number of rows
      // to skip: 30 with a limit of 30 gives the 31st to the 60th. Null stands for failure, so
      // that it can be told from a search that finds nothing.
      const rows = await wait(orElse(search(searchCondition.searchKey || edition.keyWhenEmpty, startId, limit), null));
      // The second argument is the time in milliseconds since the request came in, with any
      // waiting included.
      callback?.(rows as Parameters<NonNullable<typeof callback>>[0], performance.now() - start);
    });
  }

  const searchPhrases = searchByType(database);
  listen(word.actions.searchWordEnType, async ({ data, callback }, { wait }) => {
    const start = performance.now();
    const { searchKey, searchType } = data.searchCondition;
    // Unlike above, an empty key is passed on as it is.
    const rows = await wait(orElse(searchPhrases(searchKey, searchType, data.startId, data.limit), null));
    callback?.(rows, performance.now() - start);
  });

  listen(word.actions.getWordDetail, async ({ word, callback }, { wait }) => callback?.(await wait(orElse(entry(word), null))));
  listen(word.actions.getHomographs, async ({ headWord, callback }, { wait }) =>
    callback?.(await wait(orElse(homographs(headWord), []))),
  );

  listen(word.actions.getRecentWord, async ({ callback }, { wait }) => {
    const words = recentWords.read();
    // The words themselves come from the key-value store, so if the favorites can't be read the
    // list is still shown, only without marks.
    callback?.(await wait(orElse(favorites.marked(words), words)));
  });
  listen(word.actions.saveRecentWord, ({ data }) => recentWords.save(data));
  // Answers with the list that remains, so a screen needn't ask for it again.
  listen(word.actions.deleteRecentWord, ({ data, callback }) => callback?.(recentWords.remove(data)));

  listen(favorite.actions.getFavoriteTopic, async ({ topic, callback }, { wait }) => {
    // Without a topic this is the top level: folders and words directly in it have 0 as their
    // parent.
    const id = topic?.id ?? 0;
    // If either query fails both lists are empty, never just one of them.
    const [topics, words] = await wait(orElse(Promise.all([favorites.topicsIn(id), favorites.wordsIn(id)]), [[], []]));
    callback?.(topics, words);
  });
  listen(favorite.actions.getAllTopic, async ({ callback }, { wait }) => callback?.(await wait(orElse(favorites.topics(), []))));
  // On failure the name counts as taken.
  listen(favorite.actions.validNameFavoriteTopic, async ({ data, callback }, { wait }) =>
    callback?.(await wait(orElse(favorites.isNameFree(data.name, data.topicId), false))),
  );
  listen(favorite.actions.addFavoriteTopic, async ({ data, callback }, { wait }) =>
    callback?.(await wait(orElse(favorites.addTopic(data.name, data.topicId), null))),
  );

  // For changes, whose callback gets true or false. The number that a write gives is dropped: one
  // that goes through counts as done even if it changed no row, as when a word is added that is
  // saved already.
  const report = async (work: Promise<number>, callback?: ReceiveSuccess) => {
    const isDone = await orElse(
      work.then(() => true),
      false,
    );
    callback?.(isDone);
  };
  listen(favorite.actions.removeFavoriteTopic, ({ topic, callback }) => report(favorites.removeTopic(topic.id), callback));
  listen(favorite.actions.updateTopicName, ({ data, callback }) => report(favorites.rename(data.id, data.name), callback));
  // The edition decides whether the sound of the entry is copied along with the word.
  listen(favorite.actions.addFavoriteWord, ({ data, callback }) =>
    report(favorites.addWord(data, data.topic_id, edition.keepsSounds), callback),
  );
  listen(favorite.actions.removeFavoriteWord, ({ data, callback }) => report(favorites.removeWord(data), callback));
  listen(favorite.actions.moveWordToTopic, ({ data, callback }) => report(favorites.moveWord(data.id, data.topic_id), callback));

  listen(extra.actions.getDataPhoneTics, async ({ callback }, { wait }) => {
    const read = async () => {
      const consonants = await readExtra<ExtraRecord<PhoneticContent>>(database, 'consonant');
      const vowels = await readExtra<ExtraRecord<PhoneticContent>>(database, 'vowel');
      // Has to come before the audio is taken out of the rows below, and is awaited so that the
      // sounds are in place when the screen gets its lists.
      await storeSounds([...consonants, ...vowels]);
      // The recordings are left out of the answer; `readSounds` finds them by the text of the
      // symbol or example.
      return [consonants, vowels].map((rows) => rows.map(({ audio1: _, audio2: __, ...row }) => row));
    };
    // A failure gives an empty array, and the defaults turn that into two empty lists.
    const [consonants = [], vowels = []] = await wait(orElse(read(), []));
    callback?.(consonants, vowels);
  });
  listen(extra.actions.getDataIrregularVerbs, async ({ callback }, { wait }) =>
    callback?.(await wait(orElse(readExtra<ExtraRecord<IrregularVerb>>(database, 'irregularVerbs'), []))),
  );

  serveAppendices({ listen }, database, favorites);

  listen(instruction.actions.changeLanguage, ({ languageApp }) => {
    // A request that names no language leaves the stored one as it is.
    if (languageApp) storeLanguage(languageApp);
  });
  // Stores the language that is in use already once more; there is no callback to answer.
  listen(instruction.actions.getLanguageApp, () => storeLanguage(storedLanguage()));
}
