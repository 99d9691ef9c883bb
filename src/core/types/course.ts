/** Records of the online course, as its server sends them. Ids are handed back unchanged, and only ever compared. */
type CourseId = number | string;

interface Named {
  Name?: string;
}

interface Pictured extends Named {
  /** Address of a picture. */
  Url?: string;
}

/** A class as one of its pupils sees it. */
export interface ClassInfo {
  /** The class's app in the catalogue; every operation names it. */
  IdCourseTheme: number;
  IdCourseLMS: CourseId;
  IdAccountTeacher: string;
  NameTeacher?: string;
  CourseName?: string;
  CourseSubject?: string;
  /** The signed-in user. */
  Student?: Named;
  AvatarUrl?: string;
}

/** A member of the class. */
export interface LmsMember extends Named {
  AccountId: string;
}

export interface LmsReactionKind {
  Id: number;
  Name: string;
  ImageUrl: string;
}

/** What one member feels about a post or a comment. */
export interface LmsReaction {
  /** The `Id` of its kind. */
  IdReaction: number;
  IdPost: CourseId;
  UserReaction?: LmsMember;
}

export interface LmsComment {
  Id: CourseId;
  Content?: string;
  Created_Date?: string;
  UserComment?: LmsMember;
  ReactionsComment?: LmsReaction[] | null;
}

/** An online lesson that a post announces. */
export interface LmsSchedule {
  StartDate?: string;
  Url?: string;
  Content?: string;
}

/** Kinds of attachments, by their `FileType`. */
export const LmsFileType = { Document: 1, Image: 2, Film: 3, Sound: 4 } as const;

export interface LmsPostFile {
  Id: CourseId;
  FileType: number;
  Url: string;
  FileName: string;
  /** Without its dot. */
  FileExtension?: string;
  /** Shown in place of `FileName`. */
  Title?: string;
}

export interface LmsPost {
  Id: CourseId;
  /** Plain text; `ContentHTML` counts only without it. */
  Content?: string;
  ContentHTML?: string;
  /** The text as the search reads it. */
  ContentSearch?: string;
  Created_Date?: string;
  Modified_Date?: string;
  PostSchedules?: LmsSchedule[] | null;
  PostFiles?: LmsPostFile[] | null;
  ReactionsPost?: LmsReaction[] | null;
  PostComments?: LmsComment[] | null;
}

/** The lesson that a homework leads to, and when it was given. */
interface Assigned {
  Id: CourseId;
  App?: Pictured & { Id?: number };
  Series?: Pictured & { Id?: number };
  Theme?: Named & { Id?: number; Title?: string };
  Lesson?: Named & { Id?: number };
  Teacher?: Named;
  Created_DateTime?: string;
  /** None for a homework without a deadline. */
  Expired_DateTime?: string | null;
}

export interface LmsHomework extends Assigned {
  Grade?: Named & { Id?: number };
  Subject?: Named & { Id?: number };
  /** `Id` 1 is done; name and colour are shown as they are. */
  State?: Named & { Id: number; Color?: string };
  /** 0 to 100. */
  Progress?: number;
}

/** Tells of a homework: that it is new, or that it waits. Its `Id` is that of the homework. */
export interface DataAssign extends Assigned {
  IdCourseTheme: number;
  IsAssignNew?: number | boolean;
  IsRemind?: number | boolean;
  /** Added by the list of notices: no reminder. */
  isAssign?: boolean;
  Course?: Named;
}

/** A pupil's week, homework and place in the class. */
export interface LmsReport {
  /** In minutes. */
  usedTime?: { timeTarget: number; thisWeek?: { timeTotal: number; timeDetail?: { day: string; usedTime: number }[] } } | null;
  missionSchedule?: { workQuantity: number; doneWork: number; expiredWork: number } | null;
  /** The best first. */
  rating?: { score: number; Ranking?: { Name?: string; TotalStar: number }[] | null } | null;
}

/** What somebody learns of a class who isn't signed in for it. */
export interface CourseInfo {
  /** The number to sign in with. */
  Phone: string;
  NameCourse: string;
  NameTeacher: string;
}
