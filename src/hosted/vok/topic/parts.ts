import type { Reached } from '../actions';
import type { LessonRecord, VideoActivityEntry } from '../records';

/** Parts of a lesson, in the order in which the server sends them. */
const lessonParts = [
  { title: 'Learn Vocabulary', colour: '#54D7A8' },
  { title: 'Learn Grammar', colour: '#5E70F1' },
  { title: 'Video', colour: '#36BFFA' },
] as const;

/** The furthest that a pupil has come in a part, which he may do again from its start. The server's answer may be older. */
export const percentReached = ({ id, progressPercent = 0 }: VideoActivityEntry, reached: Reached): number =>
  Math.max(progressPercent, ...(reached[id] ?? []));

export const isOffered = (entry: VideoActivityEntry | undefined): boolean => Boolean(entry?.activities?.length);

/** Those that the lesson has, each with its number. */
export const offeredParts = ({ videoActivity = [] }: LessonRecord) =>
  lessonParts.flatMap((part, index) => {
    const entry = videoActivity[index];
    return entry && isOffered(entry) ? [{ ...part, index, entry }] : [];
  });

const inProgress = { text: 'In Progress', colour: '#a02ff5' };
const done = { text: 'Done', colour: '#1b9322' };
const statuses: Record<number, typeof done> = { 1: { text: 'Not Yet Started', colour: '#d65200' }, 2: inProgress };

/** The server's word, unless the pupil has done more than it knows, as without network. */
export function statusOf(lesson: LessonRecord, reached: Reached) {
  const status = statuses[lesson.status ?? 0] ?? done;
  const parts = offeredParts(lesson).map(({ entry }) => ({ entry, percent: percentReached(entry, reached) }));
  const isOld = parts.some(({ entry, percent }) => percent > (entry.progressPercent ?? 0));
  if (status === done || !isOld) return status;
  return parts.every(({ percent }) => percent === 100) ? done : inProgress;
}
