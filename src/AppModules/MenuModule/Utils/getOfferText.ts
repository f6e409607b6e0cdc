/*
 * Gives the label of an offer code in the texts passed in, or in the app's own by default; null
 * when the code is neither of the two known offers.
 */
import { isBOGOFItem, isBOGOHItem } from '#/AppModules/BasketModule/Utils/offerCodes';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';

export function getOfferText(offer: Text, texts: Texts = LOCALIZATION_STRINGS): string | null {
  if (isBOGOFItem(offer)) return texts.BOGOF;
  return isBOGOHItem(offer) ? texts.BOGOH : null;
}
