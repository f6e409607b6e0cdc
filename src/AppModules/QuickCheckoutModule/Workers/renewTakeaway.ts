import { isTakeawayClosed } from '#/AppModules/BasketModule/Screens/Basket/visit';
import { getPreorderSlotFromAPI } from '#/AppModules/PreorderModule/Workers/getPreorderSlotFromAPI';
import { checkBasketForNow } from '#/AppModules/PreorderModule/Workers/showMenuForSlot';
import { validateSlotAndResetIfExpired } from '#/AppModules/PreorderModule/Workers/validateSlotAndResetIfExpired';
import { makeStoreConfigCall } from '#/AppModules/TakeawayDetailsModule/Workers/makeStoreConfigCall';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { PaidOrder } from '../QuickCheckoutModels';
import { setRefusedOrder } from '../Utils/refusedOrder';
import { selectHeldOrder } from './paidOrder';
import { isStillAsShown } from './shownOrder';

/**
 * For an order that isn't possible as the app took it. If the takeaway has closed meanwhile, the
 * order moves to the next time that can be had; otherwise dishes may be sold no longer. Its payer
 * hears of either. Answers whether the order still has its time.
 */
export function* renewTakeaway(order: PaidOrder) {
  const store = yield* makeStoreConfigCall();
  // The payer may have turned to another one.
  if (!store || !isSameId(store.id, order.storeId)) return true;
  const { id: storeId, host } = store;
  const isFromCheckoutValidation = true;
  yield* getPreorderSlotFromAPI({ storeConfigId: { storeId, host }, isFromCheckoutValidation });
  // The order as it is now: what the payer has changed since his press is no news to him.
  const before = yield* select(selectHeldOrder);
  yield* validateSlotAndResetIfExpired({ storeID: storeId, isFromCheckoutValidation });
  setRefusedOrder(null);
  // Of one that takes no order at all any more, the page tells.
  if (yield* select(isTakeawayClosed)) return true;
  if (before && !(yield* isStillAsShown(before))) return false;
  yield* checkBasketForNow();
  return true;
}
