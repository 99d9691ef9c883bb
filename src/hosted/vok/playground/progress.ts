import { useRef } from 'react';
import { briefly } from '@/services';
import type { VideoActivityEntry } from '../records';
import { vok } from '../vok';
import { LessonStage, type LessonStageId } from './stages';

/** What a pupil has done of the video part when he comes to a stage. */
export const milestones: Partial<Record<LessonStageId, number>> = {
  [LessonStage.whileWatching]: 0.3,
  [LessonStage.afterWatching]: 0.7,
  [LessonStage.result]: 1,
};

/** Tells the server how far the pupil is, where that is further than it knows. */
export function useProgress() {
  const told = useRef(new Map<number, number>());
  const onItsWay = useRef<Promise<void>>(Promise.resolve());

  return {
    tell(entry: VideoActivityEntry | undefined, progress: number): void {
      if (!entry) return;
      const known = Math.max((entry.progressPercent ?? 0) / 100, told.current.get(entry.id) ?? 0);
      if (progress <= known) return;
      told.current.set(entry.id, progress);
      onItsWay.current = new Promise((resolve) => {
        const end = () => resolve();
        vok.actions.course.updateProgress(progress, entry.id, end, end);
      });
    },
    /** Ends when the server has what was told last, or is too slow. */
    settle: (): Promise<void> => briefly(onItsWay.current),
  };
}
