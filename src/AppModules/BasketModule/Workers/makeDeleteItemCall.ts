import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage, showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';
import type { deleteItemAction } from '../BasketLineActions';
import type { BasketLine } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { deleteItemSuccessAction, viewBasketSuccessAction } from '../BasketResultActions';
import { selectStoreIDFromCartItems } from '../BasketSelectors';
import { manipulateBasketResponse } from '../Utils/basketAmounts';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';
import { changeInTurn } from './lineChanges';
import { navigateToMenu } from './navigateToMenu';

/** Takes a line out of the basket; runs in the turn of its change. */
export function* deleteLine(line: BasketLine) {
  const cartID = yield* select(selectBasketID);
  if (!cartID || !line.id) return;
  try {
    const answer = yield* apiCall(BasketNetwork.makeDeleteItem, {
      id: line.id,
      cartID,
      getBasket: yield* select(getParamsForFetchBasket),
      storeID: yield* select(selectStoreIDFromCartItems),
    });
    if (!answer?.basket || (yield* select(selectBasketID)) !== cartID) return;
    if (answer.basket.data?.length === 0) {
      yield* navigateToMenu();
      showErrorMessage(LOCALIZATION_STRINGS.APP_CLEAR_BASKET);
      yield* put(resetBasket(true));
      return;
    }
    yield* put(viewBasketSuccessAction(manipulateBasketResponse(answer)));
    yield* put(deleteItemSuccessAction(line));
  } catch (failure) {
    showFailedPress(failure);
  }
}

export function* makeDeleteItemCall({ item }: ReturnType<typeof deleteItemAction>) {
  yield* changeInTurn(deleteLine, item);
}
