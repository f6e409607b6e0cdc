import type { RootState } from '#/App/rootReducer';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import type { PaymentAction, ShownOrder } from '#/AppModules/BasketModule/BasketPaymentModels';
import { selectPaymentMode } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { selectHasMissingItems } from '#/AppModules/BasketModule/BasketSelectors';
import { updatePaymentMode } from '#/AppModules/BasketModule/Workers/updatePaymentMode';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  FAILED_PRESS_MS,
  forceErrorMessage,
  showPaymentErrorMessage,
} from '#/K3VBaseModule/Messages/FlashMessages';
import {
  selectCountryId,
  selectCurrencyFromBasket,
  selectTimeZone,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { preOrderSelectDateOnly } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isPriceZero, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import { formatPreOrderTime } from '../Utils/preOrderTimes';
import { drawAttentionToSchedule } from '../Utils/scheduleAttention';
import { swipeBack } from './swipeBack';

/** Nothing is paid but what the page showed at the press: its time, and at most its total. */
let agreed: ShownOrder | undefined;

export const selectShownOrder = (state: RootState): ShownOrder => ({
  cartID: selectBasketID(state),
  slot: selectUserSelectedPreorderSlot(state),
  total: selectTotalValue(state),
});

/** Nothing for an order behind a link, which has a page of its own. */
export function agreeOn(shown: ShownOrder | undefined) {
  agreed = shown;
}

const explain = (text: string, description: string) =>
  forceErrorMessage(text, { isRed: true, description, duration: FAILED_PRESS_MS });

/** "Today, 07:30 PM", or that it comes as soon as possible. */
function describeSlot(state: RootState): string {
  const slot = selectUserSelectedPreorderSlot(state);
  const texts = LOCALIZATION_STRINGS;
  if (!slot) return texts.AS_SOON_AS_POSSIBLE;
  const isDateOnly = preOrderSelectDateOnly(state);
  const [timeZone, countryId] = [selectTimeZone(state), selectCountryId(state)];
  return formatPreOrderTime({ slot, timeZone, countryId, isDateOnly }, texts);
}

function* tellOfNewTime() {
  const texts = LOCALIZATION_STRINGS;
  const time = describeSlot(yield* select());
  explain(texts.SLOT_UNAVAILABLE, texts.formatString(texts.PAYMENT_TIME_NOW, time));
  yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  yield* swipeBack();
  drawAttentionToSchedule();
}

export function* tellOfNewTotal(total: ShownOrder['total']) {
  const texts = LOCALIZATION_STRINGS;
  const price = `${yield* select(selectCurrencyFromBasket)}${safeFloatValue(total).toFixed(2)}`;
  explain(texts.PAYMENT_TOTAL_CHANGED, texts.formatString(texts.PAYMENT_TOTAL_NOW, price));
  // The wallet may cover it no longer.
  yield* updatePaymentMode();
  yield* swipeBack();
}

/** The gateway's page shows what it takes. */
const isShownOnPage = (mode: string | null) =>
  mode === PAYMENT_TYPE.CARD || mode === PAYMENT_TYPE.NEW_CARD;

/** The basket is gone, or an order of another type has taken its place, perhaps without some dishes. */
function* tellOfNewBasket({ cartID, total }: ShownOrder) {
  if (yield* select(selectHasMissingItems)) yield* swipeBack();
  else if (cartID) yield* tellOfNewTotal(total);
  else {
    showPaymentErrorMessage(LOCALIZATION_STRINGS.WENT_WRONG);
    yield* swipeBack();
  }
}

/** When it isn't, nothing may be paid: the payer has been told, and can press again. */
export function* isStillAsShown() {
  const shown = yield* select(selectShownOrder);
  const { cartID, slot, total } = shown;
  if (!agreed) return true;
  if (agreed.cartID !== cartID) {
    yield* tellOfNewBasket(shown);
    return false;
  }
  if (agreed.slot !== slot) {
    yield* tellOfNewTime();
    return false;
  }
  const isDearer = safeFloatValue(total) > safeFloatValue(agreed.total);
  const mode = yield* select((state) => state.basketState.payment_mode);
  // Who completes a free order expects no page.
  if (!isDearer || (isShownOnPage(mode) && !isPriceZero(agreed.total))) return true;
  yield* tellOfNewTotal(total);
  return false;
}

/** The takeaway may have ruled out cash, or cards: nobody has agreed to the other one yet. */
export function* isPaidAsPressed({ paymentType }: Partial<PaymentAction>) {
  const { CASH } = PAYMENT_TYPE;
  const isCash = (yield* select(selectPaymentMode)) === CASH;
  if (isCash === (paymentType === CASH) || isPriceZero(yield* select(selectTotalValue)))
    return true;
  showPaymentErrorMessage(LOCALIZATION_STRINGS.PAYMENT_NOT_AVAILABLE_AT_MOMENT);
  yield* swipeBack();
  return false;
}
