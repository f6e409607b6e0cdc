import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  selectGuestUserToken,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import {
  type fetchOrderDetailsAction,
  getGuestOrderDetailsAction,
  getOrderDetailsAction,
} from '../OrderManagementActions';

type Request = Partial<ReturnType<typeof fetchOrderDetailsAction>>;

/** Asks for an order as whoever looks at it. */
export function* fetchOrderDetailsCall({
  orderId,
  storeID,
  refreshDriver,
  enableRetryLogic,
}: Request) {
  try {
    const guestToken = yield* select(selectGuestUserToken);
    if (guestToken) yield* put(getGuestOrderDetailsAction(guestToken, enableRetryLogic));
    else if (isValidString(orderId) && (yield* select(selectHasUserLoggedIn)))
      yield* put(getOrderDetailsAction(orderId, refreshDriver, storeID, false, enableRetryLogic));
  } catch (failure) {
    showErrorMessage(failure);
  }
}
