const shared = {
  Key_Path_Sound_Extra: 'Key_Path_Sound_Extra',
  LearningTypes: { LearnVocab: 1, StudySkills: 2, StudySkillDetail: 3 },
  /** Words that a search shows at most. */
  LIMIT_SEARCH_ROW: 150,
  LEVEL: { Common: 'common' },
} as const;

/** Names of what is stored, and of the app on servers and in the catalogue. */
export const wordnookConstants = {
  ...shared,
  Key_Recent_Word: 'Key_Recent_Word_Wordnook_lexicon',
  Key_Language: 'KEY_LANGUAGE_Wordnook_lexicon',
  ModuleCode: 'WEXLEY_BASIC',
  APPID: 492,
} as const;

export const brelConstants = {
  ...shared,
  Key_Recent_Word: 'Key_Recent_Word',
  Key_Language: 'KEY_LANGUAGE',
  ModuleCode: 'WEXLEY_BREL',
  APPID: 730,
  SearchType: { HEAD_WORD: 'HeadWord', IDIOM: 'Idiom', PHRASAL_VERBS: 'Phrasal Verbs', EXAMPLE: 'Example' },
  CollectionType: {
    SAVE_WORDS: 'Save words',
    IMPORTANT_WORDS: 'Important words',
    VISUAL_VOCABULARY_BUILDER: 'Visual vocabulary builder',
  },
} as const;
