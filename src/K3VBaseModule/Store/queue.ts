import { call } from 'typed-redux-saga';

/**
 * For work that must not overlap: each piece begins when those before it have ended. A piece that
 * waits for its own queue waits for ever.
 */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  let length = 0;

  return {
    /** Whether another piece follows the one that runs. */
    isAwaited: () => length > 1,

    /** Whether a piece runs. */
    isBusy: () => length > 0,

    /** Waits until everything that was begun so far is over. */
    *ended() {
      yield* call(() => last);
    },

    *inTurn<Parameters extends readonly unknown[], Result>(
      routine: (...parameters: Parameters) => Generator<unknown, Result>,
      ...parameters: Parameters
    ) {
      const before = last;
      let end = () => {};
      const own = new Promise<void>((resolve) => {
        end = resolve;
      });
      last = before.then(() => own);
      length++;
      try {
        yield* call(() => before);
        return yield* routine(...parameters);
      } finally {
        length--;
        end();
      }
    },
  };
}
