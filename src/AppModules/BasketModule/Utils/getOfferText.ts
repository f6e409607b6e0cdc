/*
 * Gives the localised name of an offer, or null when its code is neither of the two kinds.
 */
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { isBOGOFItem, isBOGOHItem } from './offerCodes';

export function getOfferText(offer: Text): string | null {
  if (isBOGOFItem(offer)) return texts.BOGOF;
  return isBOGOHItem(offer) ? texts.BOGOH : null;
}
