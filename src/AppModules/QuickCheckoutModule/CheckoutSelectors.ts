import type { RootState } from '#/App/rootReducer';
import { selectBasketErrors } from '#/AppModules/BasketModule/BasketErrorSelectors';
import {
  selectDeliveryOrderWithCashPayment,
  selectPaymentMode,
  selectWalletOption,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import {
  selectBasketViewItems,
  selectBasketViewResponse,
} from '#/AppModules/BasketModule/BasketSelectors';
import { isNonDeliveryAddress } from '#/AppModules/BasketModule/Utils/basketStatus';
import { isItemsContainAlcohol } from '#/AppModules/BasketModule/Utils/legalAge';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  selectDisableCashForAlcohol,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { PAYMENT_TYPE } from './QuickCheckoutConstants';
import { isCardPaymentEnabled, isSavedCardPayment } from './Utils/paymentOptions';

/** The takeaway doesn't deliver to the chosen address, or not for so little. */
export function selectIsAddressRefused(state: RootState): boolean {
  const { deliveryAddress, selectedInvalidAddressId, minOrderErrorId } = state.addressState;
  return isNonDeliveryAddress(
    Boolean(selectIsGuestUser(state)),
    selectTypeOfBasket(state),
    deliveryAddress,
    selectedInvalidAddressId,
    minOrderErrorId,
  );
}

/** Coupon, points or gift card pay it all. */
export const selectIsFree = (state: RootState): boolean =>
  Boolean(selectBasketViewResponse(state)) && safeFloatValue(selectTotalValue(state)) === 0;

/** How a press pays the basket, as its button says; null where it orders at once, as nothing costs. */
export function selectWayOfPress(state: RootState): string | null {
  if (selectIsFree(state)) return null;
  const mode = selectPaymentMode(state) ?? '';
  const isShared = mode === PAYMENT_TYPE.CARD_FROM_LIST && selectWalletOption(state);
  return isShared ? PAYMENT_TYPE.PARTIAL_PAYMENT : mode;
}

/** A saved card is to be charged. */
export const selectNeedsCvv = (state: RootState): boolean =>
  isSavedCardPayment(selectWayOfPress(state));

/** Something that the payer has to put right keeps the order from being paid. */
export const selectPaymentDisabledSelector = (state: RootState): boolean =>
  selectIsAddressRefused(state) || Boolean(selectBasketErrors(state));

/** Alcohol can't be paid in cash here, and the takeaway takes nothing else. */
export const selectIsAlcoholOrderWithCashPayment = (state: RootState): boolean =>
  Boolean(selectDisableCashForAlcohol(state)) &&
  isItemsContainAlcohol(selectBasketViewItems(state)) &&
  !isCardPaymentEnabled(selectStoreConfigResponse(state)?.card_payment) &&
  selectPaymentMode(state) === PAYMENT_TYPE.CASH;

/** The order stands on cash, which can't pay it. */
export const selectIsCashBarred = (state: RootState): boolean =>
  selectIsAlcoholOrderWithCashPayment(state) || selectDeliveryOrderWithCashPayment(state);
