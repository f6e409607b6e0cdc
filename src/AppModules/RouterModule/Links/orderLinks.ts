import { call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { resetBasket } from '#/AppModules/BasketModule/BasketActions';
import {
  callEventConfirmationAction,
  resetEventIds,
} from '#/AppModules/EventOrderModule/EventOrderActions';
import { resetAskForPostCodePopup } from '#/AppModules/MenuModule/Utils/resetAskForPostCodePopup';
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { makeGetOrderDetailsCall } from '#/AppModules/OrderManagementModule/Workers/makeGetOrderDetailsCall';
import { fetchMatchDetails } from '#/AppModules/OrderManagementModule/Workers/scoreGame';
import { trackOrderPlacedEvent } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { checkoutWorkers } from '#/AppModules/QuickCheckoutModule/QuickCheckoutSaga';
import { getVerifyUserAction } from '#/AppModules/VerifiedUserModule/VerifiedUserActions';
import { ROUTER_LIST_IDENTIFIER } from '#/K3VBaseModule/Navigation/RouterConstants';
import { storeIdOfOrder } from '#/K3VBaseModule/Navigation/StoreIdUrls';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectSelectedEventId,
  selectSelectedEventOrderFlow,
} from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isEventOrderFlow } from '#/K3VBaseModule/Utils/isEventOrderFlow';
import type { Link } from './parseLink';

const selectHeldOrderId = ({ orderManagementState }: RootState) =>
  orderManagementState.orderDetailsResponse?.data?.id;

/** Only its owner may see an order; others' requests would be refused with a message. */
function* fetchUnlessHeld(orderId: string, storeID?: LooseNumber) {
  const isHeld = String(yield* select(selectHeldOrderId)) === orderId;
  if (!isHeld && (yield* select(selectHasUserLoggedIn)))
    yield* makeGetOrderDetailsCall({ orderId, storeID });
}

function* confirmEvent(cartID: string) {
  const selectStoreID = yield* select(selectSelectedEventId);
  if (selectStoreID) yield* put(callEventConfirmationAction(cartID, selectStoreID));
  yield* put(resetEventIds());
}

/** The basket has become this order. */
function* finishBasket(orderId: string, isTracking: boolean) {
  if (isTracking) {
    // The event tells of the basket, so its worker must be there before the basket goes.
    yield* call(() => checkoutWorkers.preload().catch(reportUnexpected));
    yield* put(trackOrderPlacedEvent());
  }
  const isEvent = isEventOrderFlow(yield* select(selectSelectedEventOrderFlow));
  yield* put(resetBasket());
  yield* call(resetAskForPostCodePopup);
  if (isEvent) yield* confirmEvent(orderId);
}

/** "/order-tracking/ORDER" in the app of one takeaway, "/order-tracking/STORE/ORDER" elsewhere. */
export function* followOrderLink({ words, search, path }: Link) {
  const [, , first, second] = words;
  const orderId = isCustomerApp() ? first : second;
  yield* put(makeGetOrderListAction());
  if (!orderId) return;
  yield* fetchUnlessHeld(orderId, isCustomerApp() ? undefined : storeIdOfOrder(first));

  // A payment page leads back with "?c…"; so do others, so the basket must be this very order.
  if (!search.startsWith('?c')) return;
  const { isIcConvertedGuestUser, ...payer } = (yield* select()).verifiedUserState;
  if ([payer.token, payer.storeID, payer.orderId].every(isValidString))
    yield* put(getVerifyUserAction(payer));
  if (String(yield* select(selectBasketID)) === orderId)
    yield* finishBasket(orderId, path.includes(ROUTER_LIST_IDENTIFIER.ORDER_TRACKING));
}

/** The score game belongs to an order: "/guess_the_score_screen/ORDER". */
export function* followGameLink({ words }: Link) {
  if (!words[2]) return;
  yield* fetchUnlessHeld(words[2]);
  if (!(yield* select(({ orderManagementState }) => orderManagementState.matchData)))
    yield* beside(fetchMatchDetails);
}
