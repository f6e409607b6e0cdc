import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateBasketAction } from '../BasketActions';
import { updateUserPaymentMode, updateUserSelectedCardId } from '../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE, DISABLE_CASH_FOR } from '../BasketConstants';
import {
  getCashStatusForThirdPartyDelivery,
  selectSavedCardDetails,
} from '../BasketPaymentSelectors';

/** Moves a cash payment to a card where this basket may not be paid in cash. */
export function* updateShowHideCashOption(reason: string) {
  const cash = yield* select(getCashStatusForThirdPartyDelivery);
  const isBarred =
    (reason === DISABLE_CASH_FOR.ALCOHOL && cash.disableCashForAlcohol) ||
    (reason === DISABLE_CASH_FOR.TPI_DELIVERY && cash.isTpiDriverEnabled);
  if (!isBarred || !cash.isSelectedCashpaymentMode || !cash.isCardPaymentEnable) return;
  const card = (yield* select(selectSavedCardDetails))?.[0];
  yield* put(updateUserPaymentMode(card ? PAYMENT_TYPE.CARD_FROM_LIST : PAYMENT_TYPE.NEW_CARD));
  if (card) yield* put(updateUserSelectedCardId(card.id ?? null));
  // The held basket was priced for cash.
  yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
}
