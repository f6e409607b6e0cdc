import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { BasketLine } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { deleteBulkItemSuccessAction } from '../BasketResultActions';
import { selectBasketState } from '../BasketSelectors';
import { getCartItemsFromBasketResponse } from '../Utils/cartEntries';
import { leaveEmptiedBasket } from './leaveEmptiedBasket';
import { requestInTurn } from './lineChanges';
import { storeBasket } from './storeBasket';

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
  const isHeld = isSameId(cartID, yield* select(selectBasketID));
  if (!answer?.basket || !isHeld) return;
  const { data, item } = answer.basket;
  if (data?.length === 0 && !(yield* select(selectGroupParticipant))) {
    yield* leaveEmptiedBasket(replacesScreen);
    return;
  }
  const { resourceIDs, groupOrdering } = yield* select(selectBasketState);
  const cartItems = getCartItemsFromBasketResponse(item, groupOrdering);
  const resIds = resourceIDs.filter(({ resourceID }) => item?.some(({ id }) => id === resourceID));
  yield* put(deleteBulkItemSuccessAction({ cartItems, resIds }));
  yield* storeBasket(answer.basket);
}

/** Takes lines out of the basket, and leads back to the menu when none is left. */
export function* removeLinesInBulk(removal: BulkRemoval) {
  yield* requestInTurn(remove, removal);
}
