/** What the course's server sends. A missing field counts as empty, 0 or false. Paths of pictures and sounds: `contentOf`. */

export interface Unit {
  /** 1 is the unit for starters, whose `name` isn't shown. */
  id: number;
  name?: string;
  title?: string;
  title_vi?: string;
  image_url?: string;
  /** Only where the units are those of one user. */
  reviews?: UnitReview[];
}

/** The four of a unit have ids that follow each other. */
export interface UnitReview {
  id: number;
  name?: string;
  /** Percent of the user's best try. */
  progress?: number;
}

export interface UnitVocab {
  id: number;
  word?: string;
  word_form?: string;
  phonetic?: string;
  word_vi?: string;
  meaning?: string;
  example?: string;
  audio_url?: string;
  image_url?: string;
  is_favorite?: boolean;
  memo?: string;
}

/** A game reads the fields that it needs. */
export interface QuestionAnswer {
  text?: string;
  image?: string;
  audio?: string;
  definition?: string;
  hint?: string;
  correctText?: string;
  numOfPart?: number;
  parts?: string[];
}

export interface Question {
  answers?: QuestionAnswer[];
  /** Letters of a word search, ten to a row. */
  grid_str?: string;
}

export interface ReviewQuestions {
  total_question?: number;
  /** One of `GAME_LIST`. */
  activity_type?: number;
  questions?: Question[];
  instruction?: string;
  instruction_vi?: string;
  sub_instruction?: string;
  sub_instruction_vi?: string;
}

export const GAME_LIST = {
  LOOK_AND_MATCH: 1,
  MATCH_WORD: 2,
  LISTEN_AND_SAY: 3,
  UNSCRAMBLE: 4,
  SPELL_THE_WORD: 5,
  HANG_MAN: 6,
  WORD_SEARCH: 7,
  MEMORY_GAME: 8,
} as const;

/** Whether so many percent of right answers pass a review. */
export const isPassed = (progress = 0): boolean => progress >= 70;
