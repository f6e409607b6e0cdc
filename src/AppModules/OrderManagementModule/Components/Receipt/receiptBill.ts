/*
 * Turns the charges of the current receipt into the rows of its bill. Small selectors fetch each
 * charge, `getPriceSummary` arranges them, and the last step marks the subtotal and free delivery.
 * Reselect keeps the result until one of the inputs changes, so components get the same array
 * between unrelated store updates.
 */
import { createSelector, createStructuredSelector } from 'reselect';
import type { PriceRow } from '#/AppModules/BasketModule/BasketModels';
import {
  labelled,
  selectCardServiceFeeValueForViewOrder,
} from '#/AppModules/BasketModule/BasketPriceSelectors';
import { getPriceSummary } from '#/AppModules/BasketModule/Utils/priceSummary';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { isGreaterThanFloatZero } from '#/K3VBaseModule/Utils/Guards';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import * as Receipt from '../../OrderReceiptSelectors';

/**
 * `isSubTotal` is set by comparing object identity with the selected subtotal, so
 * `getPriceSummary` has to hand that row on uncopied. `isFreeDelivery` marks a delivery row whose
 * value isn't above zero: 0 is free, 2.50 is not.
 */
export interface BillRow {
  readonly row: PriceRow;
  readonly isSubTotal: boolean;
  readonly isFreeDelivery: boolean;
}

/**
 * Read through optional chaining, so a receipt that is missing or has no charges yields undefined
 * instead of throwing.
 */
const selectDriverTip = labelled(
  (state) => selectReceiptResponse(state)?.cart_charge?.driver_tips,
  'TIP',
);

/** What was charged, in the order in which a bill shows it. */
export const selectReceiptRows = createSelector(
  [
    Receipt.selectReceiptSubTotal,
    createStructuredSelector({
      vat: Receipt.selectReceiptVAT,
      deliveryCharge: Receipt.selectReceiptDeliveryCharge,
      carryBag: Receipt.selectReceiptCarryBag,
      serviceCharge: Receipt.selectReceiptServiceCharge,
      adminFee: Receipt.selectReceiptAdminFee,
      onlineDiscount: Receipt.selectReceiptOnlineDiscount,
      collectionDiscount: Receipt.selectReceiptCollectionDiscount,
      couponSummary: Receipt.selectReceiptCouponSummary,
      redeemAmount: Receipt.selectReceiptRedeemAmount,
      cashDiscount: Receipt.selectCartDiscounts,
      driverTips: selectDriverTip,
      card_service_fee: selectCardServiceFeeValueForViewOrder,
      total: Receipt.selectReceiptTotal,
      selectedOrderType: selectOrderType,
      orderType: Receipt.selectReceiptOrderType,
    }),
  ],
  (subTotal, bill): readonly BillRow[] =>
    getPriceSummary({ ...bill, subTotal }).map((row) => ({
      row,
      isSubTotal: row === subTotal,
      isFreeDelivery: Boolean(row.isDeliveryCharge) && !isGreaterThanFloatZero(row.value),
    })),
);
