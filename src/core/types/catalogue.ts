/** Kinds of apps, by their `Type` in the catalogue. */
export const AppType = {
  ReadAlong: 1,
  PageBook: 2,
  Lessons: 3,
  Content: 4,
  SlideBook: 5,
  Workbook: 6,
  StudentBook: 7,
  ClassCD: 8,
  Hosted: 9,
  Files: 10,
  VideoLessons: 11,
  CourseNotice: 12,
  Classes: 13,
  Class: 14,
} as const;

export interface Label {
  Id: number;
  Name: string;
  Position?: number;
}

/** A review of an app. Only those with a title are listed. */
export interface Vote {
  Name: string | null;
  Title: string | null;
  Description?: string | null;
  /** 1 to 5. */
  StarScore: number;
  Created_Date: string;
}

export interface Preview {
  URL: string;
  Type?: number;
  ThumbnailURL?: string;
  [field: string]: unknown;
}

/** Where an app sits in the catalogue; 0 means none. */
export interface DataSeriesHistory {
  IdGrade: number;
  IdSubject: number;
  IdSeries: number;
  IdSupplement: number;
}

/** The tabs of the home screen, by their places. */
export const Tab = { Store: 0, Library: 1, Notifications: 2, Chat: 3, Me: 4 } as const;

/** The tabs that show a place of the catalogue each. Servers know them by the same numbers. */
export type TypeScreen = typeof Tab.Store | typeof Tab.Library;

/**
 * The catalogue record of one app, as the mobile API answers it, with what the openers of apps add.
 * Only the id is certain: each source fills its own share.
 */
export interface DataApp {
  Id: number;
  IdBook?: number;
  Name?: string;
  NameVn?: string;
  Type?: number;
  TemplateForKOB?: number | null;
  IdLevelRUX?: number;
  IdLevelMaterial?: number;
  IdLevel?: number;
  IdLevelCategory?: number;
  IdMaterial?: number;
  IdApplicationMg?: number;
  IdServer?: number;
  IdServerData?: number;
  LinkAPI?: string;
  Version?: number;
  VersionTheme?: string;
  ImageURL?: string;
  ImageName?: string;
  Author?: string;
  PublishingHouse?: string;
  Description?: string;
  DescriptionVN?: string;
  DescriptionVersion?: string;
  Memory?: string;
  SoldQuantity?: number;
  Priority?: number;
  Price?: number;
  Support?: string[];
  Labels?: Label[];
  Grades?: { Id?: number; Name: string }[];
  Subjects?: { Id?: number; Name: string }[];
  Categories?: { Id: number; Name: string; Priority: number; IsEreader: boolean | number }[];
  Votes?: Vote[];
  /** Votes of one, two, three, four and five stars. */
  StarCounts?: number[];
  TotalVote?: number;
  AverageVoteStar?: number;
  Previews?: Preview[];
  Owned?: boolean;

  IdGrade?: number | null;
  IdSubject?: number | null;
  IdSeries?: number | null;
  IdSupplement?: number | null;
  NameGrade?: string;
  NameSubject?: string;
  NameSeries?: string;
  SeriesName?: string;
  SupplementName?: string;
  BgColorFromSearch?: string;
  TextColorFromSearch?: string;
  /** Stands in place of `NameSeries` over the page of the app. */
  SeriesNameFromNotification?: string;
  /** The place to open inside the app, from a link or a homework. */
  dataFromURL?: { IdTheme: number; IdLesson?: number; IdVideoLesson?: number };

  /** Added by the detail page and the rating screen. */
  evaluedUserRateList?: { id: number; starNumber: number; percentRate: number; color: string }[];
  AverageEvaluation?: number;
  [field: string]: unknown;
}

/** An app as the lists of the store hold it. */
export interface StoreApp extends DataSeriesHistory {
  Id: number;
  Name: string;
  NameVN?: string;
  ImageURL: string;
  Labels?: Label[];
  Subjects?: { Id?: number; Name: string }[];
  Grades?: { Id?: number; Name: string }[];
  Support?: string[];
  NameSeries?: string;
  SeriesName?: string;
  SupplementName?: string;
  AverageVoteStar?: number;
  SoldQuantity?: number;
}

export interface StoreCategory {
  Id: number;
  Name: string;
  Themes: StoreApp[];
}

export interface BannerGroup {
  Id?: number;
  BannerDetails: BannerDetail[];
}

export interface BannerDetail {
  Id?: number;
  ImageURL: string | null;
  /** Platforms that show it; none means all. */
  Platforms?: number[] | null;
  /** The app that it leads to. */
  IdThemeApp?: number | null;
  [field: string]: unknown;
}

export interface Colors {
  ColorBg: string | null;
  ColorBgSelect?: string | null;
  ColorText: string | null;
  ColorTextSelect?: string | null;
}

export interface SeriesEntry {
  Id: number;
  Name: string;
  ImageURL: string;
  ImageName?: string;
  /** 1 a course book, 2 a book of skills or CLIL; others are not shown. */
  Type?: number;
  IdSubject?: number;
  Labels?: { Name: string }[];
  [field: string]: unknown;
}

/** A subject of one grade with its series. */
export interface GradeSubject extends Colors {
  Id: number;
  Name: string;
  ImageIcon: string;
  ImageIconSelect: string;
  Series: SeriesEntry[];
  Supplements?: Omit<SupplementEntry, keyof Colors>[];
}

export interface SupplementEntry extends Colors {
  Id: number;
  Name: string;
  Priority: number;
  ImageURL: string;
  ImageName?: string;
}

/** A subject of the supplement tab with its supplements. */
export interface SubjectSupplements extends Colors {
  Id: number;
  Name: string;
  Priority: number;
  ImageIcon: string;
  ImageIconSelect: string;
  Supplements: SupplementEntry[];
}
