import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns, type IsNewest } from '#/K3VBaseModule/Store/turns';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { basketLoaderAction } from '../BasketActions';
import {
  selectedDriverTipsItem,
  type updateDriverTips as updateDriverTipsAction,
} from '../BasketCheckoutActions';
import { BasketNetwork } from '../BasketNetwork';
import { selectStoreOfBasket } from '../BasketPaymentSelectors';
import { setUpdateBasketCallStatusAction } from '../BasketResultActions';
import { chipOfTip, offeredPercentages } from '../Utils/chosenTip';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';
import { showTipsUI } from '../Utils/tips';
import { dropForgottenCart } from './dropForgottenCart';
import { orderQueue } from './orderQueue';
import { storeBasket } from './storeBasket';
import { updatePaymentMode } from './updatePaymentMode';

type Tip = ReturnType<typeof updateDriverTipsAction>;

const beginTurn = createTurns();

function* sendTip({ driverTips, paymentMode }: Tip, isNewest: IsNewest) {
  // Of several choices only the last one has to reach the service.
  if (!isNewest()) return;
  const cartID = yield* select(selectBasketID);
  const store = yield* select(selectStoreOfBasket);
  if (!cartID || !showTipsUI(store?.global_tip, yield* select(selectTypeOfBasket))) {
    yield* put(setUpdateBasketCallStatusAction(false));
    return;
  }

  const wholeBasket = yield* select(getParamsForFetchBasket);
  const payment_mode = paymentMode ?? wholeBasket.payment_mode;
  const answer = yield* apiCall(BasketNetwork.makeUpdateBasketCall, {
    cartID,
    basketStoreID: yield* select(selectBasketStoreID),
    data: { ...wholeBasket, payment_mode, driver_tip: isValidString(driverTips) ? driverTips : 0 },
  });
  if ((yield* select(selectBasketID)) !== cartID) return;
  if (answer?.outcome?.toLowerCase() !== 'success') {
    yield* put(setUpdateBasketCallStatusAction(false));
    showFailedPress(LOCALIZATION_STRINGS.WENT_WRONG);
    if (isNewest()) yield* takeBackChoice();
    return;
  }
  if (answer.basket) yield* storeBasket(answer.basket);
  yield* put(basketLoaderAction(false));
  // The wallet may no longer cover the total.
  if (payment_mode !== 'CASH') yield* updatePaymentMode();
}

/** After a failure, the chip is again that of the tip which the basket holds. */
function* takeBackChoice() {
  const state = yield* select();
  const percentages = offeredPercentages(selectS3Response(state)?.driver_tip);
  const chip = chipOfTip(state.basketState.viewBasketResponse?.driver_tip, percentages);
  yield* put(selectedDriverTipsItem(chip?.item, chip?.itemIndex, chip?.customTip));
}

/** Gives the driver's tip to the service, which prices it into the basket. */
export function* updateDriverTips(action: Tip) {
  const isNewest = beginTurn();
  const cartID = yield* select(selectBasketID);
  try {
    yield* orderQueue.inTurn(sendTip, action, isNewest);
  } catch (failure) {
    yield* put(setUpdateBasketCallStatusAction(false));
    if (yield* dropForgottenCart(failure, cartID)) return;
    showFailedPress(failure);
    if (isNewest()) yield* takeBackChoice();
  }
}
