import type { RootState } from '#/App/rootReducer';
import { resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { BasketNetwork } from '#/AppModules/BasketModule/BasketNetwork';
import type { PressedPayment } from '#/AppModules/BasketModule/BasketPaymentModels';
import { openMenuInstead } from '#/AppModules/BasketModule/Utils/openMenuInstead';
import { selectIsOtherShown } from '#/AppModules/BasketModule/Utils/selectIsOtherShown';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import {
  isEventTableFromBasketFlag,
  resetEventOrderDetails,
} from '#/AppModules/EventOrderModule/EventOrderActions';
import { selectSelectedEventType } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { checkEventPreorderIsExpired } from '#/AppModules/EventOrderModule/Utils/eventDates';
import { isOrderNowEvent } from '#/AppModules/EventOrderModule/Utils/isOrderNowEvent';
import { selectStoreBasedItemRulseData } from '#/AppModules/MenuModule/MenuSelectors';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { getPreOrderVolume } from '#/AppModules/PreorderModule/Workers/getPreOrderVolume';
import { validateSlotAndResetIfExpired } from '#/AppModules/PreorderModule/Workers/validateSlotAndResetIfExpired';
import { makeGuestUserCall } from '#/AppModules/ProfileModule/Workers/makeGuestUserCall';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showPaymentErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectIsEventOrder,
  selectSelectedEventId,
} from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';
import { isOff, isValidDateString } from '#/K3VBaseModule/Utils/Guards';
import { selectPaymentDisabledSelector } from '../../CheckoutSelectors';
import { showPaymentErrorToast } from '../paymentErrorToast';
import { reportPaymentErrorWithToast } from '../reportPaymentError';
import { isStillAsShown } from '../shownOrder';

// Each check tells whether the payment may go on; if not, it has said or opened what is missing.

/** An event may have closed its orders meanwhile. */
export function* isEventOpen() {
  const isEvent = yield* select(selectIsEventOrder);
  const { eventOrderList } = yield* select((state) => state.eventOrderState);
  const eventId = yield* select(selectSelectedEventId);
  const zone = yield* select(selectTimeZone);
  if (!isEvent || !checkEventPreorderIsExpired(eventOrderList, eventId, zone)) return true;
  showPaymentErrorMessage(LOCALIZATION_STRINGS.EVENT_PRE_ORDER_EXPIRED);
  yield* put(resetBasket());
  yield* put(resetEventOrderDetails());
  openMenuInstead();
  return false;
}

/** When the guest of an event is to be served, as the checkout shows it. */
function selectEventTime(state: RootState) {
  const { isASAPSlot, selectedEventDate, selectedSlotTime } = state.eventOrderState;
  return isASAPSlot
    ? `${selectedEventDate} ${selectedSlotTime?.slot}`
    : selectUserSelectedPreorderSlot(state);
}

/**
 * An order for an event needs its own table and time: those of the last one went with it, and a
 * time may have passed meanwhile.
 */
export function* hasEventSeat() {
  if (!(yield* select(selectIsEventOrder))) return true;
  const { selectedTableId, selectedSlotTime } = yield* select((state) => state.eventOrderState);
  if (selectedTableId === null || selectedSlotTime === null) {
    yield* put(isEventTableFromBasketFlag(true));
    handleNavigation('table_selection');
    return false;
  }
  const time = yield* select(selectEventTime);
  const now = getCurrentMoment(yield* select(selectTimeZone));
  const isInTime = time
    ? now.format(DATE_FORMAT.YYYY_MM_DD_HH_mm) < time
    : isOrderNowEvent(yield* select(selectSelectedEventType));
  if (isInTime) return true;
  // A sign-out takes the time, and an event that is still to come has no "now".
  if (time) showPaymentErrorMessage(LOCALIZATION_STRINGS.SLOT_UNAVAILABLE);
  handleNavigation('slot_selection');
  return false;
}

/** The service has to know a guest before he orders. */
export function* isGuestRegistered(payment: PressedPayment) {
  const { order, paymentType, isFromInstantCheckout } = payment;
  if (isFromInstantCheckout || !(yield* select(selectIsGuestUser))) return true;
  return yield* makeGuestUserCall({ order, paymentMode: paymentType });
}

export function* isPayable({ order }: PressedPayment) {
  if (!(yield* select(selectPaymentDisabledSelector))) return true;
  // While an update is lost, the bill that asks for something is that of the order before it.
  const { updateBasketCallSuccess } = yield* select((state) => state.basketState);
  if (!updateBasketCallSuccess)
    yield* makeUpdateBasketCall({ updateType: BASKET_UPDATE_TYPE.VIEW });
  if (!(yield* select(selectPaymentDisabledSelector))) return true;
  yield* showPaymentErrorToast(order);
  return false;
}

/** Some dishes are sold only together, or up to a number. */
export function* keepsItemRules({ order }: PressedPayment) {
  if (!(yield* select(selectStoreBasedItemRulseData))) return true;
  const answer = yield* apiCall(BasketNetwork.makeValidateTaggedItem, { cartId: order.id });
  if (answer?.outcome !== Constants.SUCCESS || !isOff(answer.data?.status)) return true;
  yield* reportPaymentErrorWithToast(answer.data?.message, order);
  return false;
}

/** A slot that has passed or filled up is replaced; the payer has to see the new one first. */
export function* keepsSlot({ order }: PressedPayment) {
  // Whoever has pressed may look at another takeaway's times by now.
  if (yield* select(selectIsOtherShown)) return true;
  if (!isValidDateString(yield* select(selectUserSelectedPreorderSlot))) return true;
  const isFromCheckoutValidation = true;
  yield* validateSlotAndResetIfExpired({ storeID: order.storeId, isFromCheckoutValidation });
  const slot = yield* select(selectUserSelectedPreorderSlot);
  const isFree =
    !isValidDateString(slot) ||
    (yield* getPreOrderVolume({ payload: `${slot}:00`, isFromCheckoutValidation }));
  if (!(yield* isStillAsShown(order))) return false;
  if (!isFree) yield* reportPaymentErrorWithToast(LOCALIZATION_STRINGS.SLOT_UNAVAILABLE, order);
  return isFree;
}
