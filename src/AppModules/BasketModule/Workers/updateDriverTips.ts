/*
 * Sends the driver's tip along with the whole basket and stores the priced basket that comes back.
 * The choice is first recorded as unanswered, then goes through the order queue, where a choice
 * that a newer one has overtaken is dropped. When the service refuses or the call fails, the
 * newest choice is taken back. The isNewest function made at the start goes down to each step, so
 * that an older run leaves the newer one's state alone.
 */
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns, type IsNewest } from '#/K3VBaseModule/Store/turns';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { basketLoaderAction } from '../BasketActions';
import type { updateDriverTips as updateDriverTipsAction } from '../BasketCheckoutActions';
import { selectStoreOfBasket } from '../BasketPaymentSelectors';
import { setUnansweredAction, setUpdateBasketCallStatusAction } from '../BasketResultActions';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';
import { selectGiftCardBlock } from '../Utils/selectGiftCardBlock';
import { showTipsUI } from '../Utils/tips';
import { dropForgottenCart } from './dropForgottenCart';
import { orderQueue } from './orderQueue';
import { storeBasket } from './storeBasket';
import { takeBackTip } from './takeBackRows';
import { tellCart } from './tellCart';
import { updatePaymentMode } from './updatePaymentMode';

type Tip = ReturnType<typeof updateDriverTipsAction>;

/**
 * What isValidString turns down goes out as the number 0, so no tip is sent as an amount too.
 */
const sentTip = ({ driverTips }: Tip) => (isValidString(driverTips) ? driverTips : 0);

/**
 * Shared by all runs, which is how one run learns that another has begun since.
 */
const beginTurn = createTurns();

function* sendTip(action: Tip, isNewest: IsNewest) {
  // Of several choices only the last one has to reach the service.
  if (!isNewest()) return;
  // Read when the turn comes, since the cart may have changed during the wait.
  const cartID = yield* select(selectBasketID);
  const store = yield* select(selectStoreOfBasket);
  if (!cartID || !showTipsUI(store?.global_tip, yield* select(selectTypeOfBasket))) {
    yield* put(setUpdateBasketCallStatusAction(false));
    return;
  }

  const wholeBasket = yield* select(getParamsForFetchBasket);
  // A payment mode that comes with the tip wins over the basket's own.
  const payment_mode = action.paymentMode ?? wholeBasket.payment_mode;
  const answer = yield* tellCart({
    cartID,
    basketStoreID: yield* select(selectStoreIdOfCart),
    data: { ...wholeBasket, payment_mode, driver_tip: sentTip(action) },
    gift_card: yield* select(selectGiftCardBlock),
  });
  // The user may have another cart by now, and this answer must not overwrite it.
  if ((yield* select(selectBasketID)) !== cartID) return;
  if (answer?.outcome?.toLowerCase() !== 'success') {
    yield* put(setUpdateBasketCallStatusAction(false));
    showFailedPress(LOCALIZATION_STRINGS.WENT_WRONG);
    if (isNewest()) yield* takeBackTip();
    return;
  }
  if (answer.basket) yield* storeBasket(answer.basket);
  yield* put(basketLoaderAction(false));
  // The wallet may no longer cover the total.
  if (payment_mode !== 'CASH') yield* updatePaymentMode();
}

function* giveTip(action: Tip, isNewest: IsNewest) {
  // Taken before the wait, so that a failure is matched with the cart of that time.
  const cartID = yield* select(selectBasketID);
  try {
    yield* orderQueue.inTurn(sendTip, action, isNewest);
  } catch (failure) {
    yield* put(setUpdateBasketCallStatusAction(false));
    // A cart that was dropped here needs no further message, and its tip no taking back.
    if (yield* dropForgottenCart(failure, cartID)) return;
    showFailedPress(failure);
    if (isNewest()) yield* takeBackTip();
  }
}

/** Gives the driver's tip to the service, which prices it into the basket. */
export function* updateDriverTips(action: Tip) {
  const isNewest = beginTurn();
  yield* put(setUnansweredAction({ tip: sentTip(action) }));
  yield* giveTip(action, isNewest);
  // An older run that ends late must not clear the tip a newer one is waiting for.
  if (isNewest()) yield* put(setUnansweredAction({ tip: undefined }));
}
