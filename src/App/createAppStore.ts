import { shallowEqual } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore, type Store } from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { logNonFatalEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { withoutSecrets } from '#/K3VBaseModule/Network/redact';
import { clearedBy } from '#/K3VBaseModule/Store/clearingRules';
import { setStore } from '#/K3VBaseModule/Store/getStore';
import { isAnyoneWaiting } from '#/K3VBaseModule/Store/keptActions';
import { createPersistor, type Persistor } from '#/K3VBaseModule/Store/Persistence/createPersistor';
import type { Slices } from '#/K3VBaseModule/Store/Persistence/PersistedSlices';
import {
  otherTabsBasketAction,
  STORE_TYPE,
  stateRestoredAction,
} from '#/K3VBaseModule/Store/StoreActions';
import { withTakeBack } from '#/K3VBaseModule/Store/takeBack';
import { sendFailuresTo } from '#/platform/services/reportFailure';
import type { AppAction } from './allActions';
import { IndexSaga } from './IndexSaga';
import { type RootState, sliceReducers } from './rootReducer';

const allSlices = combineReducers(sliceReducers);

/** What was stored lies over the first state, so a field that a newer version added has its start value. */
function restored(state: RootState, slices: Slices): RootState {
  const next: Record<string, unknown> = { ...state };
  const first: Readonly<Record<string, unknown>> = allSlices(undefined, stateRestoredAction({}));
  for (const [name, fields] of Object.entries(slices)) {
    if (name in next) next[name] = { ...(first[name] as object), ...fields };
  }
  return next as RootState;
}

/** Of the basket's own slice nothing stays, of the others all that isn't the basket's. */
function withBasket(state: RootState, slices: Readonly<Record<string, object>>): RootState {
  const { basketState } = allSlices(undefined, otherTabsBasketAction({}));
  const next: Record<string, object> = { ...state, basketState };
  for (const [name, fields] of Object.entries(slices)) next[name] = { ...next[name], ...fields };
  return { ...state, ...next };
}

export type AppStore = Store<RootState, AppAction> & { readonly persistor?: Persistor };

/** A slice that is written anew with the same fields stays the old record: else every screen would look at it. */
function reduceSlices(state: RootState, action: AppAction): RootState {
  const held: Readonly<Record<string, unknown>> = state;
  const changed = Object.entries(allSlices(state, action)).filter(
    ([name, slice]) => !shallowEqual(slice, held[name]),
  );
  return changed.length > 0 ? { ...state, ...Object.fromEntries(changed) } : state;
}

function rootReducer(state: RootState | undefined, action: AppAction): RootState {
  if (!state) return allSlices(undefined, action);
  if (action.type === STORE_TYPE.RESTORED) return restored(state, action.slices);
  if (action.type === STORE_TYPE.OTHER_TABS_BASKET) return withBasket(state, action.slices);

  const { slices, as } = clearedBy(state, action.type);
  if (slices.length === 0) return reduceSlices(state, action);
  const cleared = Object.fromEntries(slices.map((name) => [name, as]));
  return allSlices({ ...state, ...cleared }, action);
}

export function createAppStore() {
  let persistor: Persistor | undefined;
  let root: Task | undefined;
  const reduce = withTakeBack(rootReducer, isAnyoneWaiting);

  // Apart from the root reducer, which may see an action a second time.
  function reduceAndForget(state: RootState | undefined, action: AppAction): RootState {
    const next = reduce(state, action);
    const slices = state ? clearedBy(state, action.type).slices : [];
    if (slices.length > 0) persistor?.forget(slices, next);
    return next;
  }

  sendFailuresTo((failure) => {
    console.error(failure instanceof Error ? failure : withoutSecrets(failure));
    logNonFatalEvent(failure);
  });
  const workflows = createSagaMiddleware({
    onError(failure, { sagaStack }) {
      logNonFatalEvent(failure, sagaStack);
      console.error('Saga Crash', failure, sagaStack);
      // A detached task may have failed: then the root still runs, and a second one would double all work.
      if (!root?.isRunning()) root = workflows.run(IndexSaga);
    },
  });
  const store = legacy_createStore(reduceAndForget, undefined, applyMiddleware(workflows));
  setStore(store);
  root = workflows.run(IndexSaga);
  persistor = createPersistor(store);
  return Object.assign(store, { persistor });
}
