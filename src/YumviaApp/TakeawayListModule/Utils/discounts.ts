import { filterAdvDiscountFromSameValue } from '#/AppModules/MenuModule/Utils/advancedDiscounts';
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import { PLATFORM } from '#/K3VBaseModule/Constants/AppConstants';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { currencyValue, getCurrentDayInNumber } from '#/K3VBaseModule/Utils/Formatting';
import {
  isNonEmptyString,
  isSameString,
  isValidElement,
  isValidString,
  safeArray,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { TakeawayListItem } from '../TakeawayListModels';
import { orderBy } from './orderBy';

type Discounts = readonly AdvancedDiscountOffer[];

export const largestDiscount = (discounts: Discounts): AdvancedDiscountOffer | undefined =>
  orderBy(discounts, [[({ value }) => safeFloatValue(value), 'desc']])[0];

function validToday(discounts: Discounts): Discounts {
  if (discounts.length === 0) return discounts;
  const today = String(getCurrentDayInNumber());
  const otherPlatform = isWeb() ? PLATFORM.MOBILE : PLATFORM.WEB;
  // The days come as a list or as one text.
  return discounts.filter(
    ({ days, platform }) => String(days).includes(today) && !isSameString(platform, otherPlatform),
  );
}

/** The best of today's discounts, and how many there are. */
export function getMaxAdvaceTakeList(discounts: Discounts | Missing): {
  readonly maxAdvanceDiscountItem?: AdvancedDiscountOffer;
  readonly listCount?: number;
} {
  const valid = validToday(safeArray(discounts));
  if (valid.length === 0) return {};
  const merged = filterAdvDiscountFromSameValue(valid);
  const offered = merged.length > 0 ? merged : valid;
  return { maxAdvanceDiscountItem: largestDiscount(offered), listCount: offered.length };
}

/** In percent: today's best scheduled discount, else the plain one, else 0. */
export function getBestDiscount({ advanced_discounts, discount }: TakeawayListItem): number {
  const { maxAdvanceDiscountItem } = getMaxAdvaceTakeList(advanced_discounts);
  const scheduled = safeFloatValue(maxAdvanceDiscountItem?.value);
  return scheduled > 0 ? scheduled : Math.max(safeFloatValue(discount), 0);
}

export const getDiscountAmount = (value: unknown, texts: Texts): string =>
  texts.formatString(texts.PERCENT, safeFloatValue(value));

/** The discount to show for a takeaway that may give another one through the marketplace. */
export function portalDiscount(takeaway: TakeawayListItem | Missing): LooseNumber | undefined {
  const { portal_discount, setting, discount, gifttype } = takeaway ?? {};
  if (!isValidString(portal_discount) && !setting) return discount;
  const portal = isValidString(portal_discount) ? portal_discount : setting?.discount;
  if (gifttype === 'item') return portal;
  return isValidElement(portal) && isValidElement(discount)
    ? Math.max(safeFloatValue(portal), safeFloatValue(discount))
    : (portal ?? discount);
}

/** From which order value a discount or the free delivery holds. */
export function getMinimumOrderDiscountText(
  isOnlineDiscount: boolean | Missing,
  minimumOrder: unknown,
  currencySymbol: string,
  isFreeDelivery: boolean | Missing,
  texts: Texts = LOCALIZATION_STRINGS,
): string {
  if (!isNonEmptyString(minimumOrder)) return '';
  if (!isValidElement(isOnlineDiscount) || !isValidElement(isFreeDelivery)) return '';
  const amount = currencyValue(minimumOrder, currencySymbol, 2);
  if (isOnlineDiscount) return `${texts.formatString(texts.LABELLED, texts.MIN, amount)} `;
  return `(${isFreeDelivery ? texts.FOR_ORDER_ABOVE : texts.MIN_ORDER} ${amount})`;
}
