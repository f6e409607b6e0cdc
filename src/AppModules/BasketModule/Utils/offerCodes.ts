/*
 * Makes the tests for offer codes; the offer's case does not matter, and a missing offer fails
 * each test, even that for NONE.
 */
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { BasketConstants } from '../BasketConstants';

const isOffer = (code: string) => (offer: Text) => offer?.toUpperCase() === code;

export const isBOGOFItem = isOffer(BasketConstants.BOGOF);
export const isBOGOHItem = isOffer(BasketConstants.BOGOH);
export const isNoOfferItem = isOffer(BasketConstants.NONE);
export const isBOGOItem = (offer: Text) => isBOGOFItem(offer) || isBOGOHItem(offer);
