import { resetReOrderStoreConfigAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { updateGoogleSessionToken } from '#/K3VBaseModule/AppState/StartupActions';
import { resetExpiredBasketAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { selectGoogleSessionToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isExpiredBasket } from '#/K3VBaseModule/Utils/Orders';
import { randomSessionToken } from '#/K3VBaseModule/Utils/randomSessionToken';

/** Drops what is left of an order that was begun on another day. */
export function* perviousSessionDataReset() {
  const createdAt = yield* select((state) => state.basketState.basketCreatedAt);
  if (isExpiredBasket(createdAt)) yield* put(resetExpiredBasketAction());
  yield* put(resetReOrderStoreConfigAction(null));
}

/** Place searches need a token that ties their requests together. */
export function* onAppMountedSetup() {
  if (!isValidString(yield* select(selectGoogleSessionToken)))
    yield* put(updateGoogleSessionToken(randomSessionToken()));
}
