// biome-ignore-all lint/style/noRestrictedImports: this is the door that gives them their types
import { buffers, channel } from 'redux-saga';
import { takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import type { ActionOf, AppAction } from '#/App/allActions';
import { guarded } from './beside';
import { keep, type Serves } from './keptActions';
import type { LateWorker } from './late';

type Worker<Action> = (action: Action) => Generator;
type AnyWorker<Action> = Worker<Action> | LateWorker<Worker<Action>>;

/** Starts the worker for each action of the type, which it must be able to take. */
type Policy = <Type extends AppAction['type']>(
  type: Type,
  worker: NoInfer<AnyWorker<ActionOf<Type>>>,
  serves?: Serves,
) => Generator;

const policy = (watch: typeof takeEvery) =>
  function* (type: string, worker: AnyWorker<AppAction>, serves: Serves = 'user') {
    if (typeof worker === 'function') {
      yield* watch(type, (action: AppAction) => guarded(worker, action));
      return;
    }
    // The policy sees an action only once its worker is there, so waiting cancels and drops nothing.
    const ready = channel<AppAction>(buffers.none());
    const { file, loaded } = worker;
    yield* watch(ready, function* (action) {
      const work = loaded();
      if (work) yield* guarded(work, action);
    });
    yield* takeEvery(type, (action: AppAction) => {
      const start = () => ready.put(action);
      if (loaded()) start();
      else keep({ action, file, serves, start });
    });
  } as Policy;

/** A new action cancels the worker that still runs. */
export const latest = policy(takeLatest);

/** Actions are dropped while the worker runs. */
export const leading = policy(takeLeading);

/** Each action gets a worker of its own. */
export const every = policy(takeEvery);
