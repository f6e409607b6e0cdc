import type { RootState } from '#/App/rootReducer';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import type { PressedPayment } from '#/AppModules/BasketModule/BasketPaymentModels';
import { selectPaymentMode } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectHasMissingItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { selectSlotOfBasket } from '#/AppModules/BasketModule/Utils/selectSlotOfBasket';
import { updatePaymentMode } from '#/AppModules/BasketModule/Workers/updatePaymentMode';
import { describeSlot, sayNewTime } from '#/AppModules/PreorderModule/Workers/tellOfNewTime';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  FAILED_PRESS_MS,
  forceErrorMessage,
  showPaymentErrorMessage,
} from '#/K3VBaseModule/Messages/FlashMessages';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectCurrencyFromBasket } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isPriceZero, isSameId, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { selectIsFree } from '../CheckoutSelectors';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import type { PaidOrder, ShownOrder } from '../QuickCheckoutModels';
import { drawAttentionToSchedule } from '../Utils/scheduleAttention';
import { selectShownOrder } from '../Utils/selectShownOrder';
import { selectHeldOrder, selectIsHeld } from './paidOrder';
import { swipeBack } from './swipeBack';

function* tellOfNewTime(before: ShownOrder['slot']) {
  const texts = LOCALIZATION_STRINGS;
  const time = describeSlot(yield* select(), yield* select(selectSlotOfBasket));
  sayNewTime(before, texts.formatString(texts.PAYMENT_TIME_NOW, time));
  yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  yield* swipeBack();
  drawAttentionToSchedule();
}

export function* tellOfNewTotal(total: LooseNumber) {
  const texts = LOCALIZATION_STRINGS;
  const price = `${yield* select(selectCurrencyFromBasket)}${safeFloatValue(total).toFixed(2)}`;
  const description = texts.formatString(texts.PAYMENT_TOTAL_NOW, price);
  const duration = FAILED_PRESS_MS;
  forceErrorMessage(texts.PAYMENT_TOTAL_CHANGED, { isRed: true, description, duration });
  // The wallet may cover it no longer.
  yield* updatePaymentMode();
  yield* swipeBack();
}

function* tellOfNewOrder() {
  const { ORDER_HAS_CHANGED: title, LOOK_THROUGH_ORDER: description } = LOCALIZATION_STRINGS;
  forceErrorMessage(title, { isRed: true, description, duration: FAILED_PRESS_MS });
  yield* swipeBack();
}

/** The gateway's page shows what it takes. */
const isShownOnPage = (mode: string | null) =>
  mode === PAYMENT_TYPE.CARD || mode === PAYMENT_TYPE.NEW_CARD;

/** The payer's session has ended, which he was told: his basket is there again when he signs in. */
const selectWaitsForPayer = ({ waitingBasketState: { basket } }: RootState, { id }: PaidOrder) =>
  isSameId(basket?.slices.basketState.createBasketResponse?.resource_id, id);

/**
 * The basket is gone, an order of another type has taken its place, perhaps without some dishes, or
 * one of another takeaway.
 */
function* tellOfNewBasket(order: PaidOrder, held: PaidOrder | null) {
  const isTold =
    (yield* select(selectHasMissingItems)) || (yield* select(selectWaitsForPayer, order));
  if (!isTold) {
    const { APP_CLEAR_BASKET, PAYMENT_FAILED } = LOCALIZATION_STRINGS;
    if (held?.shown && isSameStore(held.storeId, order.storeId))
      return yield* tellOfNewTotal(held.shown.total);
    showPaymentErrorMessage(held ? PAYMENT_FAILED : APP_CLEAR_BASKET);
  }
  yield* swipeBack();
}

/** Time, price and purses have checks of their own. */
const mealOf = ({ slot, total, purses, place, ...meal }: ShownOrder) => meal;

/** The same dishes go to the same place, or to one that was still to be chosen. */
const isSameMeal = (agreed: ShownOrder, now: ShownOrder): boolean =>
  isDeepEqual(mealOf(agreed), mealOf(now)) && (!agreed.place || agreed.place === now.place);

/**
 * Whether the basket is what its payer has agreed to. When it isn't, nothing may be paid: he has been
 * told, and can press again. An order behind a link has a page of its own.
 */
export function* isStillAsShown(order: PaidOrder) {
  const { shown: agreed } = order;
  if (!agreed) return true;
  const held = yield* select(selectHeldOrder);
  if (!held?.shown || !isSameId(held.id, order.id)) {
    yield* tellOfNewBasket(order, held);
    return false;
  }
  const { slot, total } = held.shown;
  const isDearer = safeFloatValue(total) > safeFloatValue(agreed.total);
  const mode = yield* select((state) => state.basketState.payment_mode);
  // A payer who completes a free order expects no page.
  const isTotalShown = isShownOnPage(mode) && !isPriceZero(agreed.total);
  if (agreed.slot !== slot) yield* tellOfNewTime(agreed.slot);
  else if (isDearer && !isTotalShown) yield* tellOfNewTotal(total);
  else if (!isSameMeal(agreed, held.shown)) yield* tellOfNewOrder();
  else return true;
  return false;
}

/** The takeaway may have ruled out cash, or cards: nobody has agreed to the other one yet. */
function* isCashAsPressed({ order, paymentType }: PressedPayment) {
  const { CASH } = PAYMENT_TYPE;
  // How a new basket is paid says nothing of this order.
  if (!(yield* select(selectIsHeld, order)) || (yield* select(selectIsFree))) return true;
  if (((yield* select(selectPaymentMode)) === CASH) === (paymentType === CASH)) return true;
  showPaymentErrorMessage(LOCALIZATION_STRINGS.PAYMENT_NOT_AVAILABLE_AT_MOMENT);
  yield* swipeBack();
  return false;
}

/** Another device may have used the wallet, or deleted the card, and something else would pay now. */
function* isPaidAsPressed({ order, paymentType, isFromInstantCheckout }: PressedPayment) {
  if (yield* select(selectIsFree)) return true;
  const { purses } = yield* select(selectShownOrder);
  const isSameWay = ((yield* select(selectPaymentMode)) ?? '') === paymentType;
  // A sheet that tells who orders asks for the whole total.
  if (isSameWay && (isFromInstantCheckout || purses === order.shown?.purses)) return true;
  yield* tellOfNewOrder();
  return false;
}

/** Whether the press still means what its button said; else its payer has been told, as above. */
export function* isStillAsPressed(payment: PressedPayment) {
  return (
    (yield* isCashAsPressed(payment)) &&
    (yield* isStillAsShown(payment.order)) &&
    (yield* isPaidAsPressed(payment))
  );
}
