/** The content lists that the launcher builds for the viewers of books, and the server records behind them. */

export interface Word {
  color: string;
  IdWord: number;
  Text: string;
  /** Start of the word in the sentence's sound, in milliseconds. */
  Time: number;
}

export interface Sentence {
  IdSentence: number;
  Position: unknown;
  DownLine: unknown;
  SoundName: string;
  Priority: number;
  ListWord: Word[];
  Index: number;
}

/** A touchable place on a page. X and Y are percents of the page; slides use fractions. */
export interface Hotspot {
  Name: string;
  Path: string;
  Priority: number;
  Index: number;
  X: number;
  Y: number;
}

export interface AudioHotspot extends Hotspot {
  IdAudioBook: number;
  PathAudio: string;
}

export interface AnswerKeyHotspot extends Hotspot {
  IdAnwserKey: number;
  PathImageAnserKey: string;
}

export interface ReviewGameHotspot extends Hotspot {
  IdAnwserKey: number;
  scormPath: string;
}

export interface SlideVideoHotspot extends Hotspot {
  IdSlideVideo: number;
  LinkVideo: string;
}

/** A slide as the slide player shows it, whichever way leads to it. */
export interface PlayedSlide {
  IdSlide: number;
  IdBook: number;
  IdTheme: number;
  IdLesson: number;
  /** A lesson's own slide sits on no page. */
  IdPage: number | null;
  Name: string;
  /** Address of its folder. */
  PathGame: string;
  NameTheme: string | null;
  NameLesson: string | null;
  NamePage: string;
}

export interface SlideHotspot extends Hotspot, PlayedSlide {
  IdPage: number;
  IdIcon: number;
  iconPath: string | null;
  PageIndex: number;
}

/** One side of a spread. An empty side has neither id nor picture. */
interface PagePicture {
  IdPage: number | null;
  ImgUrl: string | null;
  VideoUrl: string | null;
}

/** A page that is read aloud. */
export interface StoryPage extends PagePicture {
  ListSentence: Sentence[];
}

/** A page with what lies on it. Each kind of book fills its own share. */
export interface BookPage extends PagePicture {
  IdTheme?: number | null;
  IdLesson?: number | null;
  PageIndex?: number | null;
  Priority?: number | null;
  ListAudioBook?: AudioHotspot[];
  ListAnwserKey?: AnswerKeyHotspot[];
  ListScorm?: ReviewGameHotspot[];
  ListSlideVideo?: SlideVideoHotspot[];
  ListSlide?: SlideHotspot[];
  Review?: string | null;
  TN?: string | null;
  WB?: PlayedSlide | null;
}

export interface PageSpread<Page = BookPage> {
  p1: Page;
  p2: Page;
}

/** The server's own record of a slide, with what each kind of book adds. */
export interface SlideRecord extends Partial<PlayedSlide> {
  Id: number;
  IdTheme: number;
  IdLesson: number;
  IdPage: number | null;
  Name: string;
  FolderName: string;
  Priority: number;
  TopPos: number;
  LeftPos: number;
  IdIcon: number | null;
  PathData?: string;
}

export interface BookLesson {
  Id: number;
  IdTheme: number;
  Name: string;
  FolderName: string;
  Priority: number;
  IdLesson: number;
  Activities?: SlideRecord[];
}

export interface BookTheme {
  Id: number;
  Name: string;
  Title?: string | null;
  FolderName: string;
  Priority: number;
  IdTheme: number;
  Lesson: BookLesson[];
}

export interface CheckupList {
  Questions: Record<string, unknown>[];
  Answer: Record<string, unknown>[];
}

export interface ClassCDTrack {
  IdClassCD: number;
  IdBook: number;
  NameAudio: string | null;
  FileName: string;
  Priority: number;
  TimeAudio: string | number;
  Version: number;
}
