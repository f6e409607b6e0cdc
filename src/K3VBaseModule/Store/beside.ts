import { call, spawn } from 'typed-redux-saga';
import { untilFirstScreen } from '#/K3VBaseModule/Navigation/afterFirstScreen';
import { renewPage } from '#/platform/page/renewPage';
import { reportFailure } from '#/platform/services/reportFailure';
import { download } from './download';

type Routine<Parameters extends readonly unknown[]> = (...parameters: Parameters) => Generator;

/** What a routine doesn't catch ends it alone: further up it would stop every other workflow. */
export function* guarded<Parameters extends readonly unknown[]>(
  routine: Routine<Parameters>,
  ...parameters: Parameters
) {
  try {
    yield* call(routine, ...parameters);
  } catch (failure) {
    reportFailure(failure);
  }
}

/** Starts a routine that nobody waits for; its failure stays its own. */
export function* beside<Parameters extends readonly unknown[]>(
  routine: Routine<Parameters>,
  ...parameters: Parameters
) {
  yield* spawn(() => guarded(routine, ...parameters));
}

async function fetchAwaited<Code>(load: () => Promise<Code>) {
  try {
    return await download(load);
  } catch (failure) {
    await renewPage();
    throw failure;
  }
}

/**
 * Runs the routine of that name in a file that is fetched now, and waits for its end. Only for what
 * somebody waits for: a site may load its page anew to get the file.
 */
export function* callLate<Name extends string, Parameters extends readonly unknown[]>(
  load: () => Promise<Record<NoInfer<Name>, Routine<Parameters>>>,
  name: Name,
  ...parameters: Parameters
) {
  const file = yield* call(() => fetchAwaited(load));
  yield* call(file[name], ...parameters);
}

/** The same for a routine that nobody waits for. */
export function* besideLate<Name extends string, Parameters extends readonly unknown[]>(
  load: () => Promise<Record<NoInfer<Name>, Routine<Parameters>>>,
  name: Name,
  ...parameters: Parameters
) {
  yield* beside(function* () {
    const file = yield* call(() => download(load));
    yield* call(file[name], ...parameters);
  });
}

/** The same for what would only be in the first screen's way: it is fetched once that is there. */
export function* besideLater<Name extends string, Parameters extends readonly unknown[]>(
  load: () => Promise<Record<NoInfer<Name>, Routine<Parameters>>>,
  name: Name,
  ...parameters: Parameters
) {
  yield* beside(function* () {
    yield* call(untilFirstScreen);
    yield* besideLate(load, name, ...parameters);
  });
}
