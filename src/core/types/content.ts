/** What the content servers answer about an opened app: the structure that viewers and lists are built from. */

interface Entry {
  Id: number;
  Name: string;
  FolderName: string;
  Priority: number;
}

export interface ContentTheme extends Entry {
  Title?: string | null;
  [field: string]: unknown;
}

export interface ContentLesson extends Entry {
  IdTheme: number;
  IdLevel?: number;
  [field: string]: unknown;
}

export interface ContentActivity extends Entry {
  IdTheme: number;
  IdLesson: number;
  IdLevel?: number;
  ImageName?: string | null;
}

export interface ContentPage extends Entry {
  IdTheme: number | null;
  IdLesson: number | null;
}

/** A thing that sits on a page. Slides can be on no page. */
export interface ContentItem extends Entry {
  IdPage: number | null;
  TopPos: number;
  LeftPos: number;
}

export interface ContentSlide extends ContentItem {
  IdTheme: number;
  IdLesson: number;
  IdIcon: number | null;
  IdLevel?: number;
  ImageName?: string | null;
}

/** A page of its own that belongs to a lesson: a review or a teacher's note. */
export interface LessonNote {
  IdTheme: number;
  IdLesson: number;
  FolderName: string;
}

/** One level of a lesson app, workbook, student book, slide book or file set. Each kind fills its own share. */
export interface LevelContent {
  Themes?: ContentTheme[];
  Lessons?: ContentLesson[];
  Activities?: ContentActivity[];
  Slides?: ContentSlide[];
  Pages?: ContentPage[];
  AudioBooks?: ContentItem[];
  Scom?: ContentItem[];
  SlideVideo?: (ContentItem & { LinkVideo: string })[];
  TeacherNote?: LessonNote[];
  TeacherNotes?: LessonNote[];
  Reviews?: LessonNote[];
}

/** One theme of a lesson app. Version 0 means that it has no content yet. */
export interface ThemeContent {
  Version: number;
  Lessons?: ContentLesson[];
  Activities?: ContentActivity[];
  Slides?: ContentActivity[];
}

export interface ReadingPage {
  Id: number;
  ImageName: string;
  /** The text "null" when there is no video. */
  VideoName: string;
  PageIndex: number;
  Priority: number;
}

export interface ReadingSentence {
  Id: number;
  IdPage: number;
  PageIndex: number;
  Position: unknown;
  DownLine: unknown;
  /** The text "null" when there is no sound. */
  SoundName: string;
  Priority: number;
}

export interface ReadingWord {
  Id: number;
  IdSentence: number;
  Word: string;
  Time: number;
  Priority: number;
}

/** A read-along book or a page book. */
export interface BookContent {
  Pages: ReadingPage[];
  Answers?: Record<string, unknown>[];
  Questions?: Record<string, unknown>[];
  SentenceInPages?: ReadingSentence[];
  WordInPages?: ReadingWord[];
}
