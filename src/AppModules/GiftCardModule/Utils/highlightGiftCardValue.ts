import { BasketConstants } from '#/AppModules/BasketModule/BasketConstants';
import type { PriceRow } from '#/AppModules/BasketModule/BasketModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';

/** What a gift card takes off a basket or an order, as a discount row. */
export const highlightGiftCardValue = (
  bill: { readonly gift_card?: PriceRow | null } | Missing,
): readonly PriceRow[] =>
  bill?.gift_card ? [{ ...bill.gift_card, type: BasketConstants.DISCOUNT }] : [];
