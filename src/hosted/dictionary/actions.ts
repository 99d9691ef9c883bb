import { defineSlice, unchanged } from '@/core';
import type { LanguageCode } from '@/hosted/kit';
import type {
  AppendixRecord,
  DiscoveryRecord,
  ExtraRecord,
  FavoriteItem,
  FavoriteTopic,
  PhoneticContent,
  RecentWord,
  SearchCategory,
  SearchRecord,
  SubjectWord,
  ViWordListItem,
  WordEntryModel,
  WordListItem,
  WordName,
} from './records';
import type { TextSizeName } from './textSize';

/**
 * What screens ask the dictionary for. Answers come a moment later, through the callback.
 *
 * Of requests of one kind only the newest is answered. Two that may be under way at once, such as a tapped row and a speaker,
 * name themselves by an `asker` of their own. Whatever saves, moves or deletes runs to its end in any case, and a request that
 * follows sees it.
 */

export type SearchType = 'en' | 'vi';

export interface SearchRequest {
  searchCondition: { searchKey: string; type?: string; subject?: string; fieldQuery?: string; level?: string };
  /** How many rows are wanted, and how many come before them. A shorter answer is the last one. */
  limit: number;
  startId: number;
}

/** Null when the search failed; with the time that it took, in milliseconds. */
export type ReceiveRows<Row> = (rows: Row[] | null, duration: number) => void;

/** A word to look up: a row of any list. */
export type LookedUp = WordName & { id?: number; head_word_en?: string };

/** Nothing may take the place of what it asks for. */
const toItsEnd = () => ({ asker: Symbol() });

export const word = defineSlice({ searchWordType: 'en' as SearchType }, (on) => ({
  searchWordEn: on(
    'WORD.SEARCH_WORD_EN',
    (data: SearchRequest, callback?: ReceiveRows<WordListItem>, asker?: string) => ({ data, callback, asker }),
    unchanged,
  ),
  searchWordVi: on(
    'WORD.SEARCH_WORD_VI',
    (data: SearchRequest, callback?: ReceiveRows<ViWordListItem>, asker?: string) => ({ data, callback, asker }),
    unchanged,
  ),
  /** The entry that a row stands for; null when the dictionary has none. */
  getWordDetail: on(
    'WORD.GET_DETAIL_WORD',
    (word: LookedUp, callback?: (entry: WordEntryModel | null) => void, asker?: string) => ({ word, callback, asker }),
    unchanged,
  ),
  /** All entries of a head word, as a reference names it. */
  getHomographs: on(
    'WORD.GET_HOMOGRAPHS',
    (headWord: string, callback?: (entries: WordEntryModel[]) => void, asker?: string) => ({ headWord, callback, asker }),
    unchanged,
  ),
  /** The newest first. */
  getRecentWord: on(
    'WORD.GET_RECENT_WORD',
    (callback?: (words: RecentWord[]) => void, asker?: string) => ({ callback, asker }),
    unchanged,
  ),
  saveRecentWord: on('WORD.SAVE_RECENT_WORD', (data: RecentWord) => ({ data, ...toItsEnd() }), unchanged),
  /** Answers what is left, without marks. */
  deleteRecentWord: on(
    'WORD.DELETE_RECENT_WORD',
    (data: WordName, callback?: (words: RecentWord[]) => void) => ({ data, callback, ...toItsEnd() }),
    unchanged,
  ),
  /** Brel: idioms and phrasal verbs of a head word, in which "*" and "?" stand for any letters; or examples with a word. */
  searchWordEnType: on(
    'WORD.SEARCH_WORD_EN_BY_TYPE',
    (
      data: SearchRequest & { searchCondition: { searchType: SearchCategory } },
      callback?: ReceiveRows<SearchRecord>,
      asker?: string,
    ) => ({ data, callback, asker }),
    unchanged,
  ),
  /** Brel: the words of a subject, in the package's order. */
  getSubject: on(
    'GET_SUBJECT',
    (data: { subject: string }, callback?: (words: SubjectWord[]) => void) => ({ data, callback }),
    unchanged,
  ),
  /** Brel: the words of pictured groups, whose names are joined by "_", one group after the other. */
  getVisualVocabWords: on(
    'GET_VISUAL_VOCAB_WORDS',
    (data: { name: string }, callback?: (words: DiscoveryRecord[]) => void) => ({ data, callback }),
    unchanged,
  ),
  setSearchType: on('WORD.SET_SEARCH_TYPE', (searchType: SearchType) => ({ searchWordType: searchType })),
}));

/** Whether it is stored as asked. If not, what was there still is. */
export type ReceiveSuccess = (isDone: boolean) => void;

