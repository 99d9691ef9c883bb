import type { VideoLessonRecord } from '@/core';
import { ownerField, rowOwner } from '../owner';
import { type Answer, type FormRecord, operation, request } from './request';
import { listOf } from './soundRecords';

/** Video lessons come from the mobile API and are kept nowhere: their screens hold the answers. */

export interface VideoTheme {
  Id: number;
  IdTheme?: number;
  Name: string;
  Title: string | null;
  ImageURL: string;
  BackgroundURL: string;
  /** Percent watched. */
  Progress: number;
}

const ask = async <Data>(method: 'POST' | 'PUT', path: string, body: FormRecord = {}) =>
  request<Answer<Data>>({
    server: 'mobile',
    method,
    path: `api/v2/user/${path}`,
    headers: 'FBL',
    body: { ...ownerField(await rowOwner()), ...body },
  });

export const GetThemesVideoLesson = operation('GetThemesVideoLesson', undefined, async (app: number) =>
  listOf((await ask<VideoTheme[]>('POST', `themes/${app}/themes`)).data),
);

export const GetLessonsVideoLesson = operation('GetLessonsVideoLesson', undefined, async (app: number, theme: number) =>
  listOf((await ask<VideoLessonRecord[]>('POST', `themes/${app}/themes/${theme}/lessons`)).data),
);

/** Reports how much of a video was watched, in the unit of the video's `Duration`. */
export const UpdateLessonVideosProgress = operation(
  'UpdateLessonVideosProgress',
  undefined,
  async (video: number, watched: number) => ask('PUT', `lesson-videos/${video}/progress`, { Duration: watched }),
);

export const GetLessonVideosProgress = operation(
  'GetLessonVideosProgress',
  undefined,
  async (video: number) => (await ask<number>('POST', `lesson-videos/${video}/progress`)).data,
);
