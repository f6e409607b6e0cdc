import { BasketConstants } from '#/AppModules/BasketModule/BasketConstants';
import type { PriceRow } from '#/AppModules/BasketModule/BasketModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isEmptyObject } from '#/K3VBaseModule/Utils/Guards';

/** What a gift card takes off a basket or an order, as a discount row; without one it may be empty. */
export const highlightGiftCardValue = (
  bill: { readonly gift_card?: PriceRow | null } | Missing,
): readonly PriceRow[] =>
  isEmptyObject(bill?.gift_card) ? [] : [{ ...bill?.gift_card, type: BasketConstants.DISCOUNT }];
