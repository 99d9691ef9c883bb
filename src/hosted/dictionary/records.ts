import type { EntryContent, NoteBox } from './entryTypes';

/** What names an entry everywhere. A missing class and an empty one are the same. */
export interface WordName {
  head_word: string;
  word_class?: string | null;
}

/** A row of the English search. Its `id` is the entry's. */
export interface WordListItem extends WordName {
  id: number;
}

/** A row of the Vietnamese search. Its `id` is the row's own. */
export interface ViWordListItem extends WordListItem {
  /** The Vietnamese text. */
  head_word: string;
  /** The English head word it leads to. */
  head_word_en: string;
  /** Wordnook. */
  head_word_vi_search?: string;
}

export type SearchCategory = 'IDIOM' | 'PHRASAL' | 'EXAMPLE';

/** A word of one of Brel's subjects. */
export interface SubjectWord extends WordListItem {
  /** It is saved. */
  favorite?: true;
}

export interface WordEntryModel extends WordListItem {
  /** An MP3 sound in Base64. */
  audio?: string | null;
  /** A PNG picture in Base64. */
  image?: string | null;
  content?: EntryContent;
  box?: NoteBox[];
  /** It is saved. */
  isFavorite?: true;
}

/** Brel: an idiom, a phrasal verb or an example sentence, with the head word below which it stands. */
export interface SearchRecord extends WordListItem {
  /** The text that is searched and shown. "/" stands between alternatives. */
  example_en?: string | null;
  /** The `PhraseItem` of an idiom or phrasal verb, in JSON. */
  content?: string | null;
  category: SearchCategory;
}

/** Brel: a word of the picture vocabulary, or a first name. */
export interface DiscoveryRecord extends WordListItem {
  description_en?: string | null;
  description_vi?: string | null;
  /** A picture in Base64; of a first name its forms, in JSON. */
  content?: string | null;
  /** Counts inside its category. */
  seq_no: number;
  /** A group of pictures such as "V2", or "female_name" or "male_name". */
  category: string;
}

/** A word that was looked at. Its `id` may be that of an older package. */
export interface RecentWord extends WordName {
  id?: number;
  /** It is saved. */
  favorite?: true;
}

/** A saved word. Its `id` is its own. */
export interface FavoriteItem extends WordName {
  id: number;
  created_time: Date;
  /** Brel. */
  audio?: string;
}

/** A folder of saved words. */
export interface FavoriteTopic {
  id: number;
  name: string;
  created_time: Date;
  /** The folder around it; 0 at the top. */
  parent_id: number;
}

export interface ExtraRecord<Content = unknown> {
  id: number;
  /** Missing when it can't be read. */
  content?: Content;
  /** WAV sounds in Base64. */
  audio1?: string | null;
  audio2?: string | null;
  category: string;
}

/** A subject, a group of pictured words or a writing guide of Brel. */
export interface AppendixRecord<Content = unknown> extends ExtraRecord<Content> {
  name: string | null;
  description_en: string | null;
  description_vi: string | null;
  image: string | null;
  /** 0: a group that only shows up as part of another. */
  status: number;
  quantity_word: number;
}

/** A phonetic symbol with an example. Its sounds stand in the index of phonetic sounds. */
export interface PhoneticContent {
  /** The symbol, of a consonant too. */
  vowel?: string;
  example?: string;
  pronoun?: string;
}

/** Where the sounds of phonetic symbols and their examples lie among `files`. The last one of a word counts. */
export type PhoneticSoundIndex = { word: string; path: string }[];
