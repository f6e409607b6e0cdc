import {
  applyMiddleware,
  combineReducers,
  legacy_createStore,
  type Reducer,
  type Store,
} from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { logNonFatalEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { clearedBy } from '#/K3VBaseModule/Store/clearingRules';
import { setStore } from '#/K3VBaseModule/Store/getStore';
import {
  createPersistor,
  type Persistor,
  RESTORED,
} from '#/K3VBaseModule/Store/Persistence/createPersistor';
import type { StoredSlices } from '#/K3VBaseModule/Store/Persistence/readRecords';
import { IndexSaga } from './IndexSaga';
import { type RootState, sliceReducers } from './rootReducer';

export interface AppAction {
  readonly type: string;
  readonly [field: string]: unknown;
}

const allSlices = combineReducers(sliceReducers) as unknown as Reducer<RootState, AppAction>;

/** What was stored lies over the first state, so a field that a newer version added has its start value. */
function restored(state: RootState, slices: StoredSlices): RootState {
  const next: Record<string, unknown> = { ...state };
  const first: Readonly<Record<string, unknown>> = allSlices(undefined, { type: RESTORED });
  for (const [name, fields] of Object.entries(slices)) {
    if (name in next) next[name] = { ...(first[name] as object), ...fields };
  }
  // Start-up decides anew whether the web view must stand in; the flag alone would lock the app.
  const appState = { ...(next as RootState).appState, shouldFallbackAppToWebView: false };
  return { ...(next as RootState), appState };
}

export type AppStore = Store<RootState, AppAction> & { readonly persistor?: Persistor };

export function createAppStore() {
  let persistor: Persistor | undefined;
  let root: Task | undefined;

  function rootReducer(state: RootState | undefined, action: AppAction): RootState {
    if (!state) return allSlices(undefined, action);
    if (action.type === RESTORED) return restored(state, action.slices as StoredSlices);

    const { slices, as } = clearedBy(state, action.type);
    if (slices.length === 0) return allSlices(state, action);
    const cleared = Object.fromEntries(slices.map((name) => [name, as]));
    const next = allSlices({ ...state, ...cleared }, action);
    persistor?.forget(slices, next);
    return next;
  }

  const workflows = createSagaMiddleware({
    onError(failure, { sagaStack }) {
      logNonFatalEvent(failure, sagaStack);
      console.error('Saga Crash', failure, sagaStack);
      // A detached task may have failed: then the root still runs, and a second one would double all work.
      if (!root?.isRunning()) root = workflows.run(IndexSaga);
    },
  });
  const store = legacy_createStore(rootReducer, undefined, applyMiddleware(workflows));
  setStore(store);
  root = workflows.run(IndexSaga);
  persistor = createPersistor(store);
  return Object.assign(store, { persistor });
}
