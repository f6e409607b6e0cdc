/*
 * Picks the order type in which a takeaway's menu opens, stores it and filters the menu again if
 * the type has changed. It gives way to dishes already in the basket from this takeaway and to a
 * choice the user made here. A choice made at another takeaway doesn't count.
 */
import { updateNonBasketOrderTypeOnStoreLoadAction } from '#/AppModules/AddressModule/AddressResultActions';
import type { PreorderState } from '#/AppModules/PreorderModule/PreorderModels';
import {
  selectSetAsapOrderTypeFirst,
  selectSetDefaultOrderType,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectHasDishesFrom } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId, isSameString, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { setIsDefaultOrderTypeUpdatedAction } from '../MenuActions';
import { selectOrderTypeUpdate } from '../MenuSelectors';
import { getStoreDefaultOrderType } from '../Utils/getStoreDefaultOrderType';
import { filterMenu } from './filterMenu';

interface LoadedSlots {
  /** What `getNextAvailableSlot` makes of the takeaway's pre-order dates. */
  readonly nextAvailableSlots: PreorderState['nextAvailableDaysSlots'];
}

/** Starts a takeaway's menu in the order type that suits it, unless the user has chosen one there. */
export function* defaultorderTypeSetting({ nextAvailableSlots }: LoadedSlots) {
  // One snapshot serves the whole run, so the order type compared at the end is the one from
  // before the update.
  const state = yield* select();
  const store = selectStoreConfigResponse(state);
  const chosen = selectOrderTypeUpdate(state);
  // With takeaway 7 open, a choice made at 5 lets the default be set, while one made at 7 stops
  // it. A store without an id can't prove the choice foreign, so that stops it too.
  const wasChosenElsewhere =
    chosen?.isOrderTypeUpdated && isValidElement(store?.id) && !isSameId(chosen.storeId, store.id);
  if (selectHasDishesFrom(state, store?.id)) return;
  if (chosen && !wasChosenElsewhere) return;

  const { nonBasketOrderType } = state.addressState;
  const orderType = getStoreDefaultOrderType(
    store,
    nextAvailableSlots,
    selectSetDefaultOrderType(state),
    selectSetAsapOrderTypeFirst(state),
    nonBasketOrderType,
  );
  if (!orderType) return;
  yield* put(updateNonBasketOrderTypeOnStoreLoadAction(orderType));
  yield* put(setIsDefaultOrderTypeUpdatedAction(true));
  // The filter is given the new type directly, and is skipped when the type stays the same.
  if (!isSameString(orderType, nonBasketOrderType))
    yield* filterMenu({ selectedOrderType: orderType });
}
