import {
  type ClassInfo,
  type CourseInfo,
  config,
  type DataAssign,
  type LmsHomework,
  type LmsPost,
  type LmsReactionKind,
  type LmsReport,
} from '@/core';
import { type Answer, type FormRecord, operation, request } from './request';
import { soundBy } from './soundRecords';

/** The web client of the online course. */

const failure = (name: string) => `Error in function lmsAppApi.${name}: `;

const { soundRecord, soundRecords } = soundBy(
  ['PostFiles', 'PostComments'],
  ['PostSchedules', 'ReactionsPost', 'ReactionsComment', 'Ranking', 'timeDetail'],
);

/** With a body it is posted. `sound` puts right what the answer holds. */
interface Wish<Data> {
  path: string;
  body?: FormRecord;
  sound?(data: Data): Data;
}

async function ask<Data>({ path, body, sound }: Wish<Data>): Promise<Answer<Data>> {
  const answer = await request<Answer<Data>>({
    server: 'mobile',
    method: body ? 'POST' : 'GET',
    path: `api/LMSOnlineCourse/${path}`,
    headers: 'FBL',
    body,
  });
  return answer.code === 1 && sound ? { ...answer, data: sound(answer.data) } : answer;
}

const course = <Arguments extends unknown[], Data>(name: string, wish: (...values: Arguments) => Wish<Data>) =>
  operation(name, null, async (...values: Arguments) => ask(wish(...values)), failure(name));

type Id = number | string;

interface ReactionChange {
  AccountId: string;
  IdPost: Id;
  IdReaction: number;
  /** The comment that it is on, if it isn't on the post itself. */
  IdPostComment?: Id;
  /** Takes the reaction back. */
  Deleted?: -1;
}

export const lmsAppApi = {
  getClassInfo: course(
    'getClassInfo',
    (AccountId: string, IdCourseTheme: number): Wish<ClassInfo> => ({
      path: 'infocourse',
      body: { AccountId, IdCourseTheme },
      sound: soundRecord,
    }),
  ),

  getHomeworkList: course(
    'getHomeworkList',
    (AccountId: string, IdCourseTheme: number): Wish<LmsHomework[]> => ({
      path: 'homework',
      body: { AccountId, IdCourseTheme },
      sound: soundRecords,
    }),
  ),

  /** Every post of the class, asked for in the name of its teacher. */
  getPostCourse: course(
    'getPostCourse',
    (AccountId: string, IdCourseTheme: number): Wish<LmsPost[]> => ({
      path: 'postcourse',
      body: { AccountId, IdCourseTheme },
      sound: soundRecords,
    }),
  ),

  /** With a comment's id the text takes the place of that comment's. */
  getAddComment: course(
    'getAddComment',
    (AccountId: string, IdPost: Id, Content: string, IdPostComment?: Id): Wish<unknown> => ({
      path: 'addcomment',
      body: { AccountId, IdPost, Content, IdPostComment: IdPostComment || undefined },
    }),
  ),

  getUpdateReaction: course(
    'getUpdateReaction',
    ({ AccountId, IdPost, IdReaction, IdPostComment, Deleted }: ReactionChange): Wish<unknown> => ({
      path: 'updateReaction',
      body: { AccountId, IdPost, IdReaction, IdPostComment: IdPostComment || undefined, Deleted },
    }),
  ),

  getInfoPost: course(
    'getInfoPost',
    (post: Id, teacher: string, IdCourseTheme: number): Wish<LmsPost> => ({
      path: `infopost/${post}/${teacher}/${IdCourseTheme}`,
      sound: soundRecord,
    }),
  ),

  getReactions: course('getReactions', (): Wish<LmsReactionKind[]> => ({ path: 'reactions', sound: soundRecords })),

  getReport: course(
    'getReport',
    (AccountId: string, IdCourseTheme: number, IdCourseLMS: Id): Wish<LmsReport> => ({
      path: 'reports',
      body: { AccountId, IdCourseTheme, IdCourseLMS },
      sound: soundRecord,
    }),
  ),

  getInfoAssignHomework: course(
    'getInfoAssignHomework',
    (id: Id): Wish<DataAssign> => ({ path: `infoAssignHomework/${id}`, sound: soundRecord }),
  ),

  getListAssignRemindHomework: course(
    'getListAssignRemindHomework',
    (IdCourseTheme: number): Wish<DataAssign[]> => ({ path: `ListAssignRemindHomework/${IdCourseTheme}`, sound: soundRecords }),
  ),

  /** The notice of this homework has been read. */
  deleteAssignRemindHomework: course(
    'deleteAssignRemindHomework',
    (homework: Id): Wish<unknown> => ({ path: `deleteAssignRemindHomework/${homework}` }),
  ),

  getInfoCourseByIdTheme: course(
    'getInfoCourseByIdTheme',
    (IdCourseTheme: number): Wish<CourseInfo> => ({ path: `infocourse/${IdCourseTheme}`, sound: soundRecord }),
  ),

  /**
   * Asks a public service, which gets none of our credentials. `query` is this device's public address. Whoever signs in
   * waits for the answer, and gets on without it.
   */
  GetLocationInfo: operation(
    'GetLocationInfo',
    null,
    async () =>
      config.BaseIP_ApiUrl
        ? request<{ query?: string; [field: string]: unknown }>({
            server: 'given',
            path: config.BaseIP_ApiUrl,
            headers: 'FL',
            patience: 5000,
          })
        : null,
    'Error in function GetLocationInfo: ',
  ),
};
