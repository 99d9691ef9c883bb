import { percentOfProgress } from '../content';
import type { VideoActivityEntry } from '../records';
import { percentReached } from '../topic/parts';
import { vok } from '../vok';
import { LessonStage, type LessonStageId } from './stages';

/** What a pupil has done of the video part when he comes to a stage. */
export const milestones: Partial<Record<LessonStageId, number>> = {
  [LessonStage.whileWatching]: 0.3,
  [LessonStage.afterWatching]: 0.7,
  [LessonStage.result]: 1,
};

/** Tells the server how far the pupil is, where that is further than he has been. The topic shows it before the server does. */
export function tellProgress(entry: VideoActivityEntry | undefined, progress: number): void {
  if (!entry || percentOfProgress(progress) <= percentReached(entry, vok.store.getState().course.reached)) return;
  vok.actions.course.updateProgress(progress, entry.id);
}
