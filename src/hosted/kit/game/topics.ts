import type { ComponentType } from 'react';
import { BronzeMedal, DisabledLock, GoldMedal, Lock, type PictureProps, SilverMedal, skills } from './pictures';

export { getContainerIslandStyle, measureMap } from './islands';
export { MEDALS_FROM_NUMBER } from './medals';

type Picture = ComponentType<PictureProps>;

export const Skills = { Vocabulary: 1, Speaking: 2, Writting: 3, Listening: 4, Reading: 5, Grammar: 6 } as const;

const icons: Record<number, { active: Picture; inactive: Picture }> = {
  [Skills.Vocabulary]: skills.Vocabulary,
  [Skills.Speaking]: skills.Speaking,
  [Skills.Writting]: skills.Writing,
  [Skills.Listening]: skills.Listening,
  [Skills.Reading]: skills.Reading,
  [Skills.Grammar]: skills.Grammar,
};

const medals: Record<string, Picture> = { 1: GoldMedal, 2: SilverMedal, 3: BronzeMedal };

/** What hangs on an island: a lock, or the medal that was won there. */
export function getIconMedal(medal: number | string | null | undefined, isUnlocked: boolean, isLockDisabled = false) {
  if (!isUnlocked) return isLockDisabled ? DisabledLock : Lock;
  return medals[medal ?? ''];
}

/** Grey only for a skill that isn't active where that matters. */
export const getIconLesson = (skill: number, isActive: boolean, matters: boolean): Picture | undefined =>
  icons[skill]?.[isActive || !matters ? 'active' : 'inactive'];

interface Level {
  level: number;
  exam?: { medal?: unknown } | null;
}

/** The highest level whose exam was passed. */
export const getMaxExamPassed = (levels: unknown): number =>
  Array.isArray(levels) ? ([...(levels as Level[])].reverse().find(({ exam }) => exam?.medal)?.level ?? 0) : 0;

/** By skill; the seventh is the exam. */
const games = [
  ['VocabGame', 'vocabulary'],
  ['GrammarGame', 'speaking'],
  ['WrittingGame', 'writting'],
  ['ListenGame', 'listening'],
  ['ReadingGame', 'reading'],
  ['GrammarGame', 'grammar'],
  ['Exam', 'exam'],
] as const;

export function getTypeSkill(skill: number): { screenName: string; skillType: string } {
  const [screenName, skillType] = games[skill - 1] ?? ['', ''];
  return { screenName, skillType };
}

/** Locks the islands before that number. */
export const isLockedIsland = (index: number, count: number): boolean => index + 1 < count;
