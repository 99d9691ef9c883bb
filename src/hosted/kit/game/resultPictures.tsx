/*
 * Chooses the picture and the band for a result from its score and kind.
 */
import type { ComponentType } from 'react';
import { BronzeResult, ExamPassed, GoldResult, LessonCompleted, NotPassed, type PictureProps, SilverResult } from './pictures';
import { Constants, checkPassExam, getMedal, givesMedal, type ResultKind } from './results';

type Picture = ComponentType<PictureProps>;

/**
 * The keys must be spelled just as getMedal returns them; the empty one stands for a score without
 * a medal.
 */
const medals: Record<ReturnType<typeof getMedal>, Picture> = {
  gold: GoldResult,
  sliver: SilverResult,
  brozen: BronzeResult,
  '': NotPassed,
};

/**
 * Kinds with a medal are asked first; one that is neither these, an exam nor an own lesson gets no
 * picture.
 */
export function getIconMedalPopupResult(score: number, kind: ResultKind): Picture | undefined {
  if (givesMedal(kind)) return medals[getMedal(score)];
  if (kind === Constants.TYPE_EXAM) return checkPassExam(score) ? ExamPassed : NotPassed;
  return kind === Constants.TYPE_MY_LESSON ? LessonCompleted : undefined;
}

/** The band behind that picture. */
export function getImgHeaderResult(score: number, kind: ResultKind): 'passed' | 'notPassed' | undefined {
  if (kind === Constants.TYPE_MY_LESSON) return undefined;
  return getMedal(score) ? 'passed' : 'notPassed';
}
