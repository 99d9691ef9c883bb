/**
 * An entry as packages hold it, in JSON. Any field may be missing, which means the same as an empty one. Only Brel reads those
 * that say so.
 */
export interface EntryContent {
  /** British, American. Brel: the first half of the list is British, and the second item of each half a strong form. */
  Phonetic?: string[];
  /** Brel: the word class where the entry's row has none. */
  Pos?: string;
  Geo?: string[];
  Registers?: string[];
  AltForms?: string[];
  /** Brel. */
  Grammars?: string[];
  /** Brel. */
  ComplementFrame?: string;
  /** Brel: of the whole entry. */
  Subject?: string;
  UsageE?: string;
  UsageV?: string;
  IrrFormGroup?: FormItem[];
  Variant?: FormItem[];
  /** Lines whose beginning may say how they are drawn. */
  Help?: string[];
  /** Brel. */
  Origin?: { Item2?: string }[];
  Shortcuts?: SenseGroup[];
  /** Counts only when there are no `Shortcuts`. */
  Meanings?: Sense[];
  CrossRefs?: CrossRef[];
  PhrasalVerb?: PhraseItem[];
  Idioms?: PhraseItem[];
  Derivatives?: DerivativeItem[];
}

/** Pieces between "#b-" and "-b#" are emphasised. Brel also has records with texts like "v_colour". */
export type FormItem = string | { Elements?: string[] };

/** Set when it is "True", "TRUE" or "true", as `parseBool` reads it. */
export type Flag = string;

export interface SenseGroup {
  Definitions?: Sense[];
  /** Brel: the group's heading. */
  Sd?: string;
}

export interface Sense {
  DefNumber?: string;
  /** Brel: a heading of its own. */
  Sd?: string;
  Grammars?: string[];
  /** English, then perhaps a blank and a Vietnamese short form. */
  Subject?: string;
  Registers?: string[];
  ComplementFrame?: string;
  AltForms?: string[];
  ComplementCollocate?: string;
  DefinitionCollocateE?: string;
  /** Brel. */
  DefinitionCollocateV?: string;
  StrE?: string;
  /** Brel: the English definition with words to tap. */
  TxtE?: StyledRun[];
  StrV?: string;
  Variants?: FormItem[];
  UsageE?: string;
  UsageV?: string;
  /** Brel. */
  Geo?: string[] | string;
  Examples?: EntryExample[];
  CrossRefs?: CrossRef[];
}

export interface EntryExample {
  Txt?: StyledRun[];
  ComplementFrame?: string;
  /** Brel. */
  Registers?: string[];
}

/** A phrasal verb or an idiom. */
export interface PhraseItem {
  Pv?: string;
  /** The title when `Pv` is empty. */
  Id?: string;
  Registers?: string[];
  Cm?: StyledRun[];
  DcE?: string;
  StrE?: string;
  DcV?: string;
  StrV?: string;
  /** Brel. */
  UsageE?: string;
  /** Brel. */
  UsageV?: string;
  Examples?: EntryExample[];
  Meanings?: Sense[];
  CrossRefs?: CrossRef[];
}

export interface DerivativeItem {
  Derivative?: string;
  Pos?: string;
  Grammar?: string;
  /** Brel. */
  PhoneticNAmE?: string;
  Examples?: EntryExample[];
  /** Brel. */
  CrossRefs?: CrossRef[];
}

export interface CrossRef {
  /** How the target is related. One without takes the type of the nearest earlier reference in its list. */
  Type?: string;
  /** The target; the first item is the head word to open. */
  Txt?: string[] | string;
  /** Short code of the target's word class. */
  Pos?: string;
  /** Brel: name of that class. */
  TxtPos?: string;
  /** Brel. */
  Comment?: string;
  /** In note boxes: targets, each on a line of its own, with a label. */
  RefWord?: string[];
  RefNote?: string;
}

export interface StyledRun {
  Str?: string;
  IsBold?: Flag;
  IsItalic?: Flag;
  IsUnderline?: Flag;
  IsStrike?: Flag;
  Color?: string;
  FillColor?: Flag;
  FontSize?: number | string;
}

/** Notes in a frame, below an entry. */
export interface NoteBox {
  /** Name of its kind, which is also its title bar: "Which Word?", "Collocations" … */
  TypeE?: string;
  Title?: string;
  TitleV?: string;
  Subhead?: string;
  LgBSubheadE?: string;
  LgBSubheadV?: string;
  Headword?: unknown;
  Examples?: NoteExample[];
  Refs?: CrossRef[];
  Patterns?: { Txt?: StyledRun[] }[];
}

export interface NoteExample {
  Sentences?: { Sentence?: NoteSentence }[];
}

export interface NoteSentence {
  /** Any value that counts as true. */
  IsStament?: unknown;
  Txt?: StyledRun[];
  Table?: { Row?: StyledRun[] }[];
  Refs?: CrossRef[];
}
