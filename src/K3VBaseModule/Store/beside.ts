import { call, spawn } from 'typed-redux-saga';
import { reportFailure } from '#/platform/services/reportFailure';

type Routine<Parameters extends readonly unknown[]> = (...parameters: Parameters) => Generator;

/** Starts a routine that nobody waits for; its failure stays its own. */
export function* beside<Parameters extends readonly unknown[]>(
  routine: Routine<Parameters>,
  ...parameters: Parameters
) {
  yield* spawn(function* () {
    try {
      yield* call(routine, ...parameters);
    } catch (failure) {
      reportFailure(failure);
    }
  });
}

/** The same for a routine whose code is fetched now. */
export function* besideLate<Parameters extends readonly unknown[]>(
  load: () => Promise<{ default: Routine<Parameters> }>,
  ...parameters: Parameters
) {
  yield* beside(function* () {
    const { default: routine } = yield* call(load);
    yield* call(routine, ...parameters);
  });
}
