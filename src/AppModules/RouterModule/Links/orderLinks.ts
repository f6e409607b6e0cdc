import type { RootState } from '#/App/rootReducer';
import {
  getOrderDetailsAction,
  logEventsForOrder,
  makeGetOrderListAction,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { fetchMatchDetails } from '#/AppModules/OrderManagementModule/Workers/scoreGame';
import { getVerifyUserAction } from '#/AppModules/VerifiedUserModule/VerifiedUserActions';
import { storeIdOfOrder } from '#/K3VBaseModule/Navigation/StoreIdUrls';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { Link } from './parseLink';

const selectHeldOrderId = ({ orderManagementState }: RootState) =>
  orderManagementState.orderDetailsResponse?.data?.id;

/**
 * Only its owner may see an order; others' requests would be refused with a message. An order that
 * was paid a moment ago may take a while to be found.
 */
function* fetchUnlessHeld(orderId: string, storeID?: LooseNumber) {
  const isHeld = isSameId(yield* select(selectHeldOrderId), orderId);
  if (!isHeld && (yield* select(selectHasUserLoggedIn)))
    yield* put(getOrderDetailsAction(orderId, false, storeID, false, true));
}

/** "/order-tracking/ORDER" in the app of one takeaway, "/order-tracking/STORE/ORDER" elsewhere. */
export function* followOrderLink({ words, search }: Link) {
  const [, , first, second] = words;
  const orderId = isCustomerApp() ? first : second;
  const storeID = isCustomerApp() ? undefined : storeIdOfOrder(first);
  yield* put(makeGetOrderListAction());
  if (!orderId) return;
  yield* fetchUnlessHeld(orderId, storeID);

  // A payment page leads back with "?c…"; so do others, so the basket must be this very order.
  if (!search.startsWith('?c')) return;
  const { isIcConvertedGuestUser, ...payer } = (yield* select()).verifiedUserState;
  // Another guest may have paid for an earlier order here: his account isn't for this one.
  if ([payer.token, payer.storeID].every(isValidString) && isSameId(payer.orderId, orderId))
    yield* put(getVerifyUserAction(payer));
  if (isSameId(yield* select(selectBasketID), orderId))
    yield* put(logEventsForOrder(orderId, storeID));
}

/** The score game belongs to an order: "/guess_the_score_screen/ORDER". */
export function* followGameLink({ words }: Link) {
  if (!words[2]) return;
  yield* fetchUnlessHeld(words[2]);
  if (!(yield* select(({ orderManagementState }) => orderManagementState.matchData)))
    yield* beside(fetchMatchDetails);
}
