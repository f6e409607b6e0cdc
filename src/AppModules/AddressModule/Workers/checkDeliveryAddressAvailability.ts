import type { RootState } from '#/App/rootReducer';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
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
import { idNow } from '../Utils/newIds';
import { checkMinimumOrderCriteria } from './checkMinimumOrderCriteria';
import { type Served, termsOfDelivery } from './termsOfDelivery';

interface Check {
  readonly deliveryAddress: AddressRecord | Missing;
  /** The address becomes the order's whatever the answer, and holds up the checkout if it must. */
  readonly fromCheckout?: boolean;
  /** A good answer closes the screen that asked. */
  readonly isFromBasket?: boolean;
}

function* storeAnswer(
  address: AddressRecord,
  { order, response, answer }: Served,
  fromCheckout: boolean,
) {
  // Held from the last check, it stands in the state already.
  if (!answer) return;
  const lookup = { address, deliveryLookupObject: response, status: Constants.SUCCESS, ...order };
  yield* put(updateDeliveryLookupStatus(lookup));
  if (fromCheckout) yield* put(selectDeliveryAddressAction(address));
  if (address.id) yield* put(setIsNewUserLOcation(false));
  yield* put(updateInvalidAddressIdAction());
  yield* put(deliveryLookupSuccessAction(answer));
  yield* put(updateNonDeliverableIdAction(null));
  yield* put(slotValidationAction(order.storeId));
}

function* markRefused(address: AddressRecord | Missing, fromCheckout: boolean) {
  const id = address?.id ?? PARTIAL_DELIVERY_ADDRESS;
  yield* put(updateDeliveryLookupStatus({ address: null, status: Constants.FAILED }));
  if (fromCheckout) {
    yield* put(updateInvalidAddressIdAction(id));
    yield* put(selectDeliveryAddressAction(address));
    yield* put(resetMinimumOrderValue());
    // The service says in the basket why it can't be ordered, in place of the last address's charge.
    yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  }
  yield* put(updateNonDeliverableIdAction(id));
}

/** That the order is delivered there, unless the user would rather collect it by now. */
function* deliverTo(address: AddressRecord, terms: Served, check: Check, wasDelivered: boolean) {
  const { isFromBasket, fromCheckout = true } = check;
  const { response } = terms;
  yield* storeAnswer(address, terms, fromCheckout);
  yield* put(updateDeliveryAddressErrorAction(null));
  if (!wasDelivered || (yield* select(selectIsDelivered)))
    yield* guarded(checkMinimumOrderCriteria, { response, address, isFromBasket, fromCheckout });
  // Last, as the change of order type in that check takes it back.
  yield* put(setCheckoutDeliveryAddressAction(response));
}

const selectIsOrders = (state: RootState, address: AddressRecord | Missing): boolean =>
  String(selectAddressState(state).deliveryAddress?.id) === String(address?.id);

/**
 * Has the order delivered to an address where the takeaway in view goes there, and marks the address
 * where not. `termsOfDelivery` only asks.
 */
export function* checkDeliveryAddressAvailability(check: Check) {
  const { deliveryAddress: asked, fromCheckout = true } = check;
  const isStillThere = watchScreen();
  const wasDelivered = yield* select(selectIsDelivered);
  const wasOrders = yield* select(selectIsOrders, asked);
  const terms = yield* termsOfDelivery(asked);
  // It may have been corrected meanwhile.
  const id = idNow(asked?.id);
  const address = asked && id !== asked.id ? { ...asked, id } : asked;

  // Who has chosen another address meanwhile no longer asks about that one.
  if (!wasOrders || (yield* select(selectIsOrders, address))) {
    const isFromBasket = check.isFromBasket && isStillThere();
    if (terms.is === 'unanswered') yield* put(updateDeliveryAddressErrorAction(NO_DELIVERY_ANSWER));
    else if (terms.is === 'refused' || !address) yield* markRefused(address, fromCheckout);
    else yield* deliverTo(address, terms, { ...check, isFromBasket }, wasDelivered);
  }
  // Not when cancelled: the loader is the newer check's by then.
  yield* put(updateDeliveryAddressLoaderAction(false));
}
