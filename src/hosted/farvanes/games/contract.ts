import type { ReactNode } from 'react';

/** What came of one question: a flag, or one for each of its parts. */
export type Result = boolean | boolean[];

/** What the player gave, for the list of answers: the letters placed, or for each picture the place of its word. */
export type Detail = string | number[];

/**
 * What every game is given. It is made anew for each question, and never unmade while it is paused: a countdown stands still
 * while `pauseTimer` is set, and a report that falls due then is kept until play goes on.
 */
export interface GameProps<Data> {
  gameData: Data;
  /** In the course's language; empty where the review has none. */
  instruction: ReactNode;
  sub_instruction: ReactNode;
  /** One of `GAME_LIST`. */
  gameId: number;
  /** Colour of the review, for a header of the game's own. */
  headerColor: string;
  pauseTimer: boolean;
  /** The question is finished. Only the first report of a question counts. */
  onContinue(result: Result, gameId: number, detail?: Detail): void;
  /** The whole review is lost at once: this question and all that follow count as wrong. */
  onEndGame(): void;
  /** Asks whether to quit, for a header of the game's own. */
  onPressClose(): void;
}
