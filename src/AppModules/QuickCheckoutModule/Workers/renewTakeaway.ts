import { isTakeawayClosed } from '#/AppModules/BasketModule/Screens/Basket/visit';
import { getPreorderSlotFromAPI } from '#/AppModules/PreorderModule/Workers/getPreorderSlotFromAPI';
import { validateSlotAndResetIfExpired } from '#/AppModules/PreorderModule/Workers/validateSlotAndResetIfExpired';
import { makeStoreConfigCall } from '#/AppModules/TakeawayDetailsModule/Workers/makeStoreConfigCall';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isStillAsShown } from './shownOrder';

/**
 * The service has refused an order that the app took for possible: the takeaway may have closed
 * meanwhile. Then the order moves to the next time that can be had, and its payer hears of it.
 */
export function* renewTakeaway() {
  const store = yield* makeStoreConfigCall();
  // The payer may have turned to another one.
  if (!store || !isSameId(store.id, yield* select(selectBasketStoreID))) return;
  const { id: storeId, host } = store;
  yield* getPreorderSlotFromAPI({ storeConfigId: { storeId, host } });
  yield* validateSlotAndResetIfExpired({ storeID: storeId });
  // Of one that takes no order at all any more, the page tells.
  if (!(yield* select(isTakeawayClosed))) yield* isStillAsShown();
}
