/*
 * Maps a stage id to the title and the component that present it. The table is a full Record, so a
 * stage added to LessonStage fails the type check until it has an entry here.
 */
import type { ReactNode } from 'react';
import { AfterWatchingStage } from '../stages/AfterWatchingStage';
import { BeforeWatchingStage } from '../stages/BeforeWatchingStage';
import type { StageProps } from '../stages/contract';
import { FlashcardCarousel } from '../stages/FlashcardCarousel';
import { GrammarStage } from '../stages/GrammarStage';
import { VocabularyStage } from '../stages/VocabularyStage';
import { WhileWatchingStage } from '../watching';
import { LessonStage, type LessonStageId } from './stages';

/**
 * Stage is optional, and the result leaves it out, so test it before rendering. Being declared as
 * a method, it accepts components whose props are narrower than StageProps of unknown.
 */
interface StageView {
  title: string;
  /** Each stage knows the shape of its part. The result has a view of its own. */
  Stage?(props: StageProps<unknown>): ReactNode;
}

export const stageViews: Record<LessonStageId, StageView> = {
  [LessonStage.flashcards]: { title: 'Learning Vocabulary', Stage: FlashcardCarousel },
  [LessonStage.vocabulary]: { title: 'Vocabulary - part 2', Stage: VocabularyStage },
  [LessonStage.grammar]: { title: 'Grammar', Stage: GrammarStage },
  [LessonStage.beforeWatching]: { title: 'Before Watching', Stage: BeforeWatchingStage },
  [LessonStage.whileWatching]: { title: 'While Watching', Stage: WhileWatchingStage },
  [LessonStage.afterWatching]: { title: 'After Watching', Stage: AfterWatchingStage },
  [LessonStage.result]: { title: '' },
};
