import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { selectDeliveryAddressAction, updateDeliveryLookupStatus } from '../AddressActions';
import { NO_DELIVERY_ANSWER, PARTIAL_DELIVERY_ADDRESS } from '../AddressConstants';
import type { AddressRecord } from '../AddressModels';
import {
  deliveryLookupSuccessAction,
  resetMinimumOrderValue,
  setCheckoutDeliveryAddressAction,
  updateDeliveryAddressErrorAction,
  updateDeliveryAddressLoaderAction,
  updateInvalidAddressIdAction,
  updateNonDeliverableIdAction,
} from '../AddressResultActions';
import { selectAddressState } from '../AddressSelectors';
import { watchScreen } from '../Utils/addressNavigation';
import { askForDelivery, isRefusal, lookupRequestOf } from './askForDelivery';
import { checkMinimumOrderCriteria } from './checkMinimumOrderCriteria';

interface Check {
  readonly deliveryAddress: AddressRecord | Missing;
  /** The address becomes the order's whatever the answer, and holds up the checkout if it must. */
  readonly fromCheckout?: boolean;
  /** A good answer closes the screen that asked. */
  readonly isFromBasket?: boolean;
}

/** What an answer holds for, besides the address. */
function* currentOrder() {
  const storeId = (yield* select(selectStoreConfigResponse))?.id;
  return { cartId: yield* select(selectBasketID), storeId };
}

function* termsKnownFor(address: AddressRecord) {
  const { deliveryAddress, deliveryLookupStatus: last } = yield* select(selectAddressState);
  const { cartId, storeId } = yield* currentOrder();
  const holds =
    deliveryAddress &&
    last?.status === Constants.SUCCESS &&
    last.cartId === cartId &&
    last.storeId === storeId &&
    isDeepEqual(last.address, address);
  return holds ? last.deliveryLookupObject : undefined;
}

/** The terms of delivery to the address; nothing where the takeaway doesn't go. */
function* askForTerms(address: AddressRecord, fromCheckout: boolean) {
  const order = yield* currentOrder();
  const answer = yield* askForDelivery(yield* lookupRequestOf(address));
  if (!Array.isArray(answer.data) && !answer.error) throw unreadableAnswer();
  const deliveryLookupObject = answer.data?.[0];
  if (!deliveryLookupObject) return undefined;

  const status = Constants.SUCCESS;
  yield* put(updateDeliveryLookupStatus({ address, deliveryLookupObject, status, ...order }));
  if (fromCheckout) yield* put(selectDeliveryAddressAction(address));
  if (address.id) yield* put(setIsNewUserLOcation(false));
  yield* put(updateInvalidAddressIdAction());
  yield* put(deliveryLookupSuccessAction(answer));
  yield* put(updateNonDeliverableIdAction(null));
  yield* put(slotValidationAction(order.storeId));
  return deliveryLookupObject;
}

function* checkDeliveryAddressAvailabilityCatchCall(check: Check) {
  const { deliveryAddress, fromCheckout = true } = check;
  const id = deliveryAddress?.id ?? PARTIAL_DELIVERY_ADDRESS;
  yield* put(updateDeliveryLookupStatus({ address: null, status: Constants.FAILED }));
  if (fromCheckout) {
    yield* put(updateInvalidAddressIdAction(id));
    yield* put(selectDeliveryAddressAction(deliveryAddress));
    yield* put(resetMinimumOrderValue());
    // The service says in the basket why it can't be ordered, in place of the last address's charge.
    yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  }
  yield* put(updateNonDeliverableIdAction(id));
}

function* isServed(check: Check) {
  const { deliveryAddress: address, fromCheckout = true } = check;
  if (!address) return false;
  const isStillThere = watchScreen();
  const wasDelivered = yield* select(selectIsDelivered);
  const response = (yield* termsKnownFor(address)) ?? (yield* askForTerms(address, fromCheckout));
  if (!response) return false;
  yield* put(updateDeliveryAddressErrorAction(null));
  const isFromBasket = check.isFromBasket && isStillThere();
  // That check has the order delivered, unless the user would rather collect it by now.
  if (!wasDelivered || (yield* select(selectIsDelivered)))
    yield* guarded(checkMinimumOrderCriteria, { response, address, isFromBasket, fromCheckout });
  // Last, as the change of order type in that check takes it back.
  yield* put(setCheckoutDeliveryAddressAction(response));
  return true;
}

/** Whether the takeaway in view delivers to an address. The screens read the result in the state. */
export function* checkDeliveryAddressAvailability(check: Check) {
  try {
    if (!(yield* isServed(check))) yield* checkDeliveryAddressAvailabilityCatchCall(check);
  } catch (failure) {
    reportUnexpected(failure);
    if (isRefusal(failure)) yield* checkDeliveryAddressAvailabilityCatchCall(check);
    else yield* put(updateDeliveryAddressErrorAction(NO_DELIVERY_ANSWER));
  }
  // Not when cancelled: the loader is the newer check's by then.
  yield* put(updateDeliveryAddressLoaderAction(false));
}
