import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { highlightGiftCardValue } from '#/AppModules/GiftCardModule/Utils/highlightGiftCardValue';
import {
  selectPBLTotal,
  selectReceiptResponse,
} from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { getLanguageCode } from '#/K3VBaseModule/Selectors/UserSelectors';
import {
  boolValue,
  isValidNotEmptyString,
  safeFloatRoundedValue,
} from '#/K3VBaseModule/Utils/Guards';
import { CART_DISCOUNTS_FILTER } from './BasketConstants';
import type { BasketRecord, CartDiscount, PriceRow } from './BasketModels';
import { selectBasketViewItems, selectBasketViewResponse } from './BasketSelectors';
import { isFromDeal } from './Utils/hasDeals';
import { extractBasketCommands } from './Utils/instructions';
import { isBOGOItem } from './Utils/offerCodes';
import { labelledTotal } from './Utils/priceSummary';
import { translateLabels } from './Utils/serverMessages';

// The basket as the service last told it

export const selectComment = (state: RootState) => selectBasketViewResponse(state)?.comments ?? '';

export const selectCouponCode = (state: RootState) =>
  selectBasketViewResponse(state)?.coupon_code ?? '';

/** The customer's instruction, without what the service writes behind it. */
export const selectBasketViewComments = (state: RootState) =>
  extractBasketCommands(selectBasketViewResponse(state))?.comments;

// The rows of the bill

type RowLabel = {
  [Key in keyof Texts]: Texts[Key] extends string ? Key : never;
}[keyof Texts];

/** A row with its label in the app's language; the same record until one of them changes. */
export const labelled = <Row extends PriceRow>(
  selectRow: (state: RootState) => Row | undefined,
  key: RowLabel,
) =>
  createSelector(
    [selectRow, getLanguageCode, () => LOCALIZATION_STRINGS[key]],
    (row, language, label) => row && translateLabels(row, language, label),
  );

/** A row that carries the app's label in every language. */
export const relabelled = (selectRow: (state: RootState) => PriceRow | undefined, key: RowLabel) =>
  createSelector(
    [selectRow, () => LOCALIZATION_STRINGS[key]],
    (row, label) => row && { ...row, label },
  );

const rowOf =
  <Key extends keyof BasketRecord>(key: Key) =>
  (state: RootState) =>
    selectBasketViewResponse(state)?.[key];

/** The service sends some rows empty: without a label they don't count. */
const withLabel = <Row extends PriceRow>(row: Row | undefined) =>
  isValidNotEmptyString(row?.label) ? row : undefined;

export const selectBasketSubTotal = relabelled(
  (state) => withLabel(rowOf('sub_total')(state)),
  'SUB_TOTAL',
);
export const selectDeliveryCharge = labelled(rowOf('delivery_charge'), 'DELIVERY_CHARGE');
export const selectOnlineDiscount = labelled(rowOf('online_discount'), 'ONLINE_DISCOUNT_LABEL');
export const selectCollectionDiscount = labelled(
  rowOf('collection_discount'),
  'COLLECTION_DISCOUNT_LABEL',
);
export const selectServiceCharge = labelled(
  rowOf('restaurant_service_charge'),
  'RESTAURANT_CHARGE_LABEL',
);
export const selectVAT = labelled(rowOf('vat'), 'VAT_LABEL');
export const selectCarryBag = labelled(rowOf('carry_bag'), 'CARRY_BAGS_LABEL');
export const selectRedeemAmount = labelled(rowOf('redeem_amount'), 'REEDEM_AMOUNT');
export const selectCouponSummary = labelled(rowOf('coupon'), 'COUPON_LABEL');
export const selectDriverTipValue = labelled(
  (state) => withLabel(rowOf('driver_tip')(state)),
  'TIP',
);
export const selectCardServiceFeeValue = labelled(rowOf('card_service_fee'), 'SERVICE_FEE');
/** Of the order that was placed, not of the basket. */
export const selectCardServiceFeeValueForViewOrder = labelled(
  (state) => selectReceiptResponse(state)?.cart_charge?.card_service_fee,
  'SERVICE_FEE',
);
export const selectAdminFee = relabelled(rowOf('admin_fee'), 'SERVICE_CHARGE');
export const selectSurcharge = rowOf('surcharge');
export const selectVariableCharges = rowOf('charges');
/** A card that is held but empty by now, or not yet known to the service, pays nothing. */
export const selectPaysByGiftCard = (state: RootState): boolean =>
  safeFloatRoundedValue(selectBasketViewResponse(state)?.gift_card?.value) > 0;

export const selectGiftCardCharger = createSelector(
  [selectBasketViewResponse],
  highlightGiftCardValue,
);

// Totals

export const selectTotal = createSelector(
  [rowOf('total'), () => LOCALIZATION_STRINGS.TOTAL],
  (total) => labelledTotal(total),
);

export const selectTotalValue = (state: RootState) => rowOf('total')(state)?.value ?? '0.00';

/** What a card pays when the wallet pays its part. */
const cardPart = (total: unknown, state: RootState): number =>
  (safeFloatRoundedValue(total) - safeFloatRoundedValue(selectWalletBalance(state))) / 10_000;

export const selectCardAmount = (state: RootState) => cardPart(selectTotalValue(state), state);
export const selectPBLCardAmount = (state: RootState) =>
  cardPart(selectPBLTotal(state)?.value, state);

// Discounts and offers

export const getCartDiscounts = rowOf('cart_discounts');

type DiscountFilter = (typeof CART_DISCOUNTS_FILTER)[keyof typeof CART_DISCOUNTS_FILTER];

const isIncomplete = (discount: CartDiscount) =>
  isFromDeal(discount) && !boolValue(discount.deal_applied);

const MATCHES: Readonly<Record<DiscountFilter, (discount: CartDiscount) => boolean>> = {
  [CART_DISCOUNTS_FILTER.COMPLETE]: ({ deal_applied }) => boolValue(deal_applied),
  [CART_DISCOUNTS_FILTER.INCOMPLETE]: isIncomplete,
  [CART_DISCOUNTS_FILTER.ALL_BUT_INCOMPLETE]: (discount) => !isIncomplete(discount),
  [CART_DISCOUNTS_FILTER.NOT_FROM_DEALS]: (discount) => !isFromDeal(discount),
};

export const selectCartDiscounts = createSelector(
  [
    getCartDiscounts,
    (_: RootState, filter: DiscountFilter = CART_DISCOUNTS_FILTER.ALL_BUT_INCOMPLETE) => filter,
  ],
  (discounts, filter) => (discounts?.length ? discounts.filter(MATCHES[filter]) : null),
);

/** The basket has earned a free gift that isn't in it. */
export function selectFreeItemAvailable(state: RootState): boolean {
  const { free_gift, item } = selectBasketViewResponse(state) ?? {};
  return Boolean(boolValue(free_gift) && item) && !item?.some(({ free }) => boolValue(free));
}

export const selectOfferItems = (state: RootState) =>
  selectBasketViewItems(state)?.find(({ offer }) => isBOGOItem(offer));
