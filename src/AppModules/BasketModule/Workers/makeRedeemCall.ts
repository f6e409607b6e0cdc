import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { applyRedeemAction } from '../BasketCheckoutActions';
import { BasketNetwork } from '../BasketNetwork';
import { getPaymentModeForBasket } from '../BasketPaymentSelectors';
import { setUnansweredAction } from '../BasketResultActions';
import { selectGiftCardBlock } from '../Utils/selectGiftCardBlock';
import { followRedeem, redeemQueue, tellOfRefusedPoints } from './followRedeem';
import { orderQueue } from './orderQueue';
import { storeBasket } from './storeBasket';
import { updatePaymentMode } from './updatePaymentMode';

type Redeem = ReturnType<typeof applyRedeemAction>;

function* redeem({ canRedeem }: Redeem) {
  const cartID = yield* select(selectBasketID);
  if (!cartID) return;
  const payment_mode = yield* select(getPaymentModeForBasket);
  const answer = yield* apiCall(BasketNetwork.makeRedeemCall, {
    cartID,
    canRedeem,
    payment_mode,
    gift_card: yield* select(selectGiftCardBlock),
  });
  if ((yield* select(selectBasketID)) !== cartID) return;
  if (!answer?.basket) throw unreadableAnswer();
  yield* storeBasket(answer.basket);
  if (canRedeem) tellOfRefusedPoints(answer.basket);
  // The wallet may cover the new total, or no longer.
  yield* updatePaymentMode();
}

/** Pays a part of the basket with loyalty points, or no longer. */
export function* makeRedeemCall(action: Redeem) {
  yield* put(setUnansweredAction({ redeem: action.canRedeem }));
  try {
    yield* redeemQueue.inTurn(() => orderQueue.inTurn(redeem, action));
  } catch (failure) {
    showFailedPress(failure);
  }
  if (!redeemQueue.isBusy()) yield* put(setUnansweredAction({ redeem: undefined }));
  yield* followRedeem();
}
