/*
 * Numbers the offers from 1 and gives each a title, a description and a platform, so two offers
 * make six properties, from 'discount1 title' to 'discount2 platform'.
 */
import { advanceDiscountBannerDescription } from '#/AppModules/MenuModule/Utils/offerTexts';
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import { PLATFORM } from '#/K3VBaseModule/Constants/AppConstants';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray, safeStringValue } from '#/K3VBaseModule/Utils/Guards';

/** A takeaway's offers as flat properties of an analytics event. */
export function getAdvancedDiscounts(
  offers: readonly AdvancedDiscountOffer[] | Missing,
  currency: Text,
): Record<string, string | undefined> {
  // flatMap opens one level only: the three pairs of an offer join the list but stay pairs, as
  // Object.fromEntries needs them.
  const properties = safeArray(offers).flatMap((offer, index) => [
    [`discount${index + 1} title`, safeStringValue(offer.value)],
    [`discount${index + 1} description`, advanceDiscountBannerDescription(offer, currency)],
    [
      `discount${index + 1} platform`,
      offer.platform === PLATFORM.MOBILE ? PLATFORM.APP : offer.platform,
    ],
  ]);
  return Object.fromEntries(properties);
}
