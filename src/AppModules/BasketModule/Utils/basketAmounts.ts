import { isArrayNonEmpty, isValidNumber, isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { BasketLine, BasketRecord, OrderChangeAnswer, PriceRow } from '../BasketModels';

const amount = (value: unknown) =>
  isValidString(value) && isValidNumber(value) ? Number(value) : 0;

const amountOf = (row: PriceRow | undefined) => amount(row?.value);

function savedOn({ offer, price, menu_price, bogoFree }: BasketLine): number {
  if (!isValidString(price)) return 0;
  const code = offer?.toUpperCase();
  if (code === 'BOGOF' && amount(price) === 0) return amount(menu_price);
  return code === 'BOGOH' && bogoFree ? amount(price) : 0;
}

/** What offers, coupon and points save on this basket. */
export function handleCartItemsSavedAmount(basket: BasketRecord | null | undefined): number {
  if (!basket) return 0;
  const { online_discount, collection_discount, coupon, redeem, redeem_amount, item } = basket;
  const parts = [
    amountOf(online_discount),
    amountOf(collection_discount),
    amountOf(coupon),
    redeem ? amountOf(redeem_amount) : 0,
    ...(item ?? []).map(savedOn),
  ];
  return parts.reduce((sum, part) => sum + part, 0);
}

export const checkIsOrderWaitingTimeUpdated = (
  before: BasketRecord | null | undefined,
  after: BasketRecord | null | undefined,
): boolean =>
  before?.order_time?.deliveryTime !== after?.order_time?.deliveryTime ||
  before?.order_time?.preparationTime !== after?.order_time?.preparationTime;

export function getMissingItemStatus(answer: OrderChangeAnswer | null | undefined): string | null {
  if (!answer?.added_items) return null;
  if (!isArrayNonEmpty(answer.added_items)) return 'all_items_missing';
  return isArrayNonEmpty(answer.missing_items) ? 'some_items_missing' : null;
}
