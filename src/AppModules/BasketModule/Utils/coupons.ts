import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  boolValue,
  isArrayNonEmpty,
  isGreaterThanFloatZero,
  isValidElement,
  isValidString,
  safeArray,
  safeFloatValue,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { BasketConstants } from '../BasketConstants';
import type { BasketAddOn, BasketLine, BasketRecord, FreeItem, GiftItem } from '../BasketModels';
import { constructItemWithParse } from './constructItemWithParse';
import { tellWhatEnded } from './tellWhatEnded';

const { AMOUNT, BOGOF, BOGOH, PERCENT } = BasketConstants;

export function getCouponType(label: Text): typeof PERCENT | typeof AMOUNT | null {
  if (!isValidString(label)) return null;
  return label.includes('%') ? PERCENT : AMOUNT;
}

interface CouponEvent {
  readonly coupon?: Text;
  readonly storeId?: LooseNumber | null;
  readonly coupon_value?: LooseNumber | null;
  readonly coupon_label?: Text;
  readonly message?: Text;
  readonly type?: Text;
}

/** Tells analytics that a coupon was applied, removed or refused. */
export function logCouponStatus(event: string, details: CouponEvent): void {
  const { coupon, storeId, coupon_value, coupon_label, message, type } = details;
  const known = Object.entries({
    coupon_code: coupon,
    coupon_value,
    discount_type: getCouponType(coupon_label),
    message,
    type,
  }).filter(([, value]) => isValidString(value));
  trackEvent(event, { store_id: storeId, ...Object.fromEntries(known) });
}

/**
 * An empty text says that the coupon fell away. Where the code is missing, the row on the bill tells, and
 * nothing does once the basket is empty.
 */
export const isWithoutCoupon = ({ coupon_code: code, coupon, item }: BasketRecord): boolean =>
  code === '' || (!code && !coupon && isArrayNonEmpty(item));

export const tellOfLostCoupon = (code: string) =>
  tellWhatEnded(LOCALIZATION_STRINGS.formatString(LOCALIZATION_STRINGS.COUPON_TAKEN_OFF, code));

export const getCouponSavingText = (
  isApplied: boolean | Missing,
  amount: LooseNumber | Missing,
  currency: Text,
  texts: Texts,
): string =>
  isApplied && isGreaterThanFloatZero(amount)
    ? texts.formatString(
        texts.INCLUDING_COUPON,
        `${isValidString(currency) ? currency : ''}${amount}`,
      )
    : '';

/** A line that doesn't say so takes part. */
export const isLeftOutByCoupon = ({ coupon_allowed }: BasketLine): boolean =>
  isValidElement(coupon_allowed) && !boolValue(coupon_allowed);

export const containsItemWithCouponNotApplied = (lines: readonly BasketLine[] | Missing): boolean =>
  safeArray(lines).some(isLeftOutByCoupon);

/** How many the basket holds; an item's key is its id, that of its add-on "12-34". */
type CombinedItems = Readonly<
  Record<string, ((BasketLine | BasketAddOn) & { readonly combinedQty: number }) | undefined>
>;

/** The free or half-priced partner of a pair. */
const isPartner = ({ offer, price, menu_price }: BasketLine) =>
  (offer === BOGOF || offer === BOGOH) && safeFloatValue(price) !== safeFloatValue(menu_price);

/** What may count as a dish that a coupon gives away. */
export function constructCombinedBasketItemForCoupon(
  lines: readonly BasketLine[] | Missing,
): CombinedItems {
  const combined: Record<string, (BasketLine | BasketAddOn) & { readonly combinedQty: number }> =
    {};
  for (const line of safeArray(lines).filter((one) => !isPartner(one))) {
    const count = (key: string, record: BasketLine | BasketAddOn) => {
      const combinedQty = (combined[key]?.combinedQty ?? 0) + safeIntValue(line.quantity);
      combined[key] = { ...(combined[key] ?? record), combinedQty };
    };
    count(String(line.item_id), line);
    for (const addOn of safeArray(line.addons))
      count(`${line.item_id}-${addOn.item_addon_id}`, addOn);
  }
  return combined;
}

/** The dishes that a coupon gives away, as the list of free items shows them. */
export const constructFreeCouponItems = (freeItems: readonly FreeItem[] | Missing): GiftItem[] =>
  safeArray(freeItems).map(({ item, ...rest }) => ({
    ...rest,
    ...item,
    next_moves: safeArray(constructItemWithParse(rest.addons).next_moves).filter(
      (group) => typeof group === 'number' || typeof group === 'string',
    ),
  }));

/** The add-on that a free dish comes with. */
export const freeAddOnId = ({ addons }: Pick<FreeItem, 'addons'>): unknown => {
  const chosen = constructItemWithParse(addons).addons;
  return valueAt(Array.isArray(chosen) ? chosen[0] : undefined, ['addon_id']);
};

/** How many of a free dish, with its add-on, the lines hold. */
export function countTaken(
  { item_id, addons }: Pick<GiftItem, 'item_id' | 'addons'>,
  held: CombinedItems,
): number {
  const addOnId = freeAddOnId({ addons });
  const key = isValidElement(addOnId) ? `${item_id}-${addOnId}` : String(item_id);
  return held[key]?.combinedQty ?? 0;
}

/** The coupon gives away something that isn't in the basket, or not as often as it could be. */
export function canShowFreeItemBanner(
  freeItems: readonly FreeItem[] | Missing,
  lines: readonly BasketLine[] | Missing,
): boolean {
  const held = constructCombinedBasketItemForCoupon(lines);
  return safeArray(freeItems).some(
    ({ item, addons }) =>
      countTaken({ item_id: item?.item_id, addons }, held) < safeIntValue(item?.quantity),
  );
}
