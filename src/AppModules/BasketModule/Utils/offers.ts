/*
 * Finds the basket items whose offer still lacks a partner and picks the text that tells of it.
 * Entries of an odd quantity are gathered by offer code, and each group is dropped if its members
 * can pair with each other. The resulting list can be handed straight to the message lookup, which
 * also takes a single item.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isArrayNonEmpty, safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { BasketConstants } from '../BasketConstants';
import type { CartEntry } from '../BasketModels';

const { BOGOF, BOGOH } = BasketConstants;

/** An item in the basket that still lacks the partner of its offer. */
export interface OfferStatus {
  readonly isBOGOF?: boolean;
  readonly isBOGOH?: boolean;
  readonly offer?: Text;
  readonly subcat?: LooseNumber | null;
}

/** What a basket or an item tells of its offer. */
export function getOfferMessage(
  offers: readonly OfferStatus[] | { readonly offer?: Text } | Missing,
  isForPopup = false,
  isApplied = false,
  texts: Texts = LOCALIZATION_STRINGS,
): string {
  // A list is told from a single item by its find method, and its first marked entry decides the
  // text.
  const shown =
    offers && 'find' in offers ? offers.find((one) => one.isBOGOF || one.isBOGOH) : offers;
  switch (shown?.offer) {
    case BOGOF:
      // The popup's text wins even when the offer has been applied already.
      if (isForPopup) return texts.BOGOF_TEXT_ON_POPUP;
      return isApplied ? texts.BOGOF_APPLIED_TEXT : texts.BOGOF_CONTENT;
    case BOGOH:
      if (isForPopup) return texts.BOGOH_TEXT_ON_POPUP;
      return isApplied ? texts.BOGOH_APPLIED_TEXT : texts.BOGOH_CONTENT;
    default:
      return '';
  }
}

/** Odd ones pair with each other: over the whole menu, or within one subcategory. */
function lackingPartners(lacking: readonly OfferStatus[], pairsAcrossMenu: boolean) {
  // Items without a subcategory all count as being in the same place.
  const isOnePlace = new Set(lacking.map(({ subcat }) => subcat)).size === 1;
  const allPair = lacking.length % 2 === 0 && (pairsAcrossMenu || isOnePlace);
  // It is all or nothing: of three odd ones over the whole menu, all three are returned, since any
  // of them may be the one left over.
  return allPair ? [] : lacking;
}

export function getBOGOFStatus(
  cartItems: readonly CartEntry[] | Missing,
  bogofType: Text,
): readonly OfferStatus[] | null {
  // An even quantity pairs within its own entry; a quantity of 3 leaves one over and keeps the
  // item once.
  const oddOnes = safeArray(cartItems).flatMap(({ item, quantity }) =>
    item && safeIntValue(quantity) % 2 === 1 ? [item] : [],
  );
  // The codes are handled apart, so a BOGOF item never partners a BOGOH one.
  const lacking = [BOGOF, BOGOH].flatMap((code) => {
    const mark = code === BOGOF ? { isBOGOF: true } : { isBOGOH: true };
    const ofCode = oddOnes.filter(({ offer }) => offer === code);
    return lackingPartners(
      ofCode.map(({ offer, subcat }) => ({ ...mark, offer, subcat })),
      bogofType === 'FULL',
    );
  });
  return isArrayNonEmpty(lacking) ? lacking : null;
}
