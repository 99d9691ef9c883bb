import type { ActivityRecord, ContentScParams, LessonRecord, OpenedApp } from '@/core';
import { helper } from '@/services';

/**
 * A clean address: no empty steps, no missing folder names, ".." resolved but never beyond the host.
 * It is encoded once, unless `keepUnencoded`.
 */
export function preparePath(address: string | null | undefined, keepUnencoded = false): string | null {
  if (!address) return null;
  const scheme = ['https://', 'http://'].find((prefix) => address.includes(prefix)) ?? '';
  const parts: string[] = [];
  for (const part of address.replace('https://', '').replace('http://', '').split('/')) {
    if (part === '' || part === 'undefined') continue;
    if (part !== '..') parts.push(part);
    else if (parts.length > 1) parts.pop();
  }
  const clean = scheme + parts.filter((part) => part.toLowerCase() !== 'null').join('/');
  return keepUnencoded ? clean : encodeURI(clean);
}

/** The address as its folders are named, to be compared with them. */
export function readableAddress(address: string): string {
  try {
    return preparePath(decodeURI(address), true) ?? '';
  } catch {
    return preparePath(address, true) ?? '';
  }
}

/** What next and previous walk through: the activities of a lesson, or in a content app the lessons of a theme. */
export interface Course {
  isKOB: boolean;
  items: readonly (ActivityRecord | LessonRecord)[];
  /** Holds the folders of the items. */
  folder: string;
  /** Activities may lie beside the lessons. */
  sharesFolder: boolean;
}

/** Where the pupil is. The address is the one of the page, as folders are named. */
export interface Place {
  /** Of the item in the course; -1 when it isn't there. */
  index: number;
  address: string;
}

const isVideo = ({ ImageName }: ActivityRecord) => ImageName === 'video.png';

/** Games come after games, videos after videos: these in the order in which the server listed them. */
function activitiesBeside(picked: ActivityRecord, { curLesson, LessonsList }: ContentScParams): ActivityRecord[] {
  const lesson = LessonsList.find(({ IdLesson }) => IdLesson === picked.IdLesson) ?? curLesson;
  const beside = (lesson?.activities ?? [picked]).filter((activity) => isVideo(activity) === isVideo(picked));
  return isVideo(picked) ? beside.sort((a, b) => a.Id - b.Id) : beside;
}

const nameOf = (folder: string | null) => (folder && !/^(null|undefined)$/.test(folder) ? folder : '');

export function openCourse(params: ContentScParams, config: OpenedApp): { course: Course; start: Place } {
  const { activity: picked, IsKOB: isKOB, LessonsList, Path } = params;
  const { AppInfo, IdServerData, IsOnlineGame } = config;
  const items = isKOB ? LessonsList : activitiesBeside(picked as ActivityRecord, params);
  const index = isKOB
    ? items.findIndex(({ IdLesson }) => IdLesson === picked.IdLesson)
    : items.findIndex(({ FolderName }) => FolderName === picked.FolderName);
  const record = items[index] ?? picked;
  const theme = nameOf(params.folderTheme);
  const lesson = isKOB ? '' : nameOf(params.folderLesson);

  let folder = `${Path}/App/${AppInfo?.IdBook}/${theme}/${lesson}`;
  if (IsOnlineGame && record.IdApplicationMg) {
    const content = `${helper.getDomain(AppInfo?.LinkAPI, 'digitaldata')}Content`;
    folder = isKOB
      ? `${content}/HTML/${IdServerData}/L${record.IdLevel}/Grade/${theme}`
      : `${content}/HTML_RUX/AppMg${record.IdApplicationMg}/L${record.IdLevel}/Theme${record.IdTheme}/${theme}/${lesson}`;
  }
  folder = preparePath(folder, true) ?? '';
  const course = { isKOB, items, folder, sharesFolder: isKOB && AppInfo?.IdApplicationMg === 5 };
  return { course, start: { index, address: pageIn(folder, picked.FolderName) } };
}

const pageIn = (folder: string, name: string) => preparePath(`${folder}/${name}/index.html`, true) ?? '';

/** The activities of the lesson's package while the page lies in there, with the page's own; null outside. */
function packageAt(course: Course, { index, address }: Place) {
  const lesson = course.isKOB ? (course.items[index] as LessonRecord | undefined) : undefined;
  if (!lesson) return null;
  const inLesson = `${preparePath(`${course.folder}/${lesson.FolderName}`, true)}/data/`;
  const activities = lesson.activities;
  if (address.includes(inLesson)) {
    const rest = `/${address.split(inLesson)[1]}`;
    const position = activities.findIndex(({ FolderName }) => rest.includes(`/${FolderName}/index.html`));
    return { activities, folder: inLesson, position };
  }
  const name = address.split('/').at(-2);
  if (!course.sharesFolder || course.items.some(({ FolderName }) => FolderName === name)) return null;
  return { activities, folder: course.folder, position: activities.findIndex(({ FolderName }) => FolderName === name) };
}

/** The activity whose page is shown; none on a lesson's own page. */
export function activityAt(course: Course, place: Place): ActivityRecord | undefined {
  if (!course.isKOB) return course.items[place.index] as ActivityRecord | undefined;
  const inside = packageAt(course, place);
  return inside?.activities[inside.position];
}

/** The place after (1) or before (-1) this one. Inside a package the way ends with the lesson. */
export function step(course: Course, place: Place, by: 1 | -1): Place | null {
  const inside = packageAt(course, place);
  if (inside) {
    const next = inside.activities[inside.position + by];
    return next ? { ...place, address: pageIn(inside.folder, next.FolderName) } : null;
  }
  const index = place.index + by;
  const next = course.items[index];
  return next ? { index, address: pageIn(course.folder, next.FolderName) } : null;
}

/** From a page of a package back to the lesson's own page; null where back leaves the player. */
export function stepOut(course: Course, place: Place): Place | null {
  const lesson = packageAt(course, place) && course.items[place.index];
  return lesson ? { ...place, address: pageIn(course.folder, lesson.FolderName) } : null;
}

/** Whose drawing lies over the page: each activity has its own, and so has each lesson's page. */
export function drawingKeyAt(course: Course, place: Place) {
  const owner = activityAt(course, place) ?? course.items[place.index];
  const { IdBook = 1, IdTheme = 1, IdLesson = 1 } = owner ?? {};
  return { IdBook, IdTheme, IdLesson, IdActivity: owner && 'IdActivity' in owner ? owner.IdActivity : -1 };
}
