import { put, select } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { selectGoogleSessionToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { isExpiredBasket } from '#/K3VBaseModule/Utils/AppUtils';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';
import { updateGoogleSessionToken } from '../StartupActions';

/** Drops what is left of an order that was begun on another day. */
export function* perviousSessionDataReset() {
  const createdAt = yield* select((state: RootState) => state.basketState.basketCreatedAt);
  if (isExpiredBasket(createdAt))
    yield* put({ type: TYPES_CONFIG.RESET_EXPIRED_BASKET, payload: false });
  yield* put({ type: ORDER_MANAGEMENT_TYPE.RESET_REORDER_STORE_CONFIG, payload: null });
}

/** Place searches need a token that ties their requests together. */
export function* onAppMountedSetup() {
  if (!isValidString(yield* select(selectGoogleSessionToken)))
    yield* put(updateGoogleSessionToken(randomSessionToken()));
}