/** Saved words and their folders. Folder 0 is the top, where words lie that are in no folder. */
export const favorite = defineSlice({}, (on) => ({
  /** What a folder holds, in no order. */
  getFavoriteTopic: on(
    'FAVORITE.GET_FAVORITE_TOPIC',
    (
      topic?: Pick<FavoriteTopic, 'id'> | null,
      callback?: (topics: FavoriteTopic[], words: FavoriteItem[]) => void,
      asker?: string,
    ) => ({ topic, callback, asker }),
    unchanged,
  ),
  /** The folders of every level. */
  getAllTopic: on(
    'FAVORITE.GET_ALL_TOPIC',
    (callback?: (topics: FavoriteTopic[]) => void, asker?: string) => ({ callback, asker }),
    unchanged,
  ),
  /** Whether no folder of `topicId` has this name. Ask before a folder is made or renamed. */
  validNameFavoriteTopic: on(
    'FAVORITE.VALID_NAME_FAVORITE_TOPIC',
    (data: { name: string; topicId: number }, callback?: (isFree: boolean) => void, asker?: string) => ({
      data,
      callback,
      asker,
    }),
    unchanged,
  ),
  /** Makes a folder in `topicId`; null when it could not be stored. */
  addFavoriteTopic: on(
    'FAVORITE.ADD_FAVORITE_TOPIC',
    (data: { name: string; topicId: number }, callback?: (topic: FavoriteTopic | null) => void) => ({
      data,
      callback,
      ...toItsEnd(),
    }),
    unchanged,
  ),
  /** With all that is in it. */
  removeFavoriteTopic: on(
    'FAVORITE.REMOVE_FAVORITE_TOPIC',
    (topic: Pick<FavoriteTopic, 'id'>, callback?: ReceiveSuccess) => ({ topic, callback, ...toItsEnd() }),
    unchanged,
  ),
  updateTopicName: on(
    'FAVORITE.UPDATE_TOPIC_NAME',
    (data: Pick<FavoriteTopic, 'id' | 'name'>, callback?: ReceiveSuccess) => ({ data, callback, ...toItsEnd() }),
    unchanged,
  ),
  /** A word that is saved already stays where it is. */
  addFavoriteWord: on(
    'FAVORITE.ADD_FAVORITE_WORD',
    (data: WordName & { topic_id: number }, callback?: ReceiveSuccess) => ({
      data,
      callback,
      ...toItsEnd(),
    }),
    unchanged,
  ),
  removeFavoriteWord: on(
    'FAVORITE.REMOVE_FAVORITE_WORD',
    (data: WordName, callback?: ReceiveSuccess) => ({ data, callback, ...toItsEnd() }),
    unchanged,
  ),
  moveWordToTopic: on(
    'FAVORITE.MOVE_WORD_TO_TOPIC',
    (data: Pick<FavoriteItem, 'id'> & { topic_id: number }, callback?: ReceiveSuccess) => ({ data, callback, ...toItsEnd() }),
    unchanged,
  ),
}));

export interface IrregularVerb {
  infinitive?: string;
  past?: string;
  participle?: string;
}

/** Of pictured groups, those of one title together. */
export interface MergedGroups {
  final: string[][];
  title: string[];
}

export const extra = defineSlice({}, (on) => ({
  /** Their sounds are stored, and named in the index, before the answer comes. */
  getDataPhoneTics: on(
    'EXTRA.GET_DATA_PHONE_TICS',
    (callback?: (consonants: ExtraRecord<PhoneticContent>[], vowels: ExtraRecord<PhoneticContent>[]) => void) => ({ callback }),
    unchanged,
  ),
  getDataIrregularVerbs: on(
    'EXTRA.GET_DATA_IRREGULAR_VERBS',
    (callback?: (verbs: ExtraRecord<IrregularVerb>[]) => void) => ({ callback }),
    unchanged,
  ),
  /** Brel: the subjects whose words can be learnt. */
  getDataImportantWords: on(
    'GET_DATA_IMPORTANT_WORDS',
    (callback?: (subjects: AppendixRecord<{ url?: string }[]>[]) => void) => ({ callback }),
    unchanged,
  ),
  /** Brel: the groups of pictured words, or the writing guides, whose content is a page. */
  getExtraDataByType: on(
    'GET_EXTRA_DATA_BY_TYPE',
    (data: 'category_vocab_builder' | 'category_writing_tutor', callback?: (records: AppendixRecord[]) => void) => ({
      data,
      callback,
    }),
    unchanged,
  ),
  /** Brel. */
  getDataCommonFirstName: on(
    'GET_DATA_COMMON_FIRST_NAME',
    (data: 'female_name' | 'male_name', callback?: (names: DiscoveryRecord[]) => void) => ({ data, callback }),
    unchanged,
  ),
  /** Brel: the groups that a category of pictured words is made of; their names are joined by "_". */
  getMergeVocab: on(
    'GET_MERGE_VOCAB',
    (data: string, callback?: (groups: MergedGroups) => void) => ({ data, callback }),
    unchanged,
  ),
}));

interface Instruction {
  textSizeApp: TextSizeName | '';
  /** Only once it was changed since the app was opened. */
  languageApp: LanguageCode | '';
  isTextSizeAppLarge: boolean;
}

const untouched: Instruction = { textSizeApp: '', languageApp: '', isTextSizeAppLarge: false };

export const instruction = defineSlice(untouched, (on) => ({
  setTextSizeApp: on('INSTRUCTION.SET_TEXT_SIZE_APP', (textSize: TextSizeName) => ({
    textSizeApp: textSize,
    isTextSizeAppLarge: textSize === 'Large',
  })),
  changeLanguage: on('INSTRUCTION.CHANGE_LANGUAGE_APP', (lang: LanguageCode | '') => ({ languageApp: lang })),
  getLanguageApp: on('INSTRUCTION.GET_LANGUAGE_APP', () => ({}), unchanged),
}));

export const dictionarySlices = { word, favorite, extra, instruction };
