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
  Math.max(progressPercent, reached[id] ?? 0);

export const isOffered = (entry: VideoActivityEntry | undefined): boolean => Boolean(entry?.activities?.length);

/** Those that the lesson has, each with its number. */
export const offeredParts = ({ videoActivity = [] }: LessonRecord) =>
  lessonParts.flatMap((part, index) => {
    const entry = videoActivity[index];
    return entry && isOffered(entry) ? [{ ...part, index, entry }] : [];
  });

const statuses: Record<number, { text: string; colour: string }> = {
  1: { text: 'Not Yet Started', colour: '#d65200' },
  2: { text: 'In Progress', colour: '#a02ff5' },
};

export const statusOf = (status = 0) => statuses[status] ?? { text: 'Done', colour: '#1b9322' };
