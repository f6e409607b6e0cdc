import type { ActionOf } from '#/App/allActions';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { BASKET_TYPE } from '../BasketActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import { selectStoreOfBasket } from '../BasketPaymentSelectors';
import { selectMissingItemArray } from '../BasketSelectors';
import { backToMenuOnbasketReset } from '../Utils/backToMenuOnbasketReset';
import { makeUpdateBasketCall } from './makeUpdateBasketCall';
import { removeLinesInBulk } from './removeLinesInBulk';
import { updateBasketOnSchedule } from './updateBasketOnSchedule';

/** Goes on with what the takeaway still has. */
export function* proceedWithoutMissingItem({
  basketStoreID,
}: ActionOf<typeof BASKET_TYPE.PROCEED_WITHOUT_MISSING_ITEM_BASKET>) {
  const lines = yield* select(selectMissingItemArray);
  const cartID = yield* select(selectBasketID);
  if (!lines?.length || !cartID) return;
  try {
    const storeID = basketStoreID ?? (yield* select(selectStoreIdOfCart));
    yield* removeLinesInBulk({ lines, cartID, storeID });
    yield* put({ type: BASKET_TYPE.RESET_MISSING_ITEM_BASKET });
  } catch (failure) {
    showFailedPress(failure);
  }
}

/** Takes out what the new time can't serve, and goes back for something else. */
export function* clearUnavailableAndBackToMenu() {
  const { town, slug_name } = (yield* select(selectStoreOfBasket)) ?? {};
  yield* updateBasketOnSchedule();
  yield* makeUpdateBasketCall({ updateType: BASKET_UPDATE_TYPE.VIEW });
  backToMenuOnbasketReset({ town, slug_name });
}
