/*
 * Turns discount records and the menu into offers that are ready to be shown as text. listOffers
 * picks the discounts that hold today, has discountOffer word each of them, and adds at most one
 * entry for each of the two kinds of item offer. The currency, the texts and whether the reader is
 * signed in are passed in with the reader.
 */
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import type { ShownCategory } from '../../MenuModels';
import { extractOffers, filterAdvancedDiscountDataList } from '../../Utils/advancedDiscounts';
import { getApplicableDays } from '../../Utils/menuTexts';
import {
  advanceDiscountBannerDescription,
  advanceServiceTypeDescription,
  getFirstTimeUserText,
  getMaxDiscountText,
  getOfferValidityText,
  getPlatformApplicability,
} from '../../Utils/offerTexts';

export interface ShownOffer {
  readonly title: string;
  readonly description: string;
  readonly conditions: readonly string[];
}

interface Reader {
  readonly currency: string;
  readonly isSignedIn: boolean;
  readonly texts: Texts;
}

function discountOffer(offer: AdvancedDiscountOffer, reader: Reader): ShownOffer {
  const { currency, isSignedIn, texts } = reader;
  // The order here is the order in which they are shown. An entry that has nothing to say is
  // dropped by the filter below, so the list can be shorter than six.
  const conditions = [
    advanceServiceTypeDescription(offer.service_type),
    getMaxDiscountText(offer.maximum_discount_value, currency),
    getFirstTimeUserText(offer.first_time_user, isSignedIn),
    getApplicableDays(safeStringValue(offer.days), offer.start_time, offer.end_time),
    getPlatformApplicability(offer.platform),
    getOfferValidityText(offer.end_date),
  ];
  // A value of 20.00 becomes the figure 20 and, with the English texts, the title GET 20% OFF.
  return {
    title: texts.formatString(texts.GET_VALUE_OFFER, plainFigure(offer.value)).toUpperCase(),
    description: advanceDiscountBannerDescription(offer, currency),
    conditions: conditions.filter(isValidString),
  };
}

interface Sources {
  readonly ofMenu: readonly AdvancedDiscountOffer[] | Missing;
  /** Serve where the menu has none for today. */
  readonly ofStore: readonly AdvancedDiscountOffer[] | Missing;
  readonly menu: readonly ShownCategory[] | Missing;
}

/** Today's discounts, the highest first, and then what the menu's items themselves offer. */
export function listOffers({ ofMenu, ofStore, menu }: Sources, reader: Reader): ShownOffer[] {
  const { texts } = reader;
  const today = filterAdvancedDiscountDataList(ofMenu);
  // The store's discounts are a substitute and are not merged in. What counts is the list after
  // filtering: a menu whose only discount is for another platform falls back to the store's.
  const discounts = today.length > 0 ? today : filterAdvancedDiscountDataList(ofStore);
  const { hasBOGOF, hasBOGOH } = extractOffers(menu);
  // Item offers carry no conditions, only the hint to look at the items.
  const item = (title: string) => ({ title, description: texts.ON_SELECT_ITEMS, conditions: [] });
  return [
    ...discounts.map((offer) => discountOffer(offer, reader)),
    ...(hasBOGOF ? [item(texts.BOGOF)] : []),
    ...(hasBOGOH ? [item(texts.BOGOH)] : []),
  ];
}
