import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import type { applyRedeemAction } from '../BasketCheckoutActions';
import { BasketNetwork } from '../BasketNetwork';
import { getPaymentModeForBasket } from '../BasketPaymentSelectors';
import { orderQueue } from './orderQueue';
import { storeBasket } from './storeBasket';

type Redeem = ReturnType<typeof applyRedeemAction>;

function* redeem({ canRedeem }: Redeem) {
  const cartID = yield* select(selectBasketID);
  if (!cartID) return;
  const payment_mode = yield* select(getPaymentModeForBasket);
  const answer = yield* apiCall(BasketNetwork.makeRedeemCall, { cartID, canRedeem, payment_mode });
  if ((yield* select(selectBasketID)) !== cartID) return;
  if (answer?.basket) yield* storeBasket(answer.basket);
  else showFailedPress(LOCALIZATION_STRINGS.WENT_WRONG);
}

/** Pays a part of the basket with loyalty points, or no longer. */
export function* makeRedeemCall(action: Redeem) {
  try {
    yield* orderQueue.inTurn(redeem, action);
  } catch (failure) {
    showFailedPress(failure);
  }
}
