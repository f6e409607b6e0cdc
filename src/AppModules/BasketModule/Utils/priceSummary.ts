/*
 * Turns the separate amounts of a basket into the rows of a bill and labels its total. Each amount
 * is kept or dropped by its value, discounts get a common type by which they can be told from
 * charges, and delivery depends on the order type too. The inputs are not changed: altered rows
 * are copies. Helpers for a delivery that costs nothing stand beside this.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import {
  isGreaterThanFloatZero,
  isSameString,
  isValidElement,
  safeArray,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import { BasketConstants } from '../BasketConstants';
import type { PriceRow, TotalRow } from '../BasketModels';
import { isDeliveryOrder } from './isDelivery';

type Row = PriceRow | Missing;

interface Bill {
  readonly subTotal?: Row;
  readonly vat?: Row;
  readonly deliveryCharge?: Row;
  readonly carryBag?: Row;
  readonly serviceCharge?: Row;
  readonly adminFee?: Row;
  readonly surcharge?: Row;
  readonly onlineDiscount?: Row;
  readonly collectionDiscount?: Row;
  readonly couponSummary?: Row;
  readonly redeemAmount?: Row;
  readonly cashDiscount?: readonly PriceRow[] | null;
  readonly driverTips?: Row;
  readonly card_service_fee?: Row;
  readonly total?: Row;
  readonly selectedOrderType?: Text;
  readonly orderType?: Text;
}

/** "Vat (incl.)" is "VAT (incl.)". */
export const taxTypeToUpperCase = <Label extends Text>(label: Label): Label | string =>
  label?.replace(/gst|vat/gi, (tax) => tax.toUpperCase()) ?? label;

/**
 * It also narrows the type, so the rows that pass the filters are known to exist.
 */
const isCharged = (row: Row): row is PriceRow => isGreaterThanFloatZero(row?.value);

const DISCOUNTS: readonly Text[] = [BasketConstants.DISCOUNT, BasketConstants.CASH_DISCOUNT];

/** Whether a row of this type comes off the total. */
export const isDiscount = (type: Text): boolean => DISCOUNTS.includes(type);

/**
 * The type is set last and so replaces whatever type the row came with.
 */
const asDiscount = (row: PriceRow): PriceRow => ({ ...row, type: BasketConstants.DISCOUNT });

/** The rows between the lines and the total, in the order in which a bill shows them. */
export function getPriceSummary(bill: Bill): readonly PriceRow[] {
  const { subTotal, vat, deliveryCharge, selectedOrderType, orderType, total } = bill;
  const { onlineDiscount, collectionDiscount, couponSummary, redeemAmount } = bill;
  // A delivery charge only needs a value, not one above zero, so that a free delivery still gets
  // its row.
  const isDelivered =
    isValidElement(deliveryCharge?.value) && isDeliveryOrder(selectedOrderType, orderType);

  // The order of these entries is the order on the bill. Cash discounts are not filtered by
  // amount, so one of 0.00 is shown as well.
  const rows = [
    ...(subTotal ? [subTotal] : []),
    ...(isCharged(vat) ? [{ ...vat, label: taxTypeToUpperCase(vat.label) }] : []),
    ...(isDelivered ? [{ ...deliveryCharge, isDeliveryCharge: true }] : []),
    ...[bill.carryBag, bill.serviceCharge, bill.adminFee, bill.surcharge].filter(isCharged),
    ...[onlineDiscount, collectionDiscount, couponSummary, redeemAmount]
      .filter(isCharged)
      .map(asDiscount),
    ...safeArray(bill.cashDiscount).map(asDiscount),
    ...[bill.driverTips, bill.card_service_fee].filter(isCharged),
  ];
  // A lone subtotal of 10.00 under a total of 10.00 says nothing new and is left out; with a total
  // of 9.00 it stays. They are compared as numbers, so "10.00" equals 10.
  const repeatsTotal =
    rows.length === 1 && safeFloatValue(subTotal?.value) === safeFloatValue(total?.value);
  return repeatsTotal ? [] : rows;
}

/** Names the tax that the prices include. */
export function labelledTotal(total: TotalRow | Missing) {
  // Without a total there is nothing to label, and the caller gets undefined.
  if (!total) return undefined;
  const texts = LOCALIZATION_STRINGS;
  const tax = taxTypeToUpperCase(total.tax_type);
  // A total that names no tax gets null here, not a sentence with a gap in it.
  const taxIncluded = tax ? texts.formatString(texts.TAX_INCLUDED, tax) : null;
  return { ...total, label: texts.TOTAL, taxIncluded };
}

/** Whether the row tells that delivery costs nothing. */
export const toCheckIsDeliveryCharge = (row: PriceRow): boolean =>
  isSameString(row.label, LOCALIZATION_STRINGS.DELIVERY_CHARGE) && !isCharged(row);

/**
 * Each word of the label gets a capital, so "delivery charge" becomes "Delivery Charge". The value
 * of 0 goes with a message that says it is free.
 */
export const constructDeliveryChargeObject = (): PriceRow => ({
  label: LOCALIZATION_STRINGS.DELIVERY_CHARGE.split(' ').map(firstLetterCapital).join(' '),
  value: 0,
  message: LOCALIZATION_STRINGS.FREE,
});
