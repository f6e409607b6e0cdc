/*
 * Keeps the orders and the store configuration fresh with a single timer, however many homes are
 * mounted. Each tick runs refreshOrders and refreshTakeaway, which count ticks in shared module
 * state and dispatch a fetch when one is due. The first home to join starts the timer and the last
 * to leave stops it.
 */
import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import { pollOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { STATUS_FETCH_TIMEOUT } from '#/AppModules/OrderManagementModule/OrderScreenConstants';
import { getStoreConfigAction } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isArrayNonEmpty, isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import { startPoll } from '#/K3VBaseModule/Utils/startPoll';
import { isStoreAPIOptimisationEnabled, isStoreOutdated } from '../../Utils/storeStatus';

/** How many ticks pass between two looks at what seldom changes. */
const ORDER_TICKS = 4;
/**
 * Counted in ticks: a takeaway is looked at on every tenth tick when the optimisation is on, else
 * on every second.
 */
const STORE_TICKS = { optimised: 10, plain: 2 };

/** Since the last look; they go on counting while no home is mounted. */
const ticks = { order: 0, store: 0 };

function refreshOrders({ dispatch, getState }: AppStore) {
  const state = getState();
  if (!selectHasUserLoggedIn(state)) return;
  ticks.order += 1;
  // With a pending order every tick fetches. Without one, ticks 1 to 3 return here and the fourth
  // fetches and sets the count back to 0. Ticks of a signed-out customer aren't counted.
  if (!isArrayNonEmpty(state.orderManagementState.pendingOrder) && ticks.order < ORDER_TICKS)
    return;
  dispatch(pollOrderListAction());
  ticks.order = 0;
}

function selectIsOutdated(state: RootState, orderType: 'delivery' | 'collection'): boolean {
  const gates = selectCountryBaseFeatureGateResponse(state);
  const interval = gates?.store_endpoint_hit_durations?.interval;
  // An interval that isn't a number is passed on as undefined rather than as NaN, which would make
  // every comparison false.
  const tolerance = isValidNumber(interval) ? Number(interval) : undefined;
  return isStoreOutdated(
    selectStoreConfigResponse(state),
    orderType,
    selectTimeZone(state),
    tolerance,
  );
}

function refreshTakeaway({ dispatch, getState }: AppStore) {
  const state = getState();
  const gate = selectCountryBaseFeatureGateResponse(state)?.store_api_optimisation;
  const isOptimised = isStoreAPIOptimisationEnabled(gate);
  ticks.store += 1;
  const isDue = ticks.store % (isOptimised ? STORE_TICKS.optimised : STORE_TICKS.plain) === 0;
  const isNeeded =
    isDue ||
    (isOptimised && selectIsOutdated(state, ORDER_TYPE.DELIVERY)) ||
    selectIsOutdated(state, ORDER_TYPE.COLLECTION);
  if (!isNeeded) return;
  dispatch(getStoreConfigAction());
  // Any fetch starts the count again, also one that came before its turn, so the next regular look
  // is a full round away.
  ticks.store = 0;
}

let stopPoll: (() => void) | undefined;
let mounted = 0;

/** Keeps orders and takeaway fresh; one poll serves all homes that are mounted. Returns how to leave it. */
export function joinHomePoll(store: AppStore): () => void {
  mounted += 1;
  // A running poll is kept, along with the store it was started with; a later home only raises the
  // count. The function returned must be called once per home: with two mounted, a second call
  // from the same one would bring the count to 0 and stop the poll for the other.
  stopPoll ??= startPoll(() => {
    refreshOrders(store);
    refreshTakeaway(store);
  }, STATUS_FETCH_TIMEOUT);
  return () => {
    mounted -= 1;
    if (mounted > 0) return;
    stopPoll?.();
    stopPoll = undefined;
  };
}
