/*
 * Compares the basket with what the menu offers at the wanted time. One check filters the held
 * menu afresh and answers yes or no, another notes the missing lines from ids it is given, and a
 * third step drops the basket when nothing is sold. Lines of another takeaway, or those seen by a
 * participant in a group order, are left out through selectLinesAt where the basket is read from
 * the state. Ids are compared as strings throughout, as they may arrive as numbers or as text.
 */
import type { RootState } from '#/App/rootReducer';
import { setMissingItemOnScheduleAction } from '#/AppModules/BasketModule/BasketChangeActions';
import type { BasketLine } from '#/AppModules/BasketModule/BasketModels';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { backToMenuOnbasketReset } from '#/AppModules/BasketModule/Utils/backToMenuOnbasketReset';
import { isNotSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { dropEmptiedBasket } from '#/AppModules/BasketModule/Workers/dropEmptiedBasket';
import { IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { checkIsASAPPossible } from '#/AppModules/PreorderModule/Utils/checkIsASAPPossible';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { updateMenuUIState } from '#/K3VBaseModule/UIState/UIStateActions';
import { getCurrentBusinessDay } from '#/K3VBaseModule/Utils/Dates';
import { boolValue, isArrayNonEmpty, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { reportFailure } from '#/platform/services/reportFailure';
import type { MenuItemRecord } from '../MenuModels';
import { selectMenuResponse } from '../MenuSelectors';
import { filterCurrentMenu } from '../Utils/menuFilter';
import { getDynamicBusinessMoment } from '../Utils/storeRules';

/**
 * The basket's lines, unless it has none or is another takeaway's. What somebody else's group has
 * chosen is for its creator to check, who knows for when.
 */
export const selectLinesAt = (state: RootState, storeId: LooseNumber | Missing) =>
  selectGroupParticipant(state) || isNotSameStore(selectBasketStoreID(state), storeId)
    ? undefined
    : selectBasketViewItems(state);

/** Whether a line isn't sold for when the order is wanted, whatever the menu on the screen says. */
export function selectHoldsUnsold(state: RootState): boolean {
  const store = selectStoreConfigResponse(state);
  const lines = selectLinesAt(state, store?.id);
  const menuData = selectMenuResponse(state);
  // Lines already noted as missing make the answer false, so the same question isn't raised twice.
  // Orders for a selected event are left out as well.
  const isAsked = isArrayNonEmpty(state.basketState.missingItemsOnSchedule);
  if (!menuData || !lines || isAsked || selectSelectedEventOrderFlow(state)) return false;
  const slot = selectUserSelectedPreorderSlot(state);
  // A closed takeaway still gives the order a time, and the dishes are checked for that.
  if (!slot && !checkIsASAPPossible({ storeConfig: store, orderType: selectOrderType(state) }))
    return false;
  const zone = selectTimeZone(state, store);
  // The slot is read in the takeaway's zone; without a usable slot this is the present moment
  // there. The business day below is derived from the same moment, so day and time can't disagree.
  const moment = getDynamicBusinessMoment(slot, zone);
  // Filters the held menu anew instead of using what is on the screen, which may be for another
  // time or order type. A dine-in order is checked as a collection.
  const { data, freeItems = [] } = filterCurrentMenu({
    menuData,
    orderType: IsDineInEnabled(state) ? ORDER_TYPE.COLLECTION : selectOrderType(state),
    currentBusinessDay: getCurrentBusinessDay(zone, moment),
    currentBusinessMoment: moment,
  });
  const items = data.flatMap(({ subcat }) => safeArray(subcat).flatMap(({ item }) => item ?? []));
  // Free items count as sold here, whether or not the line itself is free. With the ids as
  // strings, a line with item_id "12" matches a dish with id 12.
  const sold = new Set([...items, ...freeItems].map(({ id }) => String(id)));
  return lines.some(({ item_id }) => !sold.has(String(item_id)));
}

/** Nothing is sold at the chosen time, so nothing of this takeaway can stay in the basket. */
export function* showEmptyMenu(storeId: LooseNumber | Missing) {
  // The empty state is shown whatever the basket holds; the steps after the next check run only
  // when the basket's lines may be judged for this takeaway.
  yield* put(updateMenuUIState(UI_STATE_TYPES.EMPTY));
  if (!(yield* select(selectLinesAt, storeId))) return;
  showFailedPress(LOCALIZATION_STRINGS.BASKET_NONE_AVAILABALE_MESSAGE);
  yield* dropEmptiedBasket();
  // Comes after the basket has been dropped. The configuration may be absent, and an empty object
  // then takes its place.
  backToMenuOnbasketReset((yield* select(selectStoreConfigResponse)) ?? {});
}

/** Notes the lines that the menu doesn't offer. */
export function* validateCartBasedOnMemnu({
  cart,
  menuItems,
  freeItems,
}: {
  /**
   * Unlike the other checks here, this one doesn't look at whose basket it is: the caller passes
   * the lines to be judged.
   */
  readonly cart: readonly BasketLine[] | Missing;
  /** The ids. */
  readonly menuItems: readonly string[];
  readonly freeItems: readonly MenuItemRecord[] | Missing;
}) {
  // Without any ids each paid line would count as missing, so an empty menu notes nothing and
  // leaves the earlier note as it is.
  if (!isArrayNonEmpty(cart) || menuItems.length === 0) return;
  try {
    const sold = new Set(menuItems);
    // Without free items this set is empty, and each free line is then missing.
    const given = new Set(freeItems?.map(({ id }) => String(id)));
    // A free line is looked up among the free items alone, and a paid one among the menu's ids
    // alone. If dish 12 is on the menu but not among the free items, a free line for 12 is missing
    // and a paid one isn't.
    const missing = cart.filter(
      ({ free, item_id }) => !(boolValue(free) ? given : sold).has(String(item_id)),
    );
    // Sent even when the list is empty, that is, when the menu offers all the lines.
    yield* put(setMissingItemOnScheduleAction(missing));
  } catch (failure) {
    // The menu is shown all the same.
    console.warn('validateCartBasedOnMemnu_failed');
    reportFailure(failure);
  }
}
