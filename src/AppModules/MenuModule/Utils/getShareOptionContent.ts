/*
 * Composes the message for sharing a takeaway, choosing the template by its largest discount and
 * filling in the name and the percentage.
 */
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { largestDiscount } from '#/YumviaApp/TakeawayListModule/Utils/discounts';

const COLLECTION_SERVICE = 2;

/** The words that go before a shared link to the takeaway. */
export function getShareOptionContent(
  name: Text,
  discounts: readonly AdvancedDiscountOffer[] | Missing,
): string {
  const texts = LOCALIZATION_STRINGS;
  const best = largestDiscount(safeArray(discounts));
  const percent = safeFloatValue(best?.value);
  // Any service type but collection gets the delivery wording, a missing one too. That choice
  // matters only when the percentage is above zero; otherwise the generic template replaces it
  // below.
  const withDiscount =
    Number(best?.service_type) === COLLECTION_SERVICE
      ? texts.SHARE_TEMPLATE_DISCOUNT_PICKUP
      : texts.SHARE_TEMPLATE_DISCOUNT_DELIVERY;
  const template = percent > 0 ? withDiscount : texts.SHARE_TEMPLATE_GENERIC;
  return `${texts.formatString(template, name, percent)}\n\n${texts.CHECK_IT_OUT}`;
}
