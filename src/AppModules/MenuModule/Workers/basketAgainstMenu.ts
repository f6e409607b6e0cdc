import type { RootState } from '#/App/rootReducer';
import { resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { setMissingItemOnScheduleAction } from '#/AppModules/BasketModule/BasketChangeActions';
import type { BasketLine } from '#/AppModules/BasketModule/BasketModels';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { backToMenuOnbasketReset } from '#/AppModules/BasketModule/Utils/backToMenuOnbasketReset';
import { isNotSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateMenuUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { reportFailure } from '#/platform/services/reportFailure';
import type { MenuItemRecord } from '../MenuModels';

/**
 * The basket's lines, unless it has none or is another takeaway's. What somebody else's group has
 * chosen is for its creator to check, who knows for when.
 */
export const selectLinesAt = (state: RootState, storeId: LooseNumber | Missing) =>
  selectGroupParticipant(state) || isNotSameStore(selectBasketStoreID(state), storeId)
    ? undefined
    : selectBasketViewItems(state);

/** Nothing is sold at the chosen time, so nothing of this takeaway can stay in the basket. */
export function* showEmptyMenu(storeId: LooseNumber | Missing) {
  yield* put(updateMenuUIState(UI_STATE_TYPES.EMPTY));
  if (!(yield* select(selectLinesAt, storeId))) return;
  yield* put(resetBasket(true));
  backToMenuOnbasketReset((yield* select(selectStoreConfigResponse)) ?? {});
}

/** Notes the lines that the menu doesn't offer. */
export function* validateCartBasedOnMemnu({
  cart,
  menuItems,
  freeItems,
}: {
  readonly cart: readonly BasketLine[] | Missing;
  /** The ids. */
  readonly menuItems: readonly string[];
  readonly freeItems: readonly MenuItemRecord[] | Missing;
}) {
  if (!isArrayNonEmpty(cart) || menuItems.length === 0) return;
  try {
    const sold = new Set(menuItems);
    const given = new Set(freeItems?.map(({ id }) => String(id)));
    const missing = cart.filter(({ free, item_id }) => !(free ? given : sold).has(String(item_id)));
    yield* put(setMissingItemOnScheduleAction(missing));
  } catch (failure) {
    // The menu is shown all the same.
    console.warn('validateCartBasedOnMemnu_failed');
    reportFailure(failure);
  }
}
