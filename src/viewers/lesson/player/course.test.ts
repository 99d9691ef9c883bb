/*
 * Checks addresses and walks through a course with two made-up lessons. It begins with cleaning an
 * address, then opens courses in three forms: the activities of one lesson, lessons with packages,
 * and activities lying beside the lessons. `open` lays each test's parameters over shared defaults
 * and returns `walk`, which feeds the place reached by one step into the next.
 */
import { expect, test } from 'vitest';
import { type ActivityRecord, applySettings, type ContentScParams, type DataApp, type LessonRecord } from '@/core';
import settings from '../../../../settings.json';
import { activityAt, drawingKeyAt, openCourse, type Place, preparePath, readableAddress, step, stepOut } from './course';

applySettings(settings);

// In the second row the first ".." removes `a`; the other two find only the host left and do
// nothing, while a single dot stays. In the third `%25` becomes `%2525`, because the input counts
// as not yet encoded.
test.each([
  ['http://h.vn//a/null/b c/undefined/index.html', 'http://h.vn/a/b%20c/index.html'],
  ['https://h.vn/a/../../../b/./é', 'https://h.vn/b/./%C3%A9'],
  ['http://h.vn/50%25[1]?x=1#y', 'http://h.vn/50%2525%5B1%5D?x=1#y'],
  ['a/b/..', 'a'],
  ['', null],
  [undefined, null],
])('preparePath %s', (address, clean) => {
  expect(preparePath(address)).toBe(clean);
});

const ids = { IdBook: 7, IdTheme: 1, IdLevel: 2, IdApplicationMg: 3 };
/** The server listed the last one first. */
const activity = (IdActivity: number, IdLesson: number, FolderName: string, ImageName = 'game.png') =>
  ({ ...ids, Id: -IdActivity, IdActivity, IdLesson, FolderName, ImageName }) as ActivityRecord;
const lesson = (IdLesson: number, FolderName: string, activities: ActivityRecord[]) =>
  ({ ...ids, IdLesson, FolderName, activities }) as LessonRecord;

/**
 * Games and videos alternate, so a walk that keeps to one kind has to skip an item.
 */
const first = lesson(10, 'Seeds', [
  activity(101, 10, 'plant'),
  activity(102, 10, 'clip', 'video.png'),
  activity(103, 10, 'rain'),
  activity(104, 10, 'film', 'video.png'),
]);
const second = lesson(20, 'Harvest day', [activity(201, 20, 'pick the fruit'), activity(202, 20, 'fruit')]);
const LessonsList = [first, second];

/**
 * `activity` must be among `params`: `openCourse` reads its folder name at once, and the cast
 * below hides its absence from the type check.
 */
function open(params: Partial<ContentScParams>, app: Partial<DataApp> = {}, IsOnlineGame = true) {
  const AppInfo = { Id: 7, IdBook: 7, LinkAPI: 'http://data.vn/api/', ...app };
  const all = {
    LessonsList,
    curLesson: first,
    folderTheme: 'My garden',
    folderLesson: 'Seeds',
    Path: 'http://local/html/',
    ...params,
  };
  const { course, start } = openCourse(all as ContentScParams, { AppInfo, IdServerData: 9, IsOnlineGame });
  /** The folders below the course's own, of the places that a walk passes. */
  const walk = (from: Place, ...steps: (1 | -1)[]) => {
    // Once a step finds nothing, this stays null, and the remaining steps of the walk give null
    // too.
    let place: Place | null = from;
    return steps.map((by) => {
      place = place && step(course, place, by);
      return place?.address.replace(`${course.folder}/`, '').replace('/index.html', '') ?? null;
    });
  };
  return { course, start, walk };
}

// The items are the games 101 and 103 alone: one step from `plant` leads to `rain`, the next one
// past the end.
test('an activity of a lesson app has its own kind beside it', () => {
  const { course, start, walk } = open({ activity: first.activities[0], IsKOB: false });
  expect(start.address).toBe('http://data.vn/digitaldata/Content/HTML_RUX/AppMg3/L2/Theme1/My garden/Seeds/plant/index.html');
  expect(walk(start, 1, 1)).toEqual(['rain', null]);
  expect(walk(start, -1)).toEqual([null]);
  expect(activityAt(course, start)?.IdActivity).toBe(101);

  // Videos are sorted by `Id`, here the negated `IdActivity`: -104 comes before -102, so `film`
  // lies before `clip`.
  const clip = open({ activity: first.activities[1], IsKOB: false });
  expect([clip.walk(clip.start, 1), clip.walk(clip.start, -1)]).toEqual([[null], ['film']]);
  const stored = open({ activity: first.activities[0], IsKOB: false, folderTheme: 'null' }, {}, false);
  expect(stored.start.address).toBe('http://local/html/App/7/Seeds/plant/index.html');
});

// Now the items are the lessons themselves. The start has index 1, so back, forward and forward
// again ends beyond the list.
test('a content app is followed into the packages of its lessons', () => {
  const { course, start, walk } = open({ activity: second, curLesson: second, IsKOB: true });
  const base = 'http://data.vn/digitaldata/Content/HTML/9/L2/Grade/My garden';
  expect(start).toEqual({ index: 1, address: `${base}/Harvest day/index.html` });
  expect(walk(start, -1, 1, 1)).toEqual(['Seeds', 'Harvest day', null]);
  expect([activityAt(course, start), stepOut(course, start)]).toEqual([undefined, null]);
  expect(drawingKeyAt(course, start)).toEqual({ IdBook: 7, IdTheme: 1, IdLesson: 20, IdActivity: -1 });

  // The web view tells the encoded address; a folder whose name ends like another one's is not mistaken for it.
  const inside = { ...start, address: readableAddress(`${encodeURI(base)}/Harvest%20day/data/fruit/index.html?x=1`) };
  // The rest after `/data/` is compared with a slash in front, so `/fruit/index.html` gives
  // position 1. That is the last activity, hence no step forward below.
  expect(activityAt(course, inside)?.IdActivity).toBe(202);
  expect(drawingKeyAt(course, inside).IdActivity).toBe(202);
  expect(walk(inside, 1)).toEqual([null]);
  expect(walk(inside, -1, 1)).toEqual(['Harvest day/data/pick the fruit', 'Harvest day/data/fruit']);
  // A place inside a package keeps the index of its lesson, which is how the way out is found.
  expect(stepOut(course, inside)).toEqual(start);
});

// The 5 has to stand in the app, not in the lesson, to set `sharesFolder`.
test('in some apps activities lie beside the lessons', () => {
  const { course, start, walk } = open({ activity: first, IsKOB: true }, { IdApplicationMg: 5 });
  const beside = { ...start, address: `${course.folder}/plant/index.html` };
  expect(activityAt(course, beside)?.IdActivity).toBe(101);
  // Kinds are not kept apart here: the game `plant` is followed by the video `clip`.
  expect(walk(beside, 1)).toEqual(['clip']);
  expect(stepOut(course, beside)).toEqual(start);
  expect(stepOut(course, start)).toBeNull();
});
