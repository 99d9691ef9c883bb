import type { Middleware, UnknownAction } from 'redux';
import { logger } from '@/platform';

/** A creator of `defineSlice`. */
interface Creator<Action extends UnknownAction> {
  type: string;
  match(action: unknown): action is Action;
}

export interface EffectTools<State> {
  getState(): State;
  /**
   * Passes on how the work ends. Once a newer action has taken this one's place it never does: nothing that stands behind
   * the wait runs, neither callbacks nor `catch`. So an effect waits for everything by it, and never by a plain `await`.
   */
  wait<Result>(work: Promise<Result> | Result): Promise<Result>;
}

/** Work that an app's actions ask for. */
export function makeEffects<State>() {
  const listeners: ((action: unknown, getState: () => State) => void)[] = [];

  /** The slices have taken an action in before its effect begins. */
  const middleware: Middleware<object, State> =
    ({ getState }) =>
    (next) =>
    (action) => {
      const result = next(action);
      for (const hear of listeners) hear(action, getState);
      return result;
    };

  /**
   * Of actions of one type only the newest is served, for each asker: two screens that ask for the same at once name
   * themselves in the action's field `asker`.
   */
  function listen<Action extends UnknownAction>(
    creator: Creator<Action>,
    effect: (action: Action, tools: EffectTools<State>) => unknown,
  ): void {
    const newest = new Map<unknown, Action>();
    listeners.push(async (action, getState) => {
      if (!creator.match(action)) return;
      newest.set(action.asker, action);
      const isNewest = () => newest.get(action.asker) === action;
      const wait = <Result>(work: Promise<Result> | Result) =>
        new Promise<Result>((resolve, reject) => {
          Promise.resolve(work).then(
            (result) => isNewest() && resolve(result),
            (error) => isNewest() && reject(error),
          );
        });
      try {
        await effect(action, { getState, wait });
      } catch (error) {
        logger.error(`${creator.type}:`, error);
      } finally {
        // Or what was asked for once, with all that its callbacks hold, would be kept for good.
        if (isNewest()) newest.delete(action.asker);
      }
    });
  }

  return { middleware, listen };
}
