import type { ComponentType, ReactElement } from 'react';
import type { Question } from '../server/records';
import type { GameProps } from './contract';

export interface Game {
  /** It draws its own `GameHeader`. */
  hasHeader: boolean;
  draw(questions: Question[], index: number, props: Omit<GameProps<unknown>, 'gameData'>): ReactElement;
}

/** A game with what it is given of the questions, such as `answersOf` the one that is played. */
export const game = <Data,>(
  Part: ComponentType<GameProps<Data>>,
  dataOf: (questions: Question[], index: number) => Data,
  hasHeader = false,
): Game => ({
  hasHeader,
  draw: (questions, index, props) => <Part {...props} gameData={dataOf(questions, index)} />,
});

export const answersOf = (questions: Question[], index: number) => questions[index]?.answers ?? [];
