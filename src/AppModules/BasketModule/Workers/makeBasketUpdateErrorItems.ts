/*
 * Sends a failed change of a line to the service again, in turn with other line changes and basket
 * updates. The entry in networkErrorItems leaves the list once the answer is stored, or when the
 * service says that the line is invalid. After other failures it stays for a later attempt.
 */
import { isApiError } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { networkErrorBasketUpdateAction } from '../BasketActions';
import { BASKET_ERROR_MESSAGE } from '../BasketConstants';
import type { FailedChange } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { deleteNetworkItemsAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';
import { isBOGOItem } from '../Utils/offerCodes';
import { requestInTurn } from './lineChanges';
import { storeBasket } from './storeBasket';

function* sendAgain({ resourceID, action }: FailedChange) {
  // Read when the turn comes, not when the action was sent, as changes ahead in the queue may have
  // altered the list or the cart.
  const { networkErrorItems } = yield* select(selectBasketState);
  const cartID = yield* select(selectBasketID);
  // A later change of the line may have gone through meanwhile.
  const isOpen = networkErrorItems.some((failed) => failed.resourceID === resourceID);
  if (!resourceID || !cartID || !isOpen) return;
  const { item, quantity = 0 } = action;
  try {
    // A BOGO line goes out with quantity 0 whatever the action held; others keep their quantity,
    // or 0 if none was given.
    const answer = yield* apiCall(BasketNetwork.updateQuantity, {
      resourceID,
      cartID,
      quantity: isBOGOItem(item?.offer) ? 0 : quantity,
      getBasket: yield* select(getParamsForFetchBasket),
      item,
    });
    // An answer for a cart that has been replaced meanwhile would overwrite the new one.
    if (!answer?.basket || (yield* select(selectBasketID)) !== cartID) return;
    yield* storeBasket(answer.basket);
    yield* put(deleteNetworkItemsAction(resourceID));
  } catch (failure) {
    reportUnexpected(failure);
    const isGone =
      isApiError(failure) && failure.message === BASKET_ERROR_MESSAGE.INVALID_ORDER_ITEM;
    if (isGone) yield* put(deleteNetworkItemsAction(resourceID));
  }
}

/** A removal that the service didn't get goes out once more; it is kept until it has gone through. */
export function* makeBasketUpdateErrorItems({
  elements,
}: ReturnType<typeof networkErrorBasketUpdateAction>) {
  yield* requestInTurn(sendAgain, elements);
}
