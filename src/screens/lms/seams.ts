import type { ClassInfo, DataAssign } from '@/core';

declare module '@/core/Ref' {
  interface ScreenRegistry {
    /** The open class. `load` reads it again and begins with its first tab. */
    LmsOnlineCourseScreen?: { load(): Promise<void> } | null;
    LMS_HomeWork?: HomeworkRef | null;
    DialogNotificationHomework?: { show(assignment: DataAssign): void } | null;
  }
}

interface HomeworkRef {
  props: { classInfo: ClassInfo | null };
  /** How many entries the list shows now. */
  maxIndexLoad: number;
  /** Loads the list again, with up to this many entries of it. */
  getHomework(limit?: number): Promise<void>;
  updateReport(): Promise<void>;
  /** Loads the list again, at the homework that is still to be done. */
  showNotYet(): Promise<void>;
}
