import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import {
  boolValue,
  isValidDateString,
  isValidElement,
  safeFloatValueWithoutDecimal,
} from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { OFFER_SERVICE_TYPE } from './advancedDiscounts';

// A condition that doesn't apply gives the empty text.

export function advanceDiscountBannerDescription(
  offer: AdvancedDiscountOffer | Missing,
  currency: string | Missing,
): string {
  if (!offer) return '';
  const minimum = safeFloatValueWithoutDecimal(offer.min_order);
  const condition =
    minimum > 0 && currency
      ? texts.formatString(texts.ADVANCE_DISCOUNT_ABOVE_VALUE, `${currency}${minimum}`)
      : '';
  return texts.formatString(texts.ADVANCE_DISCOUNT, condition).trim();
}

export function advanceServiceTypeDescription(serviceType: LooseNumber | Missing): string {
  if (!isValidElement(serviceType)) return '';
  if (Number(serviceType) === OFFER_SERVICE_TYPE.DELIVERY) return texts.ON_DELIVERY_ORDERS_ONLY;
  if (Number(serviceType) === OFFER_SERVICE_TYPE.COLLECTION) return texts.ON_PICKUP_ORDERS_ONLY;
  return texts.ON_BOTH_DELIVERY_AND_PICKUP_ORDERS;
}

export function getMaxDiscountText(maximum: LooseNumber | Missing, currency: string | Missing) {
  const amount = safeFloatValueWithoutDecimal(maximum);
  return amount > 0 && currency ? texts.formatString(texts.MAX_DISCOUNT, currency, amount) : '';
}

export function getFirstTimeUserText(isForFirstOrder: unknown, isSignedIn: boolean): string {
  if (!boolValue(isForFirstOrder)) return '';
  return isSignedIn ? texts.OFFER_FIRST_ORDER : texts.OFFER_FIRST_ORDER_SIGN_IN;
}

export function getPlatformApplicability(platform: string | Missing): string {
  const where = platform?.toLowerCase();
  if (where === 'mobile') return texts.OFFER_APP_ONLY;
  return where === 'web' ? texts.OFFER_WEB_ONLY : '';
}

export function getOfferValidityText(endDate: string | Missing): string {
  const lastDay = readTime(endDate, DATE_FORMAT.YYYY_MM_DD, 'UTC');
  if (!isValidDateString(endDate) || !lastDay.isValid()) return '';
  const date = texts.formatDate(lastDay, DATE_FORMAT.DD_MMM_YYYY);
  return texts.formatString(texts.OFFER_VALID_UNTIL, date);
}
