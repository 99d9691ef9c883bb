import type { ActivityRecord } from '@/hosted/questions';

/** One word of the course. */
export interface WordRecord {
  id: number;
  word?: string;
  /** Addresses of files. */
  image?: string;
  audio?: string;
  /** Only the first element counts. */
  content?: WordContent[];
}

export interface WordContent {
  vn?: { translate?: string; typeLabel?: string; sentences?: string[] }[];
  grammar?: { pronunciation?: string | string[]; plural?: string };
}

/** One of a lesson's three parts: vocabulary, grammar, video. */
export interface VideoActivityEntry {
  id: number;
  /** 1 for the part with the lesson's film. */
  type?: number;
  /** Empty where the lesson lacks this part. */
  activities?: (number | string)[];
  /** Whole percents. */
  progressPercent?: number;
}

/** What the parts of a lesson hold, each as the list that the server sends. */
export type VocabularyPart = [words: { data?: WordRecord[] }, questions: { data?: ActivityRecord[] }];

export type GrammarPart = [film: GrammarFilm, questions: { data?: ActivityRecord[] }];

export interface GrammarFilm {
  name?: string;
  transcript?: string;
  /** `content` is a page in HTML with scripts of its own. */
  data?: { url?: string; subtitleUrl?: string; content?: string }[];
}

export type VideoPart = [
  beforeWatching: { data?: ActivityRecord[]; transcript?: string },
  film: { name?: string; subtitle?: string; vocabulary?: string[] },
  whileWatching: { data?: ActivityRecord[]; url?: string; script?: SubtitleLine[][] },
  afterWatching: { data?: ActivityRecord[] },
];

/** Times are texts such as "0:01:09.5", or plain seconds. */
export interface SubtitleLine {
  startTime: string | number;
  endTime: string | number;
  sub: string;
}

/** Extra material of a lesson: topics of words (type 2) and of grammar (type 3). */
export interface ExtraDataItem {
  type: number;
  /** Ids of word topics. */
  listExtra?: string[];
  content?: { data?: GrammarItem[] };
}

export interface GrammarItem {
  id: number;
  name?: string;
  /** Of a single page: HTML. */
  content?: string;
}

/** What the server says of the points that a pupil has in a lesson. */
export interface VideoReport {
  isPassed?: boolean;
  passedScoreMessage?: string;
  yourScoreMessage?: string;
  extraData?: ExtraDataItem[][];
}

export interface LessonRecord {
  name?: string;
  description?: string;
  imageThumbnail?: string;
  status?: number;
  /** Vocabulary, grammar, video. */
  videoActivity?: VideoActivityEntry[];
  report?: VideoReport | null;
  extraData?: ExtraDataItem[][];
}

/** One topic of the course's films. */
export interface TopicItem {
  id: number;
  image?: string;
  description?: string;
  /** -1: shown dimmed. */
  status?: number;
}

/** One topic of the vocabulary bank. */
export interface VocabTopicItem {
  id: number;
  name?: string;
  description?: string;
  image?: string;
}
