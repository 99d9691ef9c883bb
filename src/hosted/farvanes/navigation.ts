import { useNavigation, useRoute } from '@react-navigation/core';
import type { Detail, Result } from './games/contract';
import type { Question, Unit, UnitReview } from './server/records';

interface ReviewParams {
  data: Unit;
  reviewId: number;
  /** 1 to 4: its place in the unit. */
  reviewNumber: number;
  /** The unit's reviews as its menu had them. */
  progress: UnitReview[];
}

/** What was answered in a review, a result and a detail for each question. */
export interface ResultParams extends ReviewParams {
  answers: Result[];
  answersText?: (Detail | undefined)[];
  gameId: number;
  gameData: Question[];
}

/** The screens of the course with their parameters. */
export interface CourseRoutes {
  Home: undefined;
  Settings: undefined;
  Profile: undefined;
  /** 0 for all words by unit, 1 for favourites, 2 for memos. */
  'Word List': { activeType?: number };
  'Unit Detail': { data: Unit };
  'Unit Menu': { data: Unit };
  'Review Game': ReviewParams;
  'Game Result': ResultParams;
  'Game Result Detail': Pick<ResultParams, 'data' | 'answers' | 'answersText' | 'gameId' | 'gameData'>;
  About: undefined;
}
type Name = keyof CourseRoutes;

interface Navigation {
  isFocused(): boolean;
  goBack(): void;
  push<To extends Name>(name: To, ...params: undefined extends CourseRoutes[To] ? [] : [CourseRoutes[To]]): void;
  navigate<To extends Name>(name: To, params: Partial<CourseRoutes[To]>, how: { pop: true; merge: true }): void;
}

/** Ways to the course's other screens. */
export function useCourse() {
  const navigation = useNavigation() as unknown as Navigation;
  return {
    isFocused: () => navigation.isFocused(),
    goBack: () => navigation.goBack(),
    push: navigation.push,
    /** To the open screen of this name, closing those above it. Parameters that aren't given stay as they were. */
    returnTo: <To extends Name>(name: To, params: Partial<CourseRoutes[To]>) =>
      navigation.navigate(name, params, { pop: true, merge: true }),
  };
}

/** Of the screen that asks, by its name. */
export const useParams = <Own extends Name>(_: Own) => useRoute().params as CourseRoutes[Own];
