import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { applyRedeemAction } from '../BasketCheckoutActions';
import { BasketNetwork } from '../BasketNetwork';
import { viewBasketSuccessAction } from '../BasketResultActions';
import { manipulateBasketResponse } from '../Utils/basketAmounts';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';

/** Pays a part of the basket with loyalty points, or no longer. */
export function* makeRedeemCall({ canRedeem }: ReturnType<typeof applyRedeemAction>) {
  try {
    const cartID = yield* select(selectBasketID);
    if (!cartID) return;
    const { payment_mode } = yield* select(getParamsForFetchBasket);
    const answer = yield* apiCall(BasketNetwork.makeRedeemCall, {
      cartID,
      canRedeem,
      payment_mode,
    });
    if (answer?.basket) yield* put(viewBasketSuccessAction(manipulateBasketResponse(answer)));
    else showFailedPress(LOCALIZATION_STRINGS.WENT_WRONG);
  } catch (failure) {
    showFailedPress(failure);
  }
}
