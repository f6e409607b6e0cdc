import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';
import type { BasketLine } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { deleteBulkItemSuccessAction, viewBasketSuccessAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { manipulateBasketResponse } from '../Utils/basketAmounts';
import { getCartItemsFromBasketResponse } from '../Utils/cartEntries';
import { changeInTurn } from './lineChanges';
import { navigateToMenu } from './navigateToMenu';

interface BulkRemoval {
  readonly lines: readonly BasketLine[];
  readonly cartID: LooseNumber;
  readonly storeID?: LooseNumber | null;
  /** The menu takes the place of the current screen. */
  readonly replacesScreen?: boolean;
}

function* remove({ lines, cartID, storeID, replacesScreen = false }: BulkRemoval) {
  const item_ids = lines.map(({ id }) => id);
  const answer = yield* apiCall(BasketNetwork.bulkRemoveItem, { cartID, storeID, item_ids });
  const isHeld = String(yield* select(selectBasketID)) === String(cartID);
  if (!answer?.basket || !isHeld) return;
  if (answer.basket.data?.length === 0) {
    yield* navigateToMenu(false, replacesScreen);
    showErrorMessage(LOCALIZATION_STRINGS.APP_CLEAR_BASKET);
    yield* put(resetBasket(true));
    return;
  }
  const basket = manipulateBasketResponse(answer);
  const { resourceIDs, groupOrdering } = yield* select(selectBasketState);
  const cartItems = getCartItemsFromBasketResponse(basket?.item, groupOrdering);
  const resIds = resourceIDs.filter(({ resourceID }) =>
    basket?.item?.some(({ id }) => String(id) === String(resourceID)),
  );
  yield* put(deleteBulkItemSuccessAction({ cartItems, resIds }));
  yield* put(viewBasketSuccessAction(basket));
}

/** Takes lines out of the basket, and leads back to the menu when none is left. */
export function* removeLinesInBulk(removal: BulkRemoval) {
  yield* changeInTurn(remove, removal);
}
