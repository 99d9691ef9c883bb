import { createListenerMiddleware, type UnknownAction } from '@reduxjs/toolkit';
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
  const { middleware, startListening } = createListenerMiddleware<State>();

  /**
   * Of actions of one type only the newest is served, for each asker: two screens that ask for the same at once name
   * themselves in the action's field `asker`.
   */
  function listen<Action extends UnknownAction>(
    creator: Creator<Action>,
    effect: (action: Action, tools: EffectTools<State>) => unknown,
  ): () => void {
    const running = new Map<unknown, () => void>();
    return startListening({
      matcher: creator.match,
      async effect(action, { getState }) {
        const { asker } = action;
        running.get(asker)?.();
        let isOver = false;
        let stop = () => {};
        const stopped = new Promise<void>((resolve) => {
          stop = () => {
            isOver = true;
            resolve();
          };
        });
        running.set(asker, stop);
        const wait = <Result>(work: Promise<Result> | Result) =>
          new Promise<Result>((resolve, reject) => {
            Promise.resolve(work).then(
              (result) => isOver || resolve(result),
              (error) => isOver || reject(error),
            );
          });
        try {
          await Promise.race([stopped, effect(action, { getState, wait })]);
        } catch (error) {
          logger.error(`${creator.type}:`, error);
        } finally {
          if (running.get(asker) === stop) running.delete(asker);
        }
      },
    });
  }

  return { middleware, listen };
}
