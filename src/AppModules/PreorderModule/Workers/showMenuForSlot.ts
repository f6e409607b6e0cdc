import { basketUnavailableStatusAction } from '#/AppModules/BasketModule/BasketChangeActions';
import { selectUnavailable } from '#/AppModules/BasketModule/Utils/selectUnavailable';
import { linesChanged } from '#/AppModules/BasketModule/Workers/lineChanges';
import { selectHoldsUnsold } from '#/AppModules/MenuModule/Workers/basketAgainstMenu';
import { filterMenu } from '#/AppModules/MenuModule/Workers/filterMenu';
import { makeGetMenuApiCall } from '#/AppModules/MenuModule/Workers/makeGetMenuApiCall';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { splitSlotAndDateFromSelectedSlot } from '../Utils/slotText';

type Slot = string | null;

const dateOf = (slot: Slot) => splitSlotAndDateFromSelectedSlot(slot)?.date;

/** Brings the menu to a new time, and notes which lines of the basket it doesn't offer then. */
export function* showMenuForSlot(slot: Slot, before: Slot) {
  const store = yield* select(selectStoreConfigResponse);
  // Another order type has a cart with lines of its own, which may be on their way.
  yield* linesChanged();

  const preorderSlot = slot ?? ORDER_TYPE.ASAP;
  if (dateOf(slot) === dateOf(before)) {
    const timezone = yield* select((state) => selectTimeZone(state, store));
    yield* filterMenu({ timezone, storeID: store?.id, preorderSlot });
  } else yield* makeGetMenuApiCall({ storeConfigResponse: store, preorderSlot });
}

/**
 * Renews the menu once the basket holds what isn't sold any more, and tells of it: dishes have hours
 * of their own, and the app or its basket may be of last night.
 */
export function* checkBasketForNow() {
  // What isn't sold may be on its way out of the basket.
  yield* linesChanged();
  if (!(yield* select(selectHoldsUnsold))) return;
  yield* makeGetMenuApiCall({ validateCart: true });
  yield* put(basketUnavailableStatusAction(yield* select(selectUnavailable)));
}
