import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getCurrentDayInNumber } from '#/K3VBaseModule/Utils/Formatting';
import { safeArray, safeFloatValue, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { ShownCategory } from '../MenuModels';

type Offers = readonly AdvancedDiscountOffer[];

export const OFFER_SERVICE_TYPE = { DELIVERY: 1, COLLECTION: 2, BOTH: 3 } as const;

const minimumOf = (offer: AdvancedDiscountOffer) => safeFloatValue(offer.min_order);

/** Of offers of one value, lowest minimum first: those that are worth telling. */
function mergeServiceTypes(offers: Offers): Offers {
  const cheapestFor = (type: number) => offers.find((offer) => Number(offer.service_type) === type);
  const delivery = cheapestFor(OFFER_SERVICE_TYPE.DELIVERY);
  const collection = cheapestFor(OFFER_SERVICE_TYPE.COLLECTION);
  const both = cheapestFor(OFFER_SERVICE_TYPE.BOTH);
  const singles = [delivery, collection].filter((offer) => offer !== undefined);

  if (both && singles.every((offer) => minimumOf(both) <= minimumOf(offer))) return [both];
  if (!delivery || !collection) return both ? [...singles, both] : singles;
  return minimumOf(delivery) === minimumOf(collection)
    ? [{ ...delivery, service_type: OFFER_SERVICE_TYPE.BOTH }]
    : singles;
}

/** Offers of equal value as one, where one says it all. Those of no known service type fall out. */
export function filterAdvDiscountFromSameValue(offers: Offers): AdvancedDiscountOffer[] {
  const byValue: Record<string, AdvancedDiscountOffer[]> = Object.create(null);
  for (const offer of [...offers].sort((a, b) => minimumOf(a) - minimumOf(b))) {
    const value = safeFloatValue(offer.value);
    byValue[value] = [...(byValue[value] ?? []), offer];
  }
  return Object.values(byValue).flatMap(mergeServiceTypes);
}

/** The offers that hold today on this platform, the highest first. */
export function filterAdvancedDiscountDataList(offers: Offers | Missing): AdvancedDiscountOffer[] {
  const all = safeArray(offers);
  if (all.length === 0) return [];
  const today = String(getCurrentDayInNumber());
  const otherPlatform = isWeb() ? 'mobile' : 'web';
  const kept = all.filter(
    ({ days, platform }) =>
      safeStringValue(days).includes(today) && platform?.toLowerCase() !== otherPlatform,
  );
  const merged = filterAdvDiscountFromSameValue(kept);
  return (merged.length > 0 ? merged : kept).sort(
    (a, b) => safeFloatValue(b.value) - safeFloatValue(a.value),
  );
}

/** Whether the menu has items of which a second one is free, or half price. */
export function extractOffers(categories: readonly ShownCategory[] | Missing = []) {
  const has = (offer: string) =>
    safeArray(categories).some(({ subcat }) =>
      subcat?.some(({ item }) => item?.some((one) => one.offer === offer)),
    );
  return { hasBOGOF: has('BOGOF'), hasBOGOH: has('BOGOH') };
}
