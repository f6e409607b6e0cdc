import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import {
  selectGroupParticipant,
  selectStoreIdOfCart,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { deleteItemAction } from '../BasketLineActions';
import type { BasketLine } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { deleteItemSuccessAction } from '../BasketResultActions';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';
import { dropForgottenCart } from './dropForgottenCart';
import { leaveEmptiedBasket } from './leaveEmptiedBasket';
import { requestInTurn } from './lineChanges';
import { storeBasket } from './storeBasket';

/** Takes a line out of the basket; runs in the turn of its change. */
export function* deleteLine(line: BasketLine) {
  const cartID = yield* select(selectBasketID);
  if (!cartID || !line.id) return;
  try {
    const answer = yield* apiCall(BasketNetwork.makeDeleteItem, {
      id: line.id,
      cartID,
      getBasket: yield* select(getParamsForFetchBasket),
      storeID: yield* select(selectStoreIdOfCart),
    });
    if (!answer?.basket || (yield* select(selectBasketID)) !== cartID) return;
    if (answer.basket.data?.length === 0 && !(yield* select(selectGroupParticipant))) {
      yield* leaveEmptiedBasket();
      return;
    }
    yield* storeBasket(answer.basket);
    yield* put(deleteItemSuccessAction(line));
  } catch (failure) {
    if (!(yield* dropForgottenCart(failure, cartID))) showFailedPress(failure);
  }
}

export function* makeDeleteItemCall({ item }: ReturnType<typeof deleteItemAction>) {
  yield* requestInTurn(deleteLine, item);
}
