/*
 * Works out the money shown for a basket: what was saved, what each line costs, and a line's price
 * with its add-ons. Server values may be missing or malformed, so they pass through guards before
 * any sum. Line totals are written into copies, and the incoming basket is left unchanged.
 */
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  boolValue,
  isValidArray,
  isValidElement,
  isValidNumber,
  isValidString,
  safeAbsoluteValue,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { BasketAddOn, BasketLine, BasketRecord, PriceRow } from '../BasketModels';
import { extractBasketCommands } from './instructions';

/**
 * A value that fails either guard counts as 0, which keeps one bad row from spoiling the whole
 * sum.
 */
const amount = (value: unknown) =>
  isValidString(value) && isValidNumber(value) ? Number(value) : 0;

const amountOf = (row: PriceRow | undefined) => amount(row?.value);

function savedOn({ offer, price, menu_price, bogoFree }: BasketLine): number {
  if (!isValidString(price)) return 0;
  const code = offer?.toUpperCase();
  // The free item of a pair has a price of 0, so the saving is its menu price: price '0.00' and
  // menu_price '8.50' save 8.5.
  if (code === 'BOGOF' && amount(price) === 0) return amount(menu_price);
  // Only the line flagged bogoFree counts. It is charged half, so the half saved equals its price:
  // '4.25' saves 4.25.
  return code === 'BOGOH' && boolValue(bogoFree) ? amount(price) : 0;
}

/** What offers, coupon and points save on this basket. */
export function handleCartItemsSavedAmount(basket: BasketRecord | null | undefined): number {
  if (!basket) return 0;
  const { online_discount, collection_discount, coupon, redeem, redeem_amount, item } = basket;
  // Points count only when redeem is set, even if an amount is present.
  const parts = [
    amountOf(online_discount),
    amountOf(collection_discount),
    amountOf(coupon),
    boolValue(redeem) ? amountOf(redeem_amount) : 0,
    ...(item ?? []).map(savedOn),
  ];
  return parts.reduce((sum, part) => sum + part, 0);
}

/**
 * Times missing on both sides are equal, so two absent baskets count as unchanged.
 */
export const checkIsOrderWaitingTimeUpdated = (
  before: BasketRecord | null | undefined,
  after: BasketRecord | null | undefined,
): boolean =>
  before?.order_time?.deliveryTime !== after?.order_time?.deliveryTime ||
  before?.order_time?.preparationTime !== after?.order_time?.preparationTime;

/**
 * A quantity of 2 at '3.50' gives the string '7.00'.
 */
export const withLineTotal = (line: BasketLine): BasketLine => ({
  ...line,
  totalPrice: (safeFloatValue(line.quantity) * safeFloatValue(line.price)).toFixed(2),
});

export const withLineTotals = (lines: readonly BasketLine[]): readonly BasketLine[] =>
  lines.map(withLineTotal);

/** As it is stored, with what each line costs; nothing for a basket without lines. */
export function manipulateBasketResponse(basket: BasketRecord | Missing): BasketRecord | undefined {
  if (!basket?.item?.length) return undefined;
  return extractBasketCommands({ ...basket, item: withLineTotals(basket.item) });
}

/** What a line shows: its price with its add-ons. */
export function addonPriceWithItemPriceSum(
  addOns: readonly BasketAddOn[] | Missing,
  price: LooseNumber | Missing,
  quantity: LooseNumber | Missing,
  isFree = false,
): LooseNumber | Missing {
  // Free wins over everything, add-ons included.
  if (isFree) return 0;
  if (!isValidArray(addOns)) return price;
  // An add-on without a quantity counts once.
  const prices = addOns
    .filter(isValidElement)
    .map((one) => safeAbsoluteValue(one.price) * safeFloatValue(one.quantity ?? 1));
  const ofOne = prices.reduce((sum, one) => sum + one, 0);
  // The quantity multiplies the add-ons only; price is added as it comes. With price 5, add-ons of
  // 2.20 and a quantity of 2, the result is '9.40'.
  return (safeAbsoluteValue(price) + ofOne * safeFloatValue(quantity)).toFixed(2);
}
