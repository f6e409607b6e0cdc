import {
  fromReOrderScreenAction,
  updateStoreIdIntoBasket,
} from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { resetGroupOrdering } from '#/AppModules/BasketModule/BasketGroupActions';
import type { OrderChangeAnswer } from '#/AppModules/BasketModule/BasketModels';
import { makeLookupLoyaltyPointsCall } from '#/AppModules/BasketModule/Workers/makeLookupLoyaltyPointsCall';
import { makeUpdateBasketCall } from '#/AppModules/BasketModule/Workers/makeUpdateBasketCall';
import { setUserSelelctedPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import { selectSlotAt } from '#/AppModules/PreorderModule/PreorderSelectors';
import { findFirstTime } from '#/AppModules/PreorderModule/Workers/validateSlotAndResetIfExpired';
import { withEventChanges } from '#/AppModules/StartupModule/Workers/storeConfiguration';
import {
  prevStoreConfigResponseAction,
  storeConfigResponseAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import {
  selectReOrderStoreConfigResponse,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { updateReorderStoreConfigAction } from '../../OrderResultActions';
import { handleLegalItems } from './handleLegalItems';

interface Taking {
  readonly answer: OrderChangeAnswer;
  /** What the customer tells the takeaway about the order. */
  readonly notes: string;
  readonly sending?: string | null;
  readonly isLandscapeWebView?: boolean;
}

/** The basket belongs to the order's takeaway from here on. */
function* takeItsTakeaway() {
  const ofOrder = yield* select(selectReOrderStoreConfigResponse);
  const store = ofOrder
    ? yield* withEventChanges(ofOrder)
    : yield* select(selectStoreConfigResponse);
  yield* put(prevStoreConfigResponseAction(store));
  yield* put(storeConfigResponseAction(store));
  yield* put(updateReorderStoreConfigAction(null));
  if (!store?.id) return undefined;
  const slot = yield* select(selectSlotAt, store.id);
  yield* put(updateStoreIdIntoBasket(store.id));
  // Now that it is the basket's takeaway, the time that was chosen there is the basket's too.
  yield* put(setUserSelelctedPreorderSlot(slot, store.id));
  yield* findFirstTime(store.id);
  return store.id;
}

/** Makes the new cart the basket. Until its lines are there, the one from before can come back. */
export function* takeNewBasket({ answer, notes, sending, isLandscapeWebView }: Taking) {
  const storeID = yield* takeItsTakeaway();
  yield* put(fromReOrderScreenAction(true));
  yield* put(resetGroupOrdering());
  const isUpdated = yield* makeUpdateBasketCall({
    updateType: BASKET_UPDATE_TYPE.VIEW,
    allergyInfo: notes,
    isFromReOrder: true,
    isLandscapeWebView,
    sending,
  });
  if (!isUpdated) throw unreadableAnswer();
  // In other apps the points don't depend on the takeaway.
  if (isCustomerApp()) yield* beside(makeLookupLoyaltyPointsCall);
  yield* handleLegalItems({
    cartID: answer.resource_id,
    storeID,
    addedItems: answer.added_items,
  });
}
