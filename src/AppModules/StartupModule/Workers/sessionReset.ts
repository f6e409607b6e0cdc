import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { updateGoogleSessionToken } from '#/K3VBaseModule/AppState/StartupActions';
import { selectGoogleSessionToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isExpiredBasket } from '#/K3VBaseModule/Utils/Orders';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';

/** Drops what is left of an order that was begun on another day. */
export function* perviousSessionDataReset() {
  const createdAt = yield* select((state) => state.basketState.basketCreatedAt);
  if (isExpiredBasket(createdAt))
    yield* put({ type: TYPES_CONFIG.RESET_EXPIRED_BASKET, payload: false });
  yield* put({ type: ORDER_MANAGEMENT_TYPE.RESET_REORDER_STORE_CONFIG, payload: null });
}

/** Place searches need a token that ties their requests together. */
export function* onAppMountedSetup() {
  if (!isValidString(yield* select(selectGoogleSessionToken)))
    yield* put(updateGoogleSessionToken(randomSessionToken()));
}
