import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { isApiError, isRefused } from '#/K3VBaseModule/Network/ApiErrors';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';
import { ADD_BUTTON_CONSTANT, BASKET_ERROR_MESSAGE } from '../BasketConstants';
import { networkErrorAction } from '../BasketResultActions';
import { selectBasketViewResponse, selectCartItems } from '../BasketSelectors';
import type { LineChange, LineRequest } from '../Utils/chooseLineRequest';
import { dropForgottenCart } from './dropForgottenCart';
import { followEmptied } from './followEmptied';
import { isMoreToCome } from './lineChanges';
import { makeGetGroupOrderStatus } from './makeGetGroupOrderStatus';
import { makeViewBasketCall } from './makeViewBasketCall';
import { navigateToMenu } from './navigateToMenu';

const { INVALID_CART, INVALID_ITEM, EXCLUDE_FREE, INVALID_ORDER_ITEM } = BASKET_ERROR_MESSAGE;

/** The change that has failed was perhaps all that kept an emptied basket open. */
function* readAgain() {
  yield* makeViewBasketCall();
  if (!isMoreToCome() && !(yield* select(selectBasketViewResponse))) yield* followEmptied();
}

/** Says what went wrong, and drops what the service no longer knows. */
export function* followFailedChange(change: LineChange, { lineId }: LineRequest, failure: unknown) {
  switch (isApiError(failure) ? failure.message : undefined) {
    case INVALID_CART:
      yield* dropForgottenCart(failure, yield* select(selectBasketID));
      return;
    case INVALID_ORDER_ITEM:
      // Another device may have taken the line off.
      yield* readAgain();
      return;
    case INVALID_ITEM:
    case EXCLUDE_FREE: {
      showFailedPress(LOCALIZATION_STRINGS.INVALID_ITEM);
      const entries = yield* select(selectCartItems);
      const isOnlyOne = entries?.length === 1 && entries[0]?.id === change.id;
      // A group goes on: it may hold more than the app knows of.
      if (isOnlyOne && !(yield* select(selectGroupOrdering))) {
        yield* put(resetBasket());
        yield* navigateToMenu();
      } else if (lineId) {
        yield* readAgain();
      }
      return;
    }
    default:
      showFailedPress(failure);
      // Another device may have closed it.
      if (isRefused(failure) && (yield* select(selectGroupOrdering)))
        yield* makeGetGroupOrderStatus();
  }
  const isRemoval = change.quantityType === ADD_BUTTON_CONSTANT.MINUS;
  if (isRemoval && !change.isFromItemCommentsSubmit)
    yield* put(networkErrorAction({ action: change, resourceID: lineId, id: change.id }));
}
