import type { RootState } from '#/App/rootReducer';
import { showGiftCardRedeem } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import type { GiftCardBlock } from '../BasketUpdateModels';

/** A selector: the gift card that helps to pay, under the name by which its service knows it. */
export function selectGiftCardBlock(state: RootState): GiftCardBlock {
  const { giftCardCode, cardCode, cardRefId, amount, giftCardServiceProvider } =
    state.giftCardstate;
  if (!giftCardCode || !showGiftCardRedeem(state)) return {};
  return {
    ...(cardCode ? { cardCode: cardRefId } : { cardRefId }),
    amount,
    giftCardServiceProvider,
  };
}
