import { config } from '@/core';
import { type Answer, operation, request } from './request';

/** The web client of the online course. */

const failure = (name: string) => `Error in function lmsAppApi.${name}: `;

export interface CourseInfo {
  Phone: string;
  NameCourse: string;
  NameTeacher: string;
  [field: string]: unknown;
}

export const lmsAppApi = {
  getInfoAssignHomework: operation(
    'getInfoAssignHomework',
    null,
    async (id: number) =>
      request<Answer<{ IdCourseTheme: number; [field: string]: unknown }>>({
        server: 'mobile',
        path: `api/LMSOnlineCourse/infoAssignHomework/${id}`,
        headers: 'BL',
      }),
    failure('getInfoAssignHomework'),
  ),

  getInfoCourseByIdTheme: operation(
    'getInfoCourseByIdTheme',
    null,
    async (id: number) =>
      request<Answer<CourseInfo>>({ server: 'mobile', path: `api/LMSOnlineCourse/infocourse/${id}`, headers: 'BL' }),
    failure('getInfoCourseByIdTheme'),
  ),

  /**
   * Asks a public service, which gets none of our credentials. `query` is this device's public address. Whoever signs in
   * waits for the answer, and gets on without it.
   */
  GetLocationInfo: operation(
    'GetLocationInfo',
    null,
    async () =>
      request<{ query?: string; [field: string]: unknown }>({
        server: 'given',
        path: config.BaseIP_ApiUrl,
        headers: 'FL',
        patience: 5000,
      }),
    'Error in function GetLocationInfo: ',
  ),
};
